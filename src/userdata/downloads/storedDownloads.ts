import { isSameEntry } from '../../core/bridge/localFavourites';
import { StoredList } from '../../core/bridge/StoredList';
import type { PipesEntry } from '../../core/types/feed';
import type { OfflineContentModule } from '../../host/contract';
import { host } from '../../host/host';
import { OFFLINE_CONTENT } from './identifier';
import { pluginLogger } from './pluginLogger';

type Outcome = { readonly error: unknown } | undefined;

const stored = new StoredList('downloads', OFFLINE_CONTENT);

export const getAllFromStorage = (): Promise<readonly PipesEntry[]> => stored.inTurn(() => stored.read());

const setInStorage = (entry: PipesEntry): Promise<void> =>
  stored.inTurn(async () => stored.write([...without(entry, await stored.read()), entry]));

const removeFromStorage = (entry: PipesEntry): Promise<void> =>
  stored.inTurn(async () => stored.write(without(entry, await stored.read())));

const without = (entry: PipesEntry, entries: readonly PipesEntry[]) =>
  entries.filter((known) => !isSameEntry(known, entry));

/**
 * Passes the entry to the host and adds it to the stored list. If storing fails, the host's download is
 * cancelled.
 */
export const onEnqueue = (entry: PipesEntry): Promise<Outcome> =>
  outcomeOf(async () => {
    await bridge().enqueueItem(entry);
    try {
      await setInStorage(entry);
    } catch (error) {
      await bridge().cancelItem(idOf(entry));
      throw error;
    }
  });

export const onCancel = (entry: PipesEntry): Promise<Outcome> => remove('cancelItem', entry);
export const onDelete = (entry: PipesEntry): Promise<Outcome> => remove('deleteItem', entry);

/**
 * Removes the download from the host and from the stored list. An error from the host is ignored if it has no
 * record of the entry.
 */
const remove = (operation: 'cancelItem' | 'deleteItem', entry: PipesEntry): Promise<Outcome> =>
  outcomeOf(async () => {
    try {
      await bridge()[operation](idOf(entry));
    } catch (error) {
      if (await findState(entry)) throw error;
    }
    await removeFromStorage(entry);
  });

/** Returns the state of the host's record, or undefined if the host has no record of the entry. */
export async function findState(entry: PipesEntry): Promise<string | undefined> {
  const records = await getAllStates();
  const state = records.find(({ identifier }) => isSameEntry({ id: identifier }, entry))?.state;
  return state === 'NOT_EXISTS' ? undefined : state;
}

export const getAllStates: OfflineContentModule['getAllStates'] = async () =>
  (await host.OfflineContentModule?.getAllStates()) ?? [];

function bridge(): OfflineContentModule {
  if (!host.OfflineContentModule) throw new Error('This device keeps no downloads');
  return host.OfflineContentModule;
}

const idOf = ({ id = '' }: PipesEntry) => id;

async function outcomeOf(operation: () => Promise<void>): Promise<Outcome> {
  try {
    await operation();
    return undefined;
  } catch (error) {
    pluginLogger.error(error as Error);
    return { error };
  }
}
