import { Activity, type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { keepsReplacedScreens } from '../../core/navigation/state';
import type { StackAction } from '../../core/navigation/types';
import { MovingView } from '../../host/motion/MovingView';
import { keepScreens } from './screenStack';
import { type Direction, transitionConfig } from './transitions';

interface Props {
  /** The navigation step that opened the current screen. */
  readonly action: StackAction | undefined;
  readonly isRTL: boolean;
  /** False on televisions, which change screens without an animation. */
  readonly slides?: boolean;
  /** The current screen. Another `key` means another screen. */
  readonly children: ReactElement;
}

interface Transition {
  readonly direction: Direction;
  readonly motions: ReturnType<typeof transitionConfig>[Direction];
  readonly leaving: ReactElement;
}

/**
 * Slides from one screen to the next. The old screen is kept as it was last rendered, and stays hidden until
 * the user returns to it.
 */
export function Transitioner({ action, isRTL, slides = true, children }: Props) {
  const { width } = useWindowDimensions();
  const shown = useRef(children);
  // `transition` can't replace this ref, because a slide may end in the same render in which the user goes back
  const slidingAway = useRef<ReactElement>(undefined);
  const [current, setCurrent] = useState(children.key);
  const [kept, setKept] = useState<readonly ReactElement[]>([]);
  const [transition, setTransition] = useState<Transition>();
  const [isRestarting, setRestarting] = useState(false);

  if (children.key !== current) {
    const leaving = shown.current;
    setCurrent(children.key);
    setKept(keepScreens(kept, leaving, children, action, keepsReplacedScreens()));
    if (slides) {
      const direction = action === 'POP' ? 'back' : 'push';
      setTransition({ direction, motions: transitionConfig(width, isRTL)[direction], leaving });
      setRestarting(children.key === slidingAway.current?.key);
    }
  }

  // When the user goes back, the screen's effects must run again, for example to set the orientation. React
  // runs them again only after the screen was hidden. A screen that still slides away is therefore hidden first,
  // and shown again before the next frame.
  useLayoutEffect(() => {
    if (isRestarting) setRestarting(false);
  });

  const leaving = transition?.leaving;
  useEffect(() => {
    shown.current = children;
    slidingAway.current = leaving;
  });

  const isBack = transition?.direction === 'back';
  const isClosing = leaving && !kept.includes(leaving) && leaving.key !== children.key;
  const closing = isClosing ? [leaving] : [];
  // In the order in which they were opened: a browser forgets the scroll positions of a screen that changes its
  // place in the tree.
  const screens = isBack ? [...kept, children, ...closing] : [...kept, ...closing, children];

  return (
    <View style={styles.stage}>
      {screens.map((screen) => {
        const isCurrent = screen === children;
        const isLeaving = screen === leaving;
        const isVisible = (isCurrent && !isRestarting) || isLeaving;
        const motion = isCurrent ? transition?.motions.to : isLeaving ? transition?.motions.from : undefined;
        return (
          <Activity key={screen.key} mode={isVisible ? 'visible' : 'hidden'}>
            <MovingView
              motion={motion?.screen}
              onArrival={isCurrent ? () => setTransition(undefined) : undefined}
              style={styles.screen}
            >
              {screen}
              {motion?.shade ? <MovingView motion={motion.shade} style={styles.shade} /> : null}
              {/* blocks all taps; `collapsable` keeps Android from removing the empty view */}
              {!isCurrent && <View collapsable={false} style={StyleSheet.absoluteFill} />}
            </MovingView>
          </Activity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden' },
  screen: StyleSheet.absoluteFill,
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black', pointerEvents: 'none' },
});
