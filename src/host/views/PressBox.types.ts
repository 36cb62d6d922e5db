/*
 * Declares the props shared by the native and web press boxes, whose children are drawn from the
 * pressed state.
 */
import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

export interface PressBoxProps extends Pick<PressableProps, 'accessible' | 'testID' | 'accessibilityLabel'> {
  readonly style?: StyleProp<ViewStyle>;
  readonly disabled?: boolean;
  readonly onPress?: () => void;
  readonly children: (isPressed: boolean) => ReactNode;
}
