import type { FeedState } from '../types';

/** Whether a component shows as many entries as it may: further pages would bring it nothing. */
export function isFull({ data }: FeedState, itemLimit: unknown): boolean {
  return Boolean(itemLimit) && (data?.entry?.length ?? 0) >= (Number(itemLimit) || 0);
}

/** The feed with no more than its first entries; without a limit the feed itself. */
export function limitEntries(state: FeedState, itemLimit: unknown): FeedState {
  const entries = state.data?.entry;
  if (!itemLimit || !entries?.length) return state;
  return { ...state, data: { ...state.data, entry: entries.slice(0, Number(itemLimit) || 0) } };
}
