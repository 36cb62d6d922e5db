import { isPlainObject } from 'es-toolkit';
import type { PipesEntry } from '../../core/types/feed';
import { NETWORK_TIMEOUT } from '../../feeds/client/constants';
import { PipesRequestBuilder } from '../../feeds/client/PipesRequestBuilder';
import { toFeed } from '../../feeds/toFeed';
import { RequestClient } from './RequestClient';

/** Reads the current user's entries from a sync service. */
export async function readSyncedFeed(url: string): Promise<readonly PipesEntry[]> {
  const config = await PipesRequestBuilder.build(url);
  const { data } = await new RequestClient()
    .forBaseUrl(url)
    .forRequestType('GET')
    .addConfig({ timeout: NETWORK_TIMEOUT, ...config })
    .sendRequest();
  // a response without a list would otherwise empty the list on the device
  if (!isPlainObject(data) || !Array.isArray(data.entry))
    throw new Error('The synced feed has no entry list');
  return toFeed(data).entry ?? [];
}
