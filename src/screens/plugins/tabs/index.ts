import { exportPlugin } from '../../../core/plugins/registry';
import { whenDrawn } from '../../../core/plugins/whenDrawn';

export default exportPlugin(
  'Tabs',
  whenDrawn(async () => (await import('./TabsScreen')).default),
  'general',
  'lumeno-tabs',
);
