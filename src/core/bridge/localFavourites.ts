import type { PipesEntry } from '../types/feed';
import { bridgeLogger } from '../utils/logger';
import { subscriber } from '../utils/subscriber';
import { localStorage } from './storage';

type Favourites = readonly PipesEntry[];

const NAMESPACE = 'local_favourites';
const KEY = 'favourites';
export const FAVORITES_CHANGED = 'FAVORITES_CHANGED';

/** Emits `FAVORITES_CHANGED` with the new list after every stored change. */
export const favoritesListener = subscriber();

export const isSameEntry = (one: PipesEntry, other: PipesEntry): boolean =>
  String(one.id) === String(other.id);

/** Changes wait for one another: each reads the stored list and writes it back whole. */
let lastChange: Promise<unknown> = Promise.resolve();

function inTurn<T>(change: () => Promise<T>): Promise<T> {
  const result = lastChange.then(change);
  lastChange = result.catch(() => undefined);
  return result;
}

export const getAllFavorites = (): Promise<Favourites> =>
  reported(async () => {
    const stored = (await localStorage.getItem(KEY, NAMESPACE)) as Favourites | undefined;
    if (stored) return stored;
    await localStorage.setItem(KEY, [], NAMESPACE);
    return [];
  });

export async function isFavorite(entry: PipesEntry): Promise<boolean> {
  return holds(await getAllFavorites(), entry);
}

export const setAsFavorite = (entry: PipesEntry): Promise<Favourites> =>
  inTurn(async () => {
    const favourites = await getAllFavorites();
    if (holds(favourites, entry))
      throw new Error(`entry with id ${entry.id} is already in the favourites list`);
    return store([...favourites, JSON.parse(JSON.stringify(entry))]);
  });

export const removeFromFavorites = (entry: PipesEntry): Promise<Favourites> =>
  inTurn(async () => {
    const favourites = await getAllFavorites();
    if (!holds(favourites, entry)) {
      const error = new Error(`entry with id ${entry.id} is not in the favourites list`);
      bridgeLogger.error(error);
      throw error;
    }
    return store(favourites.filter((known) => !isSameEntry(known, entry)));
  });

export const setAllFavorites = (favourites: Favourites): Promise<Favourites> =>
  inTurn(() => store(favourites));

const holds = (favourites: Favourites, entry: PipesEntry) =>
  favourites.some((known) => isSameEntry(known, entry));

const store = (favourites: Favourites): Promise<Favourites> =>
  reported(async () => {
    await localStorage.setItem(KEY, favourites, NAMESPACE);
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
