import { useEffect, useRef } from 'react';

/** The value of the previous render, or undefined in the first render. @public */
export function usePrevious<T>(value: T): T | undefined {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

/** @public */
export function useIsInitialRender(): boolean {
  const initial = useRef(true);
  useEffect(() => {
    initial.current = false;
  }, []);
  return initial.current;
}
