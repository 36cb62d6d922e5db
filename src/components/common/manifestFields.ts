import { colour, number, select, text, toggle } from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import type { Manifest, ManifestField, ManifestItems } from '../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../core/plugins/publishedFor';

/** The settings for a component's margins and paddings. */
export const frame = <const Initial>(initial: Initial) =>
  [
    number('component_margin_top', 'Margin top', initial),
    number('component_margin_bottom', 'Margin bottom', initial),
    number('component_padding_top', 'Padding top', initial),
    number('component_padding_bottom', 'Padding bottom', initial),
    number('component_padding_left', 'Padding left', initial),
    number('component_padding_right', 'Padding right', initial),
  ] as const;

/** An empty margin or padding takes the value of the theme. */
export const frameFields = frame(null);

export const verticalGutter = number('component_gutter_vertical', 'Vertical gutter', null);

export const backgroundColor = colour('component_background_color', 'Background color', '#FFFFFF00');

export const cellsSelectable = toggle('component_cells_selectable', 'Cells selectable', true);

export const clearCacheOnReload = toggle('clear_cache_on_reload', 'Clear cache on reload', false);

export const feedRules = [
  number('item_limit', 'Item limit'),
  cellsSelectable,
  clearCacheOnReload,
] as const satisfies ManifestItems;

export const feedData = [
  text('source', 'Source'),
  select('type', 'Type', undefined, { options: [] }),
] as const satisfies ManifestItems;

export const componentConfiguration = <const Fields extends readonly ManifestField[]>(fields: Fields) =>
  fieldsGroup('Component configuration', '', fields);

/** The part of the manifest that all components for phones and tablets share. */
export const mobileHeader = {
  type: 'ui_component',
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  manifest_version: '6.0.1-rc.4',
  dependency_version: '6.0.1-rc.4',
  ...(publishedFor('ios') ?? PUBLISHED.android),
};

export const onScreensAndInGroups = { characteristics: { group: false, appearance: ['screen', 'group'] } };

/** Makes the manifest of a component that shows a feed's entries and has only settings for its spacings. */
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
