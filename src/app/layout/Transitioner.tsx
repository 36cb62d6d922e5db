import { Activity, type ReactElement, useEffect, useRef, useState } from 'react';
import { Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Shield } from '../../core/layout/Shield';
import { keepsReplacedScreens } from '../../core/navigation/state';
import type { StackAction } from '../../core/navigation/types';
import { hostPlatform } from '../../host/device/platform';
import { Animated } from '../../host/motion/animated';
import { keepScreens } from './screenStack';
import {
  type Direction,
  type Motion,
  TRANSITION_CURVE,
  TRANSITION_DURATION,
  transitionConfig,
} from './transitions';

interface Props {
  /** How the current screen was reached. */
  readonly action: StackAction | undefined;
  readonly isRTL: boolean;
  /** Televisions change at once. */
  readonly slides?: boolean;
  /** The current screen; another key is another screen. */
  readonly children: ReactElement;
}

interface Transition {
  readonly direction: Direction;
  readonly progress: Animated.Value;
  readonly leaving: ReactElement;
}

/**
 * Slides from one screen to the next. A screen being left stands as it was drawn last, and waits out of sight until
 * one comes back to it.
 */
export function Transitioner({ action, isRTL, slides = true, children }: Props) {
  const { width } = useWindowDimensions();
  const shown = useRef(children);
  const [current, setCurrent] = useState(children.key);
  const [kept, setKept] = useState<readonly ReactElement[]>([]);
  const [transition, setTransition] = useState<Transition>();

  if (children.key !== current) {
    const leaving = shown.current;
    setCurrent(children.key);
    setKept(keepScreens(kept, leaving, children, action, keepsReplacedScreens()));
    if (slides) {
      setTransition({
        direction: action === 'POP' ? 'back' : 'push',
        progress: new Animated.Value(0),
        leaving,
      });
    }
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

  const leaving = transition?.leaving;
  const motion = transition && transitionConfig(transition.progress, width, isRTL)[transition.direction];
  const isBack = transition?.direction === 'back';
  const isClosing = leaving && !kept.includes(leaving) && leaving.key !== children.key;
  const screens = [...kept, ...(isClosing ? [leaving] : []), children];

  return (
    <View style={styles.stage}>
      {screens.map((screen) => {
        const isCurrent = screen === children;
        const role: Motion | undefined = isCurrent
          ? motion?.to
          : screen === leaving
            ? motion?.from
            : undefined;
        return (
          <Activity key={screen.key} mode={isCurrent || role ? 'visible' : 'hidden'}>
            <Animated.View style={[styles.screen, role?.style, isBack && screen === leaving && styles.above]}>
              {screen}
              {role?.overlayStyle ? (
                <Animated.View pointerEvents="none" style={[styles.shade, role.overlayStyle]} />
              ) : null}
              <Shield stands={!isCurrent} />
            </Animated.View>
          </Activity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden' },
  screen: StyleSheet.absoluteFill,
  /** The screen that comes back lies below the one that is closed; the order in the tree stays. */
  above: { zIndex: 1 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
});
