import { compact } from 'es-toolkit';
import type { ViewStyle } from 'react-native';
import type { Manifest } from '../../../core/manifest/types';
import { populateConfigurationValues } from '../../../core/theme/configurationValues';
import type { CellStyle, CellStyles, Section, UIComponentRecord } from '../../../core/types/configuration';
import { cellConfigurationOf, FOCUSABLE_STATES } from '../../engine/cellConfiguration';
import { getCellWidth, updatePluginConfigurationIfNeeded } from '../../engine/cellUtils';
import type { ElementComponents } from '../../engine/elements/defaultComponents';
import { masterCellBuilder } from '../../engine/masterCellBuilder';
import type { CellBuilder, CellElement, CellState } from '../../engine/types';

/** The input of a view tree. `settings` has a value for every key of the manifest. */
export interface ViewTreeInput {
  readonly settings: Section;
  readonly state: CellState;
  readonly isRTL: boolean;
  /** The cell width from the component's styles. */
  readonly cellWidth: number;
}
/** Builds a cell's root elements. An element that is switched off is null. */
export type ViewTree = (input: ViewTreeInput) => readonly (CellElement | null)[];

interface PowerCell {
  readonly manifest: Manifest;
  readonly viewTree: ViewTree;
  readonly states?: readonly CellState[];
  readonly containerStyle?: ViewStyle;
  /** Components that replace or extend the default components. */
  readonly components?: ElementComponents;
}

/** Makes a cell builder. The appearance of its cells comes from the cell style that the component names. */
export const powerCell =
  ({ manifest, viewTree, states = FOCUSABLE_STATES, containerStyle, components }: PowerCell): CellBuilder =>
  ({ component, cellStyles, isRTL }) => {
    const settings = cellSettings(manifest, cellStyleOf(component, cellStyles));
    const cellWidth = getCellWidth(component.styles ?? {});

    return masterCellBuilder({
      components,
      cellConfiguration: cellConfigurationOf(states, (state) =>
        compact(viewTree({ settings, state, isRTL, cellWidth })),
      ),
      containerStyle: {
        alignItems: 'stretch', // otherwise the cell and its picture would be only as wide as the texts
        justifyContent: 'center',
        overflow: 'visible',
        ...containerStyle,
      },
    });
  };

/**
 * Returns a value for every key of the manifest. A cell style may hold a key in `assets` or in `styles`;
 * `assets` wins if both hold it.
 */
export function cellSettings(manifest: Manifest, cellStyle?: CellStyle): Section {
  const { styles, assets } = updatePluginConfigurationIfNeeded(manifest, cellStyle?.configuration ?? {});
  const fields = [...(manifest.styles?.fields ?? []), ...(manifest.assets?.fields ?? [])];
  return populateConfigurationValues(fields, { ...(styles as Section), ...(assets as Section) });
}

const cellStyleOf = (component: UIComponentRecord, cellStyles: CellStyles): CellStyle | undefined =>
  cellStyles[String(component.styles?.cell_plugin_configuration_id)];
