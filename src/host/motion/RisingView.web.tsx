import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { RISE, type RisingViewProps } from './RisingView.types';

/** Rises softly into each new place, by an animation of the browser's own: it runs on while the page is busy. */
export function RisingView({ place, style, children }: RisingViewProps) {
  const view = useRef<View>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each place is arrived at anew
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const rise = element.animate(
      [
        { opacity: 0, transform: `translateY(${RISE.distance}px)` },
        { opacity: 1, transform: 'none' },
      ],
      { duration: RISE.duration, easing: 'ease-out' },
    );
    return () => rise.cancel();
  }, [place]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
