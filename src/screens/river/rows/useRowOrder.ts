import { startTransition, useCallback, useRef, useState } from 'react';
import type { UIComponentRecord } from '../../../core/types/configuration';

/** A row that loads anew keeps its place in the order: the rows below stay. */
type RowState = 'loading' | 'finished' | 'failed';
export type ReportRow = (id: string, state: RowState) => void;

/**
 * Rows show from the top down: each once all above it have reported, so that nothing on the screen jumps. A screen opens
 * with its `firstRows`.
 */
export function useRowOrder(rows: readonly UIComponentRecord[], firstRows = 0) {
  const [states, setStates] = useState<ReadonlyMap<string, RowState>>(new Map());

  const reported = useRef(new Set<string>()).current;

  const reportRow = useCallback<ReportRow>(
    (id, state) => {
      const isReloading = state === 'loading';
      if (isReloading && !reported.has(id)) return;

      const note = () =>
        setStates((known) => (known.get(id) === state ? known : new Map(known).set(id, state)));
      // once the first screen is full, a row that comes in must not hold up the finger that scrolls; one that loads anew
      // takes back at once what the screen says of failures
      if (isReloading || reported.size < firstRows) note();
      else startTransition(note);
      reported.add(id);
    },
    [reported, firstRows],
  );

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
