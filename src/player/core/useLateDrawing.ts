import { startTransition, useEffect, useState } from 'react';

/** False for so many milliseconds: the film starts first, and what takes long to draw can wait. */
export function useLateDrawing(delay: number): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setDrawn(true)), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isDrawn;
}
