import type { Manifest, ManifestField, ManifestItems } from '../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../core/plugins/publishedFor';

/** The space around a component. What is left empty comes from the theme. */
export const frameFields = [
  { key: 'component_margin_top', type: 'number_input', label: 'Margin top', initial_value: null },
  { key: 'component_margin_bottom', type: 'number_input', label: 'Margin bottom', initial_value: null },
  { key: 'component_padding_top', type: 'number_input', label: 'Padding top', initial_value: null },
  { key: 'component_padding_bottom', type: 'number_input', label: 'Padding bottom', initial_value: null },
  { key: 'component_padding_left', type: 'number_input', label: 'Padding left', initial_value: null },
  { key: 'component_padding_right', type: 'number_input', label: 'Padding right', initial_value: null },
] as const satisfies ManifestItems;

export const verticalGutter = {
  key: 'component_gutter_vertical',
  type: 'number_input',
  label: 'Vertical gutter',
  initial_value: null,
} as const;

export const backgroundColor = {
  key: 'component_background_color',
  type: 'color_picker_rgba',
  label: 'Background color',
  initial_value: '#FFFFFF00',
} as const;

export const cellsSelectable = {
  key: 'component_cells_selectable',
  type: 'switch',
  label: 'Cells selectable',
  initial_value: true,
} as const;

export const clearCacheOnReload = {
  key: 'clear_cache_on_reload',
  type: 'switch',
  label: 'Clear cache on reload',
  initial_value: false,
} as const;

export const feedRules = [
  { key: 'item_limit', type: 'number_input', label: 'Item limit' },
  cellsSelectable,
  clearCacheOnReload,
] as const satisfies ManifestItems;

export const feedData = [
  { key: 'source', type: 'text_input', label: 'Source' },
  { key: 'type', type: 'select', label: 'Type', options: [] },
] as const satisfies ManifestItems;

export const componentConfiguration = <const Fields extends ManifestItems>(fields: Fields) =>
  ({ group: true, label: 'Component configuration', tooltip: '', folded: true, fields }) as const;

/** What the configuration tool needs to know of a component for phones and tablets. */
export const mobileHeader = {
  type: 'ui_component',
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  manifest_version: '6.0.1-rc.4',
  dependency_version: '6.0.1-rc.4',
  ...(publishedFor('ios') ?? PUBLISHED.android),
};

export const onScreensAndInGroups = { characteristics: { group: false, appearance: ['screen', 'group'] } };

/** Of a component that shows a feed's entries and has few settings of its own. */
export const entriesManifest = <const Spacings extends readonly ManifestField[]>(
  identifier: string,
  name: string,
  spacings: Spacings,
) =>
  ({
    ...mobileHeader,
    ...onScreensAndInGroups,
    identifier,
    name,
    styles: { fields: [componentConfiguration([...frameFields, ...spacings, backgroundColor])] },
    rules: { fields: feedRules },
    data: { fields: feedData },
  }) as const satisfies Manifest;
