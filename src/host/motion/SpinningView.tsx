/*
 * Repeats one turn in a loop on the native driver. A new duration stops the loop and starts
 * another.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { SpinningViewProps } from './SpinningView.types';

/** Turns endlessly, even while the app is busy. */
export function SpinningView({ duration, style, children }: SpinningViewProps) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Linear, because another easing would slow down and speed up the view within each turn.
    const round = Animated.timing(turn, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const spin = Animated.loop(round);
    spin.start();
    return () => spin.stop();
  }, [turn, duration]);

  // Both ends look the same, so the jump from 1 back to 0 between two turns does not show.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={[style, { transform: [{ rotate }] }]}>{children}</Animated.View>;
}
