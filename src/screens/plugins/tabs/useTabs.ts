import type { RiverRecord } from '../../../core/types/configuration';
import type { PipesEntry } from '../../../core/types/feed';
import { useFeedLoader } from '../../../feeds/useFeedLoader';
import { useShownEntry } from '../../river/useShownEntry';

/** Returns the entries of the screen's feed as tabs. Without tabs, or after the feed has failed, none is open. */
export function useTabs({ data, content }: RiverRecord & { readonly content?: PipesEntry['content'] }) {
  const feed = useFeedLoader({ feedUrl: data?.source || content?.src, mapping: data?.mapping });
  const { entries: tabs = [], entry, show } = useShownEntry(feed.data?.entry);
  const hasFailed = Boolean(feed.error) && !feed.data;
  return { feed, tabs, activeTab: hasFailed ? undefined : entry, openTab: show };
}
