import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type FromTo = readonly [from: number, to: number];

/** A way of coming or going, measured from where the view is laid out. */
export interface Motion {
  readonly x?: FromTo;
  readonly y?: FromTo;
  readonly opacity?: FromTo;
  readonly duration: number;
  /** The two points of a Bézier curve. */
  readonly curve: readonly [number, number, number, number];
}

export interface MovingViewProps {
  /** Without one the view rests. */
  readonly motion: Motion | undefined;
  /** With each new one the view moves again. */
  readonly place?: string;
  /** The view has come to the end of its motion. */
  readonly onArrival?: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}
