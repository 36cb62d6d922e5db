/*
 * Builds a React Native text style from configuration keys that end in the name of the operating
 * system, with fallbacks for missing measures.
 */
import type { TextStyle } from 'react-native';
import { toNumber } from '../../../core/utils/numbers';
import { platformSelect } from '../../../core/utils/platform';
import type { ReadValue } from './types';

const SYSTEM = platformSelect({ ios: 'ios', default: 'android' });

interface Fallbacks {
  readonly lineHeight?: number;
  readonly letterSpacing?: number;
  readonly fontSize?: number;
}

/** The configured text style for this operating system, from the keys that start with `prefix`. */
export function textStyle(value: ReadValue, prefix: string, fallbacks: Fallbacks = {}): TextStyle {
  // The prefix `title` and the measure `fontsize` read `title_fontsize_ios` on iOS.
  const number = (measure: string) => toNumber(value(`${prefix}_${measure}_${SYSTEM}`));
  // `??` replaces only null and undefined, so a measure of 0 stands. The font family has no
  // fallback.
  return {
    lineHeight: number('lineheight') ?? fallbacks.lineHeight,
    letterSpacing: number('letterspacing') ?? fallbacks.letterSpacing,
    fontSize: number('fontsize') ?? fallbacks.fontSize,
    fontFamily: (value(`${prefix}_font_${SYSTEM}`) as string | null) ?? undefined,
  };
}
