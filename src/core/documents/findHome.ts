import { resolveNavigationPlugin } from '../navigation/navigations';
import { homeRiverSelector } from '../navigation/state';
import { loadAppContext } from '../store/context';
import type { Rivers } from '../store/types';
import type { LayoutDocument, RiverRecord } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import { isTV } from '../utils/platform';

/** Finds the layout's home screen. Throws if this device cannot show it, as the app would be unusable. */
export function findHome(layout: LayoutDocument, plugins: readonly PluginRecord[]): RiverRecord {
  const home = homeRiverSelector({ rivers: loadAppContext('rivers')(layout).payload as Rivers });
  if (!home) throw new Error('the layout has no home screen');
  // televisions can show a home screen without a menu or a nav bar
  if (isTV()) return home;

  for (const category of ['menu', 'nav_bar'] as const) {
    const plugin = resolveNavigationPlugin({ category, navigations: home.navigations, plugins });
    if (!plugin?.module) throw new Error(`no plugin draws the ${category} of the layout's home screen`);
  }
  return home;
}
