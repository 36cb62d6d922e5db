import { getPlugin } from '../../core/plugins/lookup';
import { populateConfigurationValues } from '../../core/theme/configurationValues';
import type { Localizations, Section } from '../../core/types/configuration';
import type { PluginRecord } from '../../core/types/plugin';
import { CONTINUE_WATCHING, getManifestProperties } from './manifest';

/** Configured values are not converted, so numbers may be texts. */
export interface ContinueWatchingConfiguration {
  readonly minimum_auto_resume_content_duration?: unknown;
  readonly auto_resume_maximum_items?: unknown;
  readonly image_asset_key?: string;
  readonly image_asset_url?: string;
  readonly enable_server_sync?: unknown;
  readonly watched_segment_url?: string;
  readonly user_identifier_storage_key?: string;
  readonly synced_feed?: { readonly source?: string };
  readonly debug_mock_user_id_enabled?: unknown;
  readonly debug_mock_user_id_value?: unknown;
  readonly localizations?: Localizations;
  /** The app's URL scheme in browsers, where the host does not provide it. */
  readonly urlScheme?: string;
}

/** Fills missing settings with the manifest's default values. */
export function initializeConfig(configuration: unknown): ContinueWatchingConfiguration {
  const given = (configuration ?? {}) as Section;
  const defaults = populateConfigurationValues(
    getManifestProperties().custom_configuration_fields,
    given,
  ) as object;
  const config = { ...defaults, ...given } as ContinueWatchingConfiguration;
  // a published switch may be the text "false", which would otherwise count as on
  return config.enable_server_sync === 'false' ? { ...config, enable_server_sync: false } : config;
}

export function getPluginConfigurations(plugins: readonly PluginRecord[]): ContinueWatchingConfiguration {
  return initializeConfig(getPlugin(CONTINUE_WATCHING, plugins)?.configuration);
}
