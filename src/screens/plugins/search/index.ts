import { exportPlugin } from '../../../core/plugins/registry';
import { whenDrawn } from '../../../core/plugins/whenDrawn';
import { platformSelect } from '../../../core/utils/platform';

const Mobile = whenDrawn(async () => (await import('./MobileSearchScreen')).default);
const Television = whenDrawn(async () => (await import('./TvSearchScreen')).default);

export default exportPlugin(
  'Search Screen',
  platformSelect({ ios: Mobile, android: Mobile, default: Television }),
  'general',
  'lm_search_screen',
);
