/*
 * Stacks the times and the full-screen button over the slider, each part in its own animated
 * wrapper. The upper row follows `visible`, while the slider follows a delay that starts with the
 * component. When the controls hide, `ProgressBar` makes the thumb transparent, so a bare line
 * remains.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AnimatedInOut } from '../../../../core/layout/AnimatedInOut';
import { Unmirrored } from '../../../../core/layout/Unmirrored';
import { useIsTablet } from '../../../../core/utils/dimensions';
import { useElapsed } from '../../../../core/utils/useElapsed';
import { delayedFadeIn } from '../animations';
import { applyRTL } from '../applyRTL';
import { FullscreenButton } from './FullscreenButton';
import { getTrackColours, type SliderLayoutProps } from './sliderLayout';

/**
 * How long the slider waits before it fades in.
 */
const APPEARS_AFTER = 300;

/** The times and the full-screen button above the slider. The slider stays visible when the controls hide. */
export function InlineSlider(props: SliderLayoutProps) {
  const { value, visible, keepAlive, isRTL, time, timeStyle, onTimePress, renderSlider } = props;
  const isTablet = useIsTablet();
  const hasAppeared = useElapsed(APPEARS_AFTER);
  // Written for left-to-right; `applyRTL` adapts them together with the row's style.
  const margins = isTablet ? { marginRight: 12, marginLeft: 18 } : { marginRight: 10, marginLeft: 16 };
  // Shared by the slash and the second time: an opacity of 0.65 and a colour setting of their own
  // set them apart from the elapsed time.
  const right = [timeStyle, styles.total, { color: value('scrub_color_duration_inline') as string }];

  // Both times sit in one pressable, so a press on either switches the second. The track is only 3
  // high, so the thumb gets a touch size of 30 to be easy to grab.
  return (
    <Unmirrored style={styles.column}>
      <AnimatedInOut visible={visible} animationConfig={delayedFadeIn}>
        <View style={applyRTL({ ...StyleSheet.flatten(styles.times), ...margins }, isRTL)}>
          <Pressable onPress={onTimePress} testID="player-time" style={styles.time}>
            <Text style={[timeStyle, { color: value('scrub_color') as string }]}>{time[0]}</Text>
            <Text style={right}>{' / '}</Text>
            <Text style={right}>{time[1]}</Text>
          </Pressable>
          {!value('disable_fullscreen') && (
            <FullscreenButton icon="maximize" value={value} keepAlive={keepAlive} />
          )}
        </View>
      </AnimatedInOut>
      <AnimatedInOut
        visible={hasAppeared}
        animationConfig={delayedFadeIn}
        rasterise={false}
        style={styles.slider}
      >
        {renderSlider({
          ...getTrackColours(value, isRTL),
          thumbTintColor: value('scrub_handle') as string,
          thumbTouchSize: 30,
          trackStyle: { height: 3, borderRadius: 0 },
        })}
      </AnimatedInOut>
    </Unmirrored>
  );
}

/**
 * The negative margin pulls whatever follows the column up by one, and `zIndex` keeps the column
 * above its siblings.
 */
const styles = StyleSheet.create({
  column: { marginBottom: -1, zIndex: 10 },
  times: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 1,
  },
  time: { flexDirection: 'row', paddingVertical: 12 },
  total: { opacity: 0.65 },
  slider: { paddingVertical: 10 },
});
