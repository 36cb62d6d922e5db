/*
 * Draws one cell from the first entry of the feed, or nothing if the feed has no entry.
 */
import { View } from 'react-native';
import type { UIComponentProps } from '../../screens/river/types';
import { EntryCell } from '../common/EntryCell';
import { wholeFrame } from '../common/frame';
import { useComponentStyle } from '../common/useComponentStyle';
import { useReportOnMount } from '../common/useReportOnMount';
import { manifest } from './manifest';

/** Shows only the first entry of the feed. */
export function Hero({ component, CellRenderer, onLoadFinished, vettoPipesData }: UIComponentProps) {
  const style = useComponentStyle(component, manifest);
  const entry = vettoPipesData.data?.entry?.[0];

  // Stays above the early return: React needs the same hooks on each render, and a hero without an
  // entry has to pass its callback on too.
  useReportOnMount(onLoadFinished);

  if (!entry) return null;
  return (
    <View style={wholeFrame(style)}>
      <EntryCell
        item={entry}
        index={0}
        component={component}
        vettoPipesData={vettoPipesData}
        CellRenderer={CellRenderer}
      />
    </View>
  );
}
