import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { Motion, MovingViewProps } from './MovingView.types';

/** Moves by an animation of the browser, which continues while the page's scripts are busy. */
export function MovingView({ motion, place, onArrival, style, children }: MovingViewProps) {
  const view = useRef<View>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new `place` starts the motion again
  useLayoutEffect(() => {
    if (!motion) return;
    const end = frame(motion, 1);
    const animation = (view.current as unknown as HTMLElement).animate([frame(motion, 0), end], {
      duration: motion.duration,
      easing: `cubic-bezier(${motion.curve})`,
      // a view that has moved or faded away stays away until it is removed
      fill: end.transform === 'none' && end.opacity === 1 ? 'none' : 'forwards',
    });
    animation.onfinish = () => onArrival?.();
    return () => animation.cancel();
  }, [motion, place]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}

function frame({ x, y, opacity = [1, 1] }: Motion, end: 0 | 1) {
  const [right, down] = [x?.[end] ?? 0, y?.[end] ?? 0];
  return {
    opacity: opacity[end],
    transform: right || down ? `translate(${right}px, ${down}px)` : 'none',
  };
}
