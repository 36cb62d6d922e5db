/*
 * Shows an audio entry's background image, fading it in once after mounting, or a plain background
 * colour if there is no image.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Size } from '../../../core/utils/deviceShape';
import { hostPlatform } from '../../../host/device/platform';
import { Animated } from '../../../host/motion/animated';
import { Picture } from '../../../host/views/Picture';
import type { AudioConfiguration } from './audioConfiguration';

const FADE = 3000;

/** The audio player's picture on phones and tablets: only the background image, which fades in. */
export function AudioBackground({ config, style }: { config: AudioConfiguration; style?: Size }) {
  const { backgroundImage, backgroundColor } = config;
  // The ref keeps one animated value across renders. A new value on each render would restart the
  // effect below and set the opacity back to 0.
  const opacity = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const useNativeDriver = hostPlatform.hasNativeAnimations;
    Animated.timing(opacity, { toValue: 1, duration: FADE, useNativeDriver }).start();
  }, [opacity]);

  // With an image, the container is transparent, so whatever lies behind the player shows through
  // during the fade.
  return (
    <View
      pointerEvents="none"
      style={[
        styles.container,
        style,
        { backgroundColor: backgroundImage ? 'transparent' : backgroundColor },
      ]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        {!!backgroundImage && <Picture uri={backgroundImage} style={StyleSheet.absoluteFill} />}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ container: { overflow: 'hidden' } });
