/*
 * Stacks the top bar, the transport buttons and a progress or live bar over the height of the
 * player. Device type, orientation and full-screen state choose the button size and spacing, while
 * `live` chooses between a single button with a live bar and three buttons with a progress bar.
 * `Controls` calls the `buttons` function with the player's flags and carries out the presses. The
 * same `visible` flag goes to all three sections, so they appear and hide together.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { AnimatedInOut } from '../../../../core/layout/AnimatedInOut';
import { useDimensions } from '../../../../core/utils/dimensions';
import { toNumber } from '../../../../core/utils/numbers';
import { delayedFadeIn } from '../animations';
import type { ButtonSize } from '../buttons/sizes';
import { LiveBar } from '../progress/LiveBar';
import { ProgressBar } from '../progress/ProgressBar';
import { textStyle } from '../textStyle';
import type { LayoutProps, ReadValue } from '../types';
import { type ButtonDescription, Controls } from './Controls';
import { TransportInfo } from './TransportInfo';

/** The controls of a player that is not docked: top bar, transport buttons, progress bar at the bottom. */
export function DefaultLayout(props: LayoutProps) {
  const { live, layoutState, playerContent, value, visible, keepAlive, extraInfoText } = props;
  const { width, height, deviceInfo } = useDimensions('screen', { deviceInfo: true });
  const { isTablet } = deviceInfo;
  const controls = { value, visible, keepAlive };
  // A phone of 390 by 844 gets `mediumExtended` with a gap of 40, and the same phone turned
  // sideways gets `big` with 96.
  const { size, gap } = getTransportSize({
    isTablet,
    isFullscreen: !layoutState.inline && !layoutState.docked,
    isPortrait: width < height,
  });

  // The order of this list is the order on screen, and `name` must match a method of
  // `playerManager` for a press to have an effect.
  const buttons = (paused: boolean, buffering: boolean): ButtonDescription[] => {
    // The gap is a margin on both sides of the middle button, which holds the outer two apart
    // without margins of their own.
    const playOrPause = {
      ...describePlayOrPause({ paused, buffering, showsStop: live && !!value('live') }),
      size,
      style: { marginHorizontal: gap },
    };
    // A live stream gets no buttons for seeking.
    if (live) return [playOrPause];
    // Both directions receive the same positive or negative number as configured, since the method
    // name alone tells them apart.
    const args = [toNumber(value('seek_duration'))];
    return [
      { name: 'rewind', icon: 'rewind', size, args },
      playOrPause,
      { name: 'forward', icon: 'forward', size, args },
    ];
  };

  return (
    <View style={styles.column}>
      <TransportInfo
        {...controls}
        content={playerContent}
        languageData={props.languageData}
        layoutState={layoutState}
        extraButtons={props.extraButtons}
        actionButtons={props.actionButtons}
      />
      <AnimatedInOut visible={visible} animationConfig={delayedFadeIn}>
        {!!extraInfoText && <Text style={getInfoStyle(value)}>{extraInfoText}</Text>}
        <Controls
          value={value}
          keepAlive={keepAlive}
          buttons={buttons}
          style={{ height: isTablet ? 96 : 50, marginHorizontal: 24 }}
        />
      </AnimatedInOut>
      {live ? (
        <LiveBar {...controls} layoutState={layoutState} />
      ) : (
        <ProgressBar {...controls} layoutState={layoutState} />
      )}
    </View>
  );
}

interface Device {
  readonly isTablet: boolean;
  readonly isFullscreen: boolean;
  readonly isPortrait: boolean;
}

/**
 * Full screen matters only on tablets and orientation only on phones.
 */
function getTransportSize({ isTablet, isFullscreen, isPortrait }: Device): { size: ButtonSize; gap: number } {
  if (isTablet) return isFullscreen ? { size: 'bigExtended', gap: 86 } : { size: 'big', gap: 95 };
  return isPortrait ? { size: 'mediumExtended', gap: 40 } : { size: 'big', gap: 96 };
}

/**
 * Buffering comes before paused, so a player that is both shows the buffering icon. `showsStop`
 * changes only the icon: the press still calls `pause`.
 */
function describePlayOrPause(state: { paused: boolean; buffering: boolean; showsStop: boolean }) {
  if (state.buffering) return { name: 'buffering', icon: 'buffering' };
  if (state.paused) return { name: 'play', icon: 'play' };
  return { name: 'pause', icon: state.showsStop ? 'stop' : 'pause' };
}

/**
 * `||` also replaces an empty colour with white, unlike the `??` in `textStyle`, which would keep
 * it.
 */
const getInfoStyle = (value: ReadValue): TextStyle => ({
  textAlign: 'center',
  color: (value('extra_info_text_color') as string) || 'white',
  ...textStyle(value, 'extra_info_text', { lineHeight: 15, letterSpacing: 0, fontSize: 13 }),
});

/**
 * With three children, this puts the first at the top, the last at the bottom and shares the free
 * height between them.
 */
const styles = StyleSheet.create({ column: { flex: 1, justifyContent: 'space-between' } });
