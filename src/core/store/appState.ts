/*
 * Tracks two start-up flags and the last reported state of the app. Each creator builds a plain
 * action, and the reducer answers it with a copy in which one field is replaced. Unknown actions
 * get the same object back, so selectors see no change.
 */
import type { Reducer } from 'redux';
import { actionCreator, type StoreAction } from './context';
import type { AppState } from './types';

const SET_APP_READY = 'SET_APP_READY';
const SET_APP_NOT_READY = 'SET_APP_NOT_READY';
const SET_APP_STATE = 'SET_APP_STATE';
const SET_APP_LAUNCHED = 'SET_APP_LAUNCHED';

export const setAppReady = () => actionCreator(SET_APP_READY);
export const setAppNotReady = () => actionCreator(SET_APP_NOT_READY);
export const setAppLaunched = () => actionCreator(SET_APP_LAUNCHED);
export const setAppState = (payload: AppState['appState']) => actionCreator(SET_APP_STATE, payload);

const initial: AppState = {
  appReady: false,
  appLaunched: false,
  appState: { isAvailable: null, currentState: null, nextState: null, eventType: null },
};

export const appState: Reducer<AppState> = (state = initial, action) => {
  switch (action.type) {
    case SET_APP_READY:
      return { ...state, appReady: true };
    case SET_APP_NOT_READY:
      return { ...state, appReady: false };
    case SET_APP_LAUNCHED:
      // Unlike `appReady`, no action here sets this back to false.
      return { ...state, appLaunched: true };
    case SET_APP_STATE:
      // The nested object is replaced, not merged, so the payload must carry all its fields.
      return { ...state, appState: (action as StoreAction).payload as AppState['appState'] };
    default:
      return state;
  }
};
