import { chunk } from 'es-toolkit';
import { Fragment, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PipesEntry } from '../../core/types/feed';
import type { UIComponentProps } from '../../screens/river/types';
import { CellLines } from './CellLines';
import { type CellsStyle, cellMargins } from './cellMargins';
import { EntryCell } from './EntryCell';
import { outerFrame } from './frame';
import { Gutter } from './Gutter';
import { keyOfEntry } from './keyOfEntry';
import { ListEdge } from './ListEdge';
import { useNextPage } from './useNextPage';
import { useReportOnMount } from './useReportOnMount';

/** This many lines are rendered and removed together. */
const LINES_TOGETHER = 4;
/** The next page is loaded when less than this share of the visible height is left to scroll. */
const END_RATIO = 0.2;

interface EntryRowsProps
  extends Pick<
    UIComponentProps,
    'component' | 'CellRenderer' | 'vettoPipesData' | 'onLoadFinished' | 'onStartSeen'
  > {
  /** Without this function, only the feed's first page is shown. */
  readonly loadNextData?: UIComponentProps['loadNextData'];
  readonly style: CellsStyle & { readonly component_gutter_vertical?: number | null };
  readonly columns?: number;
  /** Without a width, a cell is as wide as its row. */
  readonly cellWidth?: number;
  readonly lineStyle?: StyleProp<ViewStyle>;
}

/**
 * The feed's entries in rows, one below the other. Only rows near the visible part are rendered. A
 * `ViewportTracker` around this component, such as the one in a river, reports which rows are near.
 */
export function EntryRows({
  component,
  CellRenderer,
  vettoPipesData,
  onLoadFinished,
  style,
  columns = 1,
  cellWidth,
  lineStyle,
  loadNextData,
  onStartSeen,
}: EntryRowsProps) {
  const entries = vettoPipesData.data?.entry ?? [];
  const [firstHeight, setFirstHeight] = useState(0);
  const count = entries.length;
  /** The number of entries at the time when the end of the list came near, or 0 while the end is far away. */
  const [endedAt, setEndedAt] = useState(0);

  useNextPage(endedAt === count, count, loadNextData);
  useReportOnMount(onLoadFinished);

  const drawCell = (item: PipesEntry, index: number) => (
    <EntryCell
      key={keyOfEntry(item, index)}
      item={item}
      index={index}
      component={component}
      vettoPipesData={vettoPipesData}
      CellRenderer={CellRenderer}
      style={{ width: cellWidth, ...cellMargins(style, columns, index, count) }}
    />
  );
  const drawLine = (line: readonly PipesEntry[], index: number) => {
    const cells = line.map((item, column) => drawCell(item, index * columns + column));
    return (
      <Fragment key={index}>
        {index > 0 ? <Gutter gutterSize={style.component_gutter_vertical} /> : null}
        {columns === 1 && cells}
        {columns > 1 && <View style={[layout.line, lineStyle]}>{cells}</View>}
      </Fragment>
    );
  };
  const drawLines = (lines: readonly PipesEntry[][], index: number) => (
    <CellLines key={index} height={(firstHeight * lines.length) / LINES_TOGETHER}>
      {lines.map((line, lineIndex) => drawLine(line, (index + 1) * LINES_TOGETHER + lineIndex))}
    </CellLines>
  );
  const [first = [], ...others] = chunk(chunk(entries, columns), LINES_TOGETHER);

  return (
    <View style={outerFrame(style)}>
      {onStartSeen ? <ListEdge onSeen={onStartSeen} /> : null}
      <View onLayout={({ nativeEvent }) => setFirstHeight((known) => nativeEvent.layout.height || known)}>
        {first.map(drawLine)}
      </View>
      {/* all other lines need the height of the first lines, which is known after the first layout */}
      {firstHeight > 0 ? (
        <>
          {others.map(drawLines)}
          {loadNextData && vettoPipesData.data?.next ? (
            <ListEdge key={count} ahead={END_RATIO} onSeen={(isSeen) => setEndedAt(isSeen ? count : 0)} />
          ) : null}
        </>
      ) : null}
    </View>
  );
}

const layout = StyleSheet.create({ line: { flexDirection: 'row' } });
