import { useEffect, useState } from 'react';

/** False until the view, or what it draws later, has stood for so many milliseconds; true from then on. */
export function useAppearance(delay: number, isDrawn = true): boolean {
  const [hasAppeared, setAppeared] = useState(false);
  useEffect(() => {
    if (!isDrawn) return undefined;
    const timer = setTimeout(() => setAppeared(true), delay);
    return () => clearTimeout(timer);
  }, [delay, isDrawn]);
  return hasAppeared;
}
