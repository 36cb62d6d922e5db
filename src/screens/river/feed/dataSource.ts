import type { UIComponentRecord } from '../../../core/types/configuration';
import { reportedPlatform } from '../../../core/utils/platform';
import { getInflatedDataSourceUrl, getSearchContext } from '../../../feeds/inflateUrl';
import type { PipesContexts } from './usePipesContexts';

export const FAVOURITES = 'FAVOURITES';

/** Data types whose `source` can be an id instead of an address, with the query that contains this id. */
const PROVIDER_QUERIES: Readonly<Record<string, (id: string) => string>> = {
  TESSALINE_COLLECTION: (id) => `collectionId=${id}`,
  TESSALINE_CATEGORY: (id) => `categoryId=${id}&platform=${reportedPlatform}`,
};

export interface DataSourceContexts extends PipesContexts {
  readonly navigator: { readonly screenData?: object };
}

export interface DataSource {
  readonly url?: string | null;
  readonly type?: string | null;
}

/** Returns the component's feed: `feedUrl` if the river sets it, otherwise the feed in the record. */
export function chooseDataSource(
  component: UIComponentRecord,
  feedUrl: string | null | undefined,
  contexts: DataSourceContexts,
): DataSource {
  if (feedUrl) return { url: feedUrl };
  const { source, type } = component.data ?? {};
  // the record may still contain the address of another row, whose feed is cached under that address
  if (type === FAVOURITES) return { url: FAVOURITES, type };
  if (!source) return {};

  const query = type ? PROVIDER_QUERIES[type] : undefined;
  if (query && !String(source).includes('://')) {
    return { url: `tessaline://fetchData?type=${type}&${query(source)}`, type };
  }
  return { url: getDatasourceUrl(contexts, component), type };
}

/** Returns the address of a component's feed. A mapping in the component's record fills the placeholders. */
export function getDatasourceUrl(
  { navigator, entryContext, searchContext, screenContext }: DataSourceContexts,
  { data }: UIComponentRecord,
): string | null | undefined {
  const { source, mapping } = data ?? {};
  if (!source || !mapping) return source;
  return getInflatedDataSourceUrl({
    source,
    mapping,
    contexts: {
      entry: entryContext,
      screen: screenContext ?? navigator.screenData,
      search: getSearchContext(searchContext, mapping),
    },
  });
}
