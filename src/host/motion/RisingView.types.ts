import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export const RISE = { duration: 220, distance: 24 } as const;

export interface RisingViewProps {
  /** With each new one the view rises again. */
  readonly place: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}
