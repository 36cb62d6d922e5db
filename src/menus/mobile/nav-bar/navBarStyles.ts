import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { readColour } from '../../../core/theme/configurationValues';
import type { Section } from '../../../core/types/configuration';
import { platformSelect } from '../../../core/utils/platform';

const FONT_KEY = platformSelect({ android: 'android_font_family', default: 'ios_font_family' });
const TITLE_SIZE = 18;

/** The height of the nav bar without the status bar. */
export const BAR_HEIGHT: number | undefined = platformSelect({ ios: 44, android: 56 });

const PLACES: Readonly<Record<string, 'center' | 'flex-start'>> = { center: 'center', left: 'flex-start' };

export const navBarLayout = StyleSheet.create({
  bar: { height: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  leftButtons: { position: 'absolute', left: 0, top: platformSelect({ ios: 0, android: 6 }) },
  rightButtons: { flexDirection: 'row', position: 'absolute', right: 0 },
  icon: { width: 38, height: 44 },
  logo: { ...platformSelect({ ios: { width: 128, height: 44 }, android: { width: 128, height: 44 } }) },
});

export const barColour = (styles: Section = {}) => readColour(styles.background_color);

/** An icon on the left adds padding on both sides, so that the title stays in the middle. */
export const titleBoxStyle = (styles: Section, hasIcon: boolean): ViewStyle => ({
  flex: 1,
  justifyContent: 'center',
  alignItems: PLACES[String(styles.style)] ?? 'stretch',
  paddingHorizontal: hasIcon ? 43 : 5,
});

export const titleTextStyle = (styles: Section): TextStyle => ({
  fontSize: Number(styles.title_size) || TITLE_SIZE,
  maxWidth: 200,
  // otherwise, an English title on a right-to-left screen would start at the far edge of this width
  textAlign: 'left',
  color: readColour(styles.title_color),
  fontFamily: (styles[FONT_KEY] as string | undefined) || undefined,
});
