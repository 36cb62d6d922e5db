import { View, type ViewStyle } from 'react-native';
import { GLIDE, type GlidingViewProps } from './GlidingView.types';

/** Moves smoothly to its offset, by a CSS transition: React does not render for each frame. */
export function GlidingView({ offset, isGliding, style }: GlidingViewProps) {
  const transition = {
    transitionProperty: 'transform',
    transitionTimingFunction: 'linear',
    transitionDuration: `${isGliding ? GLIDE : 0}ms`,
  };
  return <View style={[style, transition as ViewStyle, { transform: [{ translateX: offset }] }]} />;
}
