/*
 * Mirrors a flat style object by two tables, one for property names and one for values. With
 * `isRTL` false the given object itself is returned, otherwise a new one.
 */
import type { ViewStyle } from 'react-native';

const SWAPPED: Readonly<Record<string, string>> = {
  marginLeft: 'marginRight',
  marginRight: 'marginLeft',
  paddingLeft: 'paddingRight',
  paddingRight: 'paddingLeft',
  left: 'right',
  right: 'left',
};
const MIRRORED: Readonly<Record<string, string>> = {
  row: 'row-reverse',
  'row-reverse': 'row',
  left: 'right',
  right: 'left',
};

/** Swaps left and right in a style for languages that are written from right to left. */
export function applyRTL<Style extends ViewStyle & { textAlign?: string }>(
  style: Style,
  isRTL: boolean,
): Style {
  if (!isRTL) return style;
  const mirrored = Object.entries(style).map(([key, value]) => {
    const mirrors = key === 'flexDirection' || key === 'textAlign';
    // `{ left: 4, textAlign: 'left' }` becomes `{ right: 4, textAlign: 'right' }`. Values outside
    // the table, such as `center`, stay.
    return [SWAPPED[key] ?? key, (mirrors && MIRRORED[String(value)]) || value];
  });
  return Object.fromEntries(mirrored) as Style;
}
