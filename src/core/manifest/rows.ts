/*
 * Lists the rows from which the fields of television menus, cells and action buttons are
 * generated. A row holds a suffix, a type and sometimes options; the element's label and defaults
 * join it only in the generator, so one list serves many elements. Suffixes become part of the
 * setting keys, and `tvActionButtons.ts` also recognises some fields by them, so rewording one can
 * change both.
 */
import {
  ALIGNMENTS,
  cellLabel,
  colours,
  letters,
  MARGINS,
  numbers,
  PADDINGS,
  SPACING_KEYS,
  TEXT_TRANSFORMS,
  textLayout,
  toggled,
} from './cellLabelRows';
import { MANIFEST_FIELD_TYPES } from './fieldTypes';
import type { ManifestFieldRow } from './generateFields';

const { text_input, select } = MANIFEST_FIELD_TYPES;

/**
 * Pictures keep the order of the arguments, so passing a normal and a focused suffix together
 * keeps the pair adjacent.
 */
const pictures = (...suffixes: readonly string[]) => suffixes.map((suffix) => ({ suffix, type: 'uploader' }));

export const ABSOLUTE_POSITION_FIELDS: readonly ManifestFieldRow[] = [
  ...numbers('width', 'x position', 'y position', ...PADDINGS),
  ...colours('background color'),
  ...pictures('background image'),
];

/**
 * The trailing space belongs to the state, so the empty one adds nothing: "font color" stays as it
 * is, and "focused " gives "focused font color".
 */
const MENU_STATES = ['', 'focused ', 'selected ', 'selected and focused '];

/**
 * Four colours in four states give 16 rows, grouped by colour: the underline in its four states
 * comes before the first font color.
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

export const TV_CELL_LABEL_FIELDS = cellLabel('Android', 'tvOS', 'Samsung', 'LG');

const BADGED_TYPES = ['static', 'program', 'feed', 'link', 'article', 'channel', 'video'];

/**
 * Seven content types with two pictures give 14 rows. The three custom badges add three rows each,
 * where a text names the content type that the pictures belong to.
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
 * The caller passes the positions from the defaults of its container, so the choice can differ
 * between cells. The suffix "buttons enabled" matters: the container leaves the field whose key
 * ends that way without a condition and ties the others to it.
 */
export const tvActionButtonContainerFields = (positions: readonly string[]): readonly ManifestFieldRow[] => [
  { suffix: 'buttons enabled', type: 'switch' },
  { suffix: 'independent styles', type: 'switch' },
  { suffix: 'position', type: select, options: positions },
  { suffix: 'align', type: select, options: ALIGNMENTS },
  ...numbers(...MARGINS, 'horizontal gutter'),
];

/**
 * `tvActionButton` goes by position in the generated fields: the first is taken as the button's
 * own switch, and the first two stay visible without independent styles. The word "asset" in a
 * suffix ties a field to the icon's switch alone.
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

/** The font fields that a text on televisions can have. The text's defaults decide their order. */
export const TV_FONT_FIELDS: readonly ManifestFieldRow[] = [
  { suffix: 'data key', type: text_input, tooltip: 'The key of the entry whose value is shown' },
  ...colours('placeholder font color', 'font color', 'focused font color'),
  ...letters('tvOS', 'Android', 'LG', 'Samsung'),
  ...textLayout,
  ...numbers(...MARGINS),
];
