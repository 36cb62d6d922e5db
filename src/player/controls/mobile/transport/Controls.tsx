import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Unmirrored } from '../../../../core/layout/Unmirrored';
import { useIsRTL } from '../../../../core/utils/localization';
import { playerManager } from '../../../core/playerManager';
import { applyRTL } from '../applyRTL';
import { Button } from '../buttons/Button';
import type { ButtonSize } from '../buttons/sizes';
import type { ControlProps } from '../types';

export interface ButtonDescription {
  /** The player manager's operation that a press calls. */
  readonly name: string;
  readonly icon: string;
  readonly size: ButtonSize;
  readonly style?: StyleProp<ViewStyle>;
  readonly args?: readonly unknown[];
}

interface ControlsProps extends ControlProps {
  readonly buttons: (paused: boolean, buffering: boolean) => readonly ButtonDescription[];
  readonly style?: ViewStyle;
  readonly playNextPercentsOfComplete?: number | null;
  readonly onDismissPlayNext?: () => void;
}

type Operation = (...args: readonly unknown[]) => unknown;

/** A row of buttons that follows what the player does. */
export function Controls(props: ControlsProps) {
  const { buttons, value, visible, keepAlive, style, onDismissPlayNext = noop } = props;
  const { paused, buffering } = usePlaybackState();
  const isRTL = useIsRTL();

  const press = ({ name, args = [] }: ButtonDescription) => {
    keepAlive();
    if (name === 'play_next') onDismissPlayNext();
    const operations = playerManager as unknown as Readonly<Record<string, Operation | undefined>>;
    if (visible) operations[name]?.(...args);
  };

  return (
    <Unmirrored style={applyRTL({ ...StyleSheet.flatten(styles.row), ...style }, isRTL)}>
      {buttons(paused, buffering).map((button, index) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: the middle button changes its name, not its place
          key={index}
          icon={button.icon}
          size={button.size}
          style={button.style}
          value={value}
          onPress={() => press(button)}
          playNextPercentsOfComplete={props.playNextPercentsOfComplete}
        />
      ))}
    </Unmirrored>
  );
}

interface PlaybackState {
  readonly paused: boolean;
  readonly buffering: boolean;
}

/** Changes when the player says so, not when a button is pressed. */
function usePlaybackState(): PlaybackState {
  const [state, setState] = useState<PlaybackState>(() => {
    const player = playerManager.getState();
    return { paused: !!player?.paused, buffering: player?.buffering ?? true };
  });

  useEffect(() => {
    const change = (next: PlaybackState) =>
      setState((current) =>
        current.paused === next.paused && current.buffering === next.buffering ? current : next,
      );
    const pause = () => change({ paused: true, buffering: false });
    const play = () => change({ paused: false, buffering: false });
    const read = () => {
      const player = playerManager.getState();
      change({ paused: !!player?.paused, buffering: !!player?.buffering });
    };

    playerManager.on('pause', pause).on('play', play).on('load', read).on('timeupdate', read);
    return () => {
      playerManager
        .removeHandler('pause', pause)
        .removeHandler('play', play)
        .removeHandler('load', read)
        .removeHandler('timeupdate', read);
    };
  }, []);

  return state;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
