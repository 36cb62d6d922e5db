import { useState } from 'react';
import type { RiverRecord } from '../../../core/types/configuration';
import type { PipesEntry } from '../../../core/types/feed';
import { useFeedLoader } from '../../../feeds/useFeedLoader';

/** Returns the entries of the screen's feed as tabs. Whenever the entries change, the first tab opens. */
export function useTabs({ data, content }: RiverRecord & { readonly content?: PipesEntry['content'] }) {
  const feed = useFeedLoader({ feedUrl: data?.source || content?.src, mapping: data?.mapping });
  const tabs = feed.data?.entry;
  const [known, setKnown] = useState(tabs);
  const [activeTab, setActiveTab] = useState(tabs?.[0]);

  if (tabs !== known) {
    setKnown(tabs);
    setActiveTab(tabs?.[0]);
  }
  return { feed, tabs: tabs ?? [], activeTab, setActiveTab };
}
