import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { EasingFunction, StyleProp, ViewStyle } from 'react-native';
import { hostPlatform } from '../../host/device/platform';
import { Animated } from '../../host/motion/animated';
import { getPlatform } from '../utils/platform';

/** Returns the style for a value that runs from 0 (hidden) to 1 (shown). */
export type AnimatedStyle = (value: Animated.Value) => object;

interface AnimationPart {
  readonly style: AnimatedStyle;
  readonly duration: number;
  readonly delay?: number;
  readonly easing?: EasingFunction;
  readonly onEnd?: () => void;
}
export interface AnimationConfig {
  readonly in: AnimationPart;
  readonly out: AnimationPart;
}

interface AnimatedInOutProps {
  readonly visible: boolean;
  readonly animationConfig: AnimationConfig;
  readonly style?: StyleProp<ViewStyle>;
  /** On Android, renders the view into a texture while it moves. */
  readonly rasterise?: boolean;
  readonly children?: ReactNode;
}

/**
 * Shows and hides its children with an animation. Hidden children keep their space and still receive touches.
 */
export function AnimatedInOut(props: AnimatedInOutProps) {
  const { visible, animationConfig, style, rasterise = true, children } = props;
  const value = useRef(new Animated.Value(0)).current;
  const [isMoving, setMoving] = useState(false);
  const part = visible ? animationConfig.in : animationConfig.out;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of `visible` starts the animation
  useEffect(() => {
    const { duration, delay = 0, easing, onEnd } = part;
    if (rasterise && getPlatform() === 'android') setMoving(true);
    const animation = Animated.timing(value, {
      toValue: visible ? 1 : 0,
      duration,
      delay,
      easing,
      useNativeDriver: hostPlatform.hasNativeAnimations,
    });
    animation.start(({ finished }) => {
      setMoving(false);
      if (finished) onEnd?.();
    });
    return () => animation.stop();
  }, [visible]);

  return (
    <Animated.View renderToHardwareTextureAndroid={isMoving} style={[part.style(value), style]}>
      {children}
    </Animated.View>
  );
}
