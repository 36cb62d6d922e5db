/*
 * Turns the style of a group's header into a cell renderer. The style's settings are read with
 * their defaults, laid out as one element tree, and given to the cell engine inside a fixed
 * container.
 */
import { useTheme } from '../../core/theme/ThemeManager';
import { masterCellBuilder } from '../engine/masterCellBuilder';
import type { CellBuilderArguments, CellRenderer } from '../engine/types';
import { readCellStyle } from './cellValues';
import { viewTree } from './viewTree';

/** Builds the header cell of a group. The cell looks the same in every state. */
export function MasterCell({ component, cellStyles }: CellBuilderArguments): CellRenderer {
  const theme = useTheme();
  // An id without a style gives undefined here, and readCellStyle then uses the manifest's
  // defaults.
  const cellStyle = cellStyles[String(component.styles?.cell_plugin_configuration_id)];

  return masterCellBuilder({
    containerStyle: CONTAINER,
    cellConfiguration: {
      content_types: { default: { states: { default: [viewTree(readCellStyle(cellStyle), theme)] } } },
    },
  });
}

const CONTAINER = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'visible',
} as const;
