/*
 * Chooses between two rows for a live stream, one for the inline or docked player and one for the
 * rest. Both put the badge at one end and a full-screen button at the other, but differ in
 * animation, margins and the button's condition. The inline row offers 'maximize' unless the
 * configuration disables it; the other offers 'minimize' only while the player is in full screen.
 */
import { StyleSheet, View } from 'react-native';
import { AnimatedInOut } from '../../../../core/layout/AnimatedInOut';
import { Unmirrored } from '../../../../core/layout/Unmirrored';
import { useIsTablet } from '../../../../core/utils/dimensions';
import { useIsRTL } from '../../../../core/utils/localization';
import { toNumber } from '../../../../core/utils/numbers';
import { playerManager } from '../../../core/playerManager';
import { usePlayerManager } from '../../../core/usePlayerManager';
import { delayedFadeIn, FadeInFromBottom } from '../animations';
import { applyRTL } from '../applyRTL';
import { Icon } from '../buttons/Icon';
import type { ControlProps, LayoutState, ReadValue } from '../types';
import { FullscreenButton } from './FullscreenButton';

/** For live streams, where the viewer cannot seek: a badge and the full-screen button, without a slider. */
export function LiveBar({ layoutState, ...controls }: ControlProps & { readonly layoutState: LayoutState }) {
  // Each row is a component of its own, so its hooks run only while it is mounted, and only the
  // full-screen row subscribes to the player's state.
  const { inline, docked } = layoutState;
  return inline || docked ? <InlineLiveBar {...controls} /> : <FullScreenLiveBar {...controls} />;
}

function InlineLiveBar(controls: ControlProps) {
  const isRTL = useIsRTL();
  // The hook is called in the test, not in a branch, so it runs on each render. The margins equal
  // those of `InlineSlider`, which lines the badge up with the times there.
  const margins = useIsTablet() ? { marginRight: 12, marginLeft: 18 } : { marginRight: 10, marginLeft: 16 };
  return (
    <AnimatedInOut visible={controls.visible} animationConfig={delayedFadeIn} style={styles.inline}>
      <Unmirrored
        style={applyRTL({ ...StyleSheet.flatten(styles.row), marginBottom: 16, ...margins }, isRTL)}
      >
        <Badge value={controls.value} isRTL={isRTL} />
        {!controls.value('disable_fullscreen') && <FullscreenButton icon="maximize" {...controls} />}
      </Unmirrored>
    </AnimatedInOut>
  );
}

function FullScreenLiveBar(controls: ControlProps) {
  const isRTL = useIsRTL();
  const margin = useIsTablet() ? 24 : 10;
  // A player without a state counts as not being in full screen.
  const isFullscreen = usePlayerManager(() => !!playerManager.getState()?.fullscreen);
  return (
    <AnimatedInOut visible={controls.visible} animationConfig={FadeInFromBottom} style={styles.above}>
      <Unmirrored
        style={applyRTL({ ...StyleSheet.flatten(styles.row), marginBottom: 20, marginLeft: margin }, isRTL)}
      >
        <Badge value={controls.value} isRTL={isRTL} />
        {isFullscreen && <FullscreenButton icon="minimize" {...controls} style={{ marginRight: margin }} />}
      </Unmirrored>
    </AnimatedInOut>
  );
}

/**
 * The box is drawn even when the badge is disabled. With `space-between`, a button left alone in
 * the row would move to the start.
 */
function Badge({ value, isRTL }: { value: ReadValue; isRTL: boolean }) {
  // The settings are converted because the icon's style needs numbers.
  const size = { width: toNumber(value('live_width')), height: toNumber(value('live_height')) };
  return (
    <View style={applyRTL(StyleSheet.flatten(styles.badge), isRTL)}>
      {!!value('live_badge_enabled') && <Icon name="live" value={value} style={size} />}
    </View>
  );
}

/**
 * The badge box clips its content: a configured width of 300 would show only the first 230.
 */
const styles = StyleSheet.create({
  inline: { paddingBottom: 10, zIndex: 10 },
  above: { zIndex: 10 },
  row: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  badge: { width: 230, height: 40, overflow: 'hidden', flexDirection: 'row', alignItems: 'center' },
});
