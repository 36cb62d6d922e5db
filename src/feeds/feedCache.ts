import { isEqual, omitBy } from 'es-toolkit';
import type { Middleware, Reducer } from 'redux';
import { appStore } from '../core/store/appStore';
import { actionCreator, type StoreAction } from '../core/store/context';
import type { StoreState } from '../core/store/types';
import type { FeedCacheRecord, PipesFeed } from '../core/types/feed';
import type { PluginModuleMembers, PluginRecord } from '../core/types/plugin';
import { isEmptyOrNil } from '../core/utils/empty';
import { vettoPipesLogger } from './loggers';

const VETTO_PIPES_REQUEST_START = 'VETTO_PIPES_REQUEST_START';
const VETTO_PIPES_REQUEST_COMPLETE = 'VETTO_PIPES_REQUEST_COMPLETE';
const VETTO_PIPES_NEXT_FEED_REQUEST_COMPLETE = 'VETTO_PIPES_NEXT_FEED_REQUEST_COMPLETE';
const VETTO_PIPES_REQUEST_FAIL = 'VETTO_PIPES_REQUEST_FAIL';
const VETTO_PIPES_OUTDATE = 'VETTO_PIPES_OUTDATE';
const VETTO_PIPES_CLEAR = 'VETTO_PIPES_CLEAR';

type FeedCache = StoreState['vettoPipes'];

interface FeedPayload {
  readonly dataSourceUrl: string;
  readonly data?: PipesFeed;
  readonly furtherPages?: readonly PipesFeed[];
  readonly error?: unknown;
}

interface StartMeta {
  readonly silentRefresh?: boolean;
  readonly keepsError?: boolean;
}

export const vettoPipesRequestStart = (dataSourceUrl: string, meta?: StartMeta) =>
  actionCreator(VETTO_PIPES_REQUEST_START, { dataSourceUrl }, meta);

/** Replaces the feed of a URL. A reload may bring further pages as well. */
export const vettoPipesRequestComplete = (
  dataSourceUrl: string,
  data: PipesFeed,
  meta: unknown = null,
  furtherPages: readonly PipesFeed[] = [],
) => actionCreator(VETTO_PIPES_REQUEST_COMPLETE, { dataSourceUrl, data, furtherPages }, meta);

export const vettoPipesNextFeedRequestComplete = (
  parentFeed: string,
  data: PipesFeed,
  meta: unknown = null,
) => actionCreator(VETTO_PIPES_NEXT_FEED_REQUEST_COMPLETE, { dataSourceUrl: parentFeed, data }, meta);

export const vettoPipesRequestFail = (dataSourceUrl: string, error: unknown, meta: unknown = null) =>
  actionCreator(VETTO_PIPES_REQUEST_FAIL, { dataSourceUrl, error }, meta);

/** Lets the rows that show the feed load it again. They keep its entries until then. */
export const vettoPipesOutdate = (dataSourceUrl: string) =>
  actionCreator(VETTO_PIPES_OUTDATE, { dataSourceUrl });

/** Clears the feed of a URL. Without a URL, or with a URL that is not cached, clears the whole cache. */
export const vettoPipesClear = ({
  dataSourceUrl = null,
  meta = null,
}: {
  dataSourceUrl?: string | null;
  meta?: unknown;
} = {}) => actionCreator(VETTO_PIPES_CLEAR, { dataSourceUrl }, meta);

/** The feed cache, with a record for each URL. A change replaces the record with a new object. */
export const vettoPipes: Reducer<FeedCache> = (cache = {}, given) => {
  const { type, payload, meta } = given as StoreAction;
  const change = Object.hasOwn(CHANGES, type) ? CHANGES[type] : undefined;
  if (!change) return cache;

  const { dataSourceUrl: url } = payload as FeedPayload;
  const old = Object.hasOwn(cache, url) ? cache[url] : undefined;
  if (type === VETTO_PIPES_CLEAR && !old) return {};
  const kept = { url, loading: false, timesCleared: old?.timesCleared };
  return { ...cache, [url]: { ...kept, ...change(old, payload as FeedPayload, meta) } };
};

const CHANGES: Readonly<
  Record<
    string,
    (old: FeedCacheRecord | undefined, payload: FeedPayload, meta: unknown) => Partial<FeedCacheRecord>
  >
> = {
  [VETTO_PIPES_REQUEST_START]: (old, _, meta) =>
    old?.error && !old.data && (meta as StartMeta | undefined)?.keepsError
      ? { ...old, isRetried: true }
      : {
          loading: !old?.data || !meta || (meta as StartMeta).silentRefresh === false,
          data: old?.data ?? null,
        },
  [VETTO_PIPES_REQUEST_COMPLETE]: (old, { data, furtherPages = [] }) => ({
    data: keepUnchanged(old?.data, furtherPages.reduce(addPage, data)),
  }),
  [VETTO_PIPES_NEXT_FEED_REQUEST_COMPLETE]: (old, { data }) => ({
    data: addPage(old?.data, data),
  }),
  [VETTO_PIPES_REQUEST_FAIL]: (old, { error }) => ({ error, data: old?.data ?? null }),
  [VETTO_PIPES_OUTDATE]: (old) => ({ ...old, isOutdated: true }),
  [VETTO_PIPES_CLEAR]: (old) => ({ data: null, timesCleared: (old?.timesCleared ?? 0) + 1 }),
};

/**
 * Adds the entries of a further page. The page's other fields replace the feed's fields only if they are not
 * empty, because many sources describe the feed on its first page alone.
 */
function addPage(given: PipesFeed | null | undefined, page: PipesFeed = {}): PipesFeed {
  const feed = given ?? {};
  const { entry: known = [], loadedPages = [feed] } = feed;
  const { entry: added = [], next } = page;
  const ids = new Set(known.map(({ id }) => id));
  // some sources name an earlier page as the page after the last one, which would repeat the feed without end;
  // sources without real ids give all entries the same one, such as null, and each page would look repeated
  const isRepeated = added.some(({ id }) => id) && added.every(({ id }) => ids.has(id));
  if (isRepeated) return { ...feed, next: undefined };
  return {
    ...feed,
    ...omitBy(page, isEmptyOrNil),
    next,
    entry: [...known, ...added],
    loadedPages: [...loadedPages, page],
  };
}

/** Keeps the old objects of entries that a reload did not change, so that they are not rendered again. */
function keepUnchanged(old: PipesFeed | null | undefined, data: PipesFeed | undefined) {
  if (!old?.entry || !data?.entry) return data;
  const known = new Map(old.entry.map((entry) => [entry.id, entry]));
  const entry = data.entry.map((fresh) => {
    const kept = known.get(fresh.id);
    return kept && isEqual(kept, fresh) ? kept : fresh;
  });
  const feed = { ...data, entry };
  return isEqual(old, feed) ? old : feed;
}

/** @public */
export const vettoPipesSelector = (state: Pick<StoreState, 'vettoPipes'>): FeedCache => state.vettoPipes;

/** Selects the cached record of a URL. */
export const getVettoPipesData =
  (url: string | undefined) =>
  (state: Pick<StoreState, 'vettoPipes'>): FeedCacheRecord | undefined =>
    url && Object.hasOwn(state.vettoPipes, url) ? state.vettoPipes[url] : undefined;

/** Returns the record of a URL as it is now, which may be newer than at the last render. */
export const getCachedRecord = (url: string | undefined): FeedCacheRecord | undefined =>
  getVettoPipesData(url)(appStore.getState());

/** Lets the plugins change a loaded feed before it is cached. Further pages of a feed are not changed. */
export const vettoPipesMiddleware: Middleware<unknown, StoreState> = (store) => (next) => (given) => {
  const action = given as StoreAction;
  if (action.type !== VETTO_PIPES_REQUEST_COMPLETE) return next(action);

  const payload = action.payload as FeedPayload & { data: PipesFeed };
  const data = store.getState().plugins.reduce(decorate, payload.data);
  return next({ ...action, payload: { ...payload, data } });
};

/** If the plugin fails or returns nothing, the feed stays unchanged. */
function decorate(feed: PipesFeed, { identifier, module }: PluginRecord): PipesFeed {
  const plugin = module as PluginModuleMembers | undefined;
  if (typeof plugin?.decorateFeed !== 'function') return feed;
  try {
    return plugin.decorateFeed(feed) || feed;
  } catch (exception) {
    vettoPipesLogger.error({ message: `${identifier} could not decorate a feed`, exception });
    return feed;
  }
}
