/*
 * Wraps an action's icon in a touchable that does not fade when it is pressed.
 */
import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import type { PipesEntry } from '../../../core/types/feed';

export interface ActionTouchableProps {
  readonly item: PipesEntry;
  readonly testID?: string;
  readonly accessibilityLabel?: string;
  readonly style?: StyleProp<ViewStyle>;
}

/** What an action's icon is pressed through: named after its entry unless it is given a name. */
export function ActionTouchable({
  item,
  testID,
  accessibilityLabel,
  style,
  onPress,
  children,
}: ActionTouchableProps & { onPress: () => void; children: ReactNode }) {
  // The entry's id serves as a fallback name, but it does not make the touchable accessible: only
  // a given testID or accessibilityLabel does. An entry with id 7 and no names gets the testID "7"
  // and accessible={false}.
  return (
    <TouchableOpacity
      activeOpacity={1}
      accessible={Boolean(testID || accessibilityLabel)}
      testID={testID ?? String(item.id)}
      accessibilityLabel={accessibilityLabel ?? String(item.id)}
      style={style}
      onPress={onPress}
    >
      {children}
    </TouchableOpacity>
  );
}
