import { useEffect, useState } from 'react';
import type { PipesEntry } from '../../../core/types/feed';
import type { ActionContextValue, EntryState } from '../../../core/types/plugin';

type Release = (() => void) | undefined;
type Follow = (
  action: ActionContextValue | undefined,
  entry: PipesEntry | undefined,
  show: (state: EntryState) => void,
) => Release;

/** The plugin's state for the entry of the first draw, followed for as long as the component stands. */
export function useEntryState(
  action: ActionContextValue | undefined,
  entry: PipesEntry | undefined,
  follow: Follow,
) {
  const [state, setState] = useState(() => (entry ? action?.initialEntryState?.(entry) : undefined));
  // biome-ignore lint/correctness/useExhaustiveDependencies: subscribes once
  useEffect(() => follow(action, entry, setState), []);
  return [state, setState] as const;
}

export const followEntry: Follow = (action, entry, show) =>
  entry?.id === undefined ? undefined : action?.addListener?.(entry.id, show);

/** Hears of every entry's changes and picks its own. */
export const followAllEntries: Follow = (action, entry, show) =>
  action?.addListeners?.((change) => {
    if (change.entry.id === entry?.id) show(change.entryState);
  });
