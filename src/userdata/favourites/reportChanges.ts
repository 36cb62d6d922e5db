import { StoredList } from '../../core/bridge/StoredList';
import { whenAsked } from '../../core/late/whenAsked';
import type { PipesEntry } from '../../core/types/feed';
import { getAt } from '../../core/utils/getAt';
import { turns } from '../../core/utils/turns';
import { favouritesLogger as logger } from './favouritesLogger';
import type { FavouritesConfiguration } from './manifest';

type Entries = readonly PipesEntry[];

const EVENTS = { save: 'AddFavouriteItem', remove: 'RemoveFavouriteItem' } as const;
export type Operation = keyof typeof EVENTS;

const sendFavouriteEvent = whenAsked(async () => (await import('./sendFavouriteEvent')).sendFavouriteEvent);

/** The ids and operations of the changes made on this device that were not yet reported to the server. */
const unsent = new StoredList('unsent', 'local_favourites');
/** Sends changes in order: if "added" arrived after "removed", the server would restore the favourite. */
const inOrder = turns();

/**
 * Reports a change to the server. Without server sync, the change is kept in `unsent`, because the
 * configuration that turns sync on may arrive later.
 */
export const reportChange = (
  operation: Operation,
  config: FavouritesConfiguration | undefined,
  entry: PipesEntry,
): Promise<void> =>
  inOrder(async () => {
    await updateUnsent((entries) => [...without(entry, entries), { id: entry.id, operation }]);
    if (config?.enable_server_sync === true) await send(operation, config, entry);
  });

/** Sends the unsent changes to the server. Returns the changes that still could not be sent. */
export const reportMissed = (
  config: FavouritesConfiguration,
  getFavourites: () => Entries,
): Promise<Entries> =>
  inOrder(async () => {
    for (const missed of await updateUnsent((entries) => entries)) {
      const favourite = getFavourites().find(({ id }) => id === missed.id);
      // another tab may have made the change; earlier versions of the app did not store the operation
      const operation = (missed.operation as Operation) ?? (favourite ? 'save' : 'remove');
      await send(operation, config, favourite ?? missed);
    }
    return updateUnsent((entries) => entries);
  });

/** Called when the user changes: one user's changes must not be sent for the next user. */
export const forgetMissed = (): Promise<unknown> => inOrder(() => updateUnsent(() => []));

async function send(operation: Operation, config: FavouritesConfiguration, entry: PipesEntry): Promise<void> {
  try {
    const isSent = await sendFavouriteEvent(EVENTS[operation], config, entry);
    if (!isSent) return;
  } catch (error) {
    const message = `Can not ${operation} item remotely, fallback use local data. Message: ${(error as Error).message}`;
    // only the message is logged, because the error also contains the request with the user's token
    logger.error(message);
    if (isOutOfReach(error)) return;
  }
  await updateUnsent((entries) => without(entry, entries));
}

/** Whether to send the event again later. An event that the server has refused would be refused again. */
const isOutOfReach = (error: unknown): boolean =>
  // a `TypeError` means that the code for sending could not be loaded
  error instanceof TypeError ||
  (getAt(error, 'config') !== undefined && !(Number(getAt(error, 'response.status')) < 500));

const without = (entry: PipesEntry, entries: Entries) => entries.filter(({ id }) => id !== entry.id);

/** Never rejects: changes are sent to the server even if the device cannot store them. */
const updateUnsent = (change: (entries: Entries) => Entries): Promise<Entries> =>
  unsent
    .inTurn(async () => {
      const before = await unsent.read();
      const entries = change(before);
      if (entries !== before) await unsent.write(entries);
      return entries;
    })
    .catch(() => []);
