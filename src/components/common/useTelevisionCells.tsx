import { useCallback, useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';
import type { ListItem } from '../../core/focus/FocusableList';
import type { PipesEntry } from '../../core/types/feed';
import type { UIComponentProps } from '../../screens/river/types';
import { useCellClick } from '../../screens/river/useCellClick';
import { keyOfEntry } from './keyOfEntry';
import { TelevisionCell } from './TelevisionCell';
import { useReportOnMount } from './useReportOnMount';

interface Cells {
  readonly entries: readonly PipesEntry[];
  readonly perScreen: number;
  /** The same object for as long as it says the same. */
  readonly cellStyle: ViewStyle;
}

/** What a `FocusableList` needs to show the entries of a component. */
export function useTelevisionCells(
  { component, CellRenderer, vettoPipesData, onLoadFinished, loadNextData, onStartSeen }: UIComponentProps,
  { entries, perScreen, cellStyle }: Cells,
) {
  const [page, setPage] = useState(0);
  const show = useCallback((index: number) => setPage(Math.floor(index / perScreen)), [perScreen]);
  const isAtStart = page === 0;
  useEffect(() => onStartSeen?.(isAtStart), [isAtStart, onStartSeen]);
  useReportOnMount(onLoadFinished);

  const open = useCellClick({ component, vettoPipesData });
  const renderItem = useCallback(
    ({ item, isFocused }: ListItem<PipesEntry> & { isFocused: boolean }) => (
      <TelevisionCell
        item={item}
        isFocused={isFocused}
        component={component}
        CellRenderer={CellRenderer}
        style={cellStyle}
      />
    ),
    [component, CellRenderer, cellStyle],
  );

  return {
    data: entries,
    keyOf: keyOfEntry,
    // a screen of cells stands ready on both sides of the one with the focus
    range: [Math.max(0, (page - 1) * perScreen), Math.min(entries.length, (page + 3) * perScreen)] as const,
    onReach: show,
    onListElementPress: ({ item }: ListItem<PipesEntry>) => open(item),
    loadNextData,
    renderItem,
  };
}
