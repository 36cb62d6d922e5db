import type { ViewStyle } from 'react-native';

export interface GlidingViewProps {
  /** Points to the right of its place. */
  readonly offset: number;
  /** Takes a while to get there, and does not jump. */
  readonly isGliding: boolean;
  readonly style: ViewStyle;
}

/** About the time between two reports of the player: the thumb never rests while the video runs. */
export const GLIDE = 250;
