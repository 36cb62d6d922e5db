import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The system's AirPlay button; nothing where the host registers no such view. */
export type AirPlayView =
  | ComponentType<{
      readonly style?: StyleProp<ViewStyle>;
      readonly tintColor: string;
      readonly activeTintColor: string;
    }>
  | undefined;
