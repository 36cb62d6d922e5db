/*
 * Shifts a view sideways on the native driver. When the offset or `isGliding` changes, the running
 * glide stops and a new one starts from the position reached.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { GLIDE, type GlidingViewProps } from './GlidingView.types';

/** Moves smoothly to its offset. */
export function GlidingView({ offset, isGliding, style }: GlidingViewProps) {
  // Starts at the first offset, so the view appears in its place instead of gliding there from 0.
  const [translateX] = useState(() => new Animated.Value(offset));

  useEffect(() => {
    const glide = Animated.timing(translateX, {
      toValue: offset,
      duration: isGliding ? GLIDE : 0,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    glide.start();
    return () => glide.stop();
  }, [translateX, offset, isGliding]);

  return <Animated.View style={[style, { transform: [{ translateX }] }]} />;
}
