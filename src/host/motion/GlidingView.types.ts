import type { ViewStyle } from 'react-native';

export interface GlidingViewProps {
  /** How far the view is moved to the right, in points. */
  readonly offset: number;
  /** Whether the view moves smoothly to a new offset instead of jumping. */
  readonly isGliding: boolean;
  readonly style: ViewStyle;
}

/** In milliseconds: about the time between two reports of the player, so the slider's thumb never stops. */
export const GLIDE = 250;
