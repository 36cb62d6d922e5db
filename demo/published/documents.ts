import { builtInConfiguration } from '../../src/config/builtInConfiguration';
import type { BuiltInConfiguration, CellStyles, LayoutDocument } from '../../src/core/types/configuration';
import { tabbedLayout } from './tabbedLayout';
import { tabsLayout } from './tabsLayout';
import { televisionCellStyles } from './television/cellStyles';
import { televisionLayout } from './television/layout';
import { televisionTheme } from './television/theme';

interface PublishedLayout {
  readonly layout: LayoutDocument;
  readonly cellStyles: CellStyles;
}

const { layout, tabletLayout, cellStyles, tabletCellStyles } = builtInConfiguration;

/** The published documents: those the app was built with, until something here takes their place. */
export const documents = builtInConfiguration;

export const televisionDocuments: BuiltInConfiguration = {
  ...builtInConfiguration,
  layout: televisionLayout,
  cellStyles: televisionCellStyles,
  pluginConfigurations: builtInConfiguration.pluginConfigurations.map((record) =>
    record.plugin.identifier === 'default_theme'
      ? { ...record, configuration_json: televisionTheme }
      : record,
  ),
};

/** Layouts that can be asked for by id. */
export const layouts: readonly PublishedLayout[] = [
  { layout, cellStyles },
  { layout: tabletLayout, cellStyles: tabletCellStyles },
  { layout: tabsLayout, cellStyles },
  { layout: tabbedLayout, cellStyles },
  { layout: televisionLayout, cellStyles: televisionCellStyles },
];
