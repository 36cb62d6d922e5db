/*
 * Draws a row of player buttons and turns each press into a call on `playerManager`. The layout
 * passes a function instead of a fixed list: the row calls it with the current paused and
 * buffering flags, and each description it returns names both the icon and the method to call.
 */
import { noop } from 'es-toolkit';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Unmirrored } from '../../../../core/layout/Unmirrored';
import { useIsRTL } from '../../../../core/utils/localization';
import { playerManager } from '../../../core/playerManager';
import { isBuffering, usePlayerManager } from '../../../core/usePlayerManager';
import { applyRTL } from '../applyRTL';
import { Button } from '../buttons/Button';
import type { ButtonSize } from '../buttons/sizes';
import type { ControlProps } from '../types';

export interface ButtonDescription {
  /** The method of `playerManager` that a press calls. */
  readonly name: string;
  readonly icon: string;
  readonly size: ButtonSize;
  readonly style?: StyleProp<ViewStyle>;
  readonly args?: readonly unknown[];
}

interface ControlsProps extends Omit<ControlProps, 'visible'> {
  /**
   * Called on every render, so it should only describe buttons and change nothing.
   */
  readonly buttons: (paused: boolean, buffering: boolean) => readonly ButtonDescription[];
  readonly style?: ViewStyle;
  readonly playNextPercentsOfComplete?: number | null;
  readonly onDismissPlayNext?: () => void;
}

type Operation = (...args: readonly unknown[]) => unknown;

/** A row of buttons that change when the player pauses or buffers. */
export function Controls(props: ControlsProps) {
  // The default lets a layout without a play-next countdown leave the callback out.
  const { buttons, value, keepAlive, style, onDismissPlayNext = noop } = props;
  // Without a player state this is false, so the row is described as for a running player.
  const paused = usePlayerManager(() => !!playerManager.getState()?.paused);
  const buffering = usePlayerManager(isBuffering);
  const isRTL = useIsRTL();

  // Every press first keeps the controls on screen, and `play_next` also runs the dismiss callback
  // before the player method.
  const press = ({ name, args = [] }: ButtonDescription) => {
    keepAlive();
    if (name === 'play_next') onDismissPlayNext();
    const operations = playerManager as unknown as Readonly<Record<string, Operation | undefined>>;
    // The method is looked up by name, so renaming one in `playerManager` breaks a button without
    // a type error. A name without a method, as a description may have for a mere indicator, does
    // nothing here. Calling it through the object keeps `this` bound to `playerManager`.
    operations[name]?.(...args);
  };

  return (
    <Unmirrored style={applyRTL({ ...StyleSheet.flatten(styles.row), ...style }, isRTL)}>
      {buttons(paused, buffering).map((button, index) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: the middle button changes its name but keeps its position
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
