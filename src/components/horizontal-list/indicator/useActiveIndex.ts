import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

interface Row {
  readonly itemsCount: number;
  readonly paddingLeft: number;
  readonly itemWidth: number;
  readonly gutterWidth: number;
}

/** The cell at which the row has come to rest, and what takes the end of a scroll. */
export function useActiveIndex({ itemsCount, paddingLeft, itemWidth, gutterWidth }: Row) {
  const [activeIndex, setActiveIndex] = useState(0);

  const onScrolled = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const currentOffset = Math.abs(nativeEvent.contentOffset?.x ?? 0);
      setActiveIndex(
        getActiveIndexByOffset({ currentOffset, itemsCount, paddingLeft, itemWidth, gutterWidth }),
      );
    },
    [itemsCount, paddingLeft, itemWidth, gutterWidth],
  );

  return [activeIndex, onScrolled] as const;
}

/** The first cell that begins at the offset or after it; the very first when there is none. */
export function getActiveIndexByOffset({
  currentOffset,
  itemsCount,
  paddingLeft,
  itemWidth,
  gutterWidth,
}: Row & { readonly currentOffset: number }): number {
  const index = Math.max(0, Math.ceil((currentOffset - paddingLeft) / (itemWidth + gutterWidth)));
  return index < itemsCount ? index : 0;
}
