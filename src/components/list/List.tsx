/*
 * Shows a feed as a vertical list by handing its props to `EntryRows`, together with the style
 * that results from the component's settings and the manifest. `memo` skips a render while the
 * props are shallowly equal.
 */
import { memo } from 'react';
import type { UIComponentProps } from '../../screens/river/types';
import { EntryRows } from '../common/EntryRows';
import { useComponentStyle } from '../common/useComponentStyle';
import { manifest } from './manifest';

/** Shows the entries of the feed's first page, one below the other. */
export const List = memo(function List({
  component,
  CellRenderer,
  onLoadFinished,
  vettoPipesData,
}: UIComponentProps) {
  return (
    <EntryRows
      component={component}
      CellRenderer={CellRenderer}
      vettoPipesData={vettoPipesData}
      onLoadFinished={onLoadFinished}
      style={useComponentStyle(component, manifest)}
    />
  );
});
