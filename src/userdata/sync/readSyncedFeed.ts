import type { PipesEntry, PipesFeed } from '../../core/types/feed';
import { NETWORK_TIMEOUT } from '../../feeds/client/constants';
import { PipesRequestBuilder } from '../../feeds/client/PipesRequestBuilder';
import { RequestClient } from './RequestClient';

/** The entries that a sync service keeps for this user. */
export async function readSyncedFeed(url: string): Promise<readonly PipesEntry[]> {
  const config = await PipesRequestBuilder.build(url);
  const { data } = await new RequestClient()
    .forBaseUrl(url)
    .forRequestType('GET')
    // the app's start waits for this answer
    .addConfig({ timeout: NETWORK_TIMEOUT, ...config })
    .sendRequest();
  const entries = (data as PipesFeed | null)?.entry;
  if (!Array.isArray(entries)) throw new Error('The synced feed has no entry list');
  return entries;
}
