import type { PipesFeed } from '../../../core/types/feed';

/** The feed that a feed of feeds gives the component at a position. */
export function getFeedUrl(feed: PipesFeed | undefined, index: number): string | null {
  const source = feed?.entry?.[index]?.content?.src;
  return source?.includes('fetchData?') ? source : null;
}
