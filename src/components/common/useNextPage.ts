import { useEffect } from 'react';

/**
 * Loads the feed's next page when the end of the list comes near, and again if the new page does not fill the
 * window. A page that failed is not requested again at every scroll event.
 */
export function useNextPage(isEndNear: boolean, count: number, loadNextData: (() => void) | undefined): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new callback must not load a page
  useEffect(() => {
    if (isEndNear && count > 0) loadNextData?.();
  }, [isEndNear, count]);
}
