import { shallowEqual } from 'react-redux';
import { appStore } from '../store/appStore';
import { observable } from '../utils/observable';
import { isTV } from '../utils/platform';
import { getLayoutContext } from './layoutContext';
import type { NavigationSource } from './NavigationContext';
import { createNavigate, navigatorLogger, type Surroundings } from './navigate';
import { getTargetRoute, isHookRoute } from './routes';
import {
  actions,
  activeRiverSelector,
  homeRiverSelector,
  initialState,
  type NavigationAction,
  navigationReducer,
} from './state';
import type { ModalOptions, ModalState, NavigationState, Navigator, ScreenData } from './types';

export interface NavigatorSource extends NavigationSource {
  /** Takes note of new rivers. */
  refresh(): void;
}

const MODAL_OPTIONS: ModalOptions = {
  animated: true,
  animationType: 'slide',
  presentationStyle: 'overFullScreen',
  transparent: true,
};

const ROUTE_DATA_WARNING = `you are retrieving screen data from navigator.routeData()
    This function will be removed in a later version of lumeno.
    You can retrieve this data from navigator.screenData`;

/** Keeps the navigation state, and the navigator through which everything else reads and changes it. */
export function createNavigator(getSurroundings: () => Surroundings): NavigatorSource {
  let state = initialState;
  let modalState: ModalState | null = null;

  const dispatch = (action: NavigationAction) => {
    state = navigationReducer(state, action);
    refresh();
  };
  const setModal = (next: ModalState | null) => {
    modalState = next;
    refresh();
  };
  /** A member that makes an action of its arguments and applies it. */
  const apply =
    <Args extends unknown[]>(toAction: (...args: Args) => NavigationAction) =>
    (...args: Args) =>
      dispatch(toAction(...args));

  const dismissModal = () => setModal({ ...modalState, visible: false });

  const members: Omit<Navigator, keyof ReturnType<typeof valuesOf>> = {
    showNavBar: apply(() => actions.setNavBarVisibility(true)),
    hideNavBar: apply(() => actions.setNavBarVisibility(false)),
    showBottomBar: apply(() => actions.setBottomBarVisibility(true)),
    hideBottomBar: apply(() => actions.setBottomBarVisibility(false)),
    setScreenTitle: apply((title) => actions.setNavBarTitle(title ?? '')),
    setScreenSummary: apply((summary) => actions.setNavBarSummary(summary ?? '')),

    push: (item, options) => navigate(item, 'PUSH', options),
    replace(item, options) {
      const isShown =
        getTargetRoute(item, '', getLayoutContext()) === state.location.pathname &&
        (item as ScreenData).id === state.location.state?.id;
      if (!isShown) navigate(item, 'REPLACE', options);
    },
    goHome(offlineAware = false) {
      const rivers = appStore.get('rivers');
      const useOffline = offlineAware && getSurroundings().online === false && !isTV();
      const offlineHome =
        useOffline && Object.values(rivers).find(({ home_offline }) => home_offline === true);
      const home = offlineHome || homeRiverSelector({ rivers });
      if (home) navigate(home, 'REPLACE');
      else navigatorLogger.warning('The layout has no home river to go to');
    },
    canGoBack: () => state.stack.filter(({ route }) => !isHookRoute(route)).length > 1,
    goBack(checkHome = true, _useLatest = false, toRoot = false) {
      if (checkHome && !members.canGoBack()) members.goHome();
      else dispatch(actions.back(toRoot ? state.stack[0] : undefined));
    },
    routeData() {
      console.warn(ROUTE_DATA_WARNING);
      return state.location.state;
    },

    openModal: ({ item, options, props = {} }) =>
      setModal({
        visible: true,
        screen: item as ScreenData,
        options: {
          ...MODAL_OPTIONS,
          ...options,
          onDismiss: () => setModal(null),
          onRequestClose: dismissModal,
        },
        props: props as ScreenData,
      }),
    dismissModal,
    openModalBottomSheet: ({ ModalBottomSheetContent, modalBottomSheetContentProps, props, options }) =>
      members.openModal({
        item: { ModalBottomSheetContent, modalBottomSheetContentProps },
        options: { animationType: 'none', animated: false, ...options },
        props,
      }),
    closeModalBottomSheet: dismissModal,

    openVideoModal: apply(actions.setVideoModalOpen),
    closeVideoModal: apply(actions.setVideoModalClose),
    fullscreenVideoModal: apply(actions.setVideoModalFullscreen),
    maximiseVideoModal: apply(actions.setVideoModalMaximized),
    minimiseVideoModal: apply(actions.setVideoModalMinimized),
    isVideoModalDocked: () => state.videoModal.mode === 'MINIMIZED',
    setVideoModalItem: apply(actions.setVideoModalItem),
    setPlayNextPercentsOfComplete: apply(actions.setPlayNextPercentsOfComplete),
    resetPlayNextPercentsOfComplete: apply(actions.resetPlayNextPercentsOfComplete),
    setPlayNextItem: apply(actions.setPlayNextItem),
    resetPlayNextItem: apply(actions.resetPlayNextItem),
  };

  const view = observable<Navigator>({ ...members, ...valuesOf(state, modalState) });
  const navigate = createNavigate({ getNavigator: view.get, dispatch, getSurroundings });

  function refresh() {
    const next = { ...view.get(), ...valuesOf(state, modalState) };
    if (!shallowEqual(next, view.get())) view.set(next);
  }

  return { get: view.get, subscribe: view.subscribe, refresh };
}

function valuesOf(
  { location, stack, navBar, bottomBar, videoModal }: NavigationState,
  modal: ModalState | null,
) {
  return {
    activeRiver: activeRiverSelector({ rivers: appStore.get('rivers'), pathname: location.pathname }),
    currentRoute: location.pathname,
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
