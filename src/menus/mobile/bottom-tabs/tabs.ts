import { defaultAssetAddress } from '../../../config/settings';
import { getPathAttributes } from '../../../core/navigation/routes';
import type { NavItemRecord } from '../../../core/types/configuration';
import { toNumber } from '../../../core/utils/numbers';

const LEAST_TAB_WIDTH = 80;
const GREATEST_TAB_WIDTH = 180;
const ICONS = 'lumeno_bottom_tabs';

/** Returns the id of the first screen in a route. It is the screen of the tab that is open. */
export const getRootScreenId = (pathname: string): string | null =>
  getPathAttributes({ pathname })[0]?.screenId ?? null;

/** Returns the index of the tab that is open on a route, or -1 if the route does not belong to a tab. */
export function getTabForRoute(items: readonly NavItemRecord[], pathname: string): number {
  const root = getRootScreenId(pathname);
  return root ? items.findIndex(({ data }) => data?.target === root) : -1;
}

export function calculateTabWidth(
  maxTabWidth: unknown,
  windowWidth: number,
  count: number,
  isTablet: boolean,
): number {
  const share = windowWidth / count;
  if (!isTablet) return share;
  return Math.max(LEAST_TAB_WIDTH, Math.min(share, toNumber(maxTabWidth) ?? GREATEST_TAB_WIDTH));
}

export function getIcons(assets: NavItemRecord['assets']) {
  const icon = assets?.icon as string | undefined;
  if (!icon) {
    return {
      default: defaultAssetAddress(`${ICONS}/default-icon.svg`),
      selected: defaultAssetAddress(`${ICONS}/default-icon-selected.svg`),
    };
  }
  return { default: icon, selected: (assets?.icon_selected as string | undefined) || icon };
}
