/*
 * Reserves room below a list for a loading spinner that fades in late. Once useElapsed reports
 * that the delay is over, the spinner mounts and an effect fades the view from 0 to 1. The
 * effect's cleanup stops a fade that is still running when the footer unmounts.
 */
import { useEffect, useState } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import { Spinner } from '../../../core/theme/Spinner';
import { useElapsed } from '../../../core/utils/useElapsed';
import { hostPlatform } from '../../../host/device/platform';
import { Animated } from '../../../host/motion/animated';

const FADE_DELAY = 1000;
const FADE_DURATION = 1000;
const HEIGHT = 200;

interface RiverFooterProps {
  readonly visible?: boolean;
  readonly flatListHeight?: DimensionValue;
  readonly firstElementLoading?: boolean;
}

/** A spinner below the visible rows while further rows load. It appears only if the loading takes longer. */
export function RiverFooter({ visible = true, flatListHeight, firstElementLoading }: RiverFooterProps) {
  // The initialiser function creates the value once, so later renders keep the same value and do
  // not interrupt the fade.
  const [opacity] = useState(() => new Animated.Value(0));
  const isTurning = useElapsed(FADE_DELAY);

  useEffect(() => {
    if (!isTurning) return;
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: FADE_DURATION,
      useNativeDriver: hostPlatform.hasNativeAnimations,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, isTurning]);

  // This check stands after the hooks, because React needs them to run in the same order on each
  // render.
  if (!visible) return null;
  return (
    <Animated.View
      renderToHardwareTextureAndroid
      style={[styles.footer, { opacity, height: firstElementLoading ? flatListHeight : HEIGHT }]}
    >
      {isTurning ? <Spinner size={firstElementLoading ? 'large' : 'small'} /> : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: { width: '100%', alignItems: 'center', justifyContent: 'center' },
});
