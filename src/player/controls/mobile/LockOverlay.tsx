/*
 * Draws a lock badge with a message and counts the taps on it. The first tap fades badge and text
 * from the locked to the unlock look. The second starts a short timer, after which the
 * `toggleLock` handler is invoked with `locked: false`. The component only sends this message: the
 * parent listens to it and takes the overlay away.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnimatedInOut, type AnimationConfig } from '../../../core/layout/AnimatedInOut';
import { toNumber } from '../../../core/utils/numbers';
import { platformSelect } from '../../../core/utils/platform';
import { playerManager } from '../../core/playerManager';
import {
  fadeInFromBottomStyles,
  fadeInFromTopStyles,
  fadeInOpacityStyles,
  fadeInScaleStyles,
  fadeOutScaleStyles,
  IN_DURATION,
  OUT_DURATION,
} from './animations';
import { Icon } from './buttons/Icon';
import type { ControlProps, ReadValue } from './types';

/**
 * In milliseconds, counted from the second tap.
 */
const UNLOCK_AFTER = 300;

/**
 * `visible` is left out because the parent mounts the overlay only while the controls are visible.
 */
interface LockOverlayProps extends Omit<ControlProps, 'visible'> {
  readonly isFullscreen: boolean;
}

/** The lock badge over locked controls. It takes two taps, so that a child does not unlock by accident. */
export function LockOverlay({ value, keepAlive, isFullscreen }: LockOverlayProps) {
  // The count has no time limit of its own. It starts again at 0 when the overlay is mounted anew,
  // which happens if the controls hide between two taps.
  const [taps, setTaps] = useState(0);
  const isLocked = taps === 0;
  // A third tap during the delay leaves this true, so the effect below does not run again and its
  // timer is not restarted.
  const isReleased = taps >= 2;
  const border = { borderWidth: toNumber(value('lock_border_width')) };
  const lockBackground = value('lock_background') as string;
  const text = getTextStyle(value);

  const tap = () => {
    // Restarts the timer that hides the controls, which gives the user the full time again for the
    // second tap.
    keepAlive();
    setTaps(taps + 1);
  };

  useEffect(() => {
    if (!isReleased) return undefined;
    const release = () => playerManager.invokeHandler('toggleLock', { locked: false });
    const timer = setTimeout(release, UNLOCK_AFTER);
    // If the overlay is unmounted before the delay ends, the release is cancelled and the player
    // stays locked.
    return () => clearTimeout(timer);
  }, [isReleased]);

  return (
    <SafeAreaView edges={isFullscreen ? ['bottom'] : []} style={styles.layer}>
      <Pressable accessibilityRole="button" testID="player-locked" onPress={tap} style={styles.touchArea}>
        <View style={styles.badge}>
          <AnimatedInOut visible={isLocked} animationConfig={LOCKED_IMAGE} style={styles.slot}>
            <Icon
              name="locked"
              value={value}
              style={[styles.image, border, { borderColor: value('lock_border_color') as string }]}
            />
          </AnimatedInOut>
          <AnimatedInOut visible={!isLocked} animationConfig={UNLOCK_IMAGE} style={styles.slot}>
            <Icon
              name="unlock"
              value={value}
              style={[styles.image, border, { borderColor: lockBackground, backgroundColor: lockBackground }]}
            />
          </AnimatedInOut>
        </View>
        <View style={styles.message}>
          <AnimatedInOut visible={isLocked} animationConfig={LOCKED_TEXT} style={styles.slot}>
            <Text style={text}>{value('message_locked') as string}</Text>
          </AnimatedInOut>
          <AnimatedInOut visible={!isLocked} animationConfig={UNLOCK_TEXT} style={styles.slot}>
            <Text style={text}>{value('message_unlock') as string}</Text>
          </AnimatedInOut>
        </View>
      </Pressable>
    </SafeAreaView>
  );
}

type Style = AnimationConfig['in']['style'];
/**
 * Takes separate styles for the two directions, so that a look can arrive with one movement and
 * leave with another. Both styles must look the same at the value 1, or the view would jump when
 * the direction changes.
 */
const animation = (shown: Style, hidden: Style): AnimationConfig => ({
  in: { style: shown, duration: IN_DURATION },
  out: { style: hidden, duration: OUT_DURATION },
});

/**
 * On the first tap the locked image grows from 1 to 1.3 while it fades out, and the unlock image
 * grows from 0.5 to 1 while it fades in.
 */
const LOCKED_IMAGE = animation(fadeInOpacityStyles, fadeOutScaleStyles);
const UNLOCK_IMAGE = animation(fadeInScaleStyles, fadeInScaleStyles);
/**
 * The texts both move upwards: the old one leaves to 10 above its place, and the new one comes
 * from 10 below.
 */
const LOCKED_TEXT = animation(fadeInOpacityStyles, fadeInFromTopStyles);
const UNLOCK_TEXT = animation(fadeInFromBottomStyles, fadeInOpacityStyles);

function getTextStyle(value: ReadValue): TextStyle {
  // Completes the names of the settings that differ by platform: iOS reads `lock_font_ios`, other
  // systems read `lock_font_android`.
  const system = platformSelect({ ios: 'ios', default: 'android' });
  return {
    textAlign: 'center',
    color: value('lock_message_color') as string,
    fontSize: toNumber(value('lock_font_size')),
    textTransform: value('lock_message_text_transform') as TextStyle['textTransform'],
    letterSpacing: toNumber(value(`lock_letterspacing_${system}`)),
    fontFamily: value(`lock_font_${system}`) as string,
  };
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  touchArea: { width: 350, height: 80, alignItems: 'center' },
  badge: { width: 40, height: 40 },
  slot: { position: 'absolute', left: 0, right: 0 },
  image: { width: 40, height: 40, borderRadius: 20 },
  message: { width: '100%', marginTop: 8 },
});
