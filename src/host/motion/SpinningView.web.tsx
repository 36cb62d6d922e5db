/*
 * Runs one endless browser animation on the view's element, and replaces it when the duration
 * changes.
 */
import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SpinningViewProps } from './SpinningView.types';

/** Turns endlessly, by an animation of the browser. */
export function SpinningView({ duration, style, children }: SpinningViewProps) {
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    // In react-native-web, the ref of a view holds its DOM element, which React Native's types do
    // not say.
    const element = view.current as unknown as HTMLElement;
    // `animate` is linear unless told otherwise, so the speed stays even from turn to turn.
    const spin = element.animate([{ transform: 'rotate(0deg)' }, { transform: 'rotate(360deg)' }], {
      duration,
      iterations: Number.POSITIVE_INFINITY,
    });
    return () => spin.cancel();
  }, [duration]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
