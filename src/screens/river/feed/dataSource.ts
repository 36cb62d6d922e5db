import type { UIComponentRecord } from '../../../core/types/configuration';
import { reportedPlatform } from '../../../core/utils/platform';
import { type DataSourceContexts, getDatasourceUrl } from './prefetch';

export const FAVOURITES = 'FAVOURITES';

/** What a bare id stands for, by data type. */
const PROVIDER_QUERIES: Readonly<Record<string, (id: string) => string>> = {
  TESSALINE_COLLECTION: (id) => `collectionId=${id}`,
  TESSALINE_CATEGORY: (id) => `categoryId=${id}&platform=${reportedPlatform}`,
};

export interface DataSource {
  readonly url?: string | null;
  readonly type?: string | null;
}

/** The feed that a component shows: the river's choice for it, else what its record names. */
export function chooseDataSource(
  component: UIComponentRecord,
  feedUrl: string | null | undefined,
  contexts: DataSourceContexts,
): DataSource {
  if (feedUrl) return { url: feedUrl };
  const { source, type } = component.data ?? {};
  if (type === FAVOURITES) return { url: source || FAVOURITES, type };
  if (!source) return {};

  const query = type ? PROVIDER_QUERIES[type] : undefined;
  if (query && !String(source).includes('://')) {
    return { url: `tessaline://fetchData?type=${type}&${query(source)}`, type };
  }
  return { url: getDatasourceUrl(contexts, component), type };
}
