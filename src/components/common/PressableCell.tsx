/*
 * Draws one entry with the renderer that the caller passes in, and turns the press state of the
 * surrounding Pressable into the renderer's state. The boundary around both gets an empty view
 * with the same style as its fallback.
 */
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { ComponentBoundary } from '../../screens/river/ComponentBoundary';
import type { UIComponentProps } from '../../screens/river/types';

export interface PressableCellProps {
  readonly item: PipesEntry;
  readonly component: UIComponentRecord;
  readonly CellRenderer: UIComponentProps['CellRenderer'];
  /**
   * If left out, presses are off only when the rule component_cells_selectable is exactly false,
   * so a missing or null rule leaves the cell pressable.
   */
  readonly disabled?: boolean;
  /**
   * Goes to both the pressable and the fallback view, so that either one is laid out alike.
   */
  readonly style?: StyleProp<ViewStyle>;
  readonly onPress?: () => void;
}

/** An entry's cell. It looks focused while it is pressed. */
export function PressableCell({
  item,
  component,
  CellRenderer,
  disabled = component.rules?.component_cells_selectable === false,
  style,
  onPress,
}: PressableCellProps) {
  return (
    <ComponentBoundary component={component} subject={item} fallback={<View style={style} />}>
      <Pressable
        accessible={false}
        disabled={disabled}
        onPress={onPress}
        style={style}
        testID={String(item.id)}
      >
        {({ pressed }) => <CellRenderer item={item} state={pressed ? 'focused' : 'default'} />}
      </Pressable>
    </ComponentBoundary>
  );
}
