import { useCallback, useState } from 'react';

interface Row {
  readonly itemsCount: number;
  readonly paddingLeft: number;
  readonly itemWidth: number;
  readonly gutterWidth: number;
}

/** Returns the index of the first cell in view, and a function that updates the index for a scroll offset. */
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

/** Returns the first cell that starts at the offset or after it. Past the last cell, it returns 0. */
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
