import { uniqBy } from 'es-toolkit';
import { getAllFavorites, removeFromFavorites, setAsFavorite } from '../../core/bridge/localFavourites';
import { whenAsked } from '../../core/late/whenAsked';
import type { PipesEntry } from '../../core/types/feed';
import { getPlatform } from '../../core/utils/platform';
import { favouritesLogger as logger } from './favouritesLogger';
import type { FavouritesConfiguration } from './manifest';
import { type Operation, reportChange } from './reportChanges';

export type Favourites = readonly PipesEntry[];
type Configuration = FavouritesConfiguration | undefined;

const readSyncedFeed = whenAsked(async () => (await import('../sync/readSyncedFeed')).readSyncedFeed);

/** Reads the device's favourites. Never rejects. */
export async function loadData(config: Configuration): Promise<Favourites> {
  const remote = isSynced(config);
  try {
    const result = await deviceList().load();
    logger.log({ message: `Load data completed with remote: ${remote}, success: true`, data: { result } });
    return result;
  } catch (error) {
    const message = `Load data failed with remote: ${remote}, error: ${messageOf(error)}`;
    logger.error({ message, data: { error } });
    return [];
  }
}

/** Loads the favourites from the server. Returns undefined if that fails. */
export async function loadSyncedData(config: FavouritesConfiguration): Promise<Favourites | undefined> {
  try {
    const url = config.synced_feed?.source?.replace(/\s/g, '');
    if (!url) throw new Error('The synced feed URL is empty or missing');
    // a favourite that is listed twice could not be removed again
    const entries = uniqBy(await readSyncedFeed(url), ({ id }) => String(id));
    logger.log({ message: `Load remote data finished for url ${url}`, data: { url, entries } });
    return entries;
  } catch (error) {
    const message = `Can not load items remotely, fallback use local data. Message: ${messageOf(error)}`;
    logger.debug(message);
    return undefined;
  }
}

/** Adds an entry and returns the new list, or the old list if that fails. */
export const saveData = (config: Configuration, entry: PipesEntry, list: Favourites): Promise<Favourites> =>
  change('save', config, entry, list);

/** Removes an entry and returns the new list, or the old list if that fails. */
export const removeData = (config: Configuration, entry: PipesEntry, list: Favourites): Promise<Favourites> =>
  change('remove', config, entry, list);

const OPERATIONS = {
  save: {
    done: 'Save data completed, async save started',
    failed: 'Save data failed',
  },
  remove: {
    done: 'Remove data completed async removal started,',
    failed: 'Remove data failed',
  },
} as const satisfies Record<Operation, object>;

async function change(
  operation: Operation,
  config: Configuration,
  entry: PipesEntry,
  list: Favourites,
): Promise<Favourites> {
  const { done, failed } = OPERATIONS[operation];
  const remote = isSynced(config);
  try {
    const result = await deviceList(list)[operation](entry);
    void reportChange(operation, config, entry);
    const message = `${done} with remote: ${remote}, success: ${Array.isArray(result)}`;
    logger.log({ message, data: { result } });
    return result;
  } catch (error) {
    const message = `${failed} with remote: ${remote}, error: ${messageOf(error)}`;
    logger.error({ message, data: { error } });
    return list;
  }
}

/** The device's storage. tvOS has no permanent storage, so favourites there last only while the app runs. */
const deviceList = (list: Favourites = []) =>
  getPlatform() === 'tvos'
    ? {
        load: async () => [],
        save: async (entry: PipesEntry) => [...list, entry],
        remove: async (entry: PipesEntry) => list.filter(({ id }) => id !== entry.id),
      }
    : { load: getAllFavorites, save: setAsFavorite, remove: removeFromFavorites };

export const isSynced = (config: Configuration): config is FavouritesConfiguration =>
  config?.enable_server_sync === true;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
