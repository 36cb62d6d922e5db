import { useEffect, useRef } from 'react';
import { Easing, View, type ViewStyle } from 'react-native';
import { hostPlatform } from '../device/platform';
import { Animated } from './animated';

interface GlidingViewProps {
  /** Points to the right of its place. */
  readonly offset: number;
  /** Takes a while to get there, and does not jump. */
  readonly isGliding: boolean;
  readonly style: ViewStyle;
}

/** About the time between two reports of the player: the thumb never rests while the video runs. */
const GLIDE = 250;

/** Moves by the host's own animations. In a page that is a transition: no frame of it draws the tree anew. */
export const GlidingView = hostPlatform.hasNativeAnimations ? AnimatedGlidingView : PageGlidingView;

function PageGlidingView({ offset, isGliding, style }: GlidingViewProps) {
  const transition = {
    transitionProperty: 'transform',
    transitionTimingFunction: 'linear',
    transitionDuration: `${isGliding ? GLIDE : 0}ms`,
  };
  return <View style={[style, transition as ViewStyle, { transform: [{ translateX: offset }] }]} />;
}

function AnimatedGlidingView({ offset, isGliding, style }: GlidingViewProps) {
  const translateX = useRef(new Animated.Value(offset)).current;

  useEffect(() => {
    const duration = isGliding ? GLIDE : 0;
    const glide = Animated.timing(translateX, {
      toValue: offset,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    glide.start();
    return () => glide.stop();
  }, [translateX, offset, isGliding]);

  return <Animated.View style={[style, { transform: [{ translateX }] }]} />;
}
