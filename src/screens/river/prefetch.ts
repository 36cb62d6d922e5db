import { chunk } from 'es-toolkit';
import type { Dispatch } from 'redux';
import type { UIComponentRecord } from '../../core/types/configuration';
import { HANDLEBAR_SEPERATOR } from '../../feeds/client/constants';
import { getInflatedDataSourceUrl, getSearchContext } from '../../feeds/inflateUrl';
import { loadPipesData } from '../../feeds/loadPipesData';
import type { PipesContexts } from './usePipesContexts';

/** How many feeds load together. */
export const DATASOURCE_CHUNKS = 10;

export interface DataSourceContexts extends PipesContexts {
  readonly navigator: { readonly screenData?: object };
}

/** A component's feed address, its placeholders filled where the record maps them. */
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

/** The addresses to load ahead of the components, in the order of the screen. */
export function prefetchPlan(
  components: readonly UIComponentRecord[],
  contexts: DataSourceContexts,
): readonly string[][] {
  const urls = components.filter(canBePrefetched).map((component) => getDatasourceUrl(contexts, component));
  return chunk(urls, DATASOURCE_CHUNKS).map((group) => group.filter(isFilled));
}

/** One chunk after the other; a failing feed holds nothing up. */
export async function loadDatasources(chunks: readonly string[][], dispatch: Dispatch): Promise<void> {
  for (const urls of chunks) {
    await Promise.allSettled(urls.map((url) => dispatch(loadPipesData(url) as never)));
  }
}

/** A search has no address yet while nothing is typed. */
const isFilled = (url: string | null | undefined): url is string =>
  Boolean(url) && !url?.includes(HANDLEBAR_SEPERATOR);

/** A "post" answer depends on its body, which the cache's key leaves out. */
const canBePrefetched = ({ rules, data }: UIComponentRecord): boolean =>
  rules?.clear_cache_on_reload !== true && data?.method?.toLowerCase() !== 'post';
