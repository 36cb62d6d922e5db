/*
 * Holds the navigation state in a closure and publishes it as snapshots, which also carry the
 * functions that change it. Reducer changes go through dispatch and changes to the app-wide modal
 * through setModal. Both end in refresh, which swaps the snapshot only if a value differs. Opening
 * a screen is handed to navigate, which can wait for hooks or feeds before the screen opens.
 * Meanwhile the user can go back, follow a link or open a modal, so these paths can cancel the
 * waiting request.
 */
import { shallowEqual } from 'react-redux';
import { noteNewSight } from '../../host/secondPress';
import { isOnline } from '../network/connection';
import { appStore } from '../store/appStore';
import { observable } from '../utils/observable';
import { isTV } from '../utils/platform';
import { coverOf, givesWay, hookIn, isCoveredByFilm } from './covers';
import { getLayoutContext } from './layoutContext';
import type { NavigationSource } from './NavigationContext';
import { createNavigate, navigatorLogger, type Surroundings } from './navigate';
import { getTargetRoute, isHookRoute, START_ROUTE, usesVideoModal } from './routes';
import {
  actions,
  activeRiverSelector,
  homeRiverSelector,
  initialState,
  type NavigationAction,
  navigationReducer,
  previousStackEntriesSelector,
  shownScreen,
} from './state';
import type { ModalOptions, ModalState, NavigationState, Navigator, ScreenData } from './types';

export interface NavigatorSource extends NavigationSource {
  /** Updates the navigator after the rivers have changed. Screens that are gone leave the history. */
  refresh(isGone: (route: string) => boolean): void;
}

const MODAL_OPTIONS: ModalOptions = {
  animated: true,
  animationType: 'slide',
  presentationStyle: 'overFullScreen',
  transparent: true,
};

/** A press that follows another press within this time opens nothing. */
const BURST_MS = 200;

const ROUTE_DATA_WARNING = `you are retrieving screen data from navigator.routeData()
    This function will be removed in a later version of lumeno.
    You can retrieve this data from navigator.screenData`;

/**
 * Creates the navigator, which holds the navigation state. The rest of the app reads and changes the state
 * through the navigator.
 */
export function createNavigator(getSurroundings: () => Surroundings): NavigatorSource {
  let state = initialState;
  let modalState: ModalState | null = null;
  let openingRoute: string | undefined;
  // A function that is added twice is kept once, so its first removal ends both registrations. A
  // callback may remove itself while closeCovers loops over the set.
  const covers = new Set<(opensFilm: boolean) => void>();

  const dispatch = (action: NavigationAction) => {
    state = navigationReducer(state, action);
    refresh();
  };
  const setModal = (next: ModalState | null) => {
    modalState = next;
    refresh();
  };
  /** Makes a navigator function that turns its arguments into an action and dispatches the action. */
  const apply =
    <Args extends unknown[]>(toAction: (...args: Args) => NavigationAction) =>
    (...args: Args) =>
      dispatch(toAction(...args));

  // Hides the modal but keeps its screen in the state until onDismiss sets the state to null. The
  // hook is looked up in the saved old state, since hookIn finds nothing once visible is false. It
  // is answered last, when the modal already counts as closed.
  const dismissModal = () => {
    const dismissed = modalState;
    setModal({ ...dismissed, visible: false });
    // a hook that has already answered ignores this call
    const hook = hookIn(dismissed);
    hook?.callback({ success: false, payload: hook.payload });
  };
  /** Closes what `addCover` has registered. */
  const closeCovers = (opensFilm: boolean) => {
    for (const close of covers) close(opensFilm);
  };
  let burst: ReturnType<typeof setTimeout> | undefined;
  // Resetting the variable matters as much as stopping the timer: push takes any defined value for
  // a running burst and would ignore the next press.
  const endBurst = () => {
    clearTimeout(burst);
    burst = undefined;
  };

  // These functions are created once and don't use "this", so callers can take them out of a
  // snapshot and keep them. They can refer to view and navigate, declared further down, because
  // they run only after both exist.
  const members: Omit<Navigator, keyof ReturnType<typeof valuesOf> | 'openingRoute'> = {
    showNavBar: apply(() => actions.setNavBarVisibility(true)),
    hideNavBar: apply(() => actions.setNavBarVisibility(false)),
    showBottomBar: apply(() => actions.setBottomBarVisibility(true)),
    hideBottomBar: apply(() => actions.setBottomBarVisibility(false)),
    setScreenTitle: apply((title) => actions.setNavBarTitle(title ?? '')),
    setScreenSummary: apply((summary) => actions.setNavBarSummary(summary ?? '')),

    // An ignored press restarts the timer too. With presses at 0, 140 and 280 ms only the first
    // opens its item: the second moves the end of the burst from 200 to 340 ms, so the third still
    // falls inside it.
    push(item, options) {
      const isFirst = burst === undefined;
      clearTimeout(burst);
      burst = setTimeout(endBurst, BURST_MS);
      if (isFirst) navigate(item, 'PUSH', options);
    },
    routeBelowNext: () => shownScreen(state)?.route ?? START_ROUTE,
    replace(item, options) {
      const isShown =
        getTargetRoute(item, '', getLayoutContext()) === state.location.pathname &&
        (item as ScreenData).id === state.location.state?.id;
      if (!isShown) return navigate(item, 'REPLACE', options);
      // The wanted screen is already the current one, but a waiting request could still open
      // another and a modal could hide it, so both have to go.
      endRequest();
      members.uncover('navigation');
    },
    // Only a definite false from isOnline counts as offline; null, an unknown state, leads to the
    // usual home. That is also the fallback when no river is marked home_offline.
    goHome(offlineAware = false) {
      const rivers = appStore.get('rivers');
      const useOffline = offlineAware && isOnline() === false && !isTV();
      const offlineHome =
        useOffline && Object.values(rivers).find(({ home_offline }) => home_offline === true);
      const home = offlineHome || homeRiverSelector({ rivers });
      if (home) navigate(home, 'REPLACE');
      else navigatorLogger.warning('The layout has no home river to go to');
    },
    canGoBack: () => previousStackEntriesSelector(state).length > 0,
    // Ending the burst lets a press that follows at once open its item. With checkHome off and no
    // previous screen, the location stays the same, and a hidden nav bar stays hidden.
    goBack(checkHome = true, _useLatest = false, toRoot = false) {
      endBurst();
      endRequest();
      if (checkHome && !members.canGoBack()) return members.goHome();
      const { location } = state;
      // The location has to change before the bar is shown. In the reverse order, subscribers
      // would see the screen being left with its bar back for one update.
      dispatch(actions.back(toRoot ? state.stack[0] : undefined));
      // The screen being left may have hidden the nav bar. The screen below needs the bar's room from the first
      // frame, or a list that was scrolled to its end would move.
      if (state.location !== location) members.showNavBar();
    },
    routeData() {
      console.warn(ROUTE_DATA_WARNING);
      return state.location.state;
    },

    // Returns whether a modal was closed or, for the back key, a waiting request cancelled. On
    // false, the back key's handler can go on to goBack. Closed covers and films don't count.
    uncover(interruption, next) {
      const opensFilm = next !== undefined && usesVideoModal(next, getLayoutContext());
      if (givesWay('added', interruption)) closeCovers(opensFilm);
      const isCovered = givesWay(coverOf(modalState), interruption);
      if (isCovered) dismissModal();

      // A navigation docks a covering film instead of closing it, and leaves the burst running:
      // ending it here would let the second press of a double tap through.
      if (interruption === 'navigation') {
        if (isCoveredByFilm(view.get())) members.minimiseVideoModal();
        return isCovered;
      }
      endBurst();
      // One press of Back undoes one thing: if it has closed the modal, the waiting request isn't
      // cancelled here.
      if (interruption === 'back') return isCovered || endUnseenRequest();
      // The linked screen must not open above a gate. If a hook's screen is the current one,
      // endUnseenRequest returns false and goBack leaves that screen.
      if (!endUnseenRequest() && isHookRoute(state.location.pathname)) members.goBack();
      // a film that opens next replaces the playing film, or plays on if both are the same film
      if (!opensFilm) members.closeVideoModal();
      return isCovered;
    },
    addCover(close) {
      covers.add(close);
      return () => void covers.delete(close);
    },
    openModal({ item, options, props = {} }) {
      const next: ModalState = {
        visible: true,
        screen: item as ScreenData,
        options: {
          ...MODAL_OPTIONS,
          ...options,
          // These two follow the caller's options so that they win: a caller can choose the
          // animation, but closing has to update this state.
          onDismiss: () => setModal(null),
          onRequestClose: dismissModal,
        },
        props: props as ScreenData,
      };
      // A screen in the modal takes the place of the one about to open. Sheets and hooks leave the
      // request waiting.
      if (coverOf(next) === 'screen') endUnseenRequest();
      // The old hook is answered before its state is overwritten, because hookIn couldn't find it
      // afterwards.
      if (coverOf(modalState) === 'hook') dismissModal();
      setModal(next);
    },
    dismissModal,
    openModalBottomSheet: ({ ModalBottomSheetContent, modalBottomSheetContentProps, props, options }) =>
      members.openModal({
        item: { ModalBottomSheetContent, modalBottomSheetContentProps },
        options: { animationType: 'none', animated: false, ...options },
        props,
      }),
    closeModalBottomSheet: dismissModal,

    openVideoModal: apply((item, options) =>
      actions.setVideoModalOpen(item, getTargetRoute(item, '', getLayoutContext()), {
        mode: item.extensions?.initial_player_state === 'fullscreen' ? 'FULLSCREEN' : 'MAXIMIZED',
        ...options,
      }),
    ),
    closeVideoModal: apply(actions.setVideoModalClose),
    fullscreenVideoModal: apply(actions.setVideoModalFullscreen),
    maximiseVideoModal() {
      closeCovers(true); // a side menu behind the film would take the next press of Back
      dispatch(actions.setVideoModalMaximized());
    },
    minimiseVideoModal: apply(actions.setVideoModalMinimized),
    isVideoModalDocked: () => state.videoModal.mode === 'MINIMIZED',
    setVideoModalItem: apply(actions.setVideoModalItem),
    setPlayNextPercentsOfComplete: apply(actions.setPlayNextPercentsOfComplete),
    resetPlayNextPercentsOfComplete: apply(actions.resetPlayNextPercentsOfComplete),
    setPlayNextItem: apply(actions.setPlayNextItem),
    resetPlayNextItem: apply(actions.resetPlayNextItem),
  };

  const view = observable<Navigator>({ ...members, ...valuesOf(state, modalState), openingRoute });
  const { navigate, endRequest } = createNavigate({
    getNavigator: view.get,
    dispatch,
    getSurroundings,
    setOpeningRoute(route) {
      openingRoute = route;
      refresh();
    },
  });

  /**
   * Cancels the waiting navigation, unless its hook is the current screen: that hook ends when its screen
   * closes.
   */
  const endUnseenRequest = () => !isHookRoute(state.location.pathname) && endRequest();

  function refresh() {
    const next = { ...view.get(), ...valuesOf(state, modalState), openingRoute };
    // Values are compared by identity, so an action that changes nothing keeps the same snapshot.
    if (shallowEqual(next, view.get())) return;
    // A new title is no new sight, but docking a film is, since its mode changes.
    if (!shallowEqual(sightOf(next), sightOf(view.get()))) noteNewSight();
    view.set(next);
  }

  // The dispatch brings activeRiver up to date even if no route is gone.
  return { get: view.get, subscribe: view.subscribe, refresh: apply(actions.forget) };
}

/** The parts of the state that decide what the user sees: the screen, the modal above it and the video. */
const sightOf = ({ screenKey, modalState, videoModalState }: Navigator) => ({
  screenKey,
  cover: modalState?.visible && modalState.screen,
  film: videoModalState.visible && videoModalState.mode,
});

/**
 * Reads the rivers at the moment of the call, so activeRiver follows a change in the store only at
 * the next refresh.
 */
function valuesOf(
  { location, stack, navBar, bottomBar, videoModal }: NavigationState,
  modal: ModalState | null,
) {
  return {
    activeRiver: activeRiverSelector({ rivers: appStore.get('rivers'), pathname: location.pathname }),
    currentRoute: location.pathname,
    screenKey: location.key,
    hasScreen: shownScreen({ stack }) !== undefined,
    previousAction: stack.at(-1)?.action,
    isNavBarVisible: navBar.visible,
    isBottomBarVisible: bottomBar.visible,
    screenTitle: navBar.title,
    screenSummary: navBar.summary,
    screenData: location.state,
    modalState: modal,
    videoModalState: videoModal,
  };
}
