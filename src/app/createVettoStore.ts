/*
 * Creates the Redux store from the app's own reducers and middlewares and any additional ones, and
 * hands it to appStore, through which other modules read and dispatch without a React context.
 */
import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
} from 'redux';
import { thunk } from 'redux-thunk';
import { appData } from '../core/store/appData';
import { appState } from '../core/store/appState';
import { appStore } from '../core/store/appStore';
import { contextReducers } from '../core/store/context';
import { riversMiddleware } from '../core/store/riversMiddleware';
import { screenStates } from '../core/store/screenStates';
import { vettoPipes, vettoPipesMiddleware } from '../feeds/feedCache';
import { dropPipesClient } from '../feeds/pipesClients';

export interface StoreOptions {
  readonly additionalReducers?: Readonly<Record<string, Reducer>>;
  readonly additionalMiddlewares?: readonly Middleware[];
  readonly initialState?: object;
}

export function createVettoStore({
  additionalReducers = {},
  additionalMiddlewares = [],
  initialState = {},
}: StoreOptions = {}) {
  dropPipesClient();

  // The app's own reducers are spread last, so an additional reducer called appData has no effect.
  const reducers = { ...additionalReducers, ...contextReducers, vettoPipes, appState, appData, screenStates };
  // An action meets thunk first, which runs dispatched functions itself, and the additional
  // middlewares last, just before the reducers.
  const store = createStore(
    combineReducers(reducers),
    initialState,
    applyMiddleware(thunk, riversMiddleware, vettoPipesMiddleware, ...additionalMiddlewares),
  );

  appStore.set(store as never);
  return store;
}
