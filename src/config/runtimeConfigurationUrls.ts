import type { RuntimeConfigurationUrls } from '../core/types/configuration';
import { layout, tabletLayout } from './layout';
import { publishedAddresses } from './settings';

const { build, family } = publishedAddresses;

/** Where each kind of the configuration is published. */
export const runtimeConfigurationUrls: RuntimeConfigurationUrls = {
  styles_url: build('styles/styles.json'),
  remote_configurations_url: build('remote_configurations/remote_configurations.json'),
  plugin_configurations_url: build('plugin_configurations/plugin_configurations.json'),
  cell_styles_url: family(`layouts/${layout.id}/cell_styles.json`),
  tablet_cell_styles_url: family(`layouts/${tabletLayout.id}/cell_styles.json`),
  layout_url: build('layouts/layout.json'),
  tablet_layout_url: build('layouts/tablet_layout.json'),
  pipes_endpoints_url: family('data_source_providers/endpoints.json'),
};
