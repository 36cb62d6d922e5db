/*
 * Declares tables of manifest field rows, each pairing a suffix with an input type, for labels,
 * badges, buttons and texts. Small helpers turn lists of suffixes into rows, and the tables spread
 * the results one after the other, so the order of the calls is the order of the rows. `toggled`
 * puts a switch in front and ties the rows behind it to a condition. The tables are built while
 * the module loads, so the constants and arrow functions they use must stand above them.
 */
import type { ManifestFieldRow, RowCondition } from './generateFields';

export const MANIFEST_FIELD_TYPES = {
  number_input: 'number_input',
  text_input: 'text_input',
  color_picker: 'color_picker',
  select: 'select',
  font_selector: { ios: 'ios_font_selector', android: 'android_font_selector' },
} as const;

const { number_input, text_input, select } = MANIFEST_FIELD_TYPES;
/**
 * Differs from `color_picker` in the exported table, so changing that entry does not affect the
 * rows made by `colours`.
 */
const COLOUR = 'color_picker_rgba';

const MARGINS = ['margin top', 'margin right', 'margin bottom', 'margin left'];
const PADDINGS = ['padding top', 'padding right', 'padding bottom', 'padding left'];

/**
 * Margins come before paddings, each clockwise from the top. Tables that spread this list take
 * over that order.
 */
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

/** Font fields by platform: the word in the key, and the type of its font picker. */
const FONTS = {
  iOS: MANIFEST_FIELD_TYPES.font_selector.ios,
  Android: MANIFEST_FIELD_TYPES.font_selector.android,
  'Android tv': MANIFEST_FIELD_TYPES.font_selector.android,
  tvOS: 'tvos_font_selector',
  Samsung: 'samsung_font_selector',
  LG: 'lg_tv_font_selector',
} as const;

/**
 * Each suffix becomes one row, in the order given; without arguments the result is an empty list.
 */
const numbers = (...suffixes: readonly string[]) =>
  suffixes.map((suffix) => ({ suffix, type: number_input }));
const colours = (...suffixes: readonly string[]) => suffixes.map((suffix) => ({ suffix, type: COLOUR }));
const pictures = (...suffixes: readonly string[]) => suffixes.map((suffix) => ({ suffix, type: 'uploader' }));

/**
 * Gives four rows for each platform, in the order of the arguments. The platform's name goes into
 * the suffix exactly as it is spelled in `FONTS`, so `Android tv` yields `Android tv font size`.
 */
const letters = (...platforms: readonly (keyof typeof FONTS)[]) =>
  platforms.flatMap((platform) => [
    { suffix: `${platform} font family`, type: FONTS[platform] },
    ...numbers(`${platform} font size`, `${platform} line height`, `${platform} letter spacing`),
  ]);

const textLayout = [
  { suffix: 'text alignment', type: select, options: ALIGNMENTS },
  { suffix: 'text transform', type: select, options: TEXT_TRANSFORMS },
  ...numbers('number of lines'),
];

/** The toggle, then the fields that show while it is on. */
function toggled(
  toggle: string,
  condition: RowCondition,
  rows: readonly ManifestFieldRow[],
): readonly ManifestFieldRow[] {
  // A row that brings its own conditions is passed on unchanged, and the toggle's condition is not
  // added to it. Other rows are copied, so the lists passed in are not modified.
  return [
    { suffix: toggle, type: 'switch' },
    ...rows.map((row) => (row.conditions ? row : { ...row, rules: 'conditional', conditions: [condition] })),
  ];
}

export const ABSOLUTE_POSITION_FIELDS: readonly ManifestFieldRow[] = [
  ...numbers('width', 'x position', 'y position', ...PADDINGS),
  ...colours('background color'),
  ...pictures('background image'),
];

/**
 * The states are prefixes that are joined directly to a colour's name, hence the space at the end.
 * The empty one stands for the normal state and leaves the name as it is.
 */
const MENU_STATES = ['', 'focused ', 'selected ', 'selected and focused '];

/**
 * The colours are grouped by what they paint, not by state: four kinds in four states make 16
 * rows, starting with `underline color`, `focused underline color` and so on.
 */
export const TV_MENU_LABEL_FIELDS = toggled('enabled', { section: 'styles', key: 'enabled', value: true }, [
  ...['underline color', 'font color', 'text background color', 'text border color'].flatMap((colour) =>
    colours(...MENU_STATES.map((state) => `${state}${colour}`)),
  ),
  ...numbers('underline thickness', 'underline corner radius'),
  ...letters('tvOS', 'Android tv', 'Samsung', 'LG'),
  { suffix: 'text transform', type: select, options: TEXT_TRANSFORMS },
  ...numbers('number of lines', ...SPACING_KEYS, 'text border thickness', 'text border corner radius'),
]);

/**
 * `cellLabel` is declared further down, which works only because function declarations are
 * hoisted. As an arrow function in a constant it would throw here during loading.
 */
export const MOBILE_CELL_LABEL_FIELDS = cellLabel('iOS', 'Android');
/**
 * Uses `Android` where the menu labels use `Android tv`. The font picker is the same, but the
 * suffixes differ.
 */
export const TV_CELL_LABEL_FIELDS = cellLabel('Android', 'tvOS', 'Samsung', 'LG');

const BADGED_TYPES = ['static', 'program', 'feed', 'link', 'article', 'channel', 'video'];

/**
 * The seven types give 14 picture rows, a normal and a focused one each. The three custom badges
 * add three rows each: a text for the content type and two pictures.
 */
export const TV_CELL_BADGE_FIELDS = toggled('enable', { section: 'assets', key: 'switch', value: true }, [
  ...BADGED_TYPES.flatMap((type) => pictures(`${type} badge`, `${type} badge focused`)),
  ...[1, 2, 3].flatMap((number) => [
    { suffix: `content type custom badge ${number}`, type: text_input },
    ...pictures(`custom badge ${number}`, `custom badge ${number} focused`),
  ]),
  {
    suffix: 'position',
    type: select,
    options: [
      { text: 'Center', value: 'center' },
      { text: 'Top Left', value: 'top_left' },
      { text: 'Top Right', value: 'top_right' },
      { text: 'Bottom Left', value: 'bottom_left' },
      { text: 'Bottom Right', value: 'bottom_right' },
    ],
  },
  ...numbers('width', 'height', ...MARGINS),
]);

/**
 * A function, because the positions on offer differ by caller. The switches here are ordinary
 * rows: nothing passes through `toggled`, so no row gets a condition.
 */
export const tvActionButtonContainerFields = (positions: readonly string[]): readonly ManifestFieldRow[] => [
  { suffix: 'buttons enabled', type: 'switch' },
  { suffix: 'independent styles', type: 'switch' },
  { suffix: 'position', type: select, options: positions },
  { suffix: 'align', type: select, options: ALIGNMENTS },
  ...numbers(...MARGINS, 'horizontal gutter'),
];

/**
 * The prefixes `background` and `asset` keep the spacing keys of the two parts apart, as in
 * `background padding top` and `asset margin top`.
 */
export const TV_ACTION_BUTTON_FIELDS: readonly ManifestFieldRow[] = [
  { suffix: 'button enabled', type: 'switch' },
  { suffix: 'assign action', type: text_input },
  { suffix: 'display mode', type: select, options: ['dynamic', 'fixed', 'fixed_center'] },
  ...numbers('fixed and fixed center width'),
  ...colours(
    'background color',
    'focused background color',
    'background border color',
    'focused background border color',
  ),
  ...numbers(
    'background border thickness',
    'background corner radius',
    ...PADDINGS.map((padding) => `background ${padding}`),
  ),
  { suffix: 'asset enabled', type: 'switch' },
  { suffix: 'asset alignment', type: select, options: ['left', 'right'] },
  ...numbers('asset height', 'asset width', ...MARGINS.map((margin) => `asset ${margin}`)),
];

/** The letters of a television text, in the order in which its defaults name them. */
export const TV_FONT_FIELDS: readonly ManifestFieldRow[] = [
  { suffix: 'data key', type: text_input, tooltip: 'The key of the entry whose value is shown' },
  ...colours('placeholder font color', 'font color', 'focused font color'),
  ...letters('tvOS', 'Android', 'LG', 'Samsung'),
  ...textLayout,
  ...numbers(...MARGINS),
];

/**
 * Makes 23 rows plus four for each platform: 31 for the two mobile platforms and 39 for the four
 * television ones.
 */
function cellLabel(...platforms: readonly (keyof typeof FONTS)[]): readonly ManifestFieldRow[] {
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
