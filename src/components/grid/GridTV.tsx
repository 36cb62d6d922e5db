import { memo, startTransition, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { FocusableList, type ListItem } from '../../core/focus/FocusableList';
import type { FocusOptions } from '../../core/focus/focusNode';
import type { PipesEntry } from '../../core/types/feed';
import type { UIComponentProps } from '../../screens/river/types';
import { useCellClick } from '../../screens/river/useCellClick';
import { useCellResolver } from '../../screens/river/useCellResolver';
import { wholeFrame } from '../common/frame';
import { keyOfEntry } from '../common/keyOfEntry';
import { TelevisionCell } from '../common/TelevisionCell';
import { useComponentStyle } from '../common/useComponentStyle';
import { useReportOnMount } from '../common/useReportOnMount';
import { useWindow } from '../common/useWindow';
import { cellWidthOf, columnsOf } from './cellLayout';
import { manifest } from './manifest';

const SCREEN_WIDTH = 1920;
const ROWS_PER_SCREEN = 3;
const USUAL_COLUMNS = 4;

/** The feed's entries in rows of as many columns as the layout says. The river follows the focus from row to row. */
export const GridTV = memo(function GridTV({
  component,
  vettoPipesData,
  onLoadFinished,
  loadNextData,
  onStartSeen,
  scrollRiverByOffset,
}: UIComponentProps) {
  const given = useComponentStyle(component, manifest);
  const style = { ...given, component_columns: given.component_columns || USUAL_COLUMNS };
  const columns = columnsOf(style);
  const gutter = style.component_gutter_vertical ?? 0;
  const entries = vettoPipesData.data?.entry ?? NO_ENTRIES;

  const [gridWidth, setGridWidth] = useState(SCREEN_WIDTH);
  // cells that fill their row to the last fraction may not all fit in it
  const cellWidth = Math.max(0, Math.floor(cellWidthOf(style, gridWidth)));
  const CellRenderer = useCellResolver({
    component: { ...component, styles: { ...component.styles, cell_width: cellWidth } },
  });
  const open = useCellClick({ component, vettoPipesData });
  useReportOnMount(onLoadFinished);

  const { range, show, isAtStart } = useWindow(entries.length, columns * ROWS_PER_SCREEN);
  useEffect(() => onStartSeen?.(isAtStart), [isAtStart, onStartSeen]);

  // places, not heights: those come as whole numbers, and what they lack would add up
  const rowTops = useRef<number[]>([]);
  const topOf = (row: number) => {
    const tops = rowTops.current;
    const last = tops.length - 1;
    return tops[row] ?? (last > 0 ? ((tops[last] ?? 0) / last) * row : 0);
  };

  const cellStyle = useMemo(() => ({ width: cellWidth }), [cellWidth]);
  const renderItem = useCallback(
    ({ item, index, isFocused }: ListItem<PipesEntry> & { isFocused: boolean }) => (
      <View
        onLayout={
          index % columns === 0
            ? ({ nativeEvent: { layout } }) => {
                // a hidden row has no size
                if (layout.height) rowTops.current[index / columns] = layout.y;
              }
            : undefined
        }
      >
        <TelevisionCell
          item={item}
          isFocused={isFocused}
          component={component}
          CellRenderer={CellRenderer}
          style={cellStyle}
        />
      </View>
    ),
    [component, CellRenderer, cellStyle, columns],
  );

  const onFocus = ({ index }: ListItem<PipesEntry>, { direction }: FocusOptions) => {
    if (direction) scrollRiverByOffset?.(topOf(Math.floor(index / columns)), true, component.id, index);
    // the highlight moves first
    startTransition(() => show(index));
  };

  const hiddenHeight = topOf(range[0] / columns) - gutter;
  return (
    <View
      style={wholeFrame(style)}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width) setGridWidth(layout.width);
      }}
    >
      <View
        style={[
          layout.rows,
          {
            justifyContent: style.component_horizontal_alignment as ViewStyle['justifyContent'],
            columnGap: style.component_gutter_horizontal ?? 0,
            rowGap: gutter,
          },
        ]}
      >
        {range[0] > 0 ? <View style={{ width: '100%', height: hiddenHeight }} /> : null}
        <FocusableList
          numColumns={columns}
          data={entries}
          keyOf={keyOfEntry}
          range={range}
          onReach={show}
          onListElementFocus={onFocus}
          onListElementPress={({ item }) => open(item)}
          loadNextData={loadNextData}
          renderItem={renderItem}
        />
      </View>
    </View>
  );
});

const NO_ENTRIES: readonly PipesEntry[] = [];

const layout = StyleSheet.create({ rows: { flexDirection: 'row', flexWrap: 'wrap' } });
