/*
 * Plays a motion on a single progress value from 0 to 1, from which the opacity and both offsets
 * are interpolated. The motion restarts when `motion` or `place` changes, so a caller that builds
 * a new `motion` object for each render restarts it each time.
 */
import { useLayoutEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { FromTo, MovingViewProps } from './MovingView.types';

/** Moves and fades its children as `motion` describes. */
export function MovingView({ motion, place, onArrival, style, children }: MovingViewProps) {
  const [progress] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new `place` starts the motion again
  useLayoutEffect(() => {
    if (!motion) return;
    progress.setValue(0);
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: motion.duration,
      easing: Easing.bezier(...motion.curve),
      useNativeDriver: true,
    });
    // A stopped animation reports `finished` as false, so a restart or a removal does not count as
    // an arrival.
    animation.start(({ finished }) => finished && onArrival?.());
    return () => animation.stop();
  }, [motion, place]);

  // A missing pair means no offset. With [40, 0], a progress of 0.25 gives 30.
  const between = ([from, to]: FromTo = [0, 0]) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const moved = motion && {
    opacity: between(motion.opacity ?? [1, 1]),
    transform: [{ translateX: between(motion.x) }, { translateY: between(motion.y) }],
  };
  return <Animated.View style={[style, moved]}>{children}</Animated.View>;
}
