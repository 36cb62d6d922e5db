import { useCallback, useEffect, useMemo, useRef } from 'react';
import { appStore } from '../core/store/appStore';
import { useStoreState } from '../core/store/bindings';
import type { DataSourceMapping } from '../core/types/configuration';
import type { FeedCacheRecord } from '../core/types/feed';
import { hooksLogger } from '../core/utils/logger';
import { onNetworkReturn } from '../host/networkReturn';
import { useInflatedUrl } from './contexts/useInflatedUrl';
import { getVettoPipesData } from './feedCache';
import { loadPipesData, type PipesOptions } from './loadPipesData';

export interface LoadedFeed extends FeedCacheRecord {
  /** Loads past the cache; silently, unless told otherwise. Missing until a load has started. */
  readonly reloadData?: (silent?: unknown, callback?: PipesOptions['callback']) => void;
  /** Appends the next page. */
  readonly loadNext?: () => void;
}

interface FeedLoaderOptions {
  readonly feedUrl: string | null | undefined;
  readonly mapping?: DataSourceMapping | null;
  readonly pipesOptions?: PipesOptions;
  /** Turning true, it reloads the feed; `refreshCallback` runs when that load ends. */
  readonly refreshing?: boolean;
  readonly refreshCallback?: PipesOptions['callback'];
}

const logger = hooksLogger.addSubsystem('useFeedLoader');
const NO_OPTIONS: PipesOptions = {};

/** The cached feed of a URL, loaded when the cache has none. */
export function useFeedLoader({
  feedUrl,
  mapping,
  pipesOptions = NO_OPTIONS,
  refreshing,
  refreshCallback,
}: FeedLoaderOptions): LoadedFeed {
  const url = useInflatedUrl({ feedUrl, mapping });
  const record = useStoreState(getVettoPipesData(url));
  const data = record?.data;
  const hadDataAtFirst = useRef(Boolean(data)).current;
  const isFirst = useRef(true);
  const askedFor = useRef<string | null>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: stays the same function for as long as the URL does
  const reloadData = useCallback<NonNullable<LoadedFeed['reloadData']>>(
    (silent = true, callback) => {
      if (!url) return;
      const options = { ...pipesOptions, clearCache: true, silentRefresh: Boolean(silent), callback };
      appStore.dispatch(loadPipesData(url, options));
    },
    [url],
  );

  const loadNext = useCallback(() => {
    if (!url) return;
    if (data?.next) {
      appStore.dispatch(loadPipesData(data.next, { silentRefresh: true, parentFeed: url }));
    } else {
      const message = "Failed to load next feed. Could not find 'next' feed.";
      logger.warning({ message, data: { feed: data, parentFeed: url } });
    }
  }, [url, data]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another URL alone asks for a load
  useEffect(() => {
    const isFirstRun = isFirst.current;
    isFirst.current = false;
    askedFor.current = url;
    if (isFirstRun && !feedUrl) {
      logger.warning({ message: 'Required parameter feedUrl is missing', data: { feedUrl } });
    }
    if (!url) return;

    if (isFirstRun && hadDataAtFirst && !pipesOptions.clearCache) {
      const message =
        'Feed already exist, skipping loading. \nCall reloadData() if you want to refresh data.';
      logger.info({ message, data: { feed: record, url }, jsOnly: true });
      return;
    }
    appStore.dispatch(loadPipesData(url, pipesOptions));
  }, [url]);

  const isDropped = record && !record.loading && !data && !record.error;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a feed that the cache gave up is loaded again
  useEffect(() => {
    if (url && isDropped) appStore.dispatch(loadPipesData(url, pipesOptions));
  }, [isDropped]);

  const hasFailed = Boolean(record?.error);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked as the component stands when the network returns
  useEffect(() => {
    if (url && hasFailed)
      return onNetworkReturn(() => void appStore.dispatch(loadPipesData(url, pipesOptions)));
  }, [url, hasFailed]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new wish to refresh counts
  useEffect(() => {
    if (refreshing) reloadData(true, refreshCallback);
  }, [refreshing]);

  // a failed feed is asked for again as soon as the component stands
  const isAboutToLoad = hasFailed && !data && askedFor.current !== url;
  return useMemo(() => {
    if (!record) return { loading: true, url, data: null };
    return { ...record, loading: record.loading || isAboutToLoad, reloadData, loadNext };
  }, [record, url, isAboutToLoad, reloadData, loadNext]);
}
