import { useEffect, useState } from 'react';

/**
 * Returns true once `milliseconds` have passed since the component was mounted, or since `isRunning` became
 * true. The result then stays true.
 */
export function useElapsed(milliseconds: number, isRunning = true): boolean {
  const [hasElapsed, setElapsed] = useState(false);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => setElapsed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, isRunning]);
  return hasElapsed;
}
