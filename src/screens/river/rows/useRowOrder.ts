import { useCallback, useState } from 'react';
import type { UIComponentRecord } from '../../../core/types/configuration';

/** `loading` is set only when a row loads again. The rows below it stay visible. */
type RowState = 'loading' | 'finished' | 'failed';
export type ReportRow = (id: string, state: RowState) => void;

/** Finds out which rows may appear: a row waits until all rows above it have loaded or failed. */
export function useRowOrder(rows: readonly UIComponentRecord[]) {
  const [states, setStates] = useState<ReadonlyMap<string, RowState>>(new Map());

  const reportRow = useCallback<ReportRow>((id, state) => {
    const isFirstLoad = (known: typeof states) => state === 'loading' && !known.has(id);
    setStates((known) =>
      known.get(id) === state || isFirstLoad(known) ? known : new Map(known).set(id, state),
    );
  }, []);

  const firstUnfinished = rows.findIndex(({ id }) => !states.has(id));
  const count = (state: RowState) => rows.filter(({ id }) => states.get(id) === state).length;
  return {
    reportRow,
    /** The index of the first row that has not loaded or failed yet, or -1. */
    firstUnfinished,
    lastReady: firstUnfinished === -1 ? rows.length : firstUnfinished,
    failedRows: count('failed'),
    reloadingRows: count('loading'),
  };
}
