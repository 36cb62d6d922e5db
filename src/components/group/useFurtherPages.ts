import { useCallback, useEffect, useMemo, useRef } from 'react';
import { isTV } from '../../core/utils/platform';
import type { UIComponentProps } from '../../screens/river/types';

interface FurtherPages extends Pick<UIComponentProps, 'loadNextData' | 'onStartSeen'> {
  readonly hasFurtherPages: boolean;
  /** The paging child has no room for further entries, so further pages go to the children below it. */
  readonly isPagingChildFull: boolean;
}

/**
 * The paging child of a group loads the feed's further pages, also for the children below it. Returns the
 * function that loads a page, and functions that report whether the viewer is at the start of the pages.
 */
export function useFurtherPages({
  hasFurtherPages,
  isPagingChildFull,
  loadNextData,
  onStartSeen,
}: FurtherPages) {
  // on televisions a short row asks for a page at each key press, and would soon load the whole feed
  const hasLoadedPage = isTV() && isPagingChildFull && hasFurtherPages;
  const loadNext = useCallback(() => {
    if (!hasLoadedPage) loadNextData();
  }, [hasLoadedPage, loadNextData]);

  const hadFurtherPages = useRef(false);
  // a feed may lose its further pages for a while, but a full child stays as it is and would not ask again
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a reload removes pages
  useEffect(() => {
    if (isPagingChildFull && hadFurtherPages.current && !hasFurtherPages) loadNextData();
    hadFurtherPages.current = hasFurtherPages;
  }, [hasFurtherPages]);

  const start = useRef({ isChildSeen: true, isFirstEntrySeen: true, isPagingChildFull }).current;
  start.isPagingChildFull = isPagingChildFull;
  const reports = useMemo(() => {
    // it does not matter how far a full child has scrolled, since a reload leaves its number of entries unchanged
    const report = () =>
      onStartSeen?.(start.isChildSeen && (start.isFirstEntrySeen || start.isPagingChildFull));
    return {
      onPagingChildSeen(isSeen: boolean) {
        start.isChildSeen = isSeen;
        report();
      },
      onFirstEntrySeen(isSeen: boolean) {
        start.isFirstEntrySeen = isSeen;
        report();
      },
    };
  }, [onStartSeen, start]);

  return { loadNext, ...reports };
}
