import { memo, startTransition, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { keyOfEntry } from '../common/keyOfEntry';
import type { CellRowProps } from './CellRow.types';
import { cellsIn, cellsToDraw, isNearEnd, type RowView } from './rowWindow';

const HEAD_START = 200;

/**
 * The same for browsers. The toolkit's list wraps and measures each of its cells, which takes longer than to draw them;
 * here all are known to be equally wide.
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
  /** At least what is seen, until the row is scrolled and tells. */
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

    // once each time the end comes near, and again when a page has left room
    const endOf = isNearEnd(view, count * pitch) ? count : undefined;
    if (endOf !== undefined && endOf !== told.endOf) loadNextData?.();
    told.endOf = endOf;
  }

  useEffect(() => {
    view.width = width;
  }, [view, width]);

  // the cells in view come first, those beside them once the rows below have theirs
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page moves the end
  useEffect(() => {
    const timer = setTimeout(() => follow({}), HEAD_START);
    return () => clearTimeout(timer);
  }, [count, width]);

  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated }) =>
      scrollView.current?.scrollTo({ x: offset, animated: animated ?? true }),
  }));

  const last = Math.min(to, count);
  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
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

/** In a mirrored page rows scroll to offsets below zero. */
function countedFromStart(event: NativeSyntheticEvent<NativeScrollEvent>): typeof event {
  const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
  const nativeEvent = {
    contentOffset: { x: Math.abs(contentOffset.x), y: contentOffset.y },
    contentSize,
    layoutMeasurement,
  } as NativeScrollEvent;
  return { ...event, nativeEvent };
}
