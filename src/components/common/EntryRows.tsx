import { useCallback, useMemo } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem } from 'react-native';
import type { PipesEntry } from '../../core/types/feed';
import type { UIComponentProps } from '../../screens/river/types';
import { type CellsStyle, cellMargins } from './cellMargins';
import { EntryCell } from './EntryCell';
import { outerFrame } from './frame';
import { Gutter } from './Gutter';
import { keyOfEntry } from './keyOfEntry';
import { usePaging } from './usePaging';
import { useReportOnMount } from './useReportOnMount';
import { windowing } from './windowing';

interface EntryRowsProps
  extends Pick<
      UIComponentProps,
      'component' | 'CellRenderer' | 'vettoPipesData' | 'onLoadFinished' | 'loadNextData' | 'onStartSeen'
    >,
    Pick<FlatListProps<PipesEntry>, 'columnWrapperStyle' | 'onLayout'> {
  readonly style: CellsStyle & { readonly component_gutter_vertical?: number | null };
  readonly columns?: number;
  /** Without one, cells are as wide as their row. */
  readonly cellWidth?: number;
}

/** The feed's entries in rows, one below the other. */
export function EntryRows({
  component,
  CellRenderer,
  vettoPipesData,
  onLoadFinished,
  style,
  columns = 1,
  cellWidth,
  columnWrapperStyle,
  loadNextData,
  onStartSeen,
  onLayout,
}: EntryRowsProps) {
  const entries = vettoPipesData.data?.entry;
  const count = entries?.length ?? 0;

  const paging = usePaging({ loadNextData, onStartSeen });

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
        style={{ width: cellWidth, ...cellMargins(style, columns, index, count) }}
      />
    ),
    [component, vettoPipesData, CellRenderer, style, columns, cellWidth, count],
  );

  return (
    <FlatList
      // a list keeps the columns that it began with
      key={columns}
      data={entries}
      renderItem={renderItem}
      keyExtractor={keyOfEntry}
      numColumns={columns}
      columnWrapperStyle={columnWrapperStyle}
      ItemSeparatorComponent={Separator}
      showsHorizontalScrollIndicator={false}
      removeClippedSubviews
      {...windowing}
      {...paging}
      onLayout={onLayout}
      style={outerFrame(style)}
    />
  );
}
