import { startTransition, useEffect, useState } from 'react';

/** Returns false for the first `delay` milliseconds, so that the film starts before slow parts render. */
export function useLateDrawing(delay: number): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setDrawn(true)), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isDrawn;
}
