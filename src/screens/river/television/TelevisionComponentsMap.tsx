import { startTransition, useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusableList, type ListItem } from '../../../core/focus/FocusableList';
import { LateSpinner } from '../../../core/theme/LateSpinner';
import { Spinner } from '../../../core/theme/Spinner';
import { useTheme } from '../../../core/theme/ThemeManager';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { SlidingView, type SlidingViewHandle } from '../../../host/motion/SlidingView';
import { useMenuIfEmpty } from '../chrome/useMenuIfEmpty';
import { getRows } from '../rows/getRows';
import { useEmptyScreen } from '../rows/useEmptyScreen';
import { useRowOrder } from '../rows/useRowOrder';
import type { ComponentsMapProps } from '../types';
import { getFirstComponentAnchorPoint, isScreenPicker } from './anchorPoint';
import { createColumn } from './createColumn';
import { TelevisionRiverItem } from './TelevisionRiverItem';
import { useNearRows } from './useNearRows';
import { useScreenMargins } from './useScreenMargins';

const SLIDE_DURATION = 400;

/**
 * Shows the components one below the other in a column. Only the focus scrolls the column: it moves until the
 * focused component is at its anchor point.
 */
export function TelevisionComponentsMap({
  riverComponents,
  riverId,
  feed,
  extraAnchorPointYOffset = 0,
  ErrorView,
  pullToRefreshProps: _,
  scrollViewExtraProps: __,
  ...itemProps
}: ComponentsMapProps) {
  const hasOwnLayout = isScreenPicker(riverComponents);
  const rows = useMemo(() => {
    if (hasOwnLayout) return riverComponents.slice(0, 1);
    // with an empty feed of feeds, televisions show all components, each with its own feed
    return getRows(riverComponents, feed?.entry?.length ? feed : undefined);
  }, [hasOwnLayout, riverComponents, feed]);
  const order = useRowOrder(rows);
  const { reportRow, readyRows, firstUnfinished } = order;
  const { rowsView, isLoadingAnew, ...emptyScreen } = useEmptyScreen(order);
  // the row of a screen picker fills the screen even if it shows nothing
  const hasFailed = hasOwnLayout ? order.failedRows > 0 : emptyScreen.hasFailed;
  const { list: rowList, renderedRows, renderTo, setFocusedRow, isNear } = useNearRows(rows.length, order);

  // a screen picker has loaded before the screen that it shows, and that screen calls this hook itself
  useMenuIfEmpty(!hasOwnLayout && firstUnfinished === -1 && order.reloadingRows === 0);

  const restingPlaceOf = useRestingPlace(extraAnchorPointYOffset);
  const track = useRef<SlidingViewHandle>(null);
  const [column] = useState(() => createColumn((...place) => track.current?.slideTo(...place)));
  useLayoutEffect(() => column.setLayout({ rows, restingPlaceOf }), [column, rows, restingPlaceOf]);

  const onFocus = useCallback(
    ({ item, index }: ListItem<UIComponentRecord>) => {
      column.enter(item);
      // in a transition, so that the highlight moves before new rows render
      startTransition(() => setFocusedRow(index));
    },
    [column, setFocusedRow],
  );

  const renderItem = ({ item, index }: ListItem<UIComponentRecord>) => (
    <TelevisionRiverItem
      {...itemProps}
      item={item}
      index={index}
      riverId={riverId}
      feed={feed}
      isReady={readyRows[index] ?? false}
      isFar={!isNear(index)}
      fillsScreen={hasOwnLayout}
      reportRow={reportRow}
      column={column}
    />
  );
  const list = (
    <FocusableList
      ref={rowList}
      holdsElements
      data={rows}
      keyOf={idOf}
      range={[0, renderedRows]}
      onReach={renderTo}
      onListElementFocus={onFocus}
      renderItem={renderItem}
    />
  );
  const error =
    hasFailed && ErrorView ? (
      <View style={StyleSheet.absoluteFill}>
        <ErrorView />
      </View>
    ) : null;
  if (hasOwnLayout) {
    return (
      <View style={styles.whole}>
        {list}
        {hasFailed ? error : <PickerSpinner key={rows[0]?.id} {...order} />}
      </View>
    );
  }

  return (
    <View style={styles.river}>
      <SlidingView
        ref={track}
        duration={SLIDE_DURATION}
        initialOffset={-restingPlaceOf(getFirstComponentAnchorPoint(rows))}
      >
        <View {...rowsView}>{list}</View>
        {isLoadingAnew || (firstUnfinished !== -1 && firstUnfinished < renderedRows) ? (
          <View style={styles.footer}>
            <Spinner size="large" />
          </View>
        ) : null}
      </SlidingView>
      {error}
    </View>
  );
}

const idOf = ({ id }: UIComponentRecord) => id;

/**
 * A spinner until a screen picker has its names. The names stay visible while the picker's feed loads again,
 * but not after the feed has failed. This component is then removed, so that it starts anew with the next load.
 */
function PickerSpinner({ firstUnfinished, reloadingRows }: ReturnType<typeof useRowOrder>) {
  const [hasNames, setHasNames] = useState(false);
  const isLoading = firstUnfinished !== -1 || reloadingRows > 0;
  if (!isLoading && !hasNames) setHasNames(true);
  return isLoading && !hasNames && <LateSpinner />;
}

/** Anchor points count from the top of the screen, but positions in the river count from the river's top. */
function useRestingPlace(extraOffset: number) {
  const { component_anchor_point_y = 0 } = useTheme();
  const { top } = useScreenMargins();
  return useCallback(
    (anchorPoint: number | undefined) => (anchorPoint ?? component_anchor_point_y ?? 0) + extraOffset - top,
    [component_anchor_point_y, extraOffset, top],
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  river: { flex: 1, overflow: 'hidden' },
  footer: { height: 50, alignItems: 'center', justifyContent: 'center' },
});
