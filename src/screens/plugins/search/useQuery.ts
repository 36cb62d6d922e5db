import { noop } from 'es-toolkit';
import { useDeferredValue, useMemo } from 'react';
import { getPlatform } from '../../../core/utils/platform';
import { VettoPipesSearchContext } from '../../../feeds/contexts/VettoPipesSearchContext';
import { sanitizeQuery } from './sanitizeQuery';

/** The text typed on the search screen around. */
export function useQuery() {
  const [query = '', setQuery] = VettoPipesSearchContext.useVettoPipesContext();
  if (getPlatform() !== 'tvos') return { query, setQuery };
  return { query, setQuery: (text: string) => setQuery(sanitizeQuery(text)) };
}

/** The text that the results are found by, and the context that tells them: typing never waits for what is below. */
export function useSearched(query: string) {
  const searched = useDeferredValue(query);
  const search = useMemo(() => ({ context: searched, setContext: noop }), [searched]);
  return { searched, search };
}
