/*
 * Lays out the gate's number keys as a focusable grid and passes the pressed digit to `callback`.
 * The reading direction picks the order of the digits, and the grid's first focus follows the key
 * 1 in that order.
 */
import { StyleSheet, View } from 'react-native';
import { FocusableList } from '../../core/focus/FocusableList';
import { useIsRTL } from '../../core/utils/localization';
import type { GateStyles } from './getCustomPluginData';
import { KeyButton } from './KeyButton';

interface Props {
  readonly keypad: GateStyles['keypad'];
  readonly callback: (digit: number) => void;
}

const COLUMNS = 3;
const DIGITS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0];
/** The keys where rows start at the right, as in right-to-left languages: they still read 1 2 3. */
const MIRRORED_DIGITS = [3, 2, 1, 6, 5, 4, 9, 8, 7, 0];

export function Keyboard({ keypad, callback }: Props) {
  const digits = useIsRTL() ? MIRRORED_DIGITS : DIGITS;
  // The row is exactly three keys wide, margins included: with the defaults, 3 * (65 + 2 * 8) =
  // 243. The lone 0 is centred below.
  return (
    <View style={[layout.keys, { width: COLUMNS * (keypad.keyPadWidth + 2 * keypad.keyPadMargin) }]}>
      <FocusableList
        data={digits}
        initialIndex={digits.indexOf(1)}
        keyOf={String}
        numColumns={COLUMNS}
        holdsElements
        renderItem={({ item }) => <KeyButton num={item} keypad={keypad} callback={callback} />}
      />
    </View>
  );
}

const layout = StyleSheet.create({
  keys: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
