import { chunk, isEqual, omit } from 'es-toolkit';
import { v4 as uuid } from 'uuid';
import type { PipesEntry } from '../../core/types/feed';
import { randomBytes } from '../../host/device/random';
import { createVettoPipesContext } from './createVettoPipesContext';

interface PipesEntryContextRecord {
  readonly route: string;
  readonly id: string;
  /** The entry; its `parent` is the one that opened the screen where it was selected. */
  readonly data: StoredEntry;
  readonly parentId?: string;
}

type StoredEntry = PipesEntry & { readonly entry?: readonly PipesEntry[]; readonly parent?: StoredEntry };
type EntryMap = Readonly<Record<string, PipesEntryContextRecord>>;

/** The entry last selected on each route. Read with a screen's own route, it gives the entry that opened the screen. */
export const VettoPipesEntryContext = createVettoPipesContext<
  EntryMap,
  StoredEntry | undefined,
  PipesEntry,
  [route: string, byParentId?: boolean]
>(undefined, { selector, prepareContext: storeEntry });

/** Selects an entry on a route that is known only by then. */
export function useSelectEntry(): (entry: PipesEntry, route: string) => void {
  const { setContext } = VettoPipesEntryContext.useSource().get();
  return (entry, route) => setContext((entries) => storeEntry(entry, entries, route));
}

function selector(
  entries: EntryMap | undefined,
  route: string,
  byParentId?: boolean,
): StoredEntry | undefined {
  return findParent(entries, route, byParentId)?.data;
}

/** The record of the parent route. `byParentId` prefers an entry that was selected below that record. */
function findParent(
  entries: EntryMap | undefined,
  route: string,
  byParentId = false,
): PipesEntryContextRecord | null {
  const parent = entries?.[parentRoute(route)] ?? null;
  const child = byParentId && Object.values(entries ?? {}).find(({ parentId }) => parentId === parent?.id);
  return child || parent;
}

/** Routes are pairs of screen type and id. */
const parentRoute = (route: string): string =>
  `/${chunk(route.split('/').slice(1), 2).slice(0, -1).flat().join('/')}`;

export function storeEntry(
  entry: PipesEntry,
  entries: EntryMap | undefined,
  route: string,
  byParentId?: boolean,
): EntryMap {
  const parent = findParent(entries, route, byParentId);
  const record = { route, id: uuid({ random: randomBytes() }), data: entry };
  if (!parent) return { ...entries, [route]: record };

  // a feed that holds the entry itself needn't travel along with all its entries
  const isFromParent = parent.data.entry?.includes(entry) || isEqual(entry, parent.data);
  const parentData = isFromParent ? omit(parent.data, ['entry']) : parent.data;
  return {
    ...entries,
    [route]: { ...record, data: { ...record.data, parent: parentData as StoredEntry }, parentId: parent.id },
  };
}
