import type { BuiltInConfiguration } from '../core/types/configuration';
import { cellStyles, tabletCellStyles } from './cellStyles';
import { pipesEndpoints } from './feeds';
import { layout, tabletLayout } from './layout';
import { pluginConfigurations } from './pluginConfigurations';
import { remoteConfigurations } from './remoteConfigurations';
import { runtimeConfigurationUrls } from './runtimeConfigurationUrls';
import { styles } from './styles';

/** The configuration to use if no published one can be loaded. */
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
