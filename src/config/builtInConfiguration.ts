import type { BuiltInConfiguration } from '../core/types/configuration';

export const builtInConfiguration: BuiltInConfiguration = {
  layout: { api_version: 'v2', screens: [] },
  tabletLayout: { api_version: 'v2', screens: [] },
  styles: {},
  pluginConfigurations: [],
  remoteConfigurations: {},
  runtimeConfigurationUrls: {},
  cellStyles: {},
  tabletCellStyles: {},
  pipesEndpoints: { endpoints: {} },
};
