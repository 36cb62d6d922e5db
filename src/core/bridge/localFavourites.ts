/*
 * Keeps the user's favourite entries in one stored list and tells listeners about each change.
 * Every exported read or change takes a turn on the shared `list`, so a change sees the result of
 * the one before it. Changes end in `store`, which writes first and emits second, and hands the
 * new list back to the caller.
 */
import { host } from '../../host/host';
import type { PipesEntry } from '../types/feed';
import { bridgeLogger } from '../utils/logger';
import { subscriber } from '../utils/subscriber';
import { StoredList } from './StoredList';

type Favourites = readonly PipesEntry[];

const ITEM = ['favourites', 'local_favourites'] as const;
const list = new StoredList(...ITEM);
const FAVORITES_CHANGED = 'FAVORITES_CHANGED';

/** Emits `FAVORITES_CHANGED` with the new list after every change that this tab of the browser has stored. */
export const favoritesListener = subscriber();

/** Calls the listener after every change that another tab of the browser has stored. */
export const onChangeInOtherTab = (listener: () => void): void =>
  host.LocalStorage.watchOtherTabs?.(...ITEM, listener);

/**
 * Ids are compared as text, so 7 and "7" are the same entry. Two entries without an id also count
 * as the same.
 */
export const isSameEntry = (one: PipesEntry, other: PipesEntry): boolean =>
  String(one.id) === String(other.id);

/**
 * Even a plain read needs a turn, because reading a damaged list writes the repaired one back.
 */
export const getAllFavorites = (): Promise<Favourites> => list.inTurn(read);

/** @public */
export async function isFavorite(entry: PipesEntry): Promise<boolean> {
  return holds(await getAllFavorites(), entry);
}

export const setAsFavorite = (entry: PipesEntry): Promise<Favourites> =>
  list.inTurn(async () => {
    const favourites = await read();
    // Checked within the turn: two simultaneous calls for one entry cannot both find it absent, so
    // the second one rejects.
    if (holds(favourites, entry))
      throw new Error(`entry with id ${entry.id} is already in the favourites list`);
    // The JSON round trip makes the emitted entry equal to what is stored, and detaches it from
    // the caller's object.
    return store([...favourites, JSON.parse(JSON.stringify(entry))]);
  });

export const removeFromFavorites = (entry: PipesEntry): Promise<Favourites> =>
  list.inTurn(async () => {
    const favourites = await read();
    if (!holds(favourites, entry)) {
      const error = new Error(`entry with id ${entry.id} is not in the favourites list`);
      // Logged here because `reported` wraps only the reading and the storing, not this check.
      bridgeLogger.error(error);
      throw error;
    }
    return store(favourites.filter((known) => !isSameEntry(known, entry)));
  });

/**
 * Replaces the whole list without reading it. Duplicates are not filtered out.
 */
export const setAllFavorites = (favourites: Favourites): Promise<Favourites> =>
  list.inTurn(() => store(favourites));

const holds = (favourites: Favourites, entry: PipesEntry) =>
  favourites.some((known) => isSameEntry(known, entry));

const read = () => reported(() => list.read());

/**
 * Call it only within a turn. If the write fails, nothing is emitted.
 */
const store = (favourites: Favourites): Promise<Favourites> =>
  reported(async () => {
    await list.write(favourites);
    favoritesListener.invokeHandler(FAVORITES_CHANGED, favourites);
    return favourites;
  });

async function reported<T>(operation: () => Promise<T>): Promise<T> {
  try {
    return await operation();
  } catch (error) {
    bridgeLogger.error(error as Error);
    throw error;
  }
}
