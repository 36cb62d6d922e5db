import type { BuiltInConfiguration } from '../../core/types/configuration';
import { builtInConfiguration } from '../builtInConfiguration';
import { televisionCellStyles } from './cellStyles';
import { televisionLayout } from './layout';
import { televisionTheme } from './theme';

/** What differs on televisions from the configuration that the app starts with. */
export const televisionConfiguration: BuiltInConfiguration = {
  ...builtInConfiguration,
  layout: televisionLayout,
  cellStyles: televisionCellStyles,
  pluginConfigurations: builtInConfiguration.pluginConfigurations.map((record) =>
    record.plugin.identifier === 'default_theme'
      ? { ...record, configuration_json: televisionTheme }
      : record,
  ),
};
