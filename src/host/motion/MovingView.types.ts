import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type FromTo = readonly [from: number, to: number];

/** How a view enters or leaves. Offsets are relative to its position in the layout. */
export interface Motion {
  readonly x?: FromTo;
  readonly y?: FromTo;
  readonly opacity?: FromTo;
  readonly duration: number;
  /** The two control points of a Bézier curve. */
  readonly curve: readonly [number, number, number, number];
}

export interface MovingViewProps {
  /** Without a motion, the view stands still. */
  readonly motion: Motion | undefined;
  /** Each new value starts the motion again. */
  readonly place?: string;
  /** Called when the motion has ended. */
  readonly onArrival?: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}
