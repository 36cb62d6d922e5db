import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PipesEntry } from '../../../core/types/feed';

export interface TouchableProps {
  readonly item: PipesEntry;
  readonly testID?: string;
  readonly accessibilityLabel?: string;
  readonly style?: StyleProp<ViewStyle>;
}

/** What an action's icon is pressed through: named after its entry unless it is given a name. */
export const touchable = ({ item, testID, accessibilityLabel, style }: TouchableProps) => ({
  accessible: Boolean(testID || accessibilityLabel),
  testID: testID ?? String(item.id),
  accessibilityLabel: accessibilityLabel ?? String(item.id),
  style: [layout.button, style],
});

// repeated presses would mark the texts beside it
const layout = StyleSheet.create({ button: { userSelect: 'none' } as ViewStyle });
