import { useCallback, useEffect, useMemo, useState } from 'react';
import type { ListItem } from '../../core/focus/FocusableList';
import { populateConfigurationValues } from '../../core/theme/configurationValues';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import type { UIComponentProps } from '../../screens/river/types';
import { useCellClick } from '../../screens/river/useCellClick';
import { useCellResolver } from '../../screens/river/useCellResolver';
import { keysOfEntries } from './keyOfEntry';
import { cellsSelectable } from './manifestFields';
import { TelevisionCell } from './TelevisionCell';
import { useReportOnMount } from './useReportOnMount';

interface Cells {
  readonly entries: readonly PipesEntry[];
  readonly perScreen: number;
  readonly cellWidth: number;
  /** The space between two cells. */
  readonly gutter?: number;
}

/** Returns the props with which a `FocusableList` shows the entries of a component. */
export function useTelevisionCells(
  { component, vettoPipesData, onLoadFinished, loadNextData, onStartSeen }: UIComponentProps,
  { entries, perScreen, cellWidth, gutter = 0 }: Cells,
) {
  const [page, setPage] = useState(0);
  const lastPage = Math.max(0, Math.ceil(entries.length / perScreen) - 1);
  if (page > lastPage) setPage(lastPage); // after a reload, the feed may have fewer pages
  const show = useCallback((index: number) => setPage(Math.floor(index / perScreen)), [perScreen]);
  const isAtStart = page === 0;
  useEffect(() => onStartSeen?.(isAtStart), [isAtStart, onStartSeen]);
  useReportOnMount(onLoadFinished);

  const keys = useMemo(() => keysOfEntries(entries), [entries]);
  const CellRenderer = useCellResolver({ component: withCellWidth(component, cellWidth) });
  const cellStyle = useMemo(() => ({ width: cellWidth, marginEnd: gutter }), [cellWidth, gutter]);
  const { component_cells_selectable } = readRules(component.rules);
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
    keyOf: (_: PipesEntry, index: number) => keys[index] as string,
    // cells are rendered in advance: one screen before the focused cell's screen, and two screens after it
    range: [Math.max(0, (page - 1) * perScreen), Math.min(entries.length, (page + 3) * perScreen)] as const,
    onReach: show,
    onListElementPress: ({ item }: ListItem<PipesEntry>) => {
      if (component_cells_selectable) open(item);
    },
    loadNextData,
    renderItem,
  };
}

const readRules = populateConfigurationValues([cellsSelectable]);

/** Puts the cell width before all other styles, because cell builders use the first width that they find. */
const withCellWidth = (component: UIComponentRecord, cell_width: number): UIComponentRecord => ({
  ...component,
  styles: Object.assign({ cell_width }, component.styles, { cell_width }),
});
