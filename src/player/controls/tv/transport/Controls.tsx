/*
 * Lays out the playback buttons as a horizontal focus list. useIsPlaying decides which command and
 * icon the middle button has, and a press passes the item's command name to runCommand. The
 * surrounding group receives the ref and the focus neighbours from the panel, so the buttons act
 * as one block in its focus map.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusableGroup } from '../../../../core/focus/Focusable';
import { FocusableList } from '../../../../core/focus/FocusableList';
import type { FocusNeighbours, FocusNode } from '../../../../core/focus/focusNode';
import { Button } from '../Button';
import type { IconName } from '../look/icons';
import type { ControlStyles } from '../look/parsedStyles';
import { getToggleCommand, runCommand, type TransportCommand } from './transportCommands';
import { useIsPlaying } from './useIsPlaying';

interface ControlsProps extends FocusNeighbours {
  readonly ref: Ref<FocusNode>;
  readonly isLive: boolean;
  readonly styles: ControlStyles;
}

interface TransportButtonItem {
  readonly id: string;
  readonly size: 'small' | 'big';
  readonly name: TransportCommand;
  readonly icon: IconName;
}

/**
 * Also the prefix of the button ids, as in "player-controls-list--rewind".
 */
const LIST = 'player-controls-list';
const REWIND = { id: 'rewind', size: 'small', name: 'rewind', icon: 'rwdIcon' } as const;
const FORWARD = { id: 'forward', size: 'small', name: 'forward', icon: 'fwdIcon' } as const;

/** The buttons in the middle. A live programme has only the play and pause button. */
export function Controls({ isLive, styles: look, ...focus }: ControlsProps) {
  const toggle = getToggle(useIsPlaying());
  // indexOf compares by reference, so the list must hold this very toggle object. The initial
  // index is then 0 for a live programme and 1 otherwise.
  const items: readonly TransportButtonItem[] = isLive ? [toggle] : [REWIND, toggle, FORWARD];
  return (
    <FocusableGroup id="player-controls-container" {...focus}>
      <View style={styles.row}>
        <FocusableList
          id={LIST}
          horizontal
          holdsElements
          data={items}
          initialIndex={items.indexOf(toggle)}
          keyOf={({ id }) => id}
          renderItem={({ item: { id, name, ...button } }) => (
            <Button {...button} id={`${LIST}--${id}`} styles={look} onPress={() => runCommand(name)} />
          )}
        />
      </View>
    </FocusableGroup>
  );
}

/**
 * The id is the same in both states because it serves as the list key. If it changed with
 * playback, React would replace the button under the viewer's focus.
 */
const getToggle = (isPlaying: boolean): TransportButtonItem => ({
  id: 'togglePlayPause',
  size: 'big',
  name: getToggleCommand(isPlaying),
  icon: isPlaying ? 'pauseIcon' : 'playIcon',
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
