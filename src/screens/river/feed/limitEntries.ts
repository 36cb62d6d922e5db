import type { FeedState } from '../types';

/** Returns true if a component already shows its maximum number of entries and needs no further pages. */
export function isFull({ data }: FeedState, itemLimit: unknown): boolean {
  return Boolean(itemLimit) && (data?.entry?.length ?? 0) >= (Number(itemLimit) || 0);
}

/** Keeps only the first `itemLimit` entries of a feed. Without a limit, returns the feed unchanged. */
export function limitEntries(state: FeedState, itemLimit: unknown): FeedState {
  const entries = state.data?.entry;
  if (!itemLimit || !entries?.length) return state;
  return { ...state, data: { ...state.data, entry: entries.slice(0, Number(itemLimit) || 0) } };
}
