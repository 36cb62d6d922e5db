import { startTransition, useCallback, useRef, useState } from 'react';
import type { UIComponentRecord } from '../../core/types/configuration';

type Outcome = 'finished' | 'failed';
export type ReportRow = (id: string, outcome: Outcome) => void;

/**
 * Rows show from the top down: each once all above it have reported, so that nothing on the screen jumps. A screen opens
 * with its `firstRows`.
 */
export function useRowOrder(rows: readonly UIComponentRecord[], firstRows = 0) {
  const [outcomes, setOutcomes] = useState<ReadonlyMap<string, Outcome>>(new Map());

  const waitedFor = useRef(firstRows);

  const reportRow = useCallback<ReportRow>((id, outcome) => {
    const note = () =>
      setOutcomes((known) => (known.get(id) === outcome ? known : new Map(known).set(id, outcome)));
    // once the first screen is full, a row that comes in must not hold up the finger that scrolls
    if (waitedFor.current > 0) note();
    else startTransition(note);
    waitedFor.current -= 1;
  }, []);

  const firstUnfinished = rows.findIndex(({ id }) => !outcomes.has(id));
  return {
    reportRow,
    /** The first row that others wait for; -1 once all have reported. */
    firstUnfinished,
    lastReady: firstUnfinished === -1 ? rows.length : firstUnfinished,
    haveAllFailed: rows.length > 0 && rows.every(({ id }) => outcomes.get(id) === 'failed'),
  };
}
