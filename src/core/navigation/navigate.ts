import { debounce } from 'es-toolkit';
import { host } from '../../host/host';
import { isModalHook } from '../hooks/Hook';
import { type HookEvents, HooksManager } from '../hooks/HooksManager';
import type { HookPlugin } from '../hooks/types';
import { appStore } from '../store/appStore';
import type { ContentTypes } from '../store/types';
import type { PipesEntry } from '../types/feed';
import { coreAppLogger } from '../utils/logger';
import { isTV } from '../utils/platform';
import { getLayoutContext } from './layoutContext';
import {
  getRiverFromRoute,
  getTargetRoute,
  isHookRoute,
  START_ROUTE,
  type TargetScreen,
  usesVideoModal,
} from './routes';
import { getScreenIdForContentType, typeValueOf } from './screenTypes';
import { actions, type NavigationAction } from './state';
import type { Navigator, ScreenData, VideoModalOptions } from './types';

/** What the navigator learns from the views around it. */
export interface Surroundings {
  /** Null while it is not yet known. */
  readonly online: boolean | null;
  /** Whether an item may be opened in the present state of the connection. */
  readonly canNavigate?: (item: object, action: NavigateAction) => boolean;
  /** Tells the user that it may not, and offers to try again. */
  readonly showOfflineAlert?: (retry: () => void) => void;
}

export type NavigateAction = 'PUSH' | 'REPLACE';
type Navigate = (item: object, action: NavigateAction, options?: VideoModalOptions) => void;

interface Dependencies {
  readonly getNavigator: () => Navigator;
  readonly dispatch: (action: NavigationAction) => void;
  readonly getSurroundings: () => Surroundings;
}

/** Taps that follow each other faster count as one. */
const DEBOUNCE_MS = 200;

export const navigatorLogger = coreAppLogger.addSubsystem('Navigator');

/**
 * Opens an item's screen once the hooks before it have agreed. Of calls in quick succession the last one runs: a deep
 * link goes home or back, and then to its own screen.
 */
export function createNavigate({ getNavigator, dispatch, getSurroundings }: Dependencies): Navigate {
  const navigate = debounce((item: object, action: NavigateAction, options?: VideoModalOptions) => {
    try {
      openItem(item, action, options);
    } catch (error) {
      navigatorLogger.error({ message: 'Navigation failed', error });
    }
  }, DEBOUNCE_MS);

  function openItem(item: object, action: NavigateAction, options?: VideoModalOptions) {
    const navigator = getNavigator();
    const layout = getLayoutContext();
    const { rivers, contentTypes, layoutVersion } = layout;
    const { online, canNavigate, showOfflineAlert } = getSurroundings();

    if (targetShouldOpenExternally(item)) return openExternalUrl(item.link.href);
    if (lacksTarget(item, contentTypes)) {
      const source = layoutVersion === 'v1' ? 'connected screen' : 'types mapping';
      return navigatorLogger.warning(`Couldn't find a navigation target\nCheck your ${source} or feed`);
    }
    if (canNavigate && !canNavigate(item, action)) {
      return showOfflineAlert?.(() => navigate(item, action));
    }
    if (usesVideoModal(item, rivers, contentTypes)) {
      return navigator.openVideoModal(item as PipesEntry, options);
    }
    if (navigator.videoModalState.visible) navigator.minimiseVideoModal();

    const prefix = action === 'PUSH' ? navigator.currentRoute : '';
    const route = getTargetRoute(item, prefix, layout);
    const targetScreen = getRiverFromRoute({ route, rivers });
    const offline = online !== true && !isTV();

    HooksManager({ rivers, plugins: appStore.get('plugins'), targetScreen, offline })
      .on('presentScreenHook', presentHook)
      .on('success', ({ hookPlugin, callback }) => {
        if (hookPlugin && isModalHook(hookPlugin)) getNavigator().dismissModal();
        callback?.();
      })
      .on('error', ({ hookPlugin, callback }) => {
        leaveHook(hookPlugin);
        callback?.();
      })
      .on('cancel', ({ hookPlugin }) => leaveHook(hookPlugin))
      .on('complete', ({ payload, callback }) => {
        dispatch(action === 'PUSH' ? actions.push(route, payload) : actions.replace(route, payload));
        callback?.();
      })
      .handleHooks(offline ? item : withTargetScreen(item, targetScreen));
  }

  function presentHook({ hookPlugin, route, payload }: HookEvents['presentScreenHook']) {
    if (isModalHook(hookPlugin)) {
      getNavigator().openModal({ item: payload, props: { screenType: 'hooks' } });
    } else {
      dispatch(actions.push(route, payload as unknown as ScreenData));
    }
  }

  /** Back to the screen that the user came from, or home when they came from none. */
  function leaveHook(hookPlugin: HookPlugin | undefined) {
    const { currentRoute, dismissModal, goBack, goHome } = getNavigator();
    if (hookPlugin && isModalHook(hookPlugin)) return dismissModal();
    if (!isHookRoute(currentRoute)) return goBack();
    dispatch(actions.back());
    if (isHookRoute(getNavigator().currentRoute)) goHome();
  }

  return (...request) => {
    navigate(...request);
    // nothing is shown yet that could be tapped twice
    if (getNavigator().currentRoute === START_ROUTE) navigate.flush();
  };
}

interface ExternalItem {
  readonly link: { readonly href: string };
}

function targetShouldOpenExternally(item: object): item is ExternalItem {
  const { link, extensions } = item as PipesEntry;
  if (!link?.href) return false;
  return (
    typeValueOf(item) === 'external_url' ||
    link.href.includes('external_url=true') ||
    String(extensions?.open_external_url) === 'true'
  );
}

function openExternalUrl(url: string): void {
  host.linking.openURL(url).catch((error: unknown) => {
    navigatorLogger.warning({ message: "Couldn't open the link", data: { url }, error });
  });
}

/** An item that keeps a place for its screen but names none, of a type that no screen shows. */
const lacksTarget = (item: object, contentTypes: ContentTypes) =>
  'screen_type' in item && !item.screen_type && !getScreenIdForContentType(item, contentTypes);

/** The screen's data tells both what was opened and where. An item that names its screen stands for that screen. */
const withTargetScreen = (item: object, targetScreen: TargetScreen | null): object =>
  (item as PipesEntry).screen_type ? { ...item, ...targetScreen } : { ...item, targetScreen };
