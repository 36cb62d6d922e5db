import type { PipesEntry, PipesFeed } from '../../core/types/feed';
import { readEntries } from '../../core/utils/entries';
import { NETWORK_TIMEOUT } from '../../feeds/client/constants';
import { PipesRequestBuilder } from '../../feeds/client/PipesRequestBuilder';
import { RequestClient } from './RequestClient';

/** The app's start waits no longer for a sync service; what comes later is taken when it comes. */
export const LONGEST_WAIT_FOR_SERVICE = 1000;

/** The entries that a sync service keeps for this user. */
export async function readSyncedFeed(url: string): Promise<readonly PipesEntry[]> {
  const config = await PipesRequestBuilder.build(url);
  const { data } = await new RequestClient()
    .forBaseUrl(url)
    .forRequestType('GET')
    .addConfig({ timeout: NETWORK_TIMEOUT, ...config })
    .sendRequest();
  const entries = readEntries((data as PipesFeed | null)?.entry);
  if (!entries) throw new Error('The synced feed has no entry list');
  return entries;
}
