import { noop } from 'es-toolkit';
import { useDeferredValue, useMemo } from 'react';
import { getPlatform } from '../../../core/utils/platform';
import { VettoPipesSearchContext } from '../../../feeds/contexts/VettoPipesSearchContext';
import { sanitizeQuery } from './sanitizeQuery';

/** Returns the text in the search field, and the function that changes it. */
export function useQuery() {
  const [query = '', setQuery] = VettoPipesSearchContext.useVettoPipesContext();
  if (getPlatform() !== 'tvos') return { query, setQuery };
  return { query, setQuery: (text: string) => setQuery(sanitizeQuery(text)) };
}

/**
 * Returns the query for the results, and the search context that passes it to them. This query may lag behind
 * the typed text, so that typing never waits until the results have rendered.
 */
export function useSearched(query: string) {
  const searched = useDeferredValue(query);
  const search = useMemo(() => ({ context: searched, setContext: noop }), [searched]);
  return { searched, search };
}
