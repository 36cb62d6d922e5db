import { useCallback, useEffect, useMemo, useRef } from 'react';
import { appStore } from '../core/store/appStore';
import { useStoreState } from '../core/store/bindings';
import type { DataSourceMapping } from '../core/types/configuration';
import type { FeedCacheRecord } from '../core/types/feed';
import { hooksLogger } from '../core/utils/logger';
import { useInflatedUrl } from './contexts/useInflatedUrl';
import { getCachedRecord, getVettoPipesData } from './feedCache';
import { loadPipesData, type PipesOptions } from './loadPipesData';
import { usePatientRefresh } from './usePatientRefresh';
import { useRetries } from './useRetries';

export interface LoadedFeed extends FeedCacheRecord {
  /**
   * Loads the feed again, even if it is cached. With `silent` set to false, the feed is marked as loading.
   * Undefined until the first load has started.
   */
  readonly reloadData?: (silent?: unknown, callback?: PipesOptions['callback']) => void;
  /** Loads the feed again as soon as no entries disappear that the viewer is looking at. */
  readonly refresh?: () => void;
  /** Loads the next page and appends it. */
  readonly loadNext?: () => void;
  /** A row calls this function when its first entry appears or disappears, so that `refresh` can wait for it. */
  readonly onStartSeen?: (isSeen: boolean) => void;
}

interface FeedLoaderOptions {
  readonly feedUrl: string | null | undefined;
  readonly mapping?: DataSourceMapping | null;
  readonly pipesOptions?: PipesOptions;
  /** The feed reloads when this becomes true. `refreshCallback` is called when its first page arrives or fails. */
  readonly refreshing?: boolean;
  readonly refreshCallback?: PipesOptions['callback'];
}

const logger = hooksLogger.addSubsystem('useFeedLoader');
const NO_OPTIONS: PipesOptions = {};

/** Returns the cached feed of a URL, and loads the feed if it is not cached. */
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
  /** A layout that arrives late may change how a row requests the same URL. */
  const latestOptions = useRef(pipesOptions);
  latestOptions.current = pipesOptions;
  /** The URL that this component has asked for last. Null without a URL, and undefined before the first effect. */
  const requestedUrl = useRef<string | null>(undefined);
  /**
   * The URL whose entries this component shows. They stay visible while the feed loads again, because the screen
   * is shown again or because another component has the same feed.
   */
  const shownUrl = useRef<string>(undefined);
  if (data && !record.loading) shownUrl.current = url;

  const reload = useCallback(
    (options: PipesOptions) => {
      if (url)
        appStore.dispatch(loadPipesData(url, { ...latestOptions.current, clearCache: true, ...options }));
    },
    [url],
  );
  const reloadData = useCallback<NonNullable<LoadedFeed['reloadData']>>(
    (silent = true, callback) => {
      if (!silent) shownUrl.current = undefined;
      reload({ silentRefresh: Boolean(silent), callback });
    },
    [reload],
  );

  const loadNext = useCallback(() => {
    if (!url) return;
    // read from the cache, because a reload may have just changed the next page
    const feed = getCachedRecord(url)?.data;
    if (feed?.next) {
      appStore.dispatch(loadPipesData(feed.next, { silentRefresh: true, parentFeed: url }));
    } else {
      const message = "Failed to load next feed. Could not find 'next' feed.";
      logger.warning({ message, data: { feed, parentFeed: url } });
    }
  }, [url]);

  /** The viewer has not asked for this reload: a failed feed stays marked as failed until it has loaded. */
  const reloadUnasked = useCallback(() => reload({ silentRefresh: true, keepsError: true }), [reload]);

  const { refresh, loadNextData, onStartSeen } = usePatientRefresh({ reloadData: reloadUnasked, loadNext });

  /** Loads a feed that was requested before, if it has failed, is outdated, or has to load anew at each visit. */
  function loadAgain(isSilent = false) {
    // the feed may have changed while the screen was hidden, and this component was not rendered since
    const known = getCachedRecord(url);
    const { clearCache } = latestOptions.current;
    if (known?.data && (known.error || known.isOutdated || clearCache)) refresh();
    else appStore.dispatch(loadPipesData(url, { ...latestOptions.current, keepsError: isSilent }));
  }

  // React runs this effect also when the screen is shown again
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another URL starts a load
  useEffect(() => {
    const previousUrl = requestedUrl.current;
    const isFirst = previousUrl === undefined;
    requestedUrl.current = url ?? null;

    if (!url) {
      if (isFirst) logger.warning({ message: 'Required parameter feedUrl is missing', data: { feedUrl } });
    } else if (url === previousUrl) {
      loadAgain();
    } else if (isFirst && data && !pipesOptions.clearCache) {
      const message =
        'Feed already exist, skipping loading. \nCall reloadData() if you want to refresh data.';
      logger.info({ message, data: { feed: record, url }, jsOnly: true });
    } else {
      shownUrl.current = undefined;
      appStore.dispatch(loadPipesData(url, pipesOptions));
    }
  }, [url]);

  const isDue = mustLoad(record);
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads again only after the cached feed was dropped
  useEffect(() => {
    // the effect above may have just requested the feed
    if (mustLoad(getCachedRecord(url))) loadAgain();
  }, [url, isDue]);

  useRetries(url, record, loadAgain);

  // biome-ignore lint/correctness/useExhaustiveDependencies: reloads only when `refreshing` changes
  useEffect(() => {
    if (refreshing) reloadData(true, refreshCallback);
  }, [refreshing]);

  // an effect above requests a failed or dropped feed right after this render, so it already counts as loading
  const isAboutToLoad = !data && (isDue || (Boolean(record?.error) && requestedUrl.current !== url));
  const isLoading = isAboutToLoad || Boolean(record?.loading && !(data && shownUrl.current === url));
  return useMemo(() => {
    if (!record) return { loading: true, url, data: null };
    return { ...record, loading: isLoading, reloadData, refresh, loadNext: loadNextData, onStartSeen };
  }, [record, url, isLoading, reloadData, refresh, loadNextData, onStartSeen]);
}

/** Whether the feed was cleared from the cache or is outdated. */
const mustLoad = (record: FeedCacheRecord | undefined): boolean =>
  Boolean(record && (record.isOutdated || !(record.loading || record.data || record.error)));
