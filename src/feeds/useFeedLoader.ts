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
import { usePatientRefresh } from './usePatientRefresh';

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
  const hadDataAtFirst = useRef(Boolean(data)).current;
  const isFirst = useRef(true);
  const askedFor = useRef<string | null>(undefined);
  /**
   * The URL whose entries this component shows. They stay visible while the feed loads again, because the screen
   * is shown again or because another component has the same feed.
   */
  const shownUrl = useRef<string>(undefined);
  /** A layout that arrives late may change how a row requests the same URL. */
  const latestOptions = useRef(pipesOptions);
  latestOptions.current = pipesOptions;

  const reloadData = useCallback<NonNullable<LoadedFeed['reloadData']>>(
    (silent = true, callback) => {
      if (!url) return;
      if (!silent) shownUrl.current = undefined;
      const options = { clearCache: true, silentRefresh: Boolean(silent), callback };
      appStore.dispatch(loadPipesData(url, { ...latestOptions.current, ...options }));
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

  const { refresh, loadNextData, onStartSeen } = usePatientRefresh({ reloadData, loadNext });

  /** Loads a feed that was requested before, if it has failed, is outdated, or has to load anew at each visit. */
  function loadAgain() {
    if (!url) return;
    // the feed may have changed while the screen was hidden, and this component was not rendered since
    const known = getVettoPipesData(url)(appStore.getState());
    if (known?.data && (known.error || known.isOutdated || pipesOptions.clearCache)) refresh();
    else void appStore.dispatch(loadPipesData(url, pipesOptions));
  }

  useEffect(() => {
    if (record?.data && !record.loading) shownUrl.current = url;
  }, [record, url]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another URL starts a load
  useEffect(() => {
    const isFirstRun = isFirst.current;
    const isShownAgain = askedFor.current === url;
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
    if (isShownAgain) return loadAgain();
    shownUrl.current = undefined;
    appStore.dispatch(loadPipesData(url, pipesOptions));
  }, [url]);

  const isDue = mustLoad(record);
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads again only after the cached feed was dropped
  useEffect(() => {
    // the effect above may have just requested the feed
    if (mustLoad(getVettoPipesData(url)(appStore.getState()))) loadAgain();
  }, [url, isDue]);

  const hasFailed = Boolean(record?.error);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other options don't change whether to try again
  useEffect(() => {
    if (url && hasFailed) return onNetworkReturn(loadAgain);
  }, [url, hasFailed]);

  const isNextOutdated = useStoreState(getVettoPipesData(data?.next))?.isOutdated;
  // biome-ignore lint/correctness/useExhaustiveDependencies: late endpoints may allow a page that was refused
  useEffect(() => {
    if (!url) return;
    const loadFailedPage = () => loadNextIfFailed(url);
    // the network may have returned while the screen was hidden
    loadFailedPage();
    return onNetworkReturn(loadFailedPage);
  }, [url, isNextOutdated]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: reloads only when `refreshing` changes
  useEffect(() => {
    if (refreshing) reloadData(true, refreshCallback);
  }, [refreshing]);

  // an effect above requests a failed or dropped feed right after this render, so it already counts as loading
  const isAboutToLoad = !data && (isDue || (hasFailed && askedFor.current !== url));
  const isLoading = isAboutToLoad || Boolean(record?.loading && !(data && shownUrl.current === url));
  return useMemo(() => {
    if (!record) return { loading: true, url, data: null };
    return { ...record, loading: isLoading, reloadData, refresh, loadNext: loadNextData, onStartSeen };
  }, [record, url, isLoading, reloadData, refresh, loadNextData, onStartSeen]);
}

/** Whether the feed was cleared from the cache or is outdated. */
const mustLoad = (record: FeedCacheRecord | undefined): boolean =>
  Boolean(record && (record.isOutdated || !(record.loading || record.data || record.error)));

/** Requests the next page of a feed again if its request has failed. */
function loadNextIfFailed(parentFeed: string): void {
  const recordOf = (url: string | undefined) => getVettoPipesData(url)(appStore.getState());
  const next = recordOf(parentFeed)?.data?.next;
  if (next && recordOf(next)?.error) appStore.dispatch(loadPipesData(next, { parentFeed }));
}
