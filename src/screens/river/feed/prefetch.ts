import { chunk } from 'es-toolkit';
import type { Dispatch } from 'redux';
import { appStore } from '../../../core/store/appStore';
import type { RiverRecord, UIComponentRecord } from '../../../core/types/configuration';
import type { PipesEntry } from '../../../core/types/feed';
import { within } from '../../../core/utils/within';
import { HANDLEBAR_SEPERATOR } from '../../../feeds/client/constants';
import { getVettoPipesData } from '../../../feeds/feedCache';
import { getInflatedDataSourceUrl, getSearchContext } from '../../../feeds/inflateUrl';
import { loadPipesData } from '../../../feeds/loadPipesData';
import type { PipesContexts } from './usePipesContexts';

/** How many feeds load together. */
const DATASOURCE_CHUNKS = 10;

/** After a tap, longer waits would show. */
const LONGEST_WAIT = 100;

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

/**
 * Asks for the feeds of a screen that is about to open, for its first drawing to hold what comes at once. Without
 * the entry that opens it, only for those whose addresses need none. Completes when the screen should wait no longer;
 * nothing when it needn't wait at all.
 */
export function prefetchScreen(
  river: RiverRecord,
  { entry, longestWait = LONGEST_WAIT }: { entry?: PipesEntry; longestWait?: number } = {},
): Promise<void> | undefined {
  const components = river.ui_components ?? [];
  const known = entry ? components : components.filter(({ data }) => !data?.mapping);
  const contexts = { navigator: {}, entryContext: entry, searchContext: undefined, screenContext: river };
  const plan = prefetchPlan(known, contexts);
  const isNew = plan.flat().some((url) => !getVettoPipesData(url)(appStore.getState()));
  return isNew ? within(longestWait, loadDatasources(plan, appStore.dispatch)) : undefined;
}

/** A search has no address yet while nothing is typed. */
const isFilled = (url: string | null | undefined): url is string =>
  Boolean(url) && !url?.includes(HANDLEBAR_SEPERATOR);

/** A "post" answer depends on its body, which the cache's key leaves out. */
const canBePrefetched = ({ rules, data }: UIComponentRecord): boolean =>
  rules?.clear_cache_on_reload !== true && data?.method?.toLowerCase() !== 'post';
