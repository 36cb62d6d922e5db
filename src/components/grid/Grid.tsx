/*
 * Works out the column count and cell width from the component's style and the available width,
 * and leaves the drawing of the rows to EntryRows. The outer view carries the props from
 * usePlaceWidth, which also supplies the width that the cells are computed from.
 */
import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useDimensions } from '../../core/utils/dimensions';
import type { UIComponentProps } from '../../screens/river/types';
import { EntryRows } from '../common/EntryRows';
import { useComponentStyle } from '../common/useComponentStyle';
import { cellWidthOf, columnsOf } from './cellLayout';
import { manifest } from './manifest';
import { usePlaceWidth } from './usePlaceWidth';

/** Shows the feed's entries in rows. The layout sets the number of columns. */
export const Grid = memo(function Grid({
  component,
  CellRenderer,
  onLoadFinished,
  vettoPipesData,
  loadNextData,
  onStartSeen,
}: UIComponentProps) {
  const style = useComponentStyle(component, manifest);
  const window = useDimensions('window');
  // The argument is the window's width without the screen paddings: a window of 400 with 16 on
  // each side gives 368. Unset paddings count as 0.
  const { width, place } = usePlaceWidth(
    window.width - (style.screen_padding_left ?? 0) - (style.screen_padding_right ?? 0),
  );
  const columns = columnsOf(style);

  return (
    <View {...place}>
      <EntryRows
        component={component}
        CellRenderer={CellRenderer}
        vettoPipesData={vettoPipesData}
        onLoadFinished={onLoadFinished}
        style={style}
        columns={columns}
        cellWidth={cellWidthOf(style, width)}
        lineStyle={alignedLine(style.component_horizontal_alignment)}
        loadNextData={loadNextData}
        onStartSeen={onStartSeen}
      />
    </View>
  );
});

/**
 * The setting is a plain string, so the cast is needed for the type; nothing checks the value at
 * run time.
 */
const alignedLine = (alignment: string) => ({ justifyContent: alignment as ViewStyle['justifyContent'] });
