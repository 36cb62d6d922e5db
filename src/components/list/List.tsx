import { memo } from 'react';
import type { UIComponentProps } from '../../screens/river/types';
import { EntryRows } from '../common/EntryRows';
import { useComponentStyle } from '../common/useComponentStyle';
import { manifest } from './manifest';

/** The feed's entries one below the other: those of its first page. */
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
