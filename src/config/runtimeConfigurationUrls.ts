import type { RuntimeConfigurationUrls } from '../core/types/configuration';
import { layoutHeads } from './layoutHeads';
import { publishedAddresses } from './settings';

const { build, televisionBuild, family } = publishedAddresses;

const urlsOf = (addressOf: typeof build, { id }: { id: string }): RuntimeConfigurationUrls => ({
  styles_url: addressOf('styles/styles.json'),
  remote_configurations_url: addressOf('remote_configurations/remote_configurations.json'),
  plugin_configurations_url: addressOf('plugin_configurations/plugin_configurations.json'),
  cell_styles_url: family(`layouts/${id}/cell_styles.json`),
  tablet_cell_styles_url: family(`layouts/${layoutHeads.tablet.id}/cell_styles.json`),
  layout_url: addressOf('layouts/layout.json'),
  tablet_layout_url: addressOf('layouts/tablet_layout.json'),
  pipes_endpoints_url: family('data_source_providers/endpoints.json'),
});

/**
 * The addresses of the published documents of the configuration. Cell styles belong in `layouts/<your layout's
 * id>/`: the app puts the id of the published layout in place of the built-in layout's id. If a document is
 * missing, the app uses the built-in configuration.
 */
export const runtimeConfigurationUrls = urlsOf(build, layoutHeads.phone);
export const televisionConfigurationUrls = urlsOf(televisionBuild, layoutHeads.television);
