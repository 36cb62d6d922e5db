import { useEffect, useState } from 'react';

/** Whether so many milliseconds have passed since the component stands, or since `isRunning`; true from then on. */
export function useElapsed(milliseconds: number, isRunning = true): boolean {
  const [hasElapsed, setElapsed] = useState(false);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => setElapsed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, isRunning]);
  return hasElapsed;
}
