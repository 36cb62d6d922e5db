import { memo, useCallback, useMemo, useState } from 'react';
import {
  FlatList,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from 'react-native';
import { useTheme } from '../../core/theme/ThemeManager';
import type { PipesEntry } from '../../core/types/feed';
import { useDimensions } from '../../core/utils/dimensions';
import { useIsRTL } from '../../core/utils/localization';
import { getPlatform } from '../../core/utils/platform';
import { hostPlatform } from '../../host/platform';
import { renderRowScroller } from '../../host/rowScroller';
import type { UIComponentProps } from '../../screens/river/types';
import { EntryCell } from '../common/EntryCell';
import { outerFrame } from '../common/frame';
import { Gutter } from '../common/Gutter';
import { keyOfEntry } from '../common/keyOfEntry';
import { useKeptOffset } from '../common/useKeptOffset';
import { usePaging } from '../common/usePaging';
import { useReportOnMount } from '../common/useReportOnMount';
import { windowing } from '../common/windowing';
import { getConfig, type RowConfig } from './getConfig';
import { Indicator } from './indicator/Indicator';
import { useActiveIndex } from './indicator/useActiveIndex';
import { indicatorConfiguration } from './indicatorConfiguration';
import { getCellWidth, getOffsetFromStart, limitedEntries } from './rowLayout';

const LEAST_CELLS_AT_FIRST = 5;
const isAndroid = getPlatform() === 'android';

/** The feed's entries in one row that scrolls sideways. */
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
  const [config] = useState(() => getConfig(component.styles, theme));
  const [indicator] = useState(() => indicatorConfiguration(config, 'mobile'));
  const gutterWidth = config.component_gutter_horizontal;
  const cellWidth = getCellWidth(config, theme, windowWidth);
  const itemLimit = component.rules?.item_limit;
  const entries = useMemo(
    () => limitedEntries(vettoPipesData.data?.entry, itemLimit),
    [vettoPipesData, itemLimit],
  );
  const [activeIndex, activateCellAt] = useActiveIndex({
    itemsCount: entries.length,
    paddingLeft: config.component_padding_left,
    itemWidth: cellWidth,
    gutterWidth,
  });
  const startsAtFarEnd = useIsRTL() && hostPlatform.hasNativeLists;

  const { list, keepOffset } = useKeptOffset(component.id);
  const paging = usePaging({ loadNextData, onStartSeen });

  useReportOnMount(onLoadFinished);

  const onScrolled = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      activateCellAt(getOffsetFromStart(nativeEvent, startsAtFarEnd)),
    [activateCellAt, startsAtFarEnd],
  );
  const onScroll = useCallback(
    (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      keepOffset(event);
      // browsers don't tell where a row has come to rest
      if (indicator.toggled && !hostPlatform.hasNativeLists) onScrolled(event);
    },
    [keepOffset, indicator, onScrolled],
  );

  // the dots alone follow the scrolling: whatever the list is given stays the same
  const rowProps = useMemo(
    () => ({ contentContainerStyle: rowStyle(config), ...snapping(config, cellWidth) }),
    [config, cellWidth],
  );
  const Separator = useMemo(() => () => <Gutter gutterWidth={gutterWidth} />, [gutterWidth]);
  const getItemLayout = useCallback(
    (_: unknown, index: number) => {
      const length = cellWidth + gutterWidth;
      return { index, length, offset: length * index };
    },
    [cellWidth, gutterWidth],
  );
  const renderItem = useCallback<ListRenderItem<PipesEntry>>(
    ({ item }) => (
      <EntryCell
        item={item}
        component={component}
        vettoPipesData={vettoPipesData}
        CellRenderer={CellRenderer}
        style={{ width: cellWidth }}
      />
    ),
    [component, vettoPipesData, CellRenderer, cellWidth],
  );

  return (
    <View style={outerFrame(config)}>
      <FlatList
        ref={list}
        horizontal
        renderScrollComponent={renderRowScroller}
        showsHorizontalScrollIndicator={false}
        data={entries}
        renderItem={renderItem}
        keyExtractor={keyOfEntry}
        getItemLayout={getItemLayout}
        ItemSeparatorComponent={Separator}
        initialNumToRender={Math.max(Math.ceil(windowWidth / cellWidth), LEAST_CELLS_AT_FIRST)}
        {...windowing}
        removeClippedSubviews={isAndroid}
        onScroll={onScroll}
        onMomentumScrollEnd={indicator.toggled ? onScrolled : undefined}
        {...paging}
        {...rowProps}
      />
      <Indicator itemsCount={entries.length} activeIndex={activeIndex} configuration={indicator} />
    </View>
  );
});

const rowStyle = (config: RowConfig) => ({
  backgroundColor: config.component_background_color,
  paddingLeft: config.component_padding_left,
  paddingRight: config.component_padding_right,
  paddingTop: config.component_padding_top,
  paddingBottom: config.component_padding_bottom,
});

function snapping(config: RowConfig, cellWidth: number) {
  if (!config.horizontal_list_snap_switch) return {};
  return {
    snapToInterval: cellWidth + config.component_gutter_horizontal,
    snapToAlignment: config.horizontal_list_snap_to_alignment as 'start' | 'center' | 'end',
    decelerationRate: isAndroid ? 0.985 : 0,
    // a page snaps to the cells themselves, each as far from the edge as the first
    ...(!hostPlatform.hasNativeLists && {
      pagingEnabled: true,
      style: { scrollPaddingInlineStart: config.component_padding_left } as object,
    }),
  };
}
