import { View, type ViewStyle } from 'react-native';
import { GLIDE, type GlidingViewProps } from './GlidingView.types';

/** Glides to its offset by a transition: no frame of it draws the tree anew. */
export function GlidingView({ offset, isGliding, style }: GlidingViewProps) {
  const transition = {
    transitionProperty: 'transform',
    transitionTimingFunction: 'linear',
    transitionDuration: `${isGliding ? GLIDE : 0}ms`,
  };
  return <View style={[style, transition as ViewStyle, { transform: [{ translateX: offset }] }]} />;
}
