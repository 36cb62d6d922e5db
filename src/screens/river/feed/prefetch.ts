import { chunk } from 'es-toolkit';
import type { Dispatch } from 'redux';
import { appStore } from '../../../core/store/appStore';
import type { RiverRecord, UIComponentRecord } from '../../../core/types/configuration';
import type { PipesEntry } from '../../../core/types/feed';
import { within } from '../../../core/utils/within';
import { HANDLEBAR_SEPERATOR } from '../../../feeds/client/constants';
import { getCachedRecord } from '../../../feeds/feedCache';
import { loadPipesData } from '../../../feeds/loadPipesData';
import { type DataSourceContexts, FAVOURITES, getDatasourceUrl } from './dataSource';

/** The number of feeds that load at the same time. */
const DATASOURCE_CHUNKS = 10;

/** In milliseconds. After a tap, the user would notice a longer wait. */
const LONGEST_WAIT = 100;

/** Returns the feeds that can load before the components request them, in groups that load together. */
export function prefetchPlan(
  components: readonly UIComponentRecord[],
  contexts: DataSourceContexts,
): readonly string[][] {
  const urls = components.filter(canBePrefetched).map((component) => getDatasourceUrl(contexts, component));
  return chunk(urls, DATASOURCE_CHUNKS).map((group) => group.filter(isFilled));
}

/** Loads one group of feeds after another. A feed that fails does not stop the next groups. */
export async function loadDatasources(chunks: readonly string[][], dispatch: Dispatch): Promise<void> {
  for (const urls of chunks) {
    await Promise.allSettled(urls.map((url) => dispatch(loadPipesData(url) as never)));
  }
}

/**
 * Loads the feeds of a screen that is about to open, so that its first render can already show them. Without
 * `entry`, it loads only feeds whose address has no placeholders. The promise resolves when the feeds have
 * loaded, or after `longestWait`. Returns undefined if all feeds have been requested before.
 */
export function prefetchScreen(
  river: RiverRecord,
  { entry, longestWait = LONGEST_WAIT }: { entry?: PipesEntry; longestWait?: number } = {},
): Promise<void> | undefined {
  const components = river.ui_components ?? [];
  const known = entry ? components : components.filter(({ data }) => !data?.mapping);
  const contexts = { navigator: {}, entryContext: entry, searchContext: undefined, screenContext: river };
  const plan = prefetchPlan(known, contexts);
  const isNew = plan.flat().some((url) => !getCachedRecord(url));
  return isNew ? within(longestWait, loadDatasources(plan, appStore.dispatch)) : undefined;
}

/** An address with an unfilled placeholder cannot load yet, such as a search before anything is typed. */
const isFilled = (url: string | null | undefined): url is string =>
  Boolean(url) && !url?.includes(HANDLEBAR_SEPERATOR);

/**
 * The response to a POST request depends on the request's body, but the cache looks only at the address. A row
 * of favourites shows the device's list, not the feed at the address in its record.
 */
const canBePrefetched = ({ rules, data }: UIComponentRecord): boolean =>
  rules?.clear_cache_on_reload !== true &&
  data?.method?.toLowerCase() !== 'post' &&
  data?.type !== FAVOURITES;
