/*
 * Draws one entry with the renderer that the caller passes in, in the state that follows from
 * isFocused. It handles no presses itself; useTelevisionCells returns the press handler for the
 * list as a whole.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { ComponentBoundary } from '../../screens/river/ComponentBoundary';
import type { UIComponentProps } from '../../screens/river/types';

interface TelevisionCellProps {
  readonly item: PipesEntry;
  readonly isFocused: boolean;
  readonly component: UIComponentRecord;
  readonly CellRenderer: UIComponentProps['CellRenderer'];
  /**
   * Must stay the same object between renders, because memo compares props by identity and a new
   * object would render the cell again.
   */
  readonly style?: StyleProp<ViewStyle>;
}

/** An entry's cell in a list that is used with a remote control. */
export const TelevisionCell = memo(
  ({ item, isFocused, component, CellRenderer, style }: TelevisionCellProps) => (
    <ComponentBoundary component={component} subject={item} fallback={<View style={style} />}>
      <View testID={String(item.id)} aria-selected={isFocused} style={style}>
        <CellRenderer item={item} state={isFocused ? 'focused' : 'default'} />
      </View>
    </ComponentBoundary>
  ),
);
