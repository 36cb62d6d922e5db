import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { hostPlatform } from '../../host/platform';
import { type Direction, TRANSITION_CURVE, TRANSITION_DURATION, transitionConfig } from './transitions';

interface Props {
  readonly direction: Direction;
  readonly isRTL: boolean;
  /** The current screen; another key is another screen. */
  readonly children: ReactElement;
}

interface Transition {
  readonly direction: Direction;
  readonly progress: Animated.Value;
  readonly leaving: ReactElement;
}

/** Slides from one screen to the next. The screen being left stands as it was drawn last. */
export function Transitioner({ direction, isRTL, children }: Props) {
  const { width } = useWindowDimensions();
  const shown = useRef(children);
  const [transition, setTransition] = useState<Transition>();
  const [current, setCurrent] = useState(children.key);

  if (children.key !== current) {
    setCurrent(children.key);
    setTransition({ direction, progress: new Animated.Value(0), leaving: shown.current });
  }

  useEffect(() => {
    shown.current = children;
  });

  useEffect(() => {
    if (!transition) return;
    const animation = Animated.timing(transition.progress, {
      toValue: 1,
      duration: TRANSITION_DURATION,
      easing: Easing.bezier(...TRANSITION_CURVE),
      useNativeDriver: hostPlatform.hasNativeAnimations,
    });
    animation.start(({ finished }) => finished && setTransition(undefined));
    return () => animation.stop();
  }, [transition]);

  const motion = transition && transitionConfig(transition.progress, width, isRTL)[transition.direction];
  // the screen that comes back lies below the one that is closed; the order in the tree must not change
  const screens =
    transition && transition.leaving.key !== current ? [transition.leaving, children] : [children];

  return (
    <View style={styles.stage}>
      {screens.map((screen) => {
        const isLeaving = screen !== children;
        const role = motion?.[isLeaving ? 'from' : 'to'];
        return (
          <Animated.View
            key={screen.key}
            pointerEvents={isLeaving ? 'none' : 'auto'}
            style={[
              styles.screen,
              role?.style,
              isLeaving && transition?.direction === 'back' && styles.above,
            ]}
          >
            {screen}
            {role && 'overlayStyle' in role ? (
              <Animated.View pointerEvents="none" style={[styles.shade, role.overlayStyle]} />
            ) : null}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden' },
  screen: StyleSheet.absoluteFill,
  above: { zIndex: 1 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
});
