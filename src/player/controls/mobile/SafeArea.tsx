/*
 * Insets the controls so that the edges of the display do not cover them. On iOS the safe area's
 * edges do this, and only in full screen. Elsewhere the padding follows from the sizes of screen
 * and window.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDimensions } from '../../../core/utils/dimensions';
import { getPlatform } from '../../../core/utils/platform';

interface SafeAreaProps {
  readonly isFullscreen: boolean;
  readonly children: ReactNode;
}

const EVERY_EDGE = ['top', 'right', 'bottom', 'left'] as const;

/** Keeps full-screen controls inside the safe area. The frame of an inline player is already inside. */
export function SafeArea({ isFullscreen, children }: SafeAreaProps) {
  const screen = useDimensions('screen');
  const window = useDimensions('window');
  if (getPlatform() === 'ios') {
    // Without edges the same element stays in the tree, so entering full screen does not mount the
    // children anew.
    return (
      <SafeAreaView edges={isFullscreen ? EVERY_EDGE : []} style={styles.fill}>
        {children}
      </SafeAreaView>
    );
  }

  const isLandscape = screen.width > screen.height;
  // A screen 900 wide with a window of 840 gives 30 on each side.
  const paddingHorizontal = isLandscape ? (screen.width - window.width) / 2 : 0;
  return <View style={[styles.fill, { paddingHorizontal }]}>{children}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
