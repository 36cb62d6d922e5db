import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TELEVISION_CANVAS } from '../utils/dimensions';
import { isTV } from '../utils/platform';

/**
 * On televisions, the app is laid out on a canvas of a fixed size, which is scaled to fit the window. Phones
 * use their window as it is.
 */
export function TelevisionCanvas({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  if (!isTV()) return children;

  const { width, height } = TELEVISION_CANVAS;
  const scale = Math.min(window.width / width, window.height / height) || 1;
  // positioned by the centre, which stays the same when the layout is mirrored
  const place = {
    left: (window.width - width) / 2,
    top: (window.height - height) / 2,
    transform: scale === 1 ? undefined : [{ scale }],
  };
  return <View style={[styles.canvas, place]}>{children}</View>;
}

const styles = StyleSheet.create({
  canvas: { position: 'absolute', ...TELEVISION_CANVAS, overflow: 'hidden' },
});
