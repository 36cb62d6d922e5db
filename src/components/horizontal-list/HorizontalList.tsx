/*
 * Turns the component's styles, the theme and the window width into one configuration and a cell
 * width, and hands them with the limited entries to `CellRow`. Scroll events come back from the
 * row: each one updates the kept offset, whose hook also supplies the row's first offset, and some
 * of them move the active dot of the `Indicator`. A moving dot renders this component again, so
 * the objects and functions made for the row are memoized to let the memoized row skip that
 * render.
 */
import { memo, useCallback, useMemo } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { useTheme } from '../../core/theme/ThemeManager';
import type { PipesEntry } from '../../core/types/feed';
import { useDimensions } from '../../core/utils/dimensions';
import { useIsRTL } from '../../core/utils/localization';
import { getPlatform } from '../../core/utils/platform';
import { hostPlatform } from '../../host/device/platform';
import type { UIComponentProps } from '../../screens/river/types';
import { EntryCell } from '../common/EntryCell';
import { outerFrame } from '../common/frame';
import { useKeptOffset } from '../common/useKeptOffset';
import { useReportOnMount } from '../common/useReportOnMount';
import { CellRow } from './CellRow';
import { getConfig, type RowConfig } from './getConfig';
import { Indicator } from './indicator/Indicator';
import { useActiveIndex } from './indicator/useActiveIndex';
import { indicatorConfiguration } from './indicatorConfiguration';
import { getCellWidth, getOffsetFromStart, limitedEntries } from './rowLayout';

const isAndroid = getPlatform() === 'android';

/** Shows the feed's entries in one row that scrolls sideways. */
export const HorizontalList = memo(function HorizontalList({
  component,
  CellRenderer,
  onLoadFinished,
  vettoPipesData,
  loadNextData,
  onStartSeen,
}: UIComponentProps) {
  const theme = useTheme();
  const { width: windowWidth } = useDimensions('window');
  // The identity of this object decides when the dots' settings, the row's props and the cell
  // style are built again.
  const config = useMemo(() => getConfig(component.styles, theme), [component.styles, theme]);
  const indicator = useMemo(() => indicatorConfiguration(config, 'mobile'), [config]);
  const gutterWidth = config.component_gutter_horizontal;
  const cellWidth = getCellWidth(config, theme, windowWidth);
  const itemLimit = component.rules?.item_limit;
  const entries = useMemo(
    () => limitedEntries(vettoPipesData.data?.entry, itemLimit),
    [vettoPipesData, itemLimit],
  );
  // The index changes only through `activateCellAt`, so the first dot is active until a scroll is
  // reported.
  const [activeIndex, activateCellAt] = useActiveIndex({
    itemsCount: entries.length,
    paddingLeft: config.component_padding_left,
    itemWidth: cellWidth,
    gutterWidth,
  });
  // The browser row counts its offsets from the start before it calls `onScroll`, so only native
  // lists need the conversion in right-to-left layouts.
  const startsAtFarEnd = useIsRTL() && hostPlatform.hasNativeLists;

  const { list, firstOffset, keepOffset } = useKeptOffset(component.id);

  useReportOnMount(onLoadFinished);

  const onScrolled = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      activateCellAt(getOffsetFromStart(nativeEvent, startsAtFarEnd)),
    [activateCellAt, startsAtFarEnd],
  );
  // Runs for each scroll event, but moves the dots only in browsers. On native lists
  // `onMomentumScrollEnd` moves them, once the row has come to rest.
  const onScroll = useCallback(
    (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      keepOffset(getOffsetFromStart(event.nativeEvent, startsAtFarEnd));
      // browsers do not report when a row has stopped scrolling
      if (indicator.toggled && !hostPlatform.hasNativeLists) onScrolled(event);
    },
    [keepOffset, startsAtFarEnd, indicator, onScrolled],
  );

  // memoized, so that scrolling renders only the dots again and not the list
  const rowProps = useMemo(
    () => ({ contentContainerStyle: rowStyle(config), ...snapping(config, cellWidth, windowWidth) }),
    [config, cellWidth, windowWidth],
  );
  // Part of `renderCell`, and so of the row's props: a new object at each render would make the
  // row render again whenever a dot changes.
  const cellStyle = useMemo(() => ({ width: cellWidth, ...cellSnapping(config) }), [config, cellWidth]);
  const renderCell = useCallback(
    (entry: PipesEntry, key?: string) => (
      <EntryCell
        key={key}
        item={entry}
        component={component}
        vettoPipesData={vettoPipesData}
        CellRenderer={CellRenderer}
        style={cellStyle}
      />
    ),
    [component, vettoPipesData, CellRenderer, cellStyle],
  );

  return (
    <View style={outerFrame(config)}>
      <CellRow
        ref={list}
        entries={entries}
        renderCell={renderCell}
        cellWidth={cellWidth}
        gutterWidth={gutterWidth}
        firstOffset={firstOffset}
        cellsInView={Math.ceil(windowWidth / cellWidth)}
        loadNextData={loadNextData}
        onStartSeen={onStartSeen}
        onScroll={onScroll}
        onMomentumScrollEnd={indicator.toggled ? onScrolled : undefined}
        {...rowProps}
      />
      <Indicator itemsCount={entries.length} activeIndex={activeIndex} configuration={indicator} />
    </View>
  );
});

/**
 * Lets a cell name the edge it snaps to. It has no effect while snapping is switched off, since
 * the row then gets no `scrollSnapType`.
 */
const cellSnapping = (config: RowConfig): object =>
  hostPlatform.snapsByStyle ? { scrollSnapAlign: config.horizontal_list_snap_to_alignment } : {};

const rowStyle = (config: RowConfig) => ({
  backgroundColor: config.component_background_color,
  paddingLeft: config.component_padding_left,
  paddingRight: config.component_padding_right,
  paddingTop: config.component_padding_top,
  paddingBottom: config.component_padding_bottom,
});

function snapping(config: RowConfig, cellWidth: number, windowWidth: number) {
  if (!config.horizontal_list_snap_switch) return {};
  const {
    component_padding_left: left,
    component_padding_right: right,
    component_gutter_horizontal: gutter,
  } = config;
  const alignment = config.horizontal_list_snap_to_alignment as 'start' | 'center' | 'end';
  const interval = cellWidth + gutter;
  // Returns the scroll padding that leaves visible only the cells that fit whole. With a window of
  // 400, a padding of 16, cells of 100 and a gutter of 8, (400 - 16 + 8) / 108 gives 3 cells. They
  // end at 16 + 324 - 8 = 332, so the rest of the row beyond 332 pixels is padding.
  const roomBesideWholeCells = (padding: number) => {
    // The last cell needs no gutter after it, so one gutter is added to the room before dividing.
    // At least one cell counts, even if it is wider than the window.
    const count = Math.max(1, Math.floor((windowWidth - padding + gutter) / interval));
    return `calc(100% - ${padding + count * interval - gutter}px)`;
  };
  return {
    snapToInterval: interval,
    snapToAlignment: alignment,
    decelerationRate: isAndroid ? 0.985 : 0,
    // In browsers the cells snap to the edge of the row without its padding, like the first or the last cell. At the
    // other edge only whole cells count as visible: otherwise the Tab key would not scroll to a cell that is cut off.
    ...(hostPlatform.snapsByStyle && {
      style: {
        scrollSnapType: 'x mandatory',
        scrollPaddingInlineStart: alignment === 'end' ? roomBesideWholeCells(right) : left,
        scrollPaddingInlineEnd: alignment === 'start' ? roomBesideWholeCells(left) : right,
      } as object,
    }),
  };
}
