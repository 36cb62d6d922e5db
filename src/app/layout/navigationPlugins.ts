/*
 * Turns a river's navigation settings into the component to render, and throws where
 * TelevisionMenu, which uses the same lookup, would render nothing.
 */
import type { ComponentType } from 'react';
import { resolveNavigationPlugin } from '../../core/navigation/navigations';
import type { RiverRecord } from '../../core/types/configuration';
import type { PluginRecord } from '../../core/types/plugin';

/** Returns the menu or nav bar that is configured for the river. */
export function getNavigationPluginModule<Props>(
  category: 'menu' | 'nav_bar',
  river: RiverRecord | undefined,
  plugins: readonly PluginRecord[],
): ComponentType<Props> {
  const plugin = resolveNavigationPlugin({ category, navigations: river?.navigations, plugins });
  if (!plugin?.module) {
    throw new Error(`No plugin or plugin module found for requested navigation category: ${category}`);
  }
  // Nothing checks the cast: the caller's choice of `Props` must fit the module.
  return plugin.module as ComponentType<Props>;
}
