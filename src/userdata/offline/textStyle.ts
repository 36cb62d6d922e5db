import type { TextStyle, ViewStyle } from 'react-native';
import type { Section } from '../../core/types/configuration';
import { platformSelect } from '../../core/utils/platform';

/** The font style of a text, from the settings whose keys start with `prefix`. */
export const lettersStyle = (settings: Section, prefix: string): TextStyle => ({
  fontFamily: platformSelect({
    ios: settings[`${prefix}_ios_font_family`],
    android: settings[`${prefix}_android_font_family`],
  }) as string | undefined,
  fontSize: settings[`${prefix}_font_size`] as number,
  color: settings[`${prefix}_font_color`] as string,
  lineHeight: settings[`${prefix}_line_height`] as number,
  letterSpacing: platformSelect({
    ios: settings[`${prefix}_letter_spacing_ios`],
    android: settings[`${prefix}_letter_spacing_android`],
  }) as number | undefined,
});

/** The margins, paddings, background and corners, from the settings whose keys start with `prefix`. */
export const boxStyle = (settings: Section, prefix: string): ViewStyle => ({
  marginTop: settings[`${prefix}_margin_top`] as number,
  marginBottom: settings[`${prefix}_margin_bottom`] as number,
  marginLeft: settings[`${prefix}_margin_left`] as number,
  marginRight: settings[`${prefix}_margin_right`] as number,
  paddingTop: settings[`${prefix}_padding_top`] as number,
  paddingBottom: settings[`${prefix}_padding_bottom`] as number,
  paddingLeft: settings[`${prefix}_padding_left`] as number,
  paddingRight: settings[`${prefix}_padding_right`] as number,
  backgroundColor: settings[`${prefix}_background_color`] as string,
  borderRadius: settings[`${prefix}_corner_radius`] as number,
});
