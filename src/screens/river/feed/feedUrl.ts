import type { PipesFeed } from '../../../core/types/feed';

/** In a feed of feeds, the entry at a component's position holds the address of the component's feed. */
export function getFeedUrl(feed: PipesFeed | undefined, index: number): string | null {
  const source = feed?.entry?.[index]?.content?.src;
  return source?.includes('fetchData?') ? source : null;
}
