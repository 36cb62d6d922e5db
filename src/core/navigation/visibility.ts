import { getNavigationType } from './navigations';
import type { Navigator, ScreenData } from './types';

interface Shown {
  readonly type?: unknown;
  readonly hookPlugin?: {
    readonly module?: { readonly showNavBar?: boolean; readonly presentFullScreen?: boolean };
  };
  readonly general?: Readonly<Record<string, unknown>>;
  readonly targetScreen?: { readonly general?: Readonly<Record<string, unknown>> };
}

/** Applies the rules that the menu and the nav bar share. Returns undefined when no rule applies. */
function sharedRule(pathname: string, { type, hookPlugin }: Shown): boolean | undefined {
  if (pathname.includes('playable') || type === 'lm_search_screen') return false;
  if (hookPlugin)
    return Boolean(hookPlugin.module?.showNavBar) || hookPlugin.module?.presentFullScreen !== true;
  return undefined;
}

export function isMenuVisible(pathname: string, screenData: ScreenData | undefined): boolean {
  const { general, targetScreen, ...rest } = (screenData ?? {}) as Shown;
  return (
    sharedRule(pathname, rest) ??
    !(general?.allow_screen_plugin_presentation || targetScreen?.general?.allow_screen_plugin_presentation)
  );
}

/** The side menu, which takes no room at the bottom of the screen. */
const SIDE_MENU = 'lumeno_side_menu';

/** Whether a bar with tabs takes room at the bottom of the screen. */
export const isTabBarVisible = ({
  currentRoute,
  screenData,
  isBottomBarVisible,
  activeRiver,
}: Pick<Navigator, 'currentRoute' | 'screenData' | 'isBottomBarVisible' | 'activeRiver'>): boolean =>
  isMenuVisible(currentRoute, screenData) &&
  isBottomBarVisible &&
  getNavigationType('menu', activeRiver?.navigations) !== SIDE_MENU;

export function isNavBarVisible(
  pathname: string,
  screenData: ScreenData | undefined,
  navBarFlag: boolean | undefined,
): boolean {
  const { general, ...rest } = (screenData ?? {}) as Shown;
  const shared = sharedRule(pathname, rest);
  if (shared !== undefined) return shared;
  if (general?.allow_screen_plugin_presentation || general?.hide_app_nav_bar) return false;
  return navBarFlag !== false;
}
