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

/** The ids of what was changed here, and the server has yet to hear of. */
const unsent = new StoredList('unsent', 'local_favourites');
/** A server that hears of a heart's coming after its going would bring it back. */
const inOrder = turns();

/** Tells the server of a change, beside the one on the device. Without a server it is kept: one may be configured late. */
export const reportChange = (
  operation: Operation,
  config: FavouritesConfiguration | undefined,
  entry: PipesEntry,
): Promise<void> =>
  inOrder(async () => {
    await updateUnsent((entries) => [...without(entry, entries), { id: entry.id }]);
    if (config?.enable_server_sync === true) await send(operation, config, entry);
  });

/** Tells the server what it has missed. Answers what it still doesn't know. */
export const reportMissed = (
  config: FavouritesConfiguration,
  getFavourites: () => Entries,
): Promise<Entries> =>
  inOrder(async () => {
    for (const missed of await updateUnsent((entries) => entries)) {
      const favourite = getFavourites().find(({ id }) => id === missed.id);
      await send(favourite ? 'save' : 'remove', config, favourite ?? missed);
    }
    return updateUnsent((entries) => entries);
  });

/** What one user has changed is not told for the next. */
export const forgetMissed = (): Promise<unknown> => inOrder(() => updateUnsent(() => []));

async function send(operation: Operation, config: FavouritesConfiguration, entry: PipesEntry): Promise<void> {
  try {
    await sendFavouriteEvent(EVENTS[operation], config, entry);
  } catch (error) {
    const message = `Can not ${operation} item remotely, fallback use local data. Message: ${(error as Error).message}`;
    // the message alone: the request that failed carries the token
    logger.error(message);
    if (isOutOfReach(error)) return;
  }
  await updateUnsent((entries) => without(entry, entries));
}

/** A server that refuses an event would refuse it again. */
const isOutOfReach = (error: unknown): boolean =>
  // the code that sends has to be fetched, too
  error instanceof TypeError ||
  (getAt(error, 'config') !== undefined && !(Number(getAt(error, 'response.status')) < 500));

const without = (entry: PipesEntry, entries: Entries) => entries.filter(({ id }) => id !== entry.id);

/** A device that stores nothing still tells its server. */
const updateUnsent = (change: (entries: Entries) => Entries): Promise<Entries> =>
  unsent
    .inTurn(async () => {
      const before = await unsent.read();
      const entries = change(before);
      if (entries !== before) await unsent.write(entries);
      return entries;
    })
    .catch(() => []);
