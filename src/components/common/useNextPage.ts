import { useEffect } from 'react';

/**
 * Continues a feed as its end comes near: once each time, and again when a page leaves room in the window. One that
 * failed isn't asked for at every move of the finger.
 */
export function useNextPage(isEndNear: boolean, count: number, loadNextData: (() => void) | undefined): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another function is no reason to ask
  useEffect(() => {
    if (isEndNear && count > 0) loadNextData?.();
  }, [isEndNear, count]);
}
