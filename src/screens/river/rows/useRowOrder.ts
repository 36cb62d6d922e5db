import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { UIComponentRecord } from '../../../core/types/configuration';

/**
 * `loading` and `retried` are set only when a row loads again. A `retried` row has failed before, and counts
 * as failed until it has loaded.
 */
type RowState = 'loading' | 'retried' | 'finished' | 'failed';
export type ReportRow = (id: string, state: RowState) => void;

/**
 * Finds out which rows may appear, so that no row pushes in above rows that have just appeared. A row waits for
 * the rows above it that are still loading. Only a row that loads for the first time does not wait for failed
 * rows that are retried, since those may fail again and again. A visible row stays, whatever the rows above it do.
 */
export function useRowOrder(rows: readonly UIComponentRecord[]) {
  /** A row is `returned` instead of `finished` if it had to load again. */
  const [states, setStates] = useState<ReadonlyMap<string, RowState | 'returned'>>(new Map());
  const visibleRows = useRef<readonly string[]>([]);

  const reportRow = useCallback<ReportRow>((id, report) => {
    setStates((known) => {
      const last = known.get(id);
      const isFirstLoad = report === 'loading' && !last;
      const state = report === 'finished' && last && last !== 'finished' ? 'returned' : report;
      return last === state || isFirstLoad ? known : new Map(known).set(id, state);
    });
  }, []);

  const is = (id: string, ...wanted: readonly (RowState | 'returned' | undefined)[]) =>
    wanted.includes(states.get(id));
  /** Whether the row's first request is still under way, or has succeeded. */
  const isFirstTry = (id: string) => is(id, undefined, 'finished');
  const waitsFor = (id: string, above: string) =>
    is(above, undefined, 'loading') || (is(above, 'retried') && !isFirstTry(id));

  const readyRows = rows.map(
    ({ id }, index) =>
      visibleRows.current.includes(id) || !rows.slice(0, index).some((above) => waitsFor(id, above.id)),
  );
  useLayoutEffect(() => {
    visibleRows.current = rows
      .filter(({ id }, index) => readyRows[index] && is(id, 'finished', 'returned'))
      .map(({ id }) => id);
  });

  const count = (...wanted: readonly RowState[]) => rows.filter(({ id }) => is(id, ...wanted)).length;
  return {
    reportRow,
    /** For each row, whether it may appear. */
    readyRows,
    /** The index of the first row that has not loaded or failed yet, or -1. */
    firstUnfinished: rows.findIndex(({ id }) => !states.has(id)),
    failedRows: count('failed', 'retried'),
    reloadingRows: count('loading'),
  };
}
