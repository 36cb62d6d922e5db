/*
 * Fills a feed URL from the route's entry, the screen and the search query, and then holds on to
 * the result. The memo follows every change of these values, but callers get the URL kept in the
 * ref, so a filled address stays the same while the user types on.
 */
import { useMemo, useRef } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { DataSourceMapping } from '../../core/types/configuration';
import { HANDLEBAR_SEPERATOR } from '../client/constants';
import { getInflatedDataSourceUrl, getSearchContext } from '../inflateUrl';
import { VettoPipesEntryContext } from './VettoPipesEntryContext';
import { VettoPipesScreenContext } from './VettoPipesScreenContext';
import { VettoPipesSearchContext } from './VettoPipesSearchContext';

interface FeedAddress {
  readonly feedUrl: string | null | undefined;
  readonly mapping?: DataSourceMapping | null;
}

/** Fills the URL's placeholders. Once filled, the URL changes only with `feedUrl` and `mapping`. */
export function useInflatedUrl({ feedUrl, mapping }: FeedAddress): string | undefined {
  const { currentRoute } = useNavigation();
  const [entry] = VettoPipesEntryContext.useVettoPipesContext(currentRoute);
  const [screen] = VettoPipesScreenContext.useVettoPipesContext();
  const [query] = VettoPipesSearchContext.useVettoPipesContext();

  const latest = useMemo(() => {
    if (!mapping || !feedUrl) return feedUrl ?? undefined;
    const contexts = { entry, screen, search: getSearchContext(query, mapping) };
    return getInflatedDataSourceUrl({ source: feedUrl, mapping, contexts });
  }, [feedUrl, mapping, entry, screen, query]);

  const kept = useRef({ feedUrl, mapping, url: latest });
  const { current } = kept;
  // The mapping is compared by identity, so a caller that builds a new mapping object at each
  // render loses the kept URL each time.
  if (current.feedUrl !== feedUrl || current.mapping !== mapping || isUnfilled(current.url)) {
    kept.current = { feedUrl, mapping, url: latest };
  }
  // Reads the ref again, because `current` still holds the record from before the replacement.
  return kept.current.url;
}

const isUnfilled = (url: string | undefined) => Boolean(url?.includes(HANDLEBAR_SEPERATOR));
