/*
 * Holds the navigation state as plain records and computes the next one from an action. The
 * creators in `actions` build typed payloads, and `navigationReducer` hands the action to one
 * reducer for each of the five parts of the state. The history and the location are separate parts
 * that must agree after a step back, so both reducers derive it from the same old stack through
 * `entriesAfterBack`. Hook routes can be in the history, but the selectors skip them. Unchanged
 * parts keep their identity through `changed`. The only mutable data is the counter behind the
 * screen keys.
 */
import { pick } from 'es-toolkit';
import type { Rivers } from '../store/types';
import type { RiverRecord } from '../types/configuration';
import type { PipesEntry } from '../types/feed';
import { getOwn } from '../utils/objects';
import { getPlatform } from '../utils/platform';
import { getPathAttributes, isHookRoute, START_ROUTE } from './routes';
import type { NavigationState, ScreenData, StackEntry, VideoModalOptions, VideoModalState } from './types';

const ACTIONS = {
  PUSH: 'PUSH',
  REPLACE: 'REPLACE',
  BACK: 'POP',
  FORGET: 'FORGET',
  SET_NAV_BAR_VISIBILITY: 'SET_NAV_BAR_VISIBILITY',
  SET_NAV_BAR_TITLE: 'SET_NAV_BAR_TITLE',
  SET_NAV_BAR_SUMMARY: 'SET_NAV_BAR_SUMMARY',
  SET_BOTTOM_BAR_VISIBILITY: 'SET_BOTTOM_BAR_VISIBILITY',
  OPEN_VIDEO_MODAL: 'OPEN_VIDEO_MODAL',
  CLOSE_VIDEO_MODAL: 'CLOSE_VIDEO_MODAL',
  MINIMISE_VIDEO_MODAL: 'MINIMISE_VIDEO_MODAL',
  MAXIMISE_VIDEO_MODAL: 'MAXIMISE_VIDEO_MODAL',
  FULLSCREEN_VIDEO_MODAL: 'FULLSCREEN_VIDEO_MODAL',
  SET_VIDEO_MODAL_ITEM: 'SET_VIDEO_MODAL_ITEM',
  SET_PLAY_NEXT_PERCENTS_OF_COMPLETE: 'SET_PLAY_NEXT_PERCENTS_OF_COMPLETE',
  RESET_PLAY_NEXT_PERCENTS_OF_COMPLETE: 'RESET_PLAY_NEXT_PERCENTS_OF_COMPLETE',
  SET_PLAY_NEXT_ITEM: 'SET_PLAY_NEXT_ITEM',
  RESET_PLAY_NEXT_ITEM: 'RESET_PLAY_NEXT_ITEM',
} as const;

/** Apple TVs keep replaced screens: a screen that opens again on the same route is as the user left it. */
export const keepsReplacedScreens = () => getPlatform() === 'tvos';

let openings = 0;

/**
 * Every opening gets a new key. A screen then starts anew even while an older screen with the same route is
 * still closing.
 */
function newKey(route: string): string {
  // The counter is never reset, so two openings of one route differ: as the first two openings,
  // `/a` gives `/a 1` and then `/a 2`. It advances when an action is created, not in the reducer,
  // which therefore stays pure. Create a new action for each opening, because dispatching one push
  // action twice would put the same key in the history twice.
  openings += 1;
  return `${route} ${openings}`;
}

export const actions = {
  push: (route: string, state?: ScreenData) => ({
    type: ACTIONS.PUSH,
    payload: { key: newKey(route), route, state },
  }),
  // Where replaced screens are kept, the bare route is the key, so replacing `/a` by `/a` gives an
  // equal key and the screen counts as the same one. Elsewhere the numbered key makes it a new
  // screen.
  replace: (route: string, state?: ScreenData) => ({
    type: ACTIONS.REPLACE,
    payload: { key: keepsReplacedScreens() ? route : newKey(route), route, state },
  }),
  /** With any `route`, goes back to the first screen of the history, not to that route. */
  back: ({ route, state }: { route?: string; state?: ScreenData } = {}) => ({
    type: ACTIONS.BACK,
    payload: { route, state },
  }),
  /** Removes routes whose screens no longer exist from the history. */
  forget: (isGone: (route: string) => boolean) => ({ type: ACTIONS.FORGET, payload: isGone }),

  setNavBarVisibility: (payload: boolean) => ({ type: ACTIONS.SET_NAV_BAR_VISIBILITY, payload }),
  setNavBarTitle: (payload: string) => ({ type: ACTIONS.SET_NAV_BAR_TITLE, payload }),
  setNavBarSummary: (payload: string) => ({ type: ACTIONS.SET_NAV_BAR_SUMMARY, payload }),
  setBottomBarVisibility: (payload: boolean) => ({ type: ACTIONS.SET_BOTTOM_BAR_VISIBILITY, payload }),

  /** `route` is the route of the screen that the entry opens. */
  setVideoModalOpen: (item: PipesEntry, route: string, options?: VideoModalOptions) => ({
    type: ACTIONS.OPEN_VIDEO_MODAL,
    payload: { item, route, options },
  }),
  setVideoModalClose: () => ({ type: ACTIONS.CLOSE_VIDEO_MODAL }),
  setVideoModalFullscreen: () => ({ type: ACTIONS.FULLSCREEN_VIDEO_MODAL }),
  setVideoModalMaximized: () => ({ type: ACTIONS.MAXIMISE_VIDEO_MODAL }),
  setVideoModalMinimized: () => ({ type: ACTIONS.MINIMISE_VIDEO_MODAL }),
  setVideoModalItem: (payload: PipesEntry) => ({ type: ACTIONS.SET_VIDEO_MODAL_ITEM, payload }),
  setPlayNextPercentsOfComplete: (payload: number) => ({
    type: ACTIONS.SET_PLAY_NEXT_PERCENTS_OF_COMPLETE,
    payload,
  }),
  resetPlayNextPercentsOfComplete: () => ({ type: ACTIONS.RESET_PLAY_NEXT_PERCENTS_OF_COMPLETE }),
  setPlayNextItem: (payload: PipesEntry) => ({ type: ACTIONS.SET_PLAY_NEXT_ITEM, payload }),
  resetPlayNextItem: () => ({ type: ACTIONS.RESET_PLAY_NEXT_ITEM }),
};
/**
 * The union comes from the creators, so a new creator joins it without further work. This relies
 * on `as const` above: with plain `string` types, a `case` could not narrow the payload.
 */
export type NavigationAction = ReturnType<(typeof actions)[keyof typeof actions]>;

/**
 * The history starts empty although there is already a location, so readers of the stack must
 * handle having no entry. The location's key has no number and so can't equal a key from `newKey`.
 * `videoModal` is also the value that closing the modal returns to.
 */
export const initialState: NavigationState = {
  stack: [],
  location: { key: START_ROUTE, pathname: START_ROUTE, state: {} },
  navBar: { visible: true, title: '', summary: '' },
  bottomBar: { visible: true },
  videoModal: {
    visible: false,
    mode: 'MAXIMIZED',
    item: null,
    route: null,
    playNextPercentsOfComplete: null,
    playNextItem: null,
  },
};

/** Creates a new record only where a value has changed, so that readers can compare records by identity. */
export function navigationReducer(state: NavigationState, action: NavigationAction): NavigationState {
  // Each reducer gets the old state, so their order doesn't matter. When all five return the
  // record they were given, `changed` returns the whole state as it was.
  return changed(state, {
    stack: stackReducer(state.stack, action),
    location: locationReducer(state, action),
    navBar: navBarReducer(state.navBar, action),
    bottomBar: bottomBarReducer(state.bottomBar, action),
    videoModal: videoModalReducer(state.videoModal, action),
  });
}

function stackReducer(stack: NavigationState['stack'], action: NavigationAction): NavigationState['stack'] {
  switch (action.type) {
    case ACTIONS.PUSH: {
      // An entry marked `POP` was reached by going back. Once another screen opens above it, that
      // mark is out of date and becomes `PUSH` again. A `REPLACE` mark stays.
      const history = stack.map((entry) => (entry.action === 'POP' ? { ...entry, action: 'PUSH' } : entry));
      return [...(history as StackEntry[]), { action: 'PUSH', ...action.payload }];
    }
    case ACTIONS.REPLACE:
      // Replacing drops the whole history, not only the top entry, so there is nothing to go back
      // to afterwards.
      return [{ action: 'REPLACE', ...action.payload }];
    case ACTIONS.BACK: {
      // With one entry or none there is no step back, and the same array is returned so that
      // nothing counts as changed.
      if (stack.length < 2) return stack;
      const remaining = entriesAfterBack(stack, action.payload);
      // Only the entry that is now on top is marked as reached by going back. From `/`, `/a`,
      // `/b`, one step leaves `/` and `/a`, with `/a` marked `POP`; with a `route` only `/` is
      // left, marked `POP`.
      return remaining.map((entry, index) =>
        index === remaining.length - 1 ? { ...entry, action: 'POP' } : entry,
      );
    }
    case ACTIONS.FORGET: {
      // The last entry stays even if its route is gone, because it is the one on display and the
      // location still describes it.
      const remaining = stack.filter(
        ({ route }, index) => index === stack.length - 1 || !action.payload(route),
      );
      // `filter` always builds a new array, so the old one is returned when nothing was removed.
      // Otherwise every `forget` would look like a change of the history.
      return remaining.length < stack.length ? remaining : stack;
    }
    default:
      return stack;
  }
}

function locationReducer(
  { stack, location }: NavigationState,
  action: NavigationAction,
): NavigationState['location'] {
  switch (action.type) {
    case ACTIONS.PUSH:
    case ACTIONS.REPLACE:
      return locationOf(action.payload);
    case ACTIONS.BACK: {
      // When nothing is left after the step, there is no screen to show and the location stays as
      // it is. Otherwise the location takes the old key of the entry, which identifies the same
      // screen as before.
      const shown = entriesAfterBack(stack, action.payload).at(-1);
      return shown ? changed(location, locationOf(shown)) : location;
    }
    default:
      return location;
  }
}

const locationOf = ({ key, route, state }: Omit<StackEntry, 'action'>) => ({ key, pathname: route, state });

function navBarReducer(navBar: NavigationState['navBar'], action: NavigationAction) {
  switch (action.type) {
    case ACTIONS.SET_NAV_BAR_VISIBILITY:
      return changed(navBar, { visible: action.payload });
    case ACTIONS.SET_NAV_BAR_TITLE:
      return changed(navBar, { title: action.payload });
    case ACTIONS.SET_NAV_BAR_SUMMARY:
      return changed(navBar, { summary: action.payload });
    default:
      return navBar;
  }
}

const bottomBarReducer = (bottomBar: NavigationState['bottomBar'], action: NavigationAction) =>
  action.type === ACTIONS.SET_BOTTOM_BAR_VISIBILITY
    ? changed(bottomBar, { visible: action.payload })
    : bottomBar;

function videoModalReducer(modal: VideoModalState, action: NavigationAction): VideoModalState {
  switch (action.type) {
    case ACTIONS.OPEN_VIDEO_MODAL: {
      const { item, route, options } = action.payload;
      // keeps the record of the entry that is playing: a hook may have added data to it
      const film = modal.item && modal.item.id === item.id ? pick(modal, ['item', 'route']) : { item, route };
      // The play-next values are not among the new values, so they survive opening another entry;
      // only their own resets or closing the modal clear them. Opening the entry that is already
      // loaded changes just its visibility and mode, and the mode falls back to `MAXIMIZED`.
      return changed(modal, { ...film, visible: true, mode: options?.mode ?? 'MAXIMIZED' });
    }
    case ACTIONS.CLOSE_VIDEO_MODAL:
      // Returns the shared initial record, so closing a modal that is already in its initial state
      // changes nothing.
      return initialState.videoModal;
    case ACTIONS.FULLSCREEN_VIDEO_MODAL:
      return changed(modal, { mode: 'FULLSCREEN' });
    case ACTIONS.MINIMISE_VIDEO_MODAL:
      return changed(modal, { mode: 'MINIMIZED' });
    case ACTIONS.MAXIMISE_VIDEO_MODAL:
      return changed(modal, { mode: 'MAXIMIZED' });
    case ACTIONS.SET_VIDEO_MODAL_ITEM:
      return changed(modal, { item: action.payload });
    case ACTIONS.SET_PLAY_NEXT_PERCENTS_OF_COMPLETE:
      return changed(modal, { playNextPercentsOfComplete: action.payload });
    case ACTIONS.RESET_PLAY_NEXT_PERCENTS_OF_COMPLETE:
      return changed(modal, { playNextPercentsOfComplete: null });
    case ACTIONS.SET_PLAY_NEXT_ITEM:
      return changed(modal, { playNextItem: action.payload });
    case ACTIONS.RESET_PLAY_NEXT_ITEM:
      return changed(modal, { playNextItem: null });
    default:
      return modal;
  }
}

export const homeRiverSelector = ({ rivers }: { rivers: Rivers }): RiverRecord | undefined =>
  Object.values(rivers).find(({ home }) => home === true);

/**
 * The river whose menu and nav bar are shown on this route: the last river of the route that has navigations,
 * or else the home river.
 */
export function activeRiverSelector({ rivers, pathname }: { rivers: Rivers; pathname: string }) {
  // The array follows the order of the route's screens, with undefined for ids that have no river.
  // If a route leads through rivers A, B and C and only A and B have navigations, `findLast` picks
  // B.
  const trail = getPathAttributes({ pathname }).map(({ screenId }) => getOwn(rivers, screenId));
  return trail.findLast((river) => river?.navigations) ?? homeRiverSelector({ rivers });
}

/** The history after one step back, without hooks. */
export const previousStackEntriesSelector = ({ stack }: Pick<NavigationState, 'stack'>) =>
  stack.slice(0, -1).filter(isScreen);

/**
 * Gives an empty array when the oldest entry is a hook; it doesn't look further for the first real
 * screen.
 */
const firstStackEntriesSelector = ({ stack }: Pick<NavigationState, 'stack'>) =>
  stack.slice(0, 1).filter(isScreen);

const entriesAfterBack = (stack: NavigationState['stack'], { route }: { route?: string }) =>
  route ? firstStackEntriesSelector({ stack }) : previousStackEntriesSelector({ stack });

/** The current screen. While a hook is shown, this is the screen behind the hook. */
export const shownScreen = ({ stack }: Pick<NavigationState, 'stack'>): StackEntry | undefined =>
  stack.findLast(isScreen);

const isScreen = ({ route }: StackEntry) => !isHookRoute(route);

/** Returns the same record when it already has these values. */
function changed<T extends object>(record: T, values: Partial<T>): T {
  // Compares only the given values, by identity and one level deep. An equal but newly built
  // object therefore counts as a change, while NaN equals itself.
  const differs = Object.entries(values).some(([key, value]) => !Object.is(value, record[key as keyof T]));
  return differs ? { ...record, ...values } : record;
}
