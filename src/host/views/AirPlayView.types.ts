import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The system's AirPlay button. Undefined on hosts that do not register the native view. */
export type AirPlayView =
  | ComponentType<{
      readonly style?: StyleProp<ViewStyle>;
      readonly tintColor: string;
      readonly activeTintColor: string;
    }>
  | undefined;
