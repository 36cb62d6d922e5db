import { noop } from 'es-toolkit';
import type { UnknownAction } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import { getAllFavorites } from '../core/bridge/localFavourites';
import { appStore } from '../core/store/appStore';
import type { StoreState } from '../core/store/types';
import type { PipesFeed } from '../core/types/feed';
import type { Logger } from '../core/utils/logger';
import { reportLoaded } from '../host/retries';
import {
  getVettoPipesData,
  vettoPipesClear,
  vettoPipesNextFeedRequestComplete,
  vettoPipesRequestComplete,
  vettoPipesRequestFail,
  vettoPipesRequestStart,
} from './feedCache';
import { namesOf, vettoPipesLogger } from './loggers';
import { selectPipesClient } from './pipesClients';
import { reloadAfterChanges } from './reloadAfterChanges';
import { createError, getParsedResponse, isRefusal, RESPONSES } from './requestErrors';
import { toFeed } from './toFeed';

export interface PipesOptions {
  /** Sends a request even if the feed is cached. */
  readonly clearCache?: boolean;
  readonly meta?: unknown;
  readonly loadLocalFavorites?: boolean;
  /** If false, a cached feed is marked as loading during the request. Its old data stays available. */
  readonly silentRefresh?: boolean;
  /** If true, a failed feed is not marked as loading during the request, but stays marked as failed. */
  readonly keepsError?: boolean;
  /** The URL of the feed to which this page is added. */
  readonly parentFeed?: string | null;
  readonly callback?: (feed: PipesFeed | null | undefined, error?: unknown) => void;
  readonly bodyParams?: object;
  readonly method?: unknown;
}

type PipesDispatch = ThunkDispatch<StoreState, unknown, UnknownAction>;
type LoadAction = ThunkAction<Promise<void>, StoreState, unknown, UnknownAction>;

/** Returns an action that loads a feed into the cache, or undefined without a URL. */
export function loadPipesData(url: string, options?: PipesOptions): LoadAction;
export function loadPipesData(url: string | null | undefined, options?: PipesOptions): LoadAction | undefined;
export function loadPipesData(
  url: string | null | undefined,
  options: PipesOptions = {},
): LoadAction | undefined {
  const { clearCache, loadLocalFavorites, silentRefresh = true, keepsError } = options;
  const { parentFeed, callback = noop } = options;
  const logger = vettoPipesLogger.addSubsystem('request').addContext({
    vettoPipesRequest: {
      dataSourceUrl: url,
      options: { ...options, bodyParams: namesOf(options.bodyParams) },
    },
  });
  logger.log({ message: 'loading pipes data', jsOnly: true });
  if (!url) return undefined;

  return async (dispatch, getState) => {
    const cached = getVettoPipesData(url)(getState());
    if (!clearCache && cached && !cached.error && (cached.data || cached.loading)) {
      callback(cached.data);
      if (parentFeed && cached.data) joinParent(dispatch, getState, url, cached.data, options);
      return;
    }

    logger.log({ message: 'request starts', jsOnly: true });
    dispatch(vettoPipesRequestStart(url, { silentRefresh, keepsError }));
    reloadAfterChanges(url, getState(), loadLocalFavorites, () => {
      appStore.dispatch(loadPipesData(url, { loadLocalFavorites, clearCache: true }));
    });
    if (loadLocalFavorites) return loadFavourites(dispatch, url, options, logger);

    const wasCleared = watchForClearing(getState, url);
    const { feed, error } = await requestFeed(getState(), url, options);
    if (feed) {
      logger.log({ message: 'request completes ', data: feed, jsOnly: true });
      reportLoaded(url);
      callback(feed);
    } else {
      callback(null, error);
      logger.error(getParsedResponse(error));
    }
    if (wasCleared()) {
      // rows request a cleared feed again by themselves, but not a further page
      const isMissed = parentFeed && getVettoPipesData(parentFeed)(getState())?.data?.next === url;
      if (isMissed) dispatch(loadPipesData(url, { parentFeed }));
      return;
    }
    if (!feed) {
      dispatch(vettoPipesRequestFail(url, error, options.meta));
      return;
    }
    if (parentFeed) {
      joinParent(dispatch, getState, url, feed, options);
      return;
    }
    const complete = (furtherPages: readonly PipesFeed[]) =>
      dispatch(vettoPipesRequestComplete(url, feed, options.meta, furtherPages));
    const oldPages = getFurtherPages(getState(), url);
    // a row that shows nothing yet, or that the viewer has pulled, does not wait for the further pages
    const isAwaited = !silentRefresh || options.callback;
    if (isAwaited && feed.next && oldPages.length > 0) complete(oldPages);
    const furtherPages = await reloadFurtherPages(getState, url, feed, wasCleared);
    if (!wasCleared()) complete(furtherPages);
  };
}

/**
 * Returns a function that tells whether the feed was cleared in the meantime, for example by a login. The answer
 * to an earlier request must then be dropped, because it may hold the programmes of the old user.
 */
function watchForClearing(getState: () => StoreState, url: string): () => boolean {
  const countClearings = () => getVettoPipesData(url)(getState())?.timesCleared;
  const before = countClearings();
  return () => countClearings() !== before;
}

function getMethod({ method }: Pick<PipesOptions, 'method'>): 'get' | 'post' {
  return typeof method === 'string' && method.toLowerCase() === 'post' ? 'post' : 'get';
}

/**
 * Requests as many further pages as the cached feed has, so that no entries disappear when it is replaced. If a
 * page fails, this page and the pages after it stay as they were.
 */
async function reloadFurtherPages(
  getState: () => StoreState,
  url: string,
  { next }: PipesFeed,
  wasCleared: () => boolean,
): Promise<readonly PipesFeed[]> {
  const pages: PipesFeed[] = [];
  // the pages are counted each time, because the viewer may load another page in the meantime
  while (next && !wasCleared() && pages.length < countFurtherPages(getState(), url)) {
    const { feed, error } = await requestFeed(getState(), next, {});
    if (!feed) {
      vettoPipesLogger.error(getParsedResponse(error));
      return isRefusal(error) ? pages : [...pages, ...getFurtherPages(getState(), url).slice(pages.length)];
    }
    pages.push(feed);
    next = feed.next;
  }
  return pages;
}

const getFurtherPages = (state: StoreState, url: string): readonly PipesFeed[] =>
  getVettoPipesData(url)(state)?.data?.loadedPages?.slice(1) ?? [];

/** Counts the further pages that a feed has, and the page that is just loading. */
function countFurtherPages(state: StoreState, url: string): number {
  const next = getVettoPipesData(url)(state)?.data?.next;
  const isNextLoading = getVettoPipesData(next)(state)?.loading ?? false;
  return getFurtherPages(state, url).length + Number(isNextLoading);
}

async function requestFeed(
  state: StoreState,
  url: string,
  options: PipesOptions,
): Promise<{ feed?: PipesFeed; error?: unknown }> {
  try {
    const client = selectPipesClient(state);
    const isPost = getMethod(options) === 'post';
    const { response } = await (isPost ? client.post(url, options.bodyParams) : client.get(url));
    // a text is not a feed: a hotel's Wi-Fi may answer every request with its sign-in page
    return response && typeof response === 'object'
      ? { feed: toFeed(response as Record<string, unknown>) }
      : { error: noResponse() };
  } catch (error) {
    // a feed without data and without an error would count as cleared, and be requested again without end
    return { error: error || noResponse() };
  }
}

const noResponse = () => createError(undefined, RESPONSES.noResponse as string);

async function loadFavourites(dispatch: PipesDispatch, url: string, { meta }: PipesOptions, logger: Logger) {
  try {
    const entry = await getAllFavorites();
    const feed = toFeed({ type: { value: 'feed' }, entry, title: 'Favorites', id: url });
    logger.log({ message: 'request completes', data: feed, jsOnly: true });
    dispatch(vettoPipesRequestComplete(url, feed, meta));
  } catch (error) {
    const { message, context } = error as { message?: string; context?: unknown };
    logger.error({ message: message || 'request failed', data: context, exception: error });
    dispatch(vettoPipesRequestFail(url, error, meta));
  }
}

/**
 * Adds a page to its parent feed, unless the parent was reloaded and no longer links to this page. Then
 * clears the page's own record, which only marked the page as loading. If the record stayed, the page could
 * not be loaded again.
 */
function joinParent(
  dispatch: PipesDispatch,
  getState: () => StoreState,
  pageUrl: string,
  page: PipesFeed,
  { parentFeed, meta }: PipesOptions,
) {
  const recordOf = (url: string) => getVettoPipesData(url)(getState());
  if (parentFeed && recordOf(parentFeed)?.data?.next === pageUrl) {
    dispatch(vettoPipesNextFeedRequestComplete(parentFeed, page, meta));
  }
  const mark = recordOf(pageUrl);
  if (mark && !mark.data) dispatch(vettoPipesClear({ dataSourceUrl: pageUrl }));
}
