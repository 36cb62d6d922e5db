import { memo, startTransition, useCallback, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { FocusableList, type ListItem } from '../../core/focus/FocusableList';
import type { FocusOptions } from '../../core/focus/focusNode';
import type { PipesEntry } from '../../core/types/feed';
import { TELEVISION_CANVAS } from '../../core/utils/dimensions';
import type { UIComponentProps } from '../../screens/river/types';
import { wholeFrame } from '../common/frame';
import { useComponentStyle } from '../common/useComponentStyle';
import { useTelevisionCells } from '../common/useTelevisionCells';
import { cellWidthOf, columnsOf } from './cellLayout';
import { manifest } from './manifest';

const ROWS_PER_SCREEN = 3;

/** Shows the feed's entries in rows. The river scrolls to the row that has the focus. */
export const GridTV = memo(function GridTV(props: UIComponentProps) {
  const { component, vettoPipesData, scrollRiverByOffset } = props;
  const style = useComponentStyle(component, manifest);
  const columns = columnsOf(style);
  const gutter = style.component_gutter_vertical ?? 0;
  const entries = vettoPipesData.data?.entry ?? NO_ENTRIES;

  const [gridWidth, setGridWidth] = useState<number>(TELEVISION_CANVAS.width);
  // the width is rounded down, because with fractional widths the last cell of a row may not fit
  const cellWidth = Math.max(0, Math.floor(cellWidthOf(style, gridWidth)));
  const perScreen = columns * ROWS_PER_SCREEN;
  const { renderItem, ...cells } = useTelevisionCells(props, { entries, perScreen, cellWidth });

  // this stores positions and not heights: heights are rounded, and their errors would add up
  const rowTops = useRef<number[]>([]);
  const topOf = (row: number) => {
    const tops = rowTops.current;
    const last = tops.length - 1;
    return tops[row] ?? (last > 0 ? ((tops[last] ?? 0) / last) * row : 0);
  };

  const renderMeasuredItem = useCallback(
    (cell: Parameters<typeof renderItem>[0]) => (
      <View
        style={layout.cell}
        onLayout={
          cell.index % columns === 0
            ? ({ nativeEvent: { layout } }) => {
                // a hidden row reports a height of 0
                if (layout.height) rowTops.current[cell.index / columns] = layout.y;
              }
            : undefined
        }
      >
        {renderItem(cell)}
      </View>
    ),
    [renderItem, columns],
  );

  const focusedRow = useRef(0);
  const onFocus = ({ index }: ListItem<PipesEntry>, { direction }: FocusOptions) => {
    const row = Math.floor(index / columns);
    // when an entry is removed, the focus can change its row without a key press
    if (direction || row !== focusedRow.current) scrollRiverByOffset?.(topOf(row), true, component.id, index);
    focusedRow.current = row;
    // the highlight moves first, and the next cells are rendered after that
    startTransition(() => cells.onReach(index));
  };

  const hiddenHeight = topOf(cells.range[0] / columns) - gutter;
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
        {cells.range[0] > 0 ? <View style={{ width: '100%', height: hiddenHeight }} /> : null}
        <FocusableList
          {...cells}
          numColumns={columns}
          onListElementFocus={onFocus}
          renderItem={renderMeasuredItem}
        />
      </View>
    </View>
  );
});

const NO_ENTRIES: readonly PipesEntry[] = [];

const layout = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
  // makes each cell as high as its row
  cell: { flexDirection: 'row' },
});
