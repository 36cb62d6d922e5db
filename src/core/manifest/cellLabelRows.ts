/*
 * Builds the table of configuration fields for a cell's text label, and reads the label's settings
 * back with the same table. Small helpers turn key suffixes into typed rows, `cellLabel` puts them
 * behind a switch, and `cellLabelSettings` walks the rows without fonts to collect values. A
 * suffix added to `cellLabel` therefore reaches both the fields and the settings. The tables are
 * built while the module loads, so the helper constants must stand above them.
 */
import type { Section } from '../types/configuration';
import { MANIFEST_FIELD_TYPES } from './fieldTypes';
import { keyOf, type ManifestFieldRow, type RowCondition } from './generateFields';
import { toSnakeCase } from './words';

const { number_input, text_input, select } = MANIFEST_FIELD_TYPES;
const COLOUR = 'color_picker_rgba';

export const MARGINS = ['margin top', 'margin right', 'margin bottom', 'margin left'];
export const PADDINGS = ['padding top', 'padding right', 'padding bottom', 'padding left'];

export const SPACING_KEYS = [...MARGINS, ...PADDINGS];

export const TEXT_TRANSFORMS = [
  { text: 'Default', value: 'default' },
  { text: 'Uppercase', value: 'uppercase' },
  { text: 'Lowercase', value: 'lowercase' },
  { text: 'Capitalize', value: 'capitalize' },
];
export const ALIGNMENTS = ['center', 'left', 'right'].map((value) => ({
  text: value,
  value,
}));

/** Platform name, as in the field's key -> the type of the font field. */
const FONTS = {
  iOS: MANIFEST_FIELD_TYPES.font_selector.ios,
  Android: MANIFEST_FIELD_TYPES.font_selector.android,
  'Android tv': MANIFEST_FIELD_TYPES.font_selector.android,
  tvOS: 'tvos_font_selector',
  Samsung: 'samsung_font_selector',
  LG: 'lg_tv_font_selector',
} as const;

export const numbers = (...suffixes: readonly string[]) =>
  suffixes.map((suffix) => ({ suffix, type: number_input }));
export const colours = (...suffixes: readonly string[]) =>
  suffixes.map((suffix) => ({ suffix, type: COLOUR }));

/**
 * Gives four rows per platform, with the platform's name in the suffix: `letters('iOS')` starts
 * with `iOS font family` and `iOS font size`. Without platforms the result is empty, which
 * `COMMON` relies on.
 */
export const letters = (...platforms: readonly (keyof typeof FONTS)[]) =>
  platforms.flatMap((platform) => [
    { suffix: `${platform} font family`, type: FONTS[platform] },
    ...numbers(`${platform} font size`, `${platform} line height`, `${platform} letter spacing`),
  ]);

export const textLayout = [
  { suffix: 'text alignment', type: select, options: ALIGNMENTS },
  { suffix: 'text transform', type: select, options: TEXT_TRANSFORMS },
  ...numbers('number of lines'),
];

/** A switch, followed by the fields that are shown while the switch is on. */
export function toggled(
  toggle: string,
  condition: RowCondition,
  rows: readonly ManifestFieldRow[],
): readonly ManifestFieldRow[] {
  // A row with conditions of its own doesn't get the switch's condition as well: `custom data key`
  // depends here only on `data key` being `other`.
  return [
    { suffix: toggle, type: 'switch' },
    ...rows.map((row) => (row.conditions ? row : { ...row, rules: 'conditional', conditions: [condition] })),
  ];
}

export const MOBILE_CELL_LABEL_FIELDS = cellLabel('iOS', 'Android');

export function cellLabel(...platforms: readonly (keyof typeof FONTS)[]): readonly ManifestFieldRow[] {
  return toggled('enable', { section: 'styles', key: 'switch', value: true }, [
    { suffix: 'data key', type: text_input },
    {
      suffix: 'custom data key',
      type: text_input,
      conditions: [{ section: 'styles', key: 'data key', value: 'other' }],
    },
    ...colours('font color', 'font color focused', 'font color selected', 'font color focused selected'),
    ...letters(...platforms),
    ...textLayout,
    ...numbers(...SPACING_KEYS),
    ...colours(
      'background color',
      'focused background color',
      'selected background color',
      'focused selected background color',
    ),
    ...numbers('corner radius'),
  ]);
}

/**
 * Without platforms there are no font rows: 23 rows remain, against 31 in
 * `MOBILE_CELL_LABEL_FIELDS`, which has four more for each of its two platforms.
 */
const COMMON = cellLabel();

/** The settings of a cell's label, except its fonts, which have different keys on each platform. */
type CellLabelSettings = Readonly<
  Record<`${'margin' | 'padding'}_${'top' | 'right' | 'bottom' | 'left'}`, number> &
    Record<'number_of_lines' | 'corner_radius', number> &
    Record<'data_key' | 'font_color' | 'font_color_focused' | 'text_alignment' | 'text_transform', string>
> & { readonly custom_data_key: string | null | undefined };

/**
 * Looks up each setting under the label's full key and returns it under the bare suffix, so
 * `margin top` becomes `margin_top`. Values are neither checked nor converted: the cast only
 * asserts the type, and an absent setting comes out as undefined.
 */
export const cellLabelSettings = (settings: Section, label: string): CellLabelSettings =>
  Object.fromEntries(
    COMMON.map(({ suffix }) => [toSnakeCase(suffix), settings[keyOf(label, suffix)]]),
  ) as unknown as CellLabelSettings;
