import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { UIComponentRecord } from '../../../core/types/configuration';

/**
 * `loading` and `retried` are set only when a row loads again. A `retried` row has failed before, and counts
 * as failed until it has loaded.
 */
type RowState = 'loading' | 'retried' | 'finished' | 'failed';
export type ReportRow = (id: string, state: RowState) => void;

/**
 * Finds out which rows may appear: a row waits until all rows above it have loaded or failed. Then it stays
 * visible, even while rows above it load again.
 */
export function useRowOrder(rows: readonly UIComponentRecord[]) {
  const [states, setStates] = useState<ReadonlyMap<string, RowState>>(new Map());
  const visibleRows = useRef<readonly string[]>([]);

  const reportRow = useCallback<ReportRow>((id, state) => {
    const isFirstLoad = (known: typeof states) => state === 'loading' && !known.has(id);
    setStates((known) =>
      known.get(id) === state || isFirstLoad(known) ? known : new Map(known).set(id, state),
    );
  }, []);

  const isFinished = (id: string) => states.get(id) === 'finished';
  const firstWaiting = rows.findIndex(({ id }) => !isFinished(id) && states.get(id) !== 'failed');
  const firstUnfinished = rows.findIndex(({ id }) => !states.has(id));
  const readyRows = rows.map(
    ({ id }, index) =>
      firstWaiting === -1 ||
      index <= firstWaiting ||
      // a row that loads again does not hold back the rows that were never shown
      index === firstUnfinished ||
      (isFinished(id) && visibleRows.current.includes(id)),
  );
  useLayoutEffect(() => {
    visibleRows.current = rows
      .filter(({ id }, index) => readyRows[index] && (isFinished(id) || !states.has(id)))
      .map(({ id }) => id);
  });

  const count = (...wanted: readonly (RowState | undefined)[]) =>
    rows.filter(({ id }) => wanted.includes(states.get(id))).length;
  return {
    reportRow,
    /** For each row, whether it may appear. */
    readyRows,
    /** The index of the first row that has not loaded or failed yet, or -1. */
    firstUnfinished,
    lastReady: firstUnfinished === -1 ? rows.length : firstUnfinished,
    failedRows: count('failed', 'retried'),
    reloadingRows: count('loading'),
  };
}
