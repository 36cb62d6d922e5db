import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { getPlatform } from '../../../core/utils/platform';
import { hostPlatform } from '../../../host/platform';
import type { AnimationConfig } from './animations';

interface AnimatedInOutProps {
  readonly visible: boolean;
  readonly animationConfig: AnimationConfig;
  readonly style?: StyleProp<ViewStyle>;
  /** Draws the view into a texture while it moves, on Android. */
  readonly rasterise?: boolean;
  readonly children?: ReactNode;
}

/** Shows and hides its children. Hidden ones keep their place and their touches. */
export function AnimatedInOut(props: AnimatedInOutProps) {
  const { visible, animationConfig, style, rasterise = true, children } = props;
  const value = useRef(new Animated.Value(0)).current;
  const [isMoving, setMoving] = useState(false);
  const part = visible ? animationConfig.in : animationConfig.out;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of visibility starts it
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
    animation.start(() => {
      setMoving(false);
      onEnd?.();
    });
    return () => animation.stop();
  }, [visible]);

  return (
    <Animated.View renderToHardwareTextureAndroid={isMoving} style={[part.style(value), style]}>
      {children}
    </Animated.View>
  );
}
