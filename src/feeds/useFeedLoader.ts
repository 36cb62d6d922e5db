import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStoreState } from '../core/store/bindings';
import type { DataSourceMapping } from '../core/types/configuration';
import type { FeedCacheRecord } from '../core/types/feed';
import { loadPipesData, type PipesDispatch, type PipesOptions } from './loadPipesData';

export interface FeedLoaderOptions {
  readonly feedUrl: string | null | undefined;
  readonly mapping?: DataSourceMapping;
  readonly pipesOptions?: PipesOptions;
  /** Turning true, it reloads the feed. */
  readonly refreshing?: boolean;
  readonly refreshCallback?: () => void;
}

export type LoadedFeed = FeedCacheRecord & {
  readonly reloadData?: (silent?: boolean, callback?: () => void) => void;
  readonly loadNext?: () => void;
};

/** The cached feed of a URL; it loads when the cache does not hold it. */
export function useFeedLoader({
  feedUrl,
  pipesOptions,
  refreshing,
  refreshCallback,
}: FeedLoaderOptions): LoadedFeed {
  const url = feedUrl ?? undefined;
  const dispatch = useDispatch<PipesDispatch>();
  const record = useStoreState(({ vettoPipes }) => (url ? vettoPipes[url] : undefined));
  const next = record?.data?.next;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the options of the draw that brought the URL
  useEffect(() => {
    if (url) void dispatch(loadPipesData(url, pipesOptions));
  }, [url]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the options of the draw that brought the URL
  const reloadData = useCallback(
    (silentRefresh = true, callback?: () => void) => {
      if (url) {
        void dispatch(loadPipesData(url, { ...pipesOptions, clearCache: true, silentRefresh, callback }));
      }
    },
    [url],
  );
  const loadNext = useCallback(() => {
    if (url && next) void dispatch(loadPipesData(next, { silentRefresh: true, parentFeed: url }));
  }, [url, next, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each pull
  useEffect(() => {
    if (refreshing) reloadData(true, refreshCallback);
  }, [refreshing]);

  return record ? { ...record, reloadData, loadNext } : { loading: true, url, data: null };
}
