/*
 * Turns a configuration section into the styles and the line count of the text for an empty list.
 * Settings are read by key, and a missing one is replaced from DEFAULT, except that the text's
 * background falls back to the theme's colour.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { Section } from '../../core/types/configuration';
import { isEmptyOrNil } from '../../core/utils/empty';
import { platformSelect } from '../../core/utils/platform';

export const DEFAULT = {
  alignment: 'center',
  backgroundColor: undefined,
  color: 'rgba(0,0,0, 0.8)',
  fontFamily: 'sans-serif',
  fontSize: 22,
  letterSpacing: 0,
  lineHeight: 22,
  margin: 0,
  numberOfLines: 1,
  text: "You don't have any favorites",
} as const;

/** Returns the styles of the text that is shown when there are no favourites. */
export function getStyles(styles: Section = {}, theme: Section = {}) {
  // A key that is undefined on the current platform is treated like a missing setting. The cast to
  // T checks nothing, so a setting keeps the type it has in the configuration.
  const read = <T>(key: string | undefined, fallback: T): T => {
    const value = key ? styles[key] : undefined;
    return isEmptyOrNil(value) ? fallback : (value as T);
  };
  // The conversion comes after the fallback: '18' becomes 18, a missing setting becomes the
  // default, and a text such as 'big' becomes NaN.
  const number = (key: string | undefined, fallback: number) => Number(read(key, fallback));
  // For 'font_size' the key is empty_text_ios_font_size on iOS and empty_text_android_font_size on
  // Android.
  const forPlatform = (name: string) =>
    platformSelect({ ios: `empty_text_ios_${name}`, android: `empty_text_android_${name}` });

  const emptyText: TextStyle = {
    justifyContent: read<TextStyle['justifyContent']>('empty_text_alignment', DEFAULT.alignment),
    color: read('empty_text_font_color', DEFAULT.color),
    fontSize: number(forPlatform('font_size'), DEFAULT.fontSize),
    lineHeight: number(forPlatform('line_height'), DEFAULT.lineHeight),
    letterSpacing: number(forPlatform('letter_spacing'), DEFAULT.letterSpacing),
    fontFamily: read(
      platformSelect({
        ios: 'empty_text_family_ios_font_selector',
        android: 'empty_text_family_android_font_selector',
      }),
      DEFAULT.fontFamily,
    ),
    backgroundColor: read('Background_color', theme.app_background_color as string | undefined),
    marginTop: number('empty_text_margin_top', DEFAULT.margin),
    marginRight: number('empty_text_margin_right', DEFAULT.margin),
    marginBottom: number('empty_text_margin_bottom', DEFAULT.margin),
    marginLeft: number('empty_text_margin_left', DEFAULT.margin),
  };
  // Unlike the text, the container ignores the theme: without a configured colour it has no
  // background of its own.
  const container: ViewStyle = {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: read<string | undefined>('Background_color', DEFAULT.backgroundColor),
  };
  return { emptyText, container };
}

/** An empty text and null are read as 0, which allows any number of lines. */
export function getNumberOfLines({ empty_text_number_of_lines }: Section = {}): number {
  // A missing setting becomes NaN here and so gives the default of 1, while '3' gives 3.
  const lines = Number(empty_text_number_of_lines);
  return Number.isNaN(lines) ? DEFAULT.numberOfLines : lines;
}
