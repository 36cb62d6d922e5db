import { isEqual, range } from 'es-toolkit';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { FocusableListHandle } from '../../../core/focus/FocusableList';
import type { useRowOrder } from '../rows/useRowOrder';

/** How many rows are visible above and below the focused row. */
const ROWS_ABOVE = 2;
const ROWS_BELOW = 4;

/**
 * Decides which rows are rendered and which are visible: only the rows near the focused row, to save work. Rows
 * that have loaded without anything to focus are not counted. Otherwise several empty rows in succession would
 * keep the rows below them from ever appearing.
 */
export function useNearRows(
  count: number,
  {
    firstUnfinished,
    reloadingRows,
  }: Pick<ReturnType<typeof useRowOrder>, 'firstUnfinished' | 'reloadingRows'>,
) {
  const list = useRef<FocusableListHandle>(null);
  const [focusedRow, setFocusedRow] = useState(0);
  const [emptyRows, setEmptyRows] = useState<readonly number[]>([]);
  const [renderedRows, setRenderedRows] = useState(ROWS_BELOW + 1);

  const counted = range(count).filter((index) => !emptyRows.includes(index));
  const first = counted.filter((index) => index < focusedRow).at(-ROWS_ABOVE) ?? 0;
  const last = counted.filter((index) => index > focusedRow)[ROWS_BELOW - 1] ?? count - 1;
  if (last >= renderedRows) setRenderedRows(last + 1);

  // every report of a row and every move to another row renders the screen, and can change which rows are empty
  useLayoutEffect(() => {
    if (reloadingRows > 0) return; // a row that loads anew is empty only for the moment
    const finishedRows = firstUnfinished === -1 ? count : firstUnfinished;
    const found = range(finishedRows).filter((index) => !list.current?.canEnter(index));
    setEmptyRows((known) => (isEqual(known, found) ? known : found));
  });

  return {
    list,
    renderedRows,
    renderTo: useCallback((index: number) => setRenderedRows((known) => Math.max(known, index + 1)), []),
    setFocusedRow,
    isNear: (index: number) => index >= first && index <= last,
  };
}
