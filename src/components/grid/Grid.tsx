import { noop } from 'es-toolkit';
import { memo, useCallback, useMemo } from 'react';
import { FlatList, type LayoutChangeEvent, type ListRenderItem, type ViewStyle } from 'react-native';
import type { PipesEntry } from '../../core/types/feed';
import { useDimensions } from '../../core/utils/dimensions';
import type { UIComponentProps } from '../../screens/river/types';
import { EntryCell } from '../common/EntryCell';
import { outerFrame } from '../common/frame';
import { Gutter } from '../common/Gutter';
import { keyOfEntry } from '../common/keyOfEntry';
import { useComponentStyle } from '../common/useComponentStyle';
import { useReportOnMount } from '../common/useReportOnMount';
import { windowing } from '../common/windowing';
import { cellMargins, cellWidthOf, columnsOf } from './cellLayout';
import { manifest } from './manifest';

/** The feed's entries in rows of as many columns as the layout says. */
export const Grid = memo(function Grid({
  component,
  CellRenderer,
  onLoadFinished,
  vettoPipesData,
  loadNextData = noop,
}: UIComponentProps) {
  const style = useComponentStyle(component, manifest);
  const { width, height } = useDimensions('window');
  const componentWidth = width - (style.screen_padding_left ?? 0) - (style.screen_padding_right ?? 0);
  const cellWidth = cellWidthOf(style, componentWidth);
  const columns = columnsOf(style);
  const entries = vettoPipesData.data?.entry;
  const count = entries?.length ?? 0;

  useReportOnMount(onLoadFinished);

  const Separator = useMemo(
    () => () => <Gutter gutterSize={style.component_gutter_vertical} />,
    [style.component_gutter_vertical],
  );
  const renderItem = useCallback<ListRenderItem<PipesEntry>>(
    ({ item, index }) => (
      <EntryCell
        item={item}
        index={index}
        component={component}
        vettoPipesData={vettoPipesData}
        CellRenderer={CellRenderer}
        style={{ width: cellWidth, ...cellMargins(style, index, count) }}
      />
    ),
    [component, vettoPipesData, CellRenderer, style, cellWidth, count],
  );

  // one that fits the window may never be scrolled to its end
  const fill = ({ nativeEvent }: LayoutChangeEvent) => {
    if (vettoPipesData.data?.next && nativeEvent.layout.height < height) loadNextData();
  };

  return (
    <FlatList
      // a list keeps the columns that it began with
      key={columns}
      data={entries}
      renderItem={renderItem}
      keyExtractor={keyOfEntry}
      numColumns={columns}
      columnWrapperStyle={columns > 1 && alignedRow(style.component_horizontal_alignment)}
      ItemSeparatorComponent={Separator}
      removeClippedSubviews
      {...windowing}
      onEndReached={loadNextData}
      onLayout={fill}
      style={outerFrame(style)}
    />
  );
});

const alignedRow = (alignment: string) => ({ justifyContent: alignment as ViewStyle['justifyContent'] });
