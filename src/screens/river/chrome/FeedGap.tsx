import type { LoadedFeed } from '../../../feeds/useFeedLoader';
import { RiverError } from './RiverError';
import { RiverFooter } from './RiverFooter';

/** Shown instead of a screen's content while the screen's own feed loads, or after this feed has failed. */
export function FeedGap({ feed: { url, loading, error } }: { feed: LoadedFeed }) {
  if (loading) return url ? <RiverFooter firstElementLoading flatListHeight="100%" /> : null;
  return error ? <RiverError /> : null;
}
