import { exportPlugin } from '../../../core/plugins/registry';
import { whenDrawn } from '../../../core/plugins/whenDrawn';

const Component = whenDrawn(async () => (await import('./BottomTabsMenu')).BottomTabsMenu);

export default exportPlugin(
  'BottomTabsMenu',
  Object.assign(Component, { isAlwaysOpen: true }),
  'menu',
  'lumeno-bottom-tabs',
);
