/*
 * Lays out the strip of the minimised player: a progress bar unless the stream is live, a
 * pressable title that enlarges the player, one changing transport button and a close button. The
 * changing button runs through `Controls`, which supplies the player's flags and calls the named
 * method. The close button stands outside that row and calls `playerManager` directly.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useNavigation, useNavigationValue } from '../../../../core/navigation/useNavigation';
import { useDimensions } from '../../../../core/utils/dimensions';
import { playerManager } from '../../../core/playerManager';
import { Button } from '../buttons/Button';
import { ProgressBar } from '../progress/ProgressBar';
import type { LayoutProps } from '../types';
import { ContentInfo } from './ContentInfo';
import { type ButtonDescription, Controls } from './Controls';

/** The bar of the minimised player. It never hides, so its buttons always react to the first press. */
export function DockedLayout(props: LayoutProps) {
  const { live, layoutState, playerContent, value, keepAlive, playerDimensions } = props;
  const { maximiseVideoModal } = useNavigation();
  // Passed through `Controls` to its button. The selector picks this one field out of the
  // navigation state.
  const playNextPercentsOfComplete = useNavigationValue(
    ({ videoModalState }) => videoModalState.playNextPercentsOfComplete,
  );
  const { isTablet } = useDimensions('window', { deviceInfo: true }).deviceInfo;
  // Painted on the title and the buttons separately, which leaves the space on the left for the
  // picture unpainted. The padding as wide as the player keeps the title clear of the picture but
  // still belongs to the pressable area, so a press there also enlarges the player.
  const backgroundColor = value('docked_player_background_color') as string;

  // The list always has exactly one entry, so the button keeps its place, and with it its React
  // key, while its icon and action change.
  const buttons = (paused: boolean, buffering: boolean): ButtonDescription[] => [
    {
      ...describeButton({
        paused,
        buffering,
        isRunningPlayNext: props.isRunningPlayNext,
        showsStop: live && !!value('live'),
      }),
      style: styles.button,
    },
  ];

  return (
    <View style={styles.bar}>
      {!live && <ProgressBar visible value={value} keepAlive={keepAlive} layoutState={layoutState} />}
      <View style={styles.row}>
        <Pressable
          accessibilityLabel={playerContent.title}
          testID="player-docked"
          onPress={maximiseVideoModal}
          style={[styles.content, { paddingLeft: playerDimensions.width }]}
        >
          <View style={[styles.info, { backgroundColor }]}>
            <ContentInfo docked content={playerContent} value={value} />
          </View>
        </Pressable>
        <View style={[styles.buttons, { backgroundColor, paddingRight: isTablet ? 20 : 14 }]}>
          <Controls
            value={value}
            keepAlive={keepAlive}
            buttons={buttons}
            style={styles.controls}
            onDismissPlayNext={props.onDismissPlayNext}
            playNextPercentsOfComplete={playNextPercentsOfComplete}
          />
          <Button
            icon="close_mini"
            size="medium"
            value={value}
            onPress={playerManager.close}
            style={styles.button}
          />
        </View>
      </View>
    </View>
  );
}

interface ButtonState {
  readonly paused: boolean;
  readonly buffering: boolean;
  readonly isRunningPlayNext?: boolean;
  readonly showsStop: boolean;
}

/**
 * The order of the checks is the order of priority. With a play-next countdown running, a paused
 * or buffering player still gets `play_next`, and a press then calls `keepAlive`,
 * `onDismissPlayNext` and `playerManager.play_next` in turn. Once the countdown is over, buffering
 * hides the choice between play and pause.
 */
function describeButton(state: ButtonState): ButtonDescription {
  if (state.isRunningPlayNext) return { name: 'play_next', icon: 'play_next', size: 'medium' };
  // The only state with a small icon; the others use the medium size.
  if (state.buffering) return { name: 'buffering', icon: 'buffering', size: 'small' };
  if (state.paused) return { name: 'play', icon: 'play_mini', size: 'medium' };
  // A stop icon still leads to `pause`, because only the picture depends on `showsStop`.
  return { name: 'pause', icon: state.showsStop ? 'stop_mini' : 'pause_mini', size: 'medium' };
}

/**
 * `content` takes the width that the buttons leave over, so a long title gives way to them and not
 * the other way round.
 */
const styles = StyleSheet.create({
  bar: { flex: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'stretch' },
  content: { flex: 1 },
  info: { flex: 1, justifyContent: 'center', paddingLeft: 14 },
  buttons: { flexDirection: 'row', alignItems: 'center', paddingLeft: 5 },
  controls: { marginRight: 8, marginLeft: 5 },
  button: { marginVertical: 10 },
});
