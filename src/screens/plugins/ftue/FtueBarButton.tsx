/*
 * Draws one button of the bar, taking its size, colours and font from the screen's styles under
 * keys that begin with `name`. One component can thus serve buttons that are styled apart.
 */
import { StyleSheet, Text } from 'react-native';
import { activeStyle } from '../../../core/focus/activeStyle';
import { PressArea } from '../../../core/focus/PressArea';
import { platformSelect } from '../../../core/utils/platform';
import type { FtueStyles } from './settings';

interface Props {
  /** The prefix of the button's keys in the styles. */
  readonly name: 'navigation_bar_button' | 'sign_in_bar_button';
  /**
   * Limited to one line, so a long title is cut off.
   */
  readonly title: string;
  /** The button's width in the bar, relative to the other buttons. */
  readonly shares?: number;
  readonly screenStyles: FtueStyles;
  readonly disabled: boolean;
  readonly onPress: () => void;
}

export function FtueBarButton({ name, title, shares = 1, screenStyles: styles, disabled, onPress }: Props) {
  // Completes the colour keys only. A disabled `navigation_bar_button` reads
  // `navigation_bar_button_font_color_disabled`, while its height, radius, border size and font
  // stay the same.
  const state = disabled ? '_disabled' : '';
  const box = {
    flex: shares,
    height: styles[`${name}_height`],
    borderRadius: styles[`${name}_radius`],
    borderWidth: styles[`${name}_border_size`],
    borderColor: styles[`${name}_border_color${state}`],
    backgroundColor: styles[`${name}_background_color${state}`],
  };
  const letters = {
    fontFamily: platformSelect({ ios: styles[`${name}_font_ios`], android: styles[`${name}_font_android`] }),
    fontSize: styles[`${name}_font_size`],
    color: styles[`${name}_font_color${state}`],
  };
  // `activeStyle` comes last, so it wins over `box` where both set the same property.
  return (
    <PressArea
      disabled={disabled}
      onPress={onPress}
      style={(isActive) => [layout.button, box, isActive && activeStyle]}
    >
      {() => (
        <Text numberOfLines={1} style={letters as object}>
          {title}
        </Text>
      )}
    </PressArea>
  );
}

const layout = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
