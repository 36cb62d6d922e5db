/*
 * Remembers the selected entry of each screen under the screen's id.
 */
import type { Reducer } from 'redux';
import { actionCreator, type StoreAction } from './context';
import type { ScreenState } from './types';

type ScreenStates = Readonly<Record<string, ScreenState>>;

const SET_SELECTED_ENTRY = 'SET_SELECTED_ENTRY';

export const setSelectedEntry = (screenId: string, id: string | number) =>
  actionCreator(SET_SELECTED_ENTRY, { screenId, id });

/** The state that the components of a screen share, by the screen's id. */
export const screenStates: Reducer<ScreenStates> = (state = {}, action) => {
  if (action.type !== SET_SELECTED_ENTRY) return state;
  const { screenId, id } = (action as StoreAction).payload as { screenId: string; id: string | number };
  // The screen's earlier state is replaced, and other screens keep theirs. Selecting 7 on "home"
  // gives { home: { selectedEntry: { id: 7 } } }.
  return { ...state, [screenId]: { selectedEntry: { id } } };
};
