/*
 * Exports the bottom tabs as a menu plugin, with the component behind a dynamic import handed to
 * whenDrawn.
 */
import { whenDrawn } from '../../../core/late/whenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';

const Component = whenDrawn(async () => (await import('./BottomTabsMenu')).BottomTabsMenu);

export default exportPlugin(
  'BottomTabsMenu',
  Object.assign(Component, { isAlwaysOpen: true }),
  'menu',
  'lumeno-bottom-tabs',
);
