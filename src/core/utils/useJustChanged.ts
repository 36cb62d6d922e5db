import { useEffect, useState } from 'react';

/** How long after the first the second of two quick presses may come. */
const SECOND_PRESS = 350;

/** True for a moment after the value has changed: a press was then still meant for what stood there before. */
export function useJustChanged(value: string | number | undefined): boolean {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    if (value === settled) return undefined;
    const timer = setTimeout(setSettled, SECOND_PRESS, value);
    return () => clearTimeout(timer);
  }, [value, settled]);
  return value !== settled;
}
