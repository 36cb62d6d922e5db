import type { PipesEntry } from '../../core/types/feed';

/** The index makes the key unique, because a feed can contain the same entry twice. */
export const keyOfEntry = ({ id }: Pick<PipesEntry, 'id'>, index: number): string => `${index}-${id}`;

/** Keys that do not change when other entries are added or removed, so that a moved cell keeps the focus. */
export function keysOfEntries(entries: readonly Pick<PipesEntry, 'id'>[]): readonly string[] {
  const counts = new Map<PipesEntry['id'], number>();
  return entries.map((entry) => {
    const count = counts.get(entry.id) ?? 0;
    counts.set(entry.id, count + 1);
    return keyOfEntry(entry, count);
  });
}
