/**
 * Lists the choices of the select fields, each as a shown text and a stored value. Where both are
 * the same, plain strings are enough.
 */
const option = (text: string, value: string) => ({ text, value });
const plain = (values: readonly string[]) => values.map((value) => option(value, value));

export const POSITIONS = [
  option('Center', 'center'),
  option('Top Left', 'top_left'),
  option('Top Right', 'top_right'),
  option('Bottom Left', 'bottom_left'),
  option('Bottom Right', 'bottom_right'),
];
export const ALIGNMENTS = [option('Left', 'left'), option('Right', 'right'), option('Center', 'center')];
export const TRANSFORMS = [
  option('Default', 'default'),
  option('Uppercase', 'uppercase'),
  option('Lowercase', 'lowercase'),
  option('Capitalize', 'capitalize'),
];
export const FLAVOURS = [option('Flavour 1', 'flavour_1'), option('Flavour 2', 'flavour_2')];
/**
 * Here and in `DATA_KEYS`, "other" is the choice that goes with a separate field for a custom
 * value.
 */
export const RATIOS = plain(['1x1', '2x3', '3x2', '3x4', '4x3', '16x9', 'other']);
export const DATA_KEYS = plain([
  'summary',
  'title',
  'published',
  'updated',
  'author.name',
  'extensions.section',
  'other',
]);
