import { useEffect, useState } from 'react';

/** False until the view has stood for so many milliseconds. */
export function useAppearance(delay: number): boolean {
  const [hasAppeared, setAppeared] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setAppeared(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return hasAppeared;
}
