/*
 * Fades and lifts its children into place by one value from 0 to 1, which is the opacity itself
 * and, interpolated, the vertical offset.
 */
import { useLayoutEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { RISE, type RisingViewProps } from './RisingView.types';

/** Rises softly into each new place. */
export function RisingView({ place, style, children }: RisingViewProps) {
  const [arrival] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each place is arrived at anew
  useLayoutEffect(() => {
    // Goes back to the start in a layout effect, because a later effect could let the new content
    // show at its final position for a moment.
    arrival.setValue(0);
    const rise = Animated.timing(arrival, {
      toValue: 1,
      duration: RISE.duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: true,
    });
    rise.start();
    return () => rise.stop();
  }, [arrival, place]);

  // At 0.25 the view is a quarter opaque and still 18 points below its place.
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [RISE.distance, 0] });
  return (
    <Animated.View style={[style, { opacity: arrival, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}
