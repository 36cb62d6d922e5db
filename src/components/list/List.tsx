import { memo, useCallback, useMemo } from 'react';
import { FlatList, type ListRenderItem } from 'react-native';
import type { PipesEntry } from '../../core/types/feed';
import type { UIComponentProps } from '../../screens/river/types';
import { EntryCell } from '../common/EntryCell';
import { outerFrame } from '../common/frame';
import { Gutter } from '../common/Gutter';
import { keyOfEntry } from '../common/keyOfEntry';
import { useComponentStyle } from '../common/useComponentStyle';
import { useReportOnMount } from '../common/useReportOnMount';
import { windowing } from '../common/windowing';
import { manifest } from './manifest';

/** The feed's entries one below the other. */
export const List = memo(function List({
  component,
  CellRenderer,
  onLoadFinished,
  vettoPipesData,
}: UIComponentProps) {
  const style = useComponentStyle(component, manifest);
  const entries = vettoPipesData.data?.entry;
  const last = (entries?.length ?? 0) - 1;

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
        style={{
          marginLeft: style.component_padding_left,
          marginRight: style.component_padding_right,
          marginTop: index === 0 ? style.component_padding_top : 0,
          marginBottom: index === last ? style.component_padding_bottom : 0,
        }}
      />
    ),
    [component, vettoPipesData, CellRenderer, style, last],
  );

  return (
    <FlatList
      data={entries}
      renderItem={renderItem}
      keyExtractor={keyOfEntry}
      ItemSeparatorComponent={Separator}
      removeClippedSubviews
      {...windowing}
      showsHorizontalScrollIndicator={false}
      style={outerFrame(style)}
    />
  );
});
