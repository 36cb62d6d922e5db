import { useCallback, useState } from 'react';
import type { UIComponentRecord } from '../../../core/types/configuration';

/** A row that loads anew keeps its place in the order: the rows below stay. */
type RowState = 'loading' | 'finished' | 'failed';
export type ReportRow = (id: string, state: RowState) => void;

/** Rows show from the top down: each once all above it have reported, so that nothing on the screen jumps. */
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
    /** The first row that others wait for; -1 once all have reported. */
    firstUnfinished,
    lastReady: firstUnfinished === -1 ? rows.length : firstUnfinished,
    failedRows: count('failed'),
    reloadingRows: count('loading'),
  };
}
