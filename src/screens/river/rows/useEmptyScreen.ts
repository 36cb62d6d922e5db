import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { useRowOrder } from './useRowOrder';

/**
 * What a screen says in place of its rows once all have ended and none shows anything: that one has failed, or that one
 * loads anew. Rows without entries are no failure, and most of them take no room.
 */
export function useEmptyScreen(
  {
    firstUnfinished,
    failedRows,
    reloadingRows,
  }: Pick<ReturnType<typeof useRowOrder>, 'firstUnfinished' | 'failedRows' | 'reloadingRows'>,
  hasFeedFailed = false,
) {
  const rows = useRef<View>(null);
  const [isEmpty, setEmpty] = useState(false);
  const matters = firstUnfinished === -1 && (hasFeedFailed || failedRows + reloadingRows > 0);
  // browsers report a layout late, and then to the function of an earlier drawing
  const measure = () => {
    if (matters) setEmpty(rows.current?.getBoundingClientRect().height === 0);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever a row may have come or gone
  useLayoutEffect(measure, [matters, failedRows, reloadingRows]);

  return {
    /** For the view around the rows. */
    rowsView: { ref: rows, onLayout: measure },
    isLoadingAnew: matters && isEmpty && reloadingRows > 0,
    hasFailed: matters && isEmpty && reloadingRows === 0,
  };
}
