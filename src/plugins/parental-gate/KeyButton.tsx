import { Text } from 'react-native';
import { PressArea } from '../../core/focus/PressArea';
import type { GateStyles } from './getCustomPluginData';

interface Props {
  readonly num: number;
  readonly keypad: GateStyles['keypad'];
  readonly callback: (digit: number) => void;
}

export const KeyButton = ({ num, keypad, callback }: Props) => (
  <PressArea
    onPress={() => callback(num)}
    style={(isActive) => ({
      width: keypad.keyPadWidth,
      height: keypad.keyPadWidth,
      margin: keypad.keyPadMargin,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: keypad.keypadCornerRadius,
      borderWidth: keypad.borderWidth,
      borderColor: isActive ? keypad.activeBorderColor : keypad.defaultBorderColor,
      backgroundColor: isActive ? keypad.activeBackground : keypad.defaultBackground,
    })}
  >
    {(isActive) => (
      <Text
        style={{
          fontFamily: keypad.font,
          fontSize: keypad.fontSize,
          color: isActive ? keypad.activeColor : keypad.defaultColor,
        }}
      >
        {num}
      </Text>
    )}
  </PressArea>
);
