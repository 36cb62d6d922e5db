import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusLayer } from '../../core/focus/Focusable';
import { useBackHandler } from '../../core/navigation/useBackHandler';
import { useNavigationValue } from '../../core/navigation/useNavigation';

interface PlayerLayerProps {
  /** Closes what the back key and docking close. What has none stays as it is, and returns with the whole player. */
  readonly onClose?: () => void;
  readonly children: ReactNode;
}

/**
 * Whatever lies over the player stands in one: the lock, the choice of tracks, an offer, a sheet. It covers the
 * controls, has a remote control's keys, and gives way to the docked strip. What counts on meanwhile does so around it.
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
