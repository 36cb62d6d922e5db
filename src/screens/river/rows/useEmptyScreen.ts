import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { useRowOrder } from './useRowOrder';

/**
 * Decides what a screen shows if all its rows have loaded or failed and none of them takes any room: a
 * spinner while a row reloads, otherwise an error if a row has failed. A row without entries is no failure.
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
  // browsers may report a layout late, to the `onLayout` of an earlier render in which `matters` was false
  const measure = () => {
    if (matters) setEmpty(rows.current?.getBoundingClientRect().height === 0);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: measures again when a row fails or reloads
  useLayoutEffect(measure, [matters, failedRows, reloadingRows]);

  return {
    /** The props of the view around the rows. */
    rowsView: { ref: rows, onLayout: measure },
    isLoadingAnew: matters && isEmpty && reloadingRows > 0,
    hasFailed: matters && isEmpty && reloadingRows === 0,
  };
}
