import { exportPlugin } from '../../core/plugins/registry';
import { OFFLINE_EXPERIENCE } from './manifest';
import { OfflineFallbackScreen } from './OfflineFallbackScreen';
import { useOfflineAlert } from './useOfflineAlert';
import { useOfflineExperienceConfiguration } from './useOfflineExperienceConfiguration';
import { useOfflineNavigation } from './useOfflineNavigation';

export default exportPlugin(
  'OfflineExperience',
  { useOfflineAlert, OfflineFallbackScreen, useOfflineNavigation, useOfflineExperienceConfiguration },
  'general',
  OFFLINE_EXPERIENCE,
);
