import { memo, type PropsWithChildren, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { ComponentBoundary } from '../ComponentBoundary';
import { RiverComponent, type RiverComponentProps } from '../RiverComponent';
import type { ReportRow } from '../rows/useRowOrder';
import { useRowReports } from '../rows/useRowReports';
import type { createColumn } from './createColumn';
import { FocusableRow } from './FocusableRow';

interface TelevisionRiverItemProps
  extends Pick<
    RiverComponentProps,
    'riverId' | 'groupId' | 'feed' | 'isScreenWrappedInContainer' | 'getStaticComponentFeed'
  > {
  readonly item: UIComponentRecord;
  readonly index: number;
  /** While this is false, the row loads but stays hidden. */
  readonly isReady: boolean;
  /** The row is far from the focus. Its content is hidden to save work, but the row keeps its height. */
  readonly isFar: boolean;
  readonly fillsScreen: boolean;
  readonly reportRow: ReportRow;
  readonly column: ReturnType<typeof createColumn>;
}

/** One row of a river. It is never unmounted, because it remembers which of its cells had the focus. */
export const TelevisionRiverItem = memo(function TelevisionRiverItem({
  item,
  index,
  isReady,
  isFar,
  fillsScreen,
  reportRow,
  column,
  ...inputs
}: TelevisionRiverItemProps) {
  const reports = useRowReports(item.id, true, reportRow);
  const [isFocusable, setIsFocusable] = useState(true);

  return (
    <RowPlace id={item.id} column={column} isReady={isReady} isFar={isFar} fillsScreen={fillsScreen}>
      <FocusableRow disableFocus={!isReady || !isFocusable}>
        {(focus) => (
          <ComponentBoundary component={item} onFailure={(error) => reports.onLoadFailed({ error, index })}>
            <RiverComponent
              {...inputs}
              {...reports}
              component={item}
              componentIndex={index}
              {...focus}
              scrollRiverByOffset={column.scrollByOffset}
              setIsFocusable={setIsFocusable}
              onReloaded={doNothing}
            />
          </ComponentBoundary>
        )}
      </FocusableRow>
    </RowPlace>
  );
});

/**
 * Applies a new height of its content at the same moment as the column moves to make up for it. Otherwise the
 * rows below would jump for a moment when this row appears or disappears.
 */
function RowPlace({
  id,
  column,
  isReady,
  isFar,
  fillsScreen,
  children,
}: Pick<TelevisionRiverItemProps, 'column' | 'isReady' | 'isFar' | 'fillsScreen'> &
  PropsWithChildren<{ id: string }>) {
  const [height, setHeight] = useState<number>();
  useLayoutEffect(() => {
    if (height !== undefined) column.measure(id, height);
  }, [column, id, height]);

  return (
    <View
      style={[
        fillsScreen ? styles.whole : { height },
        height === 0 && styles.clipped,
        !isReady && styles.hidden,
      ]}
    >
      <View
        style={[fillsScreen && styles.whole, isFar && styles.hidden]}
        onLayout={({ nativeEvent: { layout } }) => {
          // a hidden row reports a size of 0, which must not replace its real height
          if (layout.width) setHeight(layout.height);
        }}
      >
        {children}
      </View>
    </View>
  );
}

const doNothing = () => undefined;

const styles = StyleSheet.create({
  whole: { flex: 1 },
  hidden: { display: 'none' },
  clipped: { overflow: 'hidden' },
});
