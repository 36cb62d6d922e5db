import { whenAsked } from '../../core/late/whenAsked';
import { exportPlugin } from '../../core/plugins/registry';
import { OFFLINE_EXPERIENCE } from './identifier';
import { OfflineFallbackScreen } from './OfflineFallbackScreen';
import { useOfflineNavigation } from './useOfflineNavigation';

const showOfflineAlert = whenAsked(async () => (await import('./showOfflineAlert')).showOfflineAlert);

/**
 * The dialog's code is loaded after the first screen. If the connection is lost earlier, only the connection
 * bar reports it.
 */
const useOfflineAlert = () => alertOffline;
const alertOffline = (onRetry: () => void): void => void showOfflineAlert(onRetry).catch(() => undefined);

export default exportPlugin(
  'OfflineExperience',
  { useOfflineAlert, OfflineFallbackScreen, useOfflineNavigation },
  'general',
  OFFLINE_EXPERIENCE,
);
