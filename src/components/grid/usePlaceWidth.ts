import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

/**
 * Returns how wide the component's place on the screen is, and the props of the view that fills this place.
 * The place can be narrower than the window, for example beside a film. `usualWidth` is the width of a place
 * without such neighbours: if it is right, which is usual, the component renders only once.
 */
export function usePlaceWidth(usualWidth: number) {
  const view = useRef<View>(null);
  const [measured, setMeasured] = useState({ usualWidth, width: usualWidth });
  // the device was turned, so the old width says nothing about the new place
  if (measured.usualWidth !== usualWidth) setMeasured({ usualWidth, width: usualWidth });

  const measure = () => {
    const width = view.current?.getBoundingClientRect().width;
    // a hidden screen has a width of 0
    if (width) setMeasured((known) => (known.width === width ? known : { ...known, width }));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: measures before the first painting, and again when the device is turned
  useLayoutEffect(measure, [usualWidth]);

  return { width: measured.width, place: { ref: view, onLayout: measure } };
}
