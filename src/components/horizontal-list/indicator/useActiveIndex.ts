import { useCallback, useState } from 'react';

interface Row {
  readonly itemsCount: number;
  readonly paddingLeft: number;
  readonly itemWidth: number;
  readonly gutterWidth: number;
}

/** The cell at which the row has come to rest, and what takes how far the row is scrolled. */
export function useActiveIndex({ itemsCount, paddingLeft, itemWidth, gutterWidth }: Row) {
  const [activeIndex, setActiveIndex] = useState(0);

  const activateCellAt = useCallback(
    (currentOffset: number) => {
      setActiveIndex(
        getActiveIndexByOffset({ currentOffset, itemsCount, paddingLeft, itemWidth, gutterWidth }),
      );
    },
    [itemsCount, paddingLeft, itemWidth, gutterWidth],
  );

  return [activeIndex, activateCellAt] as const;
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
