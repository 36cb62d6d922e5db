import { whenAsked } from '../../core/late/whenAsked';
import { exportPlugin } from '../../core/plugins/registry';
import { OFFLINE_EXPERIENCE } from './identifier';
import { OfflineFallbackScreen } from './OfflineFallbackScreen';
import { useOfflineNavigation } from './useOfflineNavigation';

const showOfflineAlert = whenAsked(async () => (await import('./showOfflineAlert')).showOfflineAlert);

/** Its code comes with the first screen's rest; a connection lost before that is told by the bar alone. */
const useOfflineAlert = () => alertOffline;
const alertOffline = (onRetry: () => void): void => void showOfflineAlert(onRetry).catch(() => undefined);

export default exportPlugin(
  'OfflineExperience',
  { useOfflineAlert, OfflineFallbackScreen, useOfflineNavigation },
  'general',
  OFFLINE_EXPERIENCE,
);
