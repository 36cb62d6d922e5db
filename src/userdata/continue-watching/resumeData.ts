import { pick } from 'es-toolkit';
import type { PipesEntry, PipesFeed } from '../../core/types/feed';
import { isEmptyOrNil } from '../../core/utils/empty';
import { isTV } from '../../core/utils/platform';
import { isEntryLive, isLiveByManager } from '../../player/core/isLive';
import { CONTINUE_WATCHING } from './manifest';

/** An entry with the place where it was left: `resumeTime`, `progress` and `resumeLastUpdate` in its extensions. */
export type ContinueWatchingItem = PipesEntry;
type Items = readonly ContinueWatchingItem[];

const DEFAULT_MAXIMUM = 5;

export const validateMaxItems = (value: unknown): number =>
  Number(value) > 0 ? Number(value) : DEFAULT_MAXIMUM;

/** Newest first; entries that were never watched keep their order behind. */
export function sortByDate(entries: Items): Items {
  if (!entries.some(lastUpdate)) return entries;
  return entries
    .map((entry) => ({ entry, time: timeOf(entry) }))
    .sort((one, other) => other.time - one.time)
    .map(({ entry }) => entry);
}

/** Earlier versions kept no more than the place on televisions: enough to resume, but nothing to show. */
export const hasContent = ({ id, extensions, ...content }: PipesEntry): boolean => !isEmptyOrNil(content);

/** Gives the feed's entries what is known of them, and moves them to the front. */
export function mergeData(feed: PipesFeed, items: Items): PipesFeed {
  const entries = feed.entry ?? [];
  // each is given to the first entry of its id only
  const left = new Map(isLiveByManager() ? [] : items.map((item) => [item.id, item]));

  const decorated = entries.map((entry) => {
    const stored = left.get(entry.id);
    if (!stored || isEntryLive(entry) || !pairStands(entry, stored)) return entry;
    left.delete(entry.id);
    return mergeExtensions(entry, stored);
  });
  return { ...feed, entry: sortByDate(decorated) };
}

/** Joins the device's list and the server's: of two copies the newer one is taken whole. */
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

/** Two copies of an entry count unless the newer one says that it was watched to the end. */
function pairStands(one: PipesEntry, other: PipesEntry): boolean {
  return !(isOtherNewer(one, other) ? other : one).extensions?.resumeCompleted;
}

const isOtherNewer = (one: PipesEntry, other: PipesEntry) =>
  Boolean(lastUpdate(other)) && (!lastUpdate(one) || timeOf(one) < timeOf(other));

/** Without any time the server's copy counts as the newer one. */
const newerOf = (mine: PipesEntry, theirs: PipesEntry) =>
  isOtherNewer(mine, theirs) || !lastUpdate(mine) ? theirs : mine;

function mergeExtensions(entry: PipesEntry, stored: PipesEntry): PipesEntry {
  const known = isTV() ? pick(stored.extensions ?? {}, RESUME_DATA) : stored.extensions;
  if (!lastUpdate(entry) || isOtherNewer(entry, stored))
    return { ...entry, extensions: { ...entry.extensions, ...known } };
  return lastUpdate(stored) ? { ...entry, extensions: { ...known, ...entry.extensions } } : entry;
}

/** All that feeds on televisions take from a stored copy: what else it holds may have changed since. */
const RESUME_DATA = [CONTINUE_WATCHING, 'resumeLastUpdate', 'resumeTime', 'progress'];

const lastUpdate = (entry: PipesEntry) => entry.extensions?.resumeLastUpdate as string | undefined;

const timeOf = (entry: PipesEntry) => Date.parse(lastUpdate(entry) ?? '') || 0;
