/*
 * Turns one added or removed favourite into an event and sends it to the configured endpoint. The
 * user's token is read first, because without it nothing is built or sent. Failures are thrown to
 * the caller, which decides from the error whether the change is kept for another attempt.
 */
import type { PipesEntry } from '../../core/types/feed';
import { readAppSource } from '../sync/appSource';
import { ClientDataBuilder } from '../sync/ClientDataBuilder';
import { RequestClient } from '../sync/RequestClient';
import { readSetItem } from '../sync/storageKey';
import { favouritesLogger as logger } from './favouritesLogger';
import type { FavouritesConfiguration } from './manifest';

/**
 * The keys must match the event names that `reportChanges.ts` passes in.
 */
const ClientDataFavouriteType = {
  AddFavouriteItem: 'com.tessaline.favorites.added.v1',
  RemoveFavouriteItem: 'com.tessaline.favorites.removed.v1',
} as const;
export type FavouriteChange = keyof typeof ClientDataFavouriteType;

/** Sends a change to the server. Returns false, without sending, if there is no user token. */
export async function sendFavouriteEvent(
  change: FavouriteChange,
  config: FavouritesConfiguration,
  entry: PipesEntry,
): Promise<boolean> {
  const type = ClientDataFavouriteType[change];
  // Read anew for each event, so a token stored after an earlier attempt is picked up by the next
  // one.
  const token = await readSetItem(config.user_token_storage_key);
  if (!token) {
    logger.log('Can not send request, no user token in the local storage');
    // On false the caller leaves the change among the unsent ones.
    return false;
  }

  const url = config.remote_favourites_endpoint;
  const source = await readAppSource('no_data');
  // A removal that is sent late may consist of just an id and an operation, so `extensions` can be
  // absent here.
  const event = new ClientDataBuilder()
    .addSource(...source)
    .addType(type)
    .addUUID()
    .addTime(entry.extensions?.resumeLastUpdate)
    .addData(favouriteData(token, entry.id))
    .getResult();

  const { status } = await new RequestClient().forBaseUrl(url).addData(event).sendRequest();
  const message = `Invoke resquest: ${type} finished for url ${url}`;
  // The event itself stays out of the log, because its data contains the token.
  logger.log({ message, data: { status, id: event.id, type } });
  return true;
}

/** The token is sent exactly as it is stored, without trimming. */
function favouriteData(token: unknown, entryId: unknown) {
  // `??` replaces only null and undefined, so an id of 0 becomes '0' and is accepted, while ' 42 '
  // is sent as '42'.
  const id = String(entryId ?? '').trim();
  // Catches a token of spaces, which passes the earlier check for a missing token. This plain
  // error has no request attached, so the caller drops the change instead of trying again.
  if (!String(token ?? '').trim()) {
    throw new Error(
      'Error: Can not create inner data addUserToken: Check userIdentifier. Item not exist or empty',
    );
  }
  if (!id) {
    throw new Error('Error: Can not create inner data entryId: Check addEntryId. Item not exist or empty');
  }
  return { userIdentifier: token, entryId: id };
}
