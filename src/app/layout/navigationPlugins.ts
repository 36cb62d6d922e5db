import type { ComponentType } from 'react';
import { resolveNavigationPlugin } from '../../core/navigation/navigations';
import type { RiverRecord } from '../../core/types/configuration';
import type { PluginRecord } from '../../core/types/plugin';

/** The component of the plugin that serves the river's navigation of a category. */
export function getNavigationPluginModule<Props>(
  category: 'menu' | 'nav_bar',
  river: RiverRecord | undefined,
  plugins: readonly PluginRecord[],
): ComponentType<Props> {
  const plugin = resolveNavigationPlugin({ category, navigations: river?.navigations, plugins });
  if (!plugin?.module) {
    throw new Error(`No plugin or plugin module found for requested navigation category: ${category}`);
  }
  return plugin.module as ComponentType<Props>;
}
