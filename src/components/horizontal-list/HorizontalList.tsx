import { FlatList, Pressable } from 'react-native';
import type { UIComponentProps } from '../../screens/river/types';

/** A row of cells that scrolls sideways. */
export function HorizontalList({ vettoPipesData, CellRenderer, navigator }: UIComponentProps) {
  return (
    <FlatList
      horizontal
      data={vettoPipesData.data?.entry ?? []}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={8}
      windowSize={5}
      renderItem={({ item }) => (
        <Pressable onPress={() => navigator?.push(item)}>
          <CellRenderer item={item} state="default" />
        </Pressable>
      )}
    />
  );
}
