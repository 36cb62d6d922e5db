import type { FeedState } from './types';

/** The feed with no more than its first entries; without a limit the feed itself. */
export function limitEntries(state: FeedState, itemLimit: unknown): FeedState {
  const entries = state.data?.entry;
  if (!itemLimit || !entries?.length) return state;
  return { ...state, data: { ...state.data, entry: entries.slice(0, Number(itemLimit) || 0) } };
}
