import { memo, type Ref, useCallback, useMemo } from 'react';
import { FlatList } from 'react-native';
import { useIsRTL } from '../../core/utils/localization';
import { getPlatform } from '../../core/utils/platform';
import { Gutter } from '../common/Gutter';
import { keyOfEntry } from '../common/keyOfEntry';
import type { CellRowProps } from './CellRow.types';
import { usePaging } from './usePaging';

const LEAST_CELLS_AT_FIRST = 5;

/** A row of equally wide cells that scrolls sideways. Cells far from the visible part are not rendered. */
export const CellRow = memo(function CellRow({
  ref,
  entries,
  renderCell,
  cellWidth,
  gutterWidth,
  firstOffset,
  cellsInView,
  loadNextData,
  onStartSeen,
  ...scroller
}: CellRowProps) {
  const isRTL = useIsRTL();
  const Separator = useMemo(() => () => <Gutter gutterWidth={gutterWidth} />, [gutterWidth]);
  const getItemLayout = useCallback(
    (_: unknown, index: number) => {
      const length = cellWidth + gutterWidth;
      return { index, length, offset: length * index };
    },
    [cellWidth, gutterWidth],
  );
  return (
    <FlatList
      ref={ref as Ref<FlatList>}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={entries}
      renderItem={({ item }) => renderCell(item)}
      keyExtractor={keyOfEntry}
      getItemLayout={getItemLayout}
      initialScrollIndex={Math.floor(firstOffset / (cellWidth + gutterWidth))}
      // a right-to-left list would need its full width for an exact offset, and the width is not known yet:
      // it starts at the cell of `initialScrollIndex`
      contentOffset={firstOffset > 0 && !isRTL ? { x: firstOffset, y: 0 } : undefined}
      ItemSeparatorComponent={Separator}
      initialNumToRender={Math.max(cellsInView, LEAST_CELLS_AT_FIRST)}
      removeClippedSubviews={getPlatform() === 'android'}
      // only a few cells are rendered at a time, so that scrolling stays smooth
      windowSize={5}
      maxToRenderPerBatch={3}
      {...usePaging({ loadNextData, onStartSeen })}
      {...scroller}
    />
  );
});
