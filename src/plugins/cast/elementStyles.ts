import type { TextStyle, ViewStyle } from 'react-native';
import { platformSelect } from '../../core/utils/platform';
import type { CastConfiguration } from './manifest';

type Settings = CastConfiguration['configurationFields'];

const SIDES = ['Top', 'Right', 'Bottom', 'Left'];
const MARGINS = SIDES.map((side) => [`Margin${side}`, `margin${side}`]);
const BOX = [
  ...MARGINS,
  ...SIDES.map((side) => [`Padding${side}`, `padding${side}`]),
  ['Width', 'width'],
  ['Height', 'height'],
  ['BackgroundColor', 'backgroundColor'],
  ['CornerRadius', 'borderRadius'],
];
const SYSTEM = platformSelect({ ios: 'IOS', android: 'Android' });
const LETTERS = [
  ['FontColor', 'color'],
  ['FontSize', 'fontSize'],
  ['LineHeight', 'lineHeight'],
  ['TextTransform', 'textTransform'],
  ['Transform', 'textTransform'],
  [`${SYSTEM}FontFamily`, 'fontFamily'],
  [`${SYSTEM}LetterSpacing`, 'letterSpacing'],
];

/** An element's margins, padding, size and background. The keys of its settings begin with `element`. */
export const boxStyle = (settings: Settings, element: string): ViewStyle => read(settings, element, BOX);

export const lettersStyle = (settings: Settings, element: string): TextStyle =>
  read(settings, element, LETTERS);

/** The font and the margins of a text that has no box around it. */
export const textStyle = (settings: Settings, element: string): TextStyle =>
  read(settings, element, [...LETTERS, ...MARGINS]);

/** Leaves out the styles whose setting has no value. */
function read(settings: Settings, element: string, properties: readonly (readonly string[])[]): object {
  const values = properties.map(([property, style]) => [style, settings[element + property]]);
  return Object.fromEntries(values.filter(([, value]) => value !== undefined && value !== null));
}
