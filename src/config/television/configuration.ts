/*
 * Derives the television configuration from the built-in one by replacing the layout, the cell
 * styles and the settings of two plugins.
 */
import type { BuiltInConfiguration, Section } from '../../core/types/configuration';
import { builtInConfiguration } from '../builtInConfiguration';
import { televisionCellStyles } from './cellStyles';
import { televisionLayout } from './layout';
import { televisionOfflineSettings } from './offline';
import { televisionTheme } from './theme';

/**
 * The keys are plugin identifiers. An entry takes effect only if the built-in configuration
 * already has a record for that plugin.
 */
const settings: Readonly<Record<string, Section>> = {
  default_theme: televisionTheme,
  'offline-experience': televisionOfflineSettings,
};

/** The built-in configuration, with changes for televisions. */
export const televisionConfiguration: BuiltInConfiguration = {
  ...builtInConfiguration,
  layout: televisionLayout,
  cellStyles: televisionCellStyles,
  pluginConfigurations: builtInConfiguration.pluginConfigurations.map((record) => {
    const configuration_json = settings[record.plugin.identifier];
    // Copies the record, because the built-in configuration shares it.
    return configuration_json ? { ...record, configuration_json } : record;
  }),
};
