/*
 * Lays out the progress row for a player that is neither docked nor inline. The time texts and
 * `renderSlider` come ready from the caller, so only placement, colours and the choice of buttons
 * are decided here. The row sits in `Unmirrored`, and styles that depend on a side pass through
 * `applyRTL` with the same `isRTL`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AnimatedInOut } from '../../../../core/layout/AnimatedInOut';
import { Unmirrored } from '../../../../core/layout/Unmirrored';
import { useIsTablet } from '../../../../core/utils/dimensions';
import { playerManager } from '../../../core/playerManager';
import { usePlayerManager } from '../../../core/usePlayerManager';
import { FadeInFromBottom } from '../animations';
import { applyRTL } from '../applyRTL';
import { Button } from '../buttons/Button';
import { FullscreenButton } from './FullscreenButton';
import { getTrackColours, type SliderLayoutProps } from './sliderLayout';

/** A row with elapsed time, slider, total or remaining time, lock button and minimise button. */
export function FullscreenSlider(props: SliderLayoutProps) {
  // `time[0]` is the elapsed time. `time[1]` is the total, or the remaining time with a minus
  // sign, and pressing it calls `onTimePress` to switch between them.
  const { value, visible, keepAlive, isRTL, time, timeStyle, onTimePress, renderSlider } = props;
  const isTablet = useIsTablet();
  const colour = { color: value('scrub_color') as string };
  // This layout can also appear outside full screen, so the minimise button depends on the
  // player's own state. A missing state counts as not full screen.
  const isFullscreen = usePlayerManager(() => !!playerManager.getState()?.fullscreen);

  return (
    <AnimatedInOut
      visible={visible}
      animationConfig={FadeInFromBottom}
      style={[styles.row, { marginHorizontal: isTablet ? 24 : 10 }]}
    >
      <Unmirrored style={applyRTL(StyleSheet.flatten(styles.content), isRTL)}>
        <Text style={[timeStyle, colour, applyRTL({ width: 56, textAlign: 'left' }, isRTL)]}>{time[0]}</Text>
        <View style={styles.slider}>
          {renderSlider({
            ...getTrackColours(value, isRTL),
            thumbTintColor: value('scrub_handle') as string,
          })}
        </View>
        <Pressable
          onPress={onTimePress}
          testID="player-time"
          style={applyRTL({ width: 56, marginRight: isTablet ? 48 : 24, paddingVertical: 12 }, isRTL)}
        >
          <Text style={[timeStyle, colour, applyRTL({ textAlign: 'right' }, isRTL)]}>{time[1]}</Text>
        </Pressable>
        {!!value('lock_enabled') && (
          <Button
            icon="lock"
            size="medium"
            value={value}
            onPress={() => playerManager.invokeHandler('toggleLock', { locked: true })}
            style={applyRTL({ marginRight: 12 }, isRTL)}
          />
        )}
        {isFullscreen && <FullscreenButton icon="minimize" value={value} keepAlive={keepAlive} />}
      </Unmirrored>
    </AnimatedInOut>
  );
}

/**
 * The slider takes the width that is left over. Both times have a fixed width of 56, so the slider
 * does not change length as their digits change.
 */
const styles = StyleSheet.create({
  row: { height: 40, marginBottom: 20, justifyContent: 'center', zIndex: 10 },
  content: { flexDirection: 'row', alignItems: 'center' },
  slider: { flex: 1, marginHorizontal: 8 },
});
