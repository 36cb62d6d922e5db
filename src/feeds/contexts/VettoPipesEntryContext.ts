import { chunk, isEqual, omit } from 'es-toolkit';
import { useCallback } from 'react';
import { v4 as uuid } from 'uuid';
import type { PipesEntry } from '../../core/types/feed';
import { randomBytes } from '../../host/device/random';
import { createVettoPipesContext } from './createVettoPipesContext';

interface PipesEntryContextRecord {
  readonly route: string;
  readonly id: string;
  /** The selected entry. Its `parent` is the entry that opened the screen where it was selected. */
  readonly data: StoredEntry;
  readonly parentId?: string;
}

type StoredEntry = PipesEntry & { readonly entry?: readonly PipesEntry[]; readonly parent?: StoredEntry };
type EntryMap = Readonly<Record<string, PipesEntryContextRecord>>;

/**
 * Stores the last selected entry of each route. With a screen's route, the hook returns the entry that opened
 * this screen.
 */
export const VettoPipesEntryContext = createVettoPipesContext<
  EntryMap,
  StoredEntry | undefined,
  PipesEntry,
  [route: string, byParentId?: boolean]
>(undefined, { selector, prepareContext: storeEntry });

/** Returns a function that selects an entry on a route, for a caller that does not know the route yet. */
export function useSelectEntry(): (entry: PipesEntry, route: string) => void {
  const { setContext } = VettoPipesEntryContext.useSource().get();
  return useCallback(
    (entry, route) => setContext((entries) => storeEntry(entry, entries, route)),
    [setContext],
  );
}

function selector(
  entries: EntryMap | undefined,
  route: string,
  byParentId?: boolean,
): StoredEntry | undefined {
  return findParent(entries, route, byParentId)?.data;
}

/**
 * Returns the record of the parent route. With `byParentId`, returns instead an entry that was selected below
 * that record, if there is one.
 */
function findParent(
  entries: EntryMap | undefined,
  route: string,
  byParentId = false,
): PipesEntryContextRecord | null {
  const parent = entries?.[parentRoute(route)] ?? null;
  const child = byParentId && Object.values(entries ?? {}).find(({ parentId }) => parentId === parent?.id);
  return child || parent;
}

/** Removes the last screen from a route. A route consists of a type and an id for each screen. */
const parentRoute = (route: string): string =>
  `/${chunk(route.split('/').slice(1), 2).slice(0, -1).flat().join('/')}`;

function storeEntry(
  entry: PipesEntry,
  entries: EntryMap | undefined,
  route: string,
  byParentId?: boolean,
): EntryMap {
  return { ...entries, [route]: toRecord(entry, entries, route, byParentId) };
}

export function toRecord(
  entry: PipesEntry,
  entries: EntryMap | undefined,
  route: string,
  byParentId?: boolean,
): PipesEntryContextRecord {
  const parent = findParent(entries, route, byParentId);
  const record = { route, id: uuid({ random: randomBytes() }), data: entry };
  if (!parent) return record;

  // if the entry comes from its parent's list of entries, the parent is stored without the list
  const isFromParent = parent.data.entry?.includes(entry) || isEqual(entry, parent.data);
  const parentData = isFromParent ? omit(parent.data, ['entry']) : parent.data;
  return { ...record, data: { ...record.data, parent: parentData as StoredEntry }, parentId: parent.id };
}
