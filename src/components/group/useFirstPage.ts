import { useState } from 'react';
import type { PipesFeed } from '../../core/types/feed';

/** Returns the feed as it was when it last loaded, without the pages that were added to it since. */
export function useFirstPage(feed: PipesFeed): PipesFeed {
  const [{ latest, firstPage }, setKnown] = useState({ latest: feed, firstPage: feed });
  if (latest !== feed) setKnown({ latest: feed, firstPage: isContinued(latest, feed) ? firstPage : feed });
  return firstPage;
}

/** Returns false if the feed was loaded again with another number of entries. */
function isContinued(old: PipesFeed, feed: PipesFeed): boolean {
  const count = old.entry?.length ?? 0;
  // a reload keeps the address of the next page, while a further page replaces it
  if (old.next === feed.next) return count === (feed.entry?.length ?? 0);
  return Boolean(old.next) && old.entry?.[count - 1] === feed.entry?.[count - 1];
}
