import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TELEVISION_CANVAS } from '../utils/dimensions';
import { isTV } from '../utils/platform';

/** Televisions are laid out on one canvas, which fills whatever window they have. Phones use their window as it is. */
export function TelevisionCanvas({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  if (!isTV()) return children;

  const { width, height } = TELEVISION_CANVAS;
  const scale = Math.min(window.width / width, window.height / height) || 1;
  // around its centre, which is the same place where the layout is mirrored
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
