import { isPlainObject } from 'es-toolkit';
import type { PipesEntry } from '../../core/types/feed';
import { NETWORK_TIMEOUT } from '../../feeds/client/constants';
import { PipesRequestBuilder } from '../../feeds/client/PipesRequestBuilder';
import { toFeed } from '../../feeds/toFeed';
import { RequestClient } from './RequestClient';

/** The entries that a sync service keeps for this user. */
export async function readSyncedFeed(url: string): Promise<readonly PipesEntry[]> {
  const config = await PipesRequestBuilder.build(url);
  const { data } = await new RequestClient()
    .forBaseUrl(url)
    .forRequestType('GET')
    .addConfig({ timeout: NETWORK_TIMEOUT, ...config })
    .sendRequest();
  // anything else would empty the device's list
  if (!isPlainObject(data) || !Array.isArray(data.entry))
    throw new Error('The synced feed has no entry list');
  return toFeed(data).entry ?? [];
}
