import { whenDrawn } from '../../../core/late/whenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';

export default exportPlugin(
  'Tabs',
  whenDrawn(async () => (await import('./TabsScreen')).default),
  'general',
  'lumeno-tabs',
);
