import { useEffect } from 'react';
import { appStore } from '../core/store/appStore';
import { useStoreState } from '../core/store/bindings';
import type { FeedCacheRecord } from '../core/types/feed';
import { UnsendableRequest } from '../core/utils/http';
import { useRetry } from '../host/retries';
import { getCachedRecord, getVettoPipesData } from './feedCache';
import { loadPipesData } from './loadPipesData';
import { isRefusal } from './requestErrors';

/** Requests a failed feed, or its failed further page, again. `loadAgain` requests the feed. */
export function useRetries(
  url: string | undefined,
  record: FeedCacheRecord | undefined,
  loadAgain: (isSilent: boolean) => void,
): void {
  useRetry(url, failureOf(record), (isSilent) => {
    if (isWorthRetry(url, isSilent)) loadAgain(isSilent);
  });

  const next = record?.data?.next;
  const page = useStoreState(getVettoPipesData(next));
  const loadPage = (isSilent: boolean) => {
    if (next && isWorthRetry(next, isSilent)) appStore.dispatch(loadPipesData(next, { parentFeed: url }));
  };
  useRetry(next, failureOf(page), loadPage);

  const isOutdated = page?.isOutdated;
  // biome-ignore lint/correctness/useExhaustiveDependencies: late endpoints may allow a page that was refused
  useEffect(() => {
    if (isOutdated) loadPage(false);
  }, [isOutdated]);
}

const failureOf = (record: FeedCacheRecord | undefined) =>
  record?.error && !record.isRetried ? record : undefined;

function isWorthRetry(url: string | undefined, isSilent: boolean): boolean {
  // another component with the same feed may have just requested it
  const failure = failureOf(getCachedRecord(url));
  const isInVain = isRefusal(failure?.error) || failure?.error instanceof UnsendableRequest;
  return failure !== undefined && !(isSilent && isInVain);
}
