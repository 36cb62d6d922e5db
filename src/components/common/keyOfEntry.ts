import type { PipesEntry } from '../../core/types/feed';

/** Feeds may hold an entry twice. */
export const keyOfEntry = ({ id }: Pick<PipesEntry, 'id'>, index: number): string => `${index}-${id}`;

/** Keys that stay the same when entries before them come or go, so that a moved cell keeps its focus. */
export function keysOfEntries(entries: readonly Pick<PipesEntry, 'id'>[]): readonly string[] {
  const counts = new Map<PipesEntry['id'], number>();
  return entries.map((entry) => {
    const count = counts.get(entry.id) ?? 0;
    counts.set(entry.id, count + 1);
    return keyOfEntry(entry, count);
  });
}
