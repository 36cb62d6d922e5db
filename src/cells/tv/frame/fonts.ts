import { upperFirst } from 'es-toolkit';
import type { Section } from '../../../core/types/configuration';

type Platform = 'android' | 'tvos' | 'samsung' | 'lg';

const FAMILIES = {
  bold: { android: 'Roboto-Medium', tvos: 'SFProText-Medium', samsung: 'SamsungOne-600', lg: 'Miso-Bold' },
  plain: {
    android: 'Roboto-Regular',
    tvos: 'SFProText-Regular',
    samsung: 'SamsungOne-400',
    lg: 'Miso-Regular',
  },
  button: {
    tvos: 'SFProText-Semibold',
    android: 'Roboto-Medium',
    lg: 'Miso-Bold',
    samsung: 'SamsungOne-700',
  },
} as const satisfies Readonly<Record<string, Readonly<Record<Platform, string>>>>;

interface Letters {
  readonly weight: keyof typeof FAMILIES;
  readonly size: number;
  readonly lineHeight: number;
  /** The letter spacing on tvOS. It is 0 on all other platforms. */
  readonly tvosSpacing: number;
}

/** Initial font settings of a text: family, size, line height and letter spacing for each platform. */
export const lettersOf = ({ weight, size, lineHeight, tvosSpacing }: Letters): Section =>
  Object.fromEntries(
    Object.entries(FAMILIES[weight]).flatMap(([platform, family]) => [
      [`${platform}FontFamily`, family],
      [`${platform}FontSize`, size],
      [`${platform}LineHeight`, lineHeight],
      [`${platform}LetterSpacing`, platform === 'tvos' ? tvosSpacing : 0],
    ]),
  );

/** Sets the same margin or padding on all four sides. */
export const sides = (kind: 'margin' | 'padding', value: number): Section =>
  Object.fromEntries(['top', 'right', 'bottom', 'left'].map((side) => [`${kind}${upperFirst(side)}`, value]));
