/*
 * Draws a text whose look comes from flat plugin settings. A caller first narrows the
 * configuration with getConfigKeys, which turns a key such as play_next_title_text_font_size into
 * font_size, and passes the result as config. VettoText then reads the short names, so the same
 * component serves every text that has a group of settings.
 */
import { type StyleProp, type TextProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { toNumber } from '../../core/utils/numbers';
import { platformSelect } from '../../core/utils/platform';
import { Label } from '../../host/views/Label';
import type { OverlayConfiguration } from './useConfiguration';

interface VettoTextProps extends TextProps {
  readonly config: OverlayConfiguration;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly textStyle?: TextStyle;
}

/** The settings of a text: all keys that contain `prefix`, with the prefix removed. */
export const getConfigKeys = (prefix: string, configuration: OverlayConfiguration): OverlayConfiguration =>
  Object.fromEntries(
    Object.entries(configuration)
      .filter(([key]) => key.includes(prefix))
      .map(([key, value]) => [key.replace(`${prefix}_`, ''), value]),
  );

/** A text with the font, colours and spacing from its settings. */
export function VettoText({ config, containerStyle, textStyle, numberOfLines, ...props }: VettoTextProps) {
  // A missing enable setting hides the text too, so a prefix that matches no keys draws nothing.
  if (!config.enable) return null;
  // The configured number of lines wins over the prop, and a zero falls back to the prop.
  // textStyle comes last in the list, so it overrides the settings.
  const text = (
    <Label
      {...props}
      numberOfLines={toNumber(config.number_of_lines) || numberOfLines}
      style={[getStyle(config), textStyle]}
    />
  );
  return containerStyle ? <View style={containerStyle}>{text}</View> : text;
}

/**
 * The numeric settings go through toNumber, because a configuration value is not certain to be a
 * number.
 */
function getStyle(config: OverlayConfiguration): TextStyle {
  // The setting's value "default" is not a textTransform that React Native knows, so it becomes
  // "none".
  const { text_transform } = config;
  const style = {
    color: config.font_color,
    fontSize: toNumber(config.font_size),
    fontFamily: platformSelect({ ios: config.ios_font_family, android: config.android_font_family }),
    lineHeight: toNumber(config.line_height),
    letterSpacing: toNumber(
      platformSelect({ ios: config.letter_spacing_ios, android: config.letter_spacing_android }),
    ),
    marginTop: toNumber(config.margin_top),
    marginBottom: toNumber(config.margin_bottom),
    marginLeft: toNumber(config.margin_left),
    marginRight: toNumber(config.margin_right),
    paddingTop: toNumber(config.padding_top),
    paddingBottom: toNumber(config.padding_bottom),
    paddingLeft: toNumber(config.padding_left),
    paddingRight: toNumber(config.padding_right),
    backgroundColor: config.background_color,
    borderRadius: toNumber(config.corner_radius),
    textAlign: config.text_alignment || 'left',
    textTransform: text_transform === 'default' ? 'none' : text_transform,
    overflow: 'hidden',
  };
  return style as TextStyle;
}
