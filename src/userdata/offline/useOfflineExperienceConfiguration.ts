/*
 * Binds the general configuration hook to this plugin's identifier and manifest, so that its
 * components need not pass either to get settings and texts.
 */
import { usePluginConfiguration } from '../../core/theme/useConfiguration';
import type { Section } from '../../core/types/configuration';
import { OFFLINE_EXPERIENCE } from './identifier';
import { manifest } from './manifest';

interface OfflineExperience {
  readonly configurationFields: Section;
  readonly localizations: Readonly<Record<string, string>>;
}

export const useOfflineExperienceConfiguration = (): OfflineExperience =>
  usePluginConfiguration(OFFLINE_EXPERIENCE, manifest);
