import type { ViewStyle } from 'react-native';
import type { Animated } from '../../host/motion/animated';

export const TRANSITION_DURATION = 350;
export const TRANSITION_CURVE = [0.25, 0.1, 0.25, 1] as const;

/** How far the screen below moves while another covers it. */
const DRIFT = 40;
const SHADE = 0.35;

export type Direction = 'push' | 'back';

export interface Motion {
  readonly style: ViewStyle;
  readonly overlayStyle?: ViewStyle;
}

/** The left and the shown screen's styles while `progress` runs from 0 to 1; a shade is a black sheet over a screen. */
export function transitionConfig(
  progress: Animated.Value,
  width: number,
  isRTL: boolean,
): Record<Direction, Record<'from' | 'to', Motion>> {
  const side = isRTL ? 1 : -1;
  const between = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const move = (from: number, to: number) => ({ transform: [{ translateX: between(from, to) }] });

  return {
    push: {
      from: { style: move(0, DRIFT * side), overlayStyle: { opacity: between(0, SHADE) } },
      to: { style: move(-side * width, 0) },
    },
    back: {
      from: { style: move(0, -side * width) },
      to: { style: move(DRIFT * side, 0), overlayStyle: { opacity: between(SHADE, 0) } },
    },
  };
}
