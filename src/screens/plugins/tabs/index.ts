/*
 * Registers the tabs screen as a plugin and keeps its module behind a dynamic import.
 */
import { screenWhenDrawn } from '../../../core/late/screenWhenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';

export default exportPlugin(
  'Tabs',
  screenWhenDrawn(async () => (await import('./TabsScreen')).default),
  'general',
  'lumeno-tabs',
);
