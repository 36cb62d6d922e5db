/*
 * Declares the identity, targets and settings of the television screen picker. Small helpers
 * generate fields for each item state, platform or side, and their results are spread into
 * pickerFields and itemFields, the two style groups of the manifest. Many keys are joined from
 * parts, so a search for a full key such as selected_focused_font_color finds nothing here.
 */
import { colour, number, select, text } from '../../../core/manifest/fields';
import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import type { Manifest, ManifestField } from '../../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../../core/plugins/publishedFor';

/**
 * Used for both the manifest and the dependency version, so the two stay equal.
 */
const VERSION = '6.0.1-rc.4';
export const USUAL_WIDTH = 352;
/**
 * With an alpha of 0, a state that has this colour draws nothing until another one is configured.
 */
const CLEAR = 'rgba(0,0,0, 0)';
const WHITE = 'rgba(239, 239, 239, 1)';
const GREEN = 'rgba(4, 207, 153, 1)';

/** A colour field for each state of an item. */
const colours = (
  key: string,
  label: string,
  [normal, focused, selected, selectedAndFocused] = [CLEAR, CLEAR, CLEAR, CLEAR],
): readonly ManifestField[] =>
  [
    ['default', 'Default', normal],
    ['focused', 'Focused', focused],
    ['selected', 'Selected', selected],
    ['selected_focused', 'Selected & Focused', selectedAndFocused],
  ].map(([state, title, initial_value]) =>
    colour(`${state}_${key}_color`, `${title} ${label} color`, initial_value),
  );

/**
 * Makes four fields for one platform. For tvos the keys are tvos_font_family, tvos_font_size,
 * tvos_line_height and tvos_letter_spacing, with the defaults SFProText-Bold, 34, 60 and -0.5. The
 * family is written as a plain object because its field type differs between platforms.
 */
const letters = (
  platform: string,
  name: string,
  selector: string,
  family: string,
  spacing = 0,
): readonly ManifestField[] => [
  { key: `${platform}_font_family`, type: selector, label: `${name} Font Family`, initial_value: family },
  number(`${platform}_font_size`, `${name} Font Size`, 34),
  number(`${platform}_line_height`, `${name} line Height`, 60),
  number(`${platform}_letter_spacing`, `${name} Letter Spacing`, spacing),
];

/**
 * For text, this gives text_padding_top, text_padding_left, text_padding_right and
 * text_padding_bottom, each with the default 0.
 */
const paddings = (element: string, name: string): readonly ManifestField[] =>
  ['top', 'left', 'right', 'bottom'].map((side) =>
    number(`${element}_padding_${side}`, `${name} padding ${side}`, 0),
  );

/**
 * By default the picked screen starts at 90 + 352 = 442, because ScreenPicker adds the position
 * and the width.
 */
const pickerFields = [
  number('screen_picker_width', 'Picker width', USUAL_WIDTH),
  number('screen_picker_x_position', 'Picker X position', 90),
  number('screen_picker_y_position', 'Picker Y position', 200),
  number('screen_picker_vertical_gutter', 'Picker items vertical gutter', 30),
];

/**
 * The colour lists are read by position: default, focused, selected, selected and focused. The
 * underline is therefore white under focus, green on a picked name under focus, and otherwise
 * invisible despite its thickness of 5. A call without a list makes all four states transparent.
 */
const itemFields: readonly ManifestField[] = [
  ...colours('underline', 'underline', [CLEAR, WHITE, CLEAR, GREEN]),
  number('underline_thickness', 'Underline Thickness', 5),
  number('underline_corner_radius', 'Underline corner radius', 0),
  ...colours('font', 'font', ['rgba(239, 239, 239, 0.35)', WHITE, GREEN, GREEN]),
  ...letters('tvos', 'tvOS', 'tvos_font_selector', 'SFProText-Bold', -0.5),
  ...letters('android_tv', 'Android TV', 'android_font_selector', 'Roboto-Bold'),
  ...letters('lg_tv', 'LG TV', 'lg_tv_font_selector', 'Museo-Bold'),
  ...letters('samsung_tv', 'Samsung TV', 'samsung_font_selector', 'SamsungOne-800'),
  select('text_transform', 'Text Transform', 'default', {
    options: ['default', 'uppercase', 'lowercase', 'capitalize'],
  }),
  number('number_of_lines', 'number of lines', 1),
  ...paddings('text', 'Text'),
  ...colours('text_background', 'Text background'),
  ...colours('text_border', 'Text border'),
  number('text_border_thickness', 'Text Border Thickness', 0),
  number('text_corner_radius', 'Text Corner Radius', 0),
  ...paddings('item', 'Item'),
  ...colours('item_background', 'Item background'),
  ...colours('item_border', 'Item border'),
  number('item_border_thickness', 'Item Border Thickness', 0),
  number('item_corner_radius', 'Item Corner radius', 0),
];

/**
 * The identifier and the type must match those given to exportPlugin in the picker's index.ts. If
 * publishedFor returns nothing for its three platforms, the samsung_tv values are spread in. The
 * satisfies check verifies the shape, while as const keeps the literal types.
 */
export const manifest = {
  identifier: 'screen-picker-lm-tv',
  type: 'ui_component',
  name: 'Screen Picker (LM TV)',
  targets: ['tv'],
  ui_frameworks: ['lumeno'],
  ui_builder_support: true,
  characteristics: { group: false, appearance: ['group', 'screen'] },
  ...(publishedFor('tvos', 'android_tv', 'lg_tv') ?? PUBLISHED.samsung_tv),
  api: {},
  manifest_version: VERSION,
  dependency_version: VERSION,
  styles: {
    fields: [
      fieldsGroup('Component configuration', '', pickerFields, false),
      fieldsGroup('Screen Picker items', '', itemFields, false),
    ],
  },
  rules: { fields: [number('item_limit', 'Item limit')] },
  data: {
    fields: [text('source', 'Source'), select('type', 'Type', undefined, { options: [] })],
  },
  general: { fields: [] },
} as const satisfies Manifest;
