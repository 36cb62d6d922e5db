/*
 * Draws one digit key of the parental gate's keypad and reports its digit when pressed. Its look
 * comes from the `keypad` styles and changes while PressArea says the key is active.
 */
import { Text } from 'react-native';
import { activeStyle } from '../../core/focus/activeStyle';
import { PressArea } from '../../core/focus/PressArea';
import type { GateStyles } from './getCustomPluginData';

interface Props {
  readonly num: number;
  /**
   * `keyPadWidth` serves as width and height, so the key is square.
   */
  readonly keypad: GateStyles['keypad'];
  readonly callback: (digit: number) => void;
}

export function KeyButton({ num, keypad, callback }: Props) {
  const { activeColor, activeBackground, activeBorderColor } = keypad;
  // One configured active colour is enough to switch the text, border and background to the active
  // set and leave out the shared activeStyle. With only `activeColor` set, the active key has an
  // undefined background and border colour, not the default ones.
  const hasActiveColours = Boolean(activeColor || activeBackground || activeBorderColor);
  return (
    <PressArea
      onPress={() => callback(num)}
      style={(isActive) => [
        {
          width: keypad.keyPadWidth,
          height: keypad.keyPadWidth,
          margin: keypad.keyPadMargin,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: keypad.keypadCornerRadius,
          borderWidth: keypad.borderWidth,
          borderColor: isActive && hasActiveColours ? activeBorderColor : keypad.defaultBorderColor,
          backgroundColor: isActive && hasActiveColours ? activeBackground : keypad.defaultBackground,
        },
        isActive && !hasActiveColours && activeStyle,
      ]}
    >
      {(isActive) => (
        <Text
          style={{
            fontFamily: keypad.font,
            fontSize: keypad.fontSize,
            color: isActive && hasActiveColours ? activeColor : keypad.defaultColor,
          }}
        >
          {num}
        </Text>
      )}
    </PressArea>
  );
}
