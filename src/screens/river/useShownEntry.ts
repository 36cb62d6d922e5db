import { isEqual } from 'es-toolkit';
import { useState } from 'react';
import type { PipesEntry } from '../../core/types/feed';

interface Shown {
  readonly entries: readonly PipesEntry[] | undefined;
  readonly entry: PipesEntry | undefined;
  readonly index: number;
}

/**
 * For components that show the screen of one entry of their feed, such as tabs. While the feed loads again, for
 * example after a login, the entries stay. The shown entry stays as long as the feed contains it. Otherwise the
 * first entry is shown.
 */
export function useShownEntry(loaded: readonly PipesEntry[] | undefined) {
  const [shown, setShown] = useState<Shown>({ entries: loaded, entry: loaded?.[0], index: 0 });
  if (loaded && loaded !== shown.entries) setShown(findAgain(shown, loaded));

  /** An entry that was chosen before a login may come from an earlier load of the feed. */
  const show = (entry: PipesEntry, index: number) =>
    setShown(({ entries = [] }) => findAgain({ entry, index }, entries));
  return { ...shown, show };
}

function findAgain({ entry, index }: Omit<Shown, 'entries'>, entries: readonly PipesEntry[]): Shown {
  const isInPlace = !entry || entries[index]?.id === entry.id;
  const place = isInPlace ? index : entries.findIndex(({ id }) => id === entry.id);
  const latest = entries[place] ?? entries[0];
  return { entries, entry: isEqual(latest, entry) ? entry : latest, index: Math.max(0, place) };
}
