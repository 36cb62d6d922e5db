/*
 * Keeps a group's opacity in step with the focus. The focus handlers set a visibility flag, and an
 * effect animates the opacity towards it if the group's rule asks for fading.
 */
import { useEffect, useRef, useState } from 'react';
import { Easing } from 'react-native';
import type { FocusProps } from '../../core/focus/focusNode';
import type { UIComponentRecord } from '../../core/types/configuration';
import { hostPlatform } from '../../host/device/platform';
import { Animated } from '../../host/motion/animated';

const DURATION = 300;

/** Fades a group out when the focus moves to a row below it, and in again when the focus returns. */
export function useFadeOutWhenBlurred({ rules }: UIComponentRecord) {
  const fades = rules?.fade_out_when_blurred === true || rules?.fade_out_when_blurred === 'true';
  const [isVisible, setVisible] = useState(true);
  // The ref keeps one animated value across renders, so a new fade starts from the current
  // opacity.
  const opacity = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    if (!fades) return;
    const fade = Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: DURATION,
      easing: Easing.bezier(0.25, 0.1, 0.25, 1),
      useNativeDriver: hostPlatform.hasNativeAnimations,
    });
    fade.start();
    // Stops a running fade before the opposite one starts.
    return () => fade.stop();
  }, [fades, isVisible, opacity]);

  const focusProps: FocusProps = {
    onFocus: () => setVisible(true),
    // Leaving upwards, sideways or without a direction keeps the group visible.
    onBlur: (_, { direction }) => setVisible(direction !== 'down'),
  };
  return { opacity, focusProps };
}
