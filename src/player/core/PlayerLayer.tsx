import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusLayer } from '../../core/focus/Focusable';
import { useBackHandler } from '../../core/navigation/useBackHandler';
import { useNavigationValue } from '../../core/navigation/useNavigation';

interface PlayerLayerProps {
  /**
   * Called when the viewer presses Back or docks the player. A layer without `onClose` is only hidden while
   * the player is docked.
   */
  readonly onClose?: () => void;
  readonly children: ReactNode;
}

/**
 * A layer over the player, for example for the lock, the language menu or the next item. It covers the
 * controls and receives the remote control's keys. While the player is docked, its children are unmounted: a
 * countdown that must go on then belongs outside this layer.
 */
export function PlayerLayer({ onClose, children }: PlayerLayerProps) {
  const isDocked = useNavigationValue(({ videoModalState }) => videoModalState.mode === 'MINIMIZED');
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    if (isDocked) close();
  }, [isDocked]);

  useBackHandler(() => {
    if (isDocked || !onClose) return false;
    onClose();
    return true;
  });

  if (isDocked) return null;
  return (
    <FocusLayer>
      <View style={styles.layer}>{children}</View>
    </FocusLayer>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 20, pointerEvents: 'box-none' },
});
