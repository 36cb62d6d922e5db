import { useCallback, useEffect, useRef, useState } from 'react';
import type { UIComponentRecord } from '../../../core/types/configuration';
import type { PipesFeed } from '../../../core/types/feed';
import { getFeedUrl } from '../feed/feedUrl';
import type { ComponentsMapProps } from '../types';

const NONE: ReadonlySet<string> = new Set();

/** Ends a pull to refresh once every visible component has reloaded; gives what reports one reload. */
export function useRefreshEnd({
  rows,
  feed,
  inViewport,
  pullToRefreshProps: { refreshing = false, onRefresh } = {},
}: {
  rows: readonly UIComponentRecord[];
  feed: PipesFeed | undefined;
  inViewport: ReadonlySet<string>;
  pullToRefreshProps: Partial<NonNullable<ComponentsMapProps['pullToRefreshProps']>> | undefined;
}) {
  const [reloaded, setReloaded] = useState(NONE);
  const isRunning = useRef(false);

  const isDone =
    refreshing &&
    rows.every(
      (row, index) =>
        !inViewport.has(row.id) || !reportsReload(row, getFeedUrl(feed, index)) || reloaded.has(row.id),
    );

  useEffect(() => {
    isRunning.current = refreshing && !isDone;
    if (!isDone) return;
    setReloaded(NONE);
    onRefresh?.(false);
  }, [refreshing, isDone, onRefresh]);

  // reloads of components out of sight may end after the pull: they must not count for the next one
  return useCallback((id: string) => {
    if (isRunning.current) setReloaded((known) => new Set(known).add(id));
  }, []);
}

/** The local favourites are read, not requested, and never report. */
const reportsReload = ({ data }: UIComponentRecord, feedUrl: string | null): boolean =>
  Boolean(feedUrl || (data?.source && data.type !== 'FAVOURITES'));
