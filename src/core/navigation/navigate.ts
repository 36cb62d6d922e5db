import { host } from '../../host/host';
import { isOffline } from '../network/connection';
import { isModalHook } from '../screenHooks/Hook';
import { type HookEvents, HooksManager } from '../screenHooks/HooksManager';
import type { HookPlugin, HookScreenData } from '../screenHooks/types';
import { appStore } from '../store/appStore';
import type { PipesEntry } from '../types/feed';
import { coreAppLogger } from '../utils/logger';
import { isTV } from '../utils/platform';
import { hookIn } from './covers';
import { getLayoutContext } from './layoutContext';
import { getRiverFromRoute, getTargetRoute, isHookRoute, type TargetScreen, usesVideoModal } from './routes';
import {
  getItemTargetId,
  getItemType,
  getScreenIdForContentType,
  type LayoutContext,
  SCREEN_TYPES,
  typeValueOf,
} from './screenTypes';
import { actions, type NavigationAction, shownScreen } from './state';
import type { NavigationState, Navigator, ScreenData, VideoModalOptions } from './types';

/** What the navigator learns from the views around it. */
export interface Surroundings {
  /** Whether an item may be opened in the present state of the connection. */
  readonly canNavigate?: (item: object, action: NavigateAction) => boolean;
  /** Tells the user that it may not, and offers to try again. */
  readonly showOfflineAlert?: (retry: () => void) => void;
  /** Asks for what a screen will show. The screen opens when this completes, or at once. */
  readonly prepareScreen?: (target: TargetScreen, item: object) => Promise<void> | undefined;
}

export type NavigateAction = 'PUSH' | 'REPLACE';

interface Dependencies {
  readonly getState: () => NavigationState;
  readonly getNavigator: () => Navigator;
  readonly dispatch: (action: NavigationAction) => void;
  readonly getSurroundings: () => Surroundings;
  /** Learns the route of the request that waits for its hooks, if any. */
  readonly setOpeningRoute: (route: string | undefined) => void;
}

/** A navigation whose hooks have not all agreed yet. */
interface Request {
  /** What it opens, and from where. */
  readonly id: string;
  readonly hooks: HooksManager;
  /** The hook that asks in the app-wide modal. */
  modalHook?: HookScreenData;
}

/** How soon home is asked for again when its hooks refuse and there is nothing else to show. */
const RETRY_MS = 200;

export const navigatorLogger = coreAppLogger.addSubsystem('Navigator');

/**
 * Opens an item's screen once the hooks before it have agreed. One request is under way at a time: whatever opens next,
 * or a step back, ends it.
 */
export function createNavigate(dependencies: Dependencies) {
  const { getState, getNavigator, dispatch, getSurroundings, setOpeningRoute } = dependencies;
  let current: Request | null = null;

  /** What its hooks answer later reaches nobody. Tells whether there was a request. */
  function endRequest(): boolean {
    const ended = current;
    current = null;
    ended?.hooks.dispose();
    setOpeningRoute(undefined);
    const { modalState, dismissModal } = getNavigator();
    if (ended?.modalHook && hookIn(modalState) === ended.modalHook) dismissModal();
    return ended !== null;
  }

  const navigate = (item: object, action: NavigateAction, options?: VideoModalOptions) =>
    guarded(() => openItem(item, action, options));

  function openItem(item: object, action: NavigateAction, options?: VideoModalOptions) {
    const navigator = getNavigator();
    const layout = getLayoutContext();
    const { rivers, contentTypes, layoutVersion } = layout;
    const { canNavigate, showOfflineAlert } = getSurroundings();

    if (targetShouldOpenExternally(item)) return openExternalUrl(item.link.href);
    if (lacksTarget(item, layout)) {
      const source = layoutVersion === 'v1' ? 'connected screen' : 'types mapping';
      return navigatorLogger.warning(`Couldn't find a navigation target\nCheck your ${source} or feed`);
    }
    if (canNavigate && !canNavigate(item, action)) {
      return showOfflineAlert?.(() => navigate(item, action));
    }
    // televisions play on the player's own route
    if (!isTV() && usesVideoModal(item, rivers, contentTypes)) {
      endRequest();
      if (isHookRoute(navigator.currentRoute)) navigator.goBack();
      navigator.uncover('navigation');
      return navigator.openVideoModal(item as PipesEntry, options);
    }

    const route = getTargetRoute(item, action === 'PUSH' ? shownScreen(getState())?.route : '', layout);
    const id = [action, route, (item as PipesEntry).id].join(' ');
    if (id === current?.id) return;
    endRequest();

    const targetScreen = getRiverFromRoute({ route, rivers });
    const hooks = HooksManager({ rivers, plugins: appStore.get('plugins'), targetScreen });
    const request: Request = { id, hooks };
    current = request;
    hooks
      .on('presentScreenHook', (hook) => presentHook(hook, request))
      .on('success', ({ hookPlugin, callback }) => {
        if (hookPlugin && isModalHook(hookPlugin)) getNavigator().dismissModal();
        callback?.();
      })
      .on('error', ({ hookPlugin, callback }) => {
        turnBack(hookPlugin, targetScreen);
        callback?.();
      })
      .on('cancel', ({ hookPlugin }) => turnBack(hookPlugin, targetScreen))
      .on('complete', ({ payload, callback }) => {
        const open = () => {
          if (current !== request) return;
          endRequest();
          getNavigator().uncover('navigation');
          dispatch(action === 'PUSH' ? actions.push(route, payload) : actions.replace(route, payload));
          callback?.();
        };
        const prepared = targetScreen ? getSurroundings().prepareScreen?.(targetScreen, payload) : undefined;
        if (prepared === undefined) open();
        else void prepared.then(() => guarded(open));
      })
      .handleHooks(isOffline() ? item : withTargetScreen(item, targetScreen));
    if (current === request) setOpeningRoute(route);
  }

  function presentHook({ hookPlugin, route, payload }: HookEvents['presentScreenHook'], request: Request) {
    const { openModal, uncover } = getNavigator();
    if (isModalHook(hookPlugin)) {
      request.modalHook = payload;
      openModal({ item: payload, props: { screenType: 'hooks' } });
    } else {
      uncover('navigation');
      dispatch(actions.push(route, payload as unknown as ScreenData));
    }
  }

  /** Back to the screen that the user came from, or home when they came from none. */
  function turnBack(hookPlugin: HookPlugin | undefined, refused: TargetScreen | null) {
    const { canGoBack, goBack, hasScreen } = getNavigator();
    const wasModal = hookPlugin && isModalHook(hookPlugin);
    endRequest();
    if (!wasModal && (canGoBack() || (hasScreen && !refused?.home))) goBack();
    if (!hasScreen) setTimeout(tryHome, RETRY_MS);
  }

  function tryHome() {
    const { goHome, hasScreen } = getNavigator();
    if (!hasScreen && !current) goHome(true);
  }

  return { navigate, endRequest };
}

function guarded(step: () => void): void {
  try {
    step();
  } catch (error) {
    navigatorLogger.error({ message: 'Navigation failed', error });
  }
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

/** An item that keeps a place for its screen but names none, of a type that no screen shows, or one that tells nothing. */
function lacksTarget(item: object, layout: LayoutContext): boolean {
  if ('screen_type' in item && !item.screen_type)
    return !getScreenIdForContentType(item, layout.contentTypes);
  const type = getItemType(item, layout);
  return type === SCREEN_TYPES.RIVER && NAMELESS.includes(getItemTargetId(item, type, layout));
}

/** Ids that come of a missing one. */
const NAMELESS = ['undefined', 'null'];

/** The screen's data tells both what was opened and where. An item that names its screen stands for that screen. */
const withTargetScreen = (item: object, targetScreen: TargetScreen | null): object =>
  (item as PipesEntry).screen_type ? { ...item, ...targetScreen } : { ...item, targetScreen };
