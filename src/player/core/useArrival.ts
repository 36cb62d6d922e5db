import { useLayoutEffect, useRef } from 'react';
import { Easing } from 'react-native';
import { Animated } from '../../host/animated';
import { hostPlatform } from '../../host/platform';

const DURATION = 220;
const DISTANCE = 24;

/** The look of a view that rises softly into each new place. */
export function useArrival(place: string) {
  const arrival = useRef(new Animated.Value(0)).current;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each place is arrived at anew
  useLayoutEffect(() => {
    arrival.setValue(0);
    const rise = Animated.timing(arrival, {
      toValue: 1,
      duration: DURATION,
      easing: Easing.out(Easing.quad),
      useNativeDriver: hostPlatform.hasNativeAnimations,
    });
    rise.start();
    return () => rise.stop();
  }, [arrival, place]);

  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [DISTANCE, 0] });
  return { opacity: arrival, transform: [{ translateY }] };
}
