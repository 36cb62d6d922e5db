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

/** What a view tree is built from: every setting of the manifest has its value. */
export interface ViewTreeInput {
  readonly settings: Section;
  readonly state: CellState;
  readonly isRTL: boolean;
  /** As its component gives it. */
  readonly cellWidth: number;
}
/** An element that is switched off is null. */
export type ViewTree = (input: ViewTreeInput) => readonly (CellElement | null)[];

interface PowerCell {
  readonly manifest: Manifest;
  readonly viewTree: ViewTree;
  readonly states?: readonly CellState[];
  readonly containerStyle?: ViewStyle;
  /** Laid over the default components. */
  readonly components?: ElementComponents;
}

/** A cell builder whose whole look comes from the settings of the cell style that the component names. */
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
        alignItems: 'stretch', // pictures are as wide as their cell, which must not be as narrow as its texts
        justifyContent: 'center',
        overflow: 'visible',
        ...containerStyle,
      },
    });
  };

/** Every key of the manifest with its value; a key counts whichever section holds it, `assets` before `styles`. */
export function cellSettings(manifest: Manifest, cellStyle?: CellStyle): Section {
  const { styles, assets } = updatePluginConfigurationIfNeeded(manifest, cellStyle?.configuration ?? {});
  const fields = [...(manifest.styles?.fields ?? []), ...(manifest.assets?.fields ?? [])];
  return populateConfigurationValues(fields, { ...(styles as Section), ...(assets as Section) });
}

const cellStyleOf = (component: UIComponentRecord, cellStyles: CellStyles): CellStyle | undefined =>
  cellStyles[String(component.styles?.cell_plugin_configuration_id)];
