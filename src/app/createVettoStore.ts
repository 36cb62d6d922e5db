import { configureStore, type Middleware, type Reducer } from '@reduxjs/toolkit';
import { appData } from '../core/store/appData';
import { appState } from '../core/store/appState';
import { appStore } from '../core/store/appStore';
import { contextReducers } from '../core/store/context';
import { riversMiddleware } from '../core/store/riversMiddleware';
import { screenStates } from '../core/store/screenStates';
import { vettoPipes, vettoPipesMiddleware } from '../feeds/feedCache';
import { setVettoPipesAdapter } from '../feeds/pipesClients';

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
  setVettoPipesAdapter();

  const store = configureStore({
    reducer: { ...additionalReducers, ...contextReducers, vettoPipes, appState, appData, screenStates },
    // the development checks walk the whole configuration at every action
    middleware: (getDefault) =>
      getDefault({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }).concat(
        riversMiddleware,
        vettoPipesMiddleware,
        ...additionalMiddlewares,
      ),
    preloadedState: initialState,
  });

  appStore.set(store as never);
  return store;
}
