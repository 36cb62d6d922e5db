import type { LoadedFeed } from '../../../feeds/useFeedLoader';
import { RiverError } from './RiverError';
import { RiverFooter } from './RiverFooter';

/** Stands in for a screen whose own feed is still to come, or has failed. */
export function FeedGap({ feed: { url, loading, error } }: { feed: LoadedFeed }) {
  if (loading) return url ? <RiverFooter firstElementLoading flatListHeight="100%" /> : null;
  return error ? <RiverError /> : null;
}
