import { useCallback, useEffect, useRef, useState } from 'react';
import { findComponentByType } from '../../../core/plugins/lookup';
import { appStore } from '../../../core/store/appStore';
import type { UIComponentRecord } from '../../../core/types/configuration';
import type { PipesFeed } from '../../../core/types/feed';
import { getFeedUrl } from '../feed/feedUrl';
import type { ComponentsMapProps } from '../types';

const NONE: ReadonlySet<string> = new Set();

/** Ends a pull to refresh when all visible components have reported their reload to the returned function. */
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

  // hidden components may reload until after the pull, which must not count for the next pull
  return useCallback((id: string) => {
    if (isRunning.current) setReloaded((known) => new Set(known).add(id));
  }, []);
}

/**
 * Local favourites are read from the device instead of a server, and never report a reload. Neither do
 * components that this build does not have.
 */
const reportsReload = ({ component_type, data }: UIComponentRecord, feedUrl: string | null): boolean =>
  Boolean(feedUrl || (data?.source && data.type !== 'FAVOURITES')) &&
  Boolean(findComponentByType({ componentType: component_type, ...appStore.get(['components', 'plugins']) }));
