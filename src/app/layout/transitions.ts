import type { Motion } from '../../host/motion/MovingView.types';

const SLIDE = { duration: 350, curve: [0.25, 0.1, 0.25, 1] } as const;

/** How far the screen below moves while another covers it. */
const DRIFT = 40;
const SHADE = 0.35;

export type Direction = 'push' | 'back';

export interface ScreenMotion {
  readonly screen: Motion;
  /** The motion of a black layer that darkens the screen. */
  readonly shade?: Motion;
}

/** The motions of the old screen (`from`) and the new screen (`to`). */
export function transitionConfig(
  width: number,
  isRTL: boolean,
): Record<Direction, Record<'from' | 'to', ScreenMotion>> {
  const side = isRTL ? 1 : -1;
  const move = (from: number, to: number): Motion => ({ ...SLIDE, x: [from * side, to * side] });
  const shade = (from: number, to: number): Motion => ({ ...SLIDE, opacity: [from, to] });

  return {
    push: {
      from: { screen: move(0, DRIFT), shade: shade(0, SHADE) },
      to: { screen: move(-width, 0) },
    },
    back: {
      from: { screen: move(0, -width) },
      to: { screen: move(DRIFT, 0), shade: shade(SHADE, 0) },
    },
  };
}
