import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PipesEntry } from '../../../core/types/feed';

export interface TouchableProps {
  readonly item: PipesEntry;
  readonly testID?: string;
  readonly accessibilityLabel?: string;
  readonly style?: StyleProp<ViewStyle>;
}

/** Props for the pressable area of an action's icon. Its default test id and label are the entry's id. */
export const touchable = ({ item, testID, accessibilityLabel, style }: TouchableProps) => ({
  accessible: Boolean(testID || accessibilityLabel),
  testID: testID ?? String(item.id),
  accessibilityLabel: accessibilityLabel ?? String(item.id),
  style: [layout.button, style],
});

// in browsers, repeated presses would select the texts beside the button
const layout = StyleSheet.create({ button: { userSelect: 'none' } as ViewStyle });
