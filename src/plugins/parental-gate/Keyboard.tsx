import { StyleSheet, View } from 'react-native';
import { FocusableList } from '../../core/focus/FocusableList';
import type { GateStyles } from './getCustomPluginData';
import { KeyButton } from './KeyButton';

interface Props {
  readonly keypad: GateStyles['keypad'];
  readonly callback: (digit: number) => void;
}

const COLUMNS = 3;
const DIGITS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0];

export const Keyboard = ({ keypad, callback }: Props) => (
  <View style={[layout.keys, { width: COLUMNS * (keypad.keyPadWidth + 2 * keypad.keyPadMargin) }]}>
    <FocusableList
      data={DIGITS}
      keyOf={String}
      numColumns={COLUMNS}
      holdsElements
      renderItem={({ item }) => <KeyButton num={item} keypad={keypad} callback={callback} />}
    />
  </View>
);

const layout = StyleSheet.create({
  keys: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
