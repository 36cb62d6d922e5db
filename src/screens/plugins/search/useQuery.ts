import { VettoPipesSearchContext } from '../../../feeds/contexts/VettoPipesSearchContext';

/** The text typed on the search screen around. */
export function useQuery() {
  const [query = '', setQuery] = VettoPipesSearchContext.useVettoPipesContext();
  return { query, setQuery };
}
