import { pick } from 'es-toolkit';
import type { PipesEntry, PipesFeed } from '../../core/types/feed';
import { isEmptyOrNil } from '../../core/utils/empty';
import { isTV } from '../../core/utils/platform';
import { isEntryLive, isLiveByManager } from '../../player/core/isLive';
import { CONTINUE_WATCHING } from './manifest';

/**
 * An entry with the position where the viewer stopped: `resumeTime`, `progress` and `resumeLastUpdate` in its
 * extensions.
 */
export type ContinueWatchingItem = PipesEntry;
type Items = readonly ContinueWatchingItem[];

const DEFAULT_MAXIMUM = 5;

export const validateMaxItems = (value: unknown): number =>
  Number(value) > 0 ? Number(value) : DEFAULT_MAXIMUM;

/** Sorts entries by the date they were watched, newest first. Unwatched entries follow in their old order. */
export function sortByDate(entries: Items): Items {
  if (!entries.some(lastUpdate)) return entries;
  return entries
    .map((entry) => ({ entry, time: timeOf(entry) }))
    .sort((one, other) => other.time - one.time)
    .map(({ entry }) => entry);
}

/** Whether an item can be shown. On televisions, earlier versions stored only the id and the position. */
export const hasContent = ({ id, extensions, ...content }: PipesEntry): boolean => !isEmptyOrNil(content);

/** Adds the saved positions to the feed's entries, and moves the watched entries to the front. */
export function mergeData(feed: PipesFeed, items: Items): PipesFeed {
  const entries = feed.entry ?? [];
  // if the feed contains an id twice, only the first entry gets the position
  const left = new Map(isLiveByManager() ? [] : items.map((item) => [item.id, item]));

  const decorated = entries.map((entry) => {
    const stored = left.get(entry.id);
    if (!stored || isEntryLive(entry) || !pairStands(entry, stored)) return entry;
    left.delete(entry.id);
    return mergeExtensions(entry, stored);
  });
  return { ...feed, entry: sortByDate(decorated) };
}

/** Merges the device's list and the server's list. Of two copies of an entry, the newer one is kept. */
export function mergeLocalAndRemoteEntries(local: Items, remote: Items): Items {
  const pending = [...remote];
  const kept = local.flatMap((mine) => {
    const index = pending.findIndex(({ id }) => id === mine.id);
    const theirs = pending[index];
    if (!theirs) return [mine];
    if (!pairStands(mine, theirs)) return [];
    pending.splice(index, 1);
    return [newerOf(mine, theirs)];
  });
  return removeCompletedItems([...kept, ...pending]);
}

const removeCompletedItems = (items: Items): Items =>
  items.filter(({ extensions }) => !extensions?.resumeCompleted);

/** Returns false if the newer of two copies says that the entry was watched to the end. */
function pairStands(one: PipesEntry, other: PipesEntry): boolean {
  return !(isOtherNewer(one, other) ? other : one).extensions?.resumeCompleted;
}

const isOtherNewer = (one: PipesEntry, other: PipesEntry) =>
  Boolean(lastUpdate(other)) && (!lastUpdate(one) || timeOf(one) < timeOf(other));

/** If neither copy has a date, the server's copy is used. */
const newerOf = (mine: PipesEntry, theirs: PipesEntry) =>
  isOtherNewer(mine, theirs) || !lastUpdate(mine) ? theirs : mine;

function mergeExtensions(entry: PipesEntry, stored: PipesEntry): PipesEntry {
  const known = isTV() ? pick(stored.extensions ?? {}, RESUME_DATA) : stored.extensions;
  if (!lastUpdate(entry) || isOtherNewer(entry, stored))
    return { ...entry, extensions: { ...entry.extensions, ...known } };
  return lastUpdate(stored) ? { ...entry, extensions: { ...known, ...entry.extensions } } : entry;
}

/** The extensions that televisions take from a stored copy. Its other extensions may be out of date. */
const RESUME_DATA = [CONTINUE_WATCHING, 'resumeLastUpdate', 'resumeTime', 'progress'];

const lastUpdate = (entry: PipesEntry) => entry.extensions?.resumeLastUpdate as string | undefined;

const timeOf = (entry: PipesEntry) => Date.parse(lastUpdate(entry) ?? '') || 0;
