import { useRef } from 'react';

/** Returns a new number for each new `screenData`. Used as a React key, it resets the state of the screen. */
export function useOpening(screenData: object): number {
  const last = useRef({ screenData, number: 0 });
  if (last.current.screenData !== screenData) last.current = { screenData, number: last.current.number + 1 };
  return last.current.number;
}
