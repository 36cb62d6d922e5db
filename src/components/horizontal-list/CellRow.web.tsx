import { memo, startTransition, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { hostPlatform } from '../../host/device/platform';
import { keyOfEntry } from '../common/keyOfEntry';
import type { CellRowProps } from './CellRow.types';
import { cellsIn, cellsToDraw, isNearEnd, type RowView } from './rowWindow';

const HEAD_START = 200;

/**
 * The row of cells for browsers. It does not use `FlatList`, which wraps and measures every cell: that takes
 * longer than rendering them, and here all cells have the same known width.
 */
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
  onScroll,
  contentContainerStyle,
  ...scroller
}: CellRowProps) {
  const count = entries.length;
  const pitch = cellWidth + gutterWidth;
  /** An estimate of the visible width. The first scroll event reports the real width. */
  const width = cellsInView * cellWidth;
  const scrollView = useRef<ScrollView>(null);
  const view = useRef<RowView>({ offset: firstOffset, width }).current;
  const told = useRef<{ endOf?: number; isStartSeen?: boolean }>({}).current;
  const [[from, to], setDrawn] = useState(() => cellsIn(view, pitch));

  function follow(change: Partial<RowView>) {
    Object.assign(view, change);
    startTransition(() => setDrawn((drawn) => cellsToDraw(drawn, view, pitch)));

    const isStartSeen = view.offset < cellWidth;
    if (isStartSeen !== told.isStartSeen) onStartSeen?.(isStartSeen);
    told.isStartSeen = isStartSeen;

    // loads a page each time the end comes near, and another page if the new cells do not fill the row
    const endOf = isNearEnd(view, count * pitch) ? count : undefined;
    if (endOf !== undefined && endOf !== told.endOf) loadNextData();
    told.endOf = endOf;
  }

  useEffect(() => {
    view.width = width;
  }, [view, width]);

  // the visible cells are rendered first, and the cells beside them after the rows below had time to render
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page moves the end of the row
  useEffect(() => {
    const timer = setTimeout(() => follow({}), HEAD_START);
    return () => clearTimeout(timer);
  }, [count, width, pitch]);

  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated }) =>
      scrollView.current?.scrollTo({ x: offset, animated: animated ?? true }),
  }));

  const last = Math.min(to, count);
  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={hostPlatform.hasMouse}
      scrollEventThrottle={16}
      onScroll={(event) => {
        const fromStart = countedFromStart(event);
        const { contentOffset, layoutMeasurement } = fromStart.nativeEvent;
        follow({ offset: contentOffset.x, width: layoutMeasurement.width });
        onScroll?.(fromStart);
      }}
      contentContainerStyle={[contentContainerStyle, { columnGap: gutterWidth }]}
      {...scroller}
    >
      {from > 0 && <View style={{ width: from * pitch - gutterWidth }} />}
      {entries.slice(from, last).map((entry, index) => renderCell(entry, keyOfEntry(entry, from + index)))}
      {last < count && <View style={{ width: (count - last) * pitch - gutterWidth }} />}
    </ScrollView>
  );
});

/** In right-to-left pages, browsers report negative scroll offsets. */
function countedFromStart(event: NativeSyntheticEvent<NativeScrollEvent>): typeof event {
  const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
  const nativeEvent = {
    contentOffset: { x: Math.abs(contentOffset.x), y: contentOffset.y },
    contentSize,
    layoutMeasurement,
  } as NativeScrollEvent;
  return { ...event, nativeEvent };
}
