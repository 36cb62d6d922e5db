import type { BuiltInConfiguration } from '../core/types/configuration';
import { cellStyles, tabletCellStyles } from './cellStyles';
import { pipesEndpoints } from './feeds';
import { layout, tabletLayout } from './layout';
import { pluginConfigurations } from './pluginConfigurations';
import { remoteConfigurations } from './remoteConfigurations';
import { runtimeConfigurationUrls } from './runtimeConfigurationUrls';
import { styles } from './styles';

/** The configuration that the app starts with, before it has loaded a newer one. */
export const builtInConfiguration: BuiltInConfiguration = {
  layout,
  tabletLayout,
  styles,
  pluginConfigurations,
  remoteConfigurations,
  runtimeConfigurationUrls,
  cellStyles,
  tabletCellStyles,
  pipesEndpoints,
};
