import { useRef } from 'react';

/** Counts what is shown one after the other: each begins anew. */
export function useOpening(screenData: object): number {
  const last = useRef({ screenData, number: 0 });
  if (last.current.screenData !== screenData) last.current = { screenData, number: last.current.number + 1 };
  return last.current.number;
}
