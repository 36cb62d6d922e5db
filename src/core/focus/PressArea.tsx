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
  /** What a screen reader says, where the texts within don't tell. */
  readonly accessibilityLabel?: string;
  /** Takes neither finger nor focus. */
  readonly disabled?: boolean;
  readonly onPress?: () => void;
  /** Active while a finger is down, or the remote control's focus on it. */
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

/** What a finger presses on phones, and the remote control selects on televisions. */
export const PressArea = isTV() ? RemoteArea : TouchArea;
