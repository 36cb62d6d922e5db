import { type ReactNode, type Ref, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { isTV } from '../utils/platform';
import { Focusable } from './Focusable';
import type { FocusNode, FocusProps } from './focusNode';

export interface PressAreaProps
  extends Pick<FocusProps, 'id' | 'preferredFocus' | `nextFocus${'Up' | 'Down' | 'Left' | 'Right'}`> {
  readonly ref?: Ref<FocusNode>;
  readonly style?: (isActive: boolean) => StyleProp<ViewStyle>;
  readonly testID?: string;
  /** The text that a screen reader speaks, for an area whose own texts don't say enough. */
  readonly accessibilityLabel?: string;
  /** Ignores touches and can't be focused. */
  readonly disabled?: boolean;
  readonly onPress?: () => void;
  /** `isActive` is true while a finger presses the area, or while the remote control's focus is on it. */
  readonly children: (isActive: boolean) => ReactNode;
}

function TouchArea({ style, testID, accessibilityLabel, disabled, onPress, children }: PressAreaProps) {
  const [isPressed, setPressed] = useState(false);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      disabled={disabled}
      style={style?.(isPressed)}
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
    >
      {children(isPressed)}
    </Pressable>
  );
}

const RemoteArea = ({ style, testID, accessibilityLabel, disabled, children, ...focus }: PressAreaProps) => (
  <Focusable disableFocus={disabled} {...focus}>
    {(isFocused) => (
      <View
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        aria-selected={isFocused}
        testID={testID}
        style={style?.(isFocused)}
      >
        {children(isFocused)}
      </View>
    )}
  </Focusable>
);

/** An area that is pressed with a finger on phones, and with the remote control on televisions. */
export const PressArea = isTV() ? RemoteArea : TouchArea;
