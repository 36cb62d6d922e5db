import { useEffect } from 'react';
import { appStore } from '../core/store/appStore';
import { useStoreState } from '../core/store/bindings';
import type { FeedCacheRecord } from '../core/types/feed';
import type { Unsubscribe } from '../host/contract';
import { host } from '../host/host';
import { onNetworkReturn } from '../host/networkReturn';
import { getCachedRecord, getVettoPipesData } from './feedCache';
import { loadPipesData } from './loadPipesData';

/**
 * Requests a failed feed, or its failed further page, again when the network returns or when the app returns to
 * the foreground. `loadAgain` requests the feed.
 */
export function useRetries(
  url: string | undefined,
  record: FeedCacheRecord | undefined,
  loadAgain: () => void,
): void {
  const hasFailed = Boolean(record?.error);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `loadAgain` doesn't change whether to try again
  useEffect(() => {
    if (!hasFailed) return;
    return onReturn(() => {
      // another component with the same feed may have just requested it
      if (getCachedRecord(url)?.error) loadAgain();
    });
  }, [url, hasFailed]);

  const isNextOutdated = useStoreState(getVettoPipesData(record?.data?.next))?.isOutdated;
  // biome-ignore lint/correctness/useExhaustiveDependencies: late endpoints may allow a page that was refused
  useEffect(() => {
    if (!url) return;
    const loadFailedPage = () => loadNextIfFailed(url);
    // the network may have returned while the screen was hidden
    loadFailedPage();
    return onReturn(loadFailedPage);
  }, [url, isNextOutdated]);
}

/** Calls the listener when the network returns, and when the app returns to the foreground. */
function onReturn(listener: () => void): Unsubscribe {
  const stopNetwork = onNetworkReturn(listener);
  const stopForeground = host.appState.addListener((state) => {
    if (state === 'active') listener();
  });
  return () => {
    stopNetwork();
    stopForeground();
  };
}

/** Requests the next page of a feed again if its request has failed. */
function loadNextIfFailed(parentFeed: string): void {
  const next = getCachedRecord(parentFeed)?.data?.next;
  if (next && getCachedRecord(next)?.error) appStore.dispatch(loadPipesData(next, { parentFeed }));
}
