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
import { actions, type NavigationAction } from './state';
import type { Navigator, PushOptions, ScreenData } from './types';

/** Functions that the app's components provide to the navigator. */
export interface Surroundings {
  /** Whether the item may be opened with the current network connection. */
  readonly canNavigate?: (item: object, action: NavigateAction) => boolean;
  /** Tells the user that the item can't be opened offline, and offers to try again. */
  readonly showOfflineAlert?: (retry: () => void) => void;
  /**
   * Loads the feeds of a screen before it opens. The screen opens when the promise resolves, or at once if
   * the function returns no promise.
   */
  readonly prepareScreen?: (target: TargetScreen, item: object) => Promise<void> | undefined;
}

export type NavigateAction = 'PUSH' | 'REPLACE';

interface Dependencies {
  readonly getNavigator: () => Navigator;
  readonly dispatch: (action: NavigationAction) => void;
  readonly getSurroundings: () => Surroundings;
  /** Called with the route that waits for its hooks, or with undefined when no route waits. */
  readonly setOpeningRoute: (route: string | undefined) => void;
}

/** A navigation that waits until all its hooks have allowed it. */
interface Request {
  /** Made of the action, the route and the item's id. A new request with the same id is ignored. */
  readonly id: string;
  readonly hooks: HooksManager;
  /** The hook of this request that is shown in the app-wide modal. */
  modalHook?: HookScreenData;
}

/** If a hook refuses the first screen, nothing is shown. The home screen is tried again after this time. */
const RETRY_MS = 200;

export const navigatorLogger = coreAppLogger.addSubsystem('Navigator');

/**
 * Opens an item's screen once all its hooks have allowed it. Only one request can wait: opening something
 * else, or going back, cancels it.
 */
export function createNavigate(dependencies: Dependencies) {
  const { getNavigator, dispatch, getSurroundings, setOpeningRoute } = dependencies;
  let current: Request | null = null;

  /** Cancels the waiting request and ignores later answers of its hooks. Returns whether a request waited. */
  function endRequest(): boolean {
    const ended = current;
    current = null;
    ended?.hooks.dispose();
    setOpeningRoute(undefined);
    const { modalState, dismissModal } = getNavigator();
    if (ended?.modalHook && hookIn(modalState) === ended.modalHook) dismissModal();
    return ended !== null;
  }

  const navigate = (item: object, action: NavigateAction, options?: PushOptions) =>
    guarded(() => openItem(item, action, options));

  function openItem(item: object, action: NavigateAction, options?: PushOptions) {
    const navigator = getNavigator();
    const layout = getLayoutContext();
    const { rivers, layoutVersion } = layout;
    const { canNavigate, showOfflineAlert } = getSurroundings();

    if (targetShouldOpenExternally(item)) return openExternalUrl(item.link.href);
    if (lacksTarget(item, layout)) {
      const source = layoutVersion === 'v1' ? 'connected screen' : 'types mapping';
      return navigatorLogger.warning(`Couldn't find a navigation target\nCheck your ${source} or feed`);
    }
    if (canNavigate && !canNavigate(item, action)) {
      return showOfflineAlert?.(() => navigate(item, action, options));
    }
    options?.onRouteKnown?.(navigator.routeBelowNext());
    // televisions have no video modal: they open the player as a screen
    if (!isTV() && usesVideoModal(item, layout)) {
      // a film that opens docked needs no room, so whatever the user has open stays open
      if (options?.mode !== 'MINIMIZED') {
        endRequest();
        if (isHookRoute(navigator.currentRoute)) navigator.goBack();
        navigator.uncover('navigation', item);
      }
      return navigator.openVideoModal(item as PipesEntry, options);
    }

    const route = getTargetRoute(item, action === 'PUSH' ? navigator.routeBelowNext() : '', layout);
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
      .handleHooks(isOffline() ? item : withTargetScreen(item, targetScreen, layout));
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

  /** Returns to the screen that the user came from, or opens the home screen if there is no such screen. */
  function turnBack(hookPlugin: HookPlugin | undefined, refused: TargetScreen | null) {
    const { canGoBack, currentRoute, goBack, hasScreen } = getNavigator();
    // the screen below a modal hook stays, unless it belongs to an earlier hook, whose answer no longer counts
    const stays = hookPlugin && isModalHook(hookPlugin) && !isHookRoute(currentRoute);
    endRequest();
    if (!stays && (canGoBack() || (hasScreen && !refused?.home))) goBack();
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

/**
 * Whether no screen can be found for the item. Either its `screen_type` is empty and no screen shows its
 * content type, or the item has no id.
 */
function lacksTarget(item: object, layout: LayoutContext): boolean {
  if ('screen_type' in item && !item.screen_type)
    return !getScreenIdForContentType(item, layout.contentTypes);
  const type = getItemType(item, layout);
  return type === SCREEN_TYPES.RIVER && NAMELESS.includes(getItemTargetId(item, type, layout));
}

/** A missing id turns into one of these texts. */
const NAMELESS = ['undefined', 'null'];

/**
 * Adds the target screen to the item, because the opened screen needs both. An item with a `screen_type`
 * represents the screen itself, so the two records are merged. A film keeps its own id.
 */
const withTargetScreen = (item: object, targetScreen: TargetScreen | null, layout: LayoutContext): object =>
  (item as PipesEntry).screen_type && getItemType(item, layout) !== SCREEN_TYPES.PLAYABLE
    ? { ...item, ...targetScreen }
    : { ...item, targetScreen };
