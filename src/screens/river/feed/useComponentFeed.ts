/*
 * Gives a row its feed, cut to the item limit, with functions to reload it and to load more. The
 * record, the river's feed address and the contexts determine the address and type; the type and
 * the component's rules then determine the options for useFeedLoader. A feed that the screen
 * supplies itself is used only if the loader has no address. The result is memoised, so that the
 * memoised component in vettoPipesDataConnector can skip renders.
 */
import { noop } from 'es-toolkit';
import { useEffect, useMemo, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useFeedLoader } from '../../../feeds/useFeedLoader';
import { useFeedRefresh } from '../../../feeds/useFeedRefresh';
import type { FeedState, UIComponentProps } from '../types';
import { chooseDataSource, FAVOURITES } from './dataSource';
import { isFull, limitEntries } from './limitEntries';
import { usePipesContexts } from './usePipesContexts';

/** Returns a component's feed, and functions to reload it and to load its next page. */
export function useComponentFeed({
  component,
  componentIndex,
  feedUrl,
  riverId,
  getStaticComponentFeed,
  pullToRefreshRiverItemProps,
}: Omit<UIComponentProps, 'vettoPipesData'>) {
  const { currentRoute, screenData } = useNavigation();
  const { entryContext, searchContext, screenContext } = usePipesContexts(riverId, currentRoute);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the screen's data changes only with the route
  const { url, type } = useMemo(
    () =>
      chooseDataSource(component, feedUrl, {
        navigator: { screenData },
        entryContext,
        searchContext,
        screenContext,
      }),
    [component.data, feedUrl, currentRoute, entryContext, searchContext, screenContext],
  );
  // silentRefresh depends on the rule alone, so favourites set clearCache and still refresh
  // silently. The memo keeps the same options object until the type or the component changes.
  const pipesOptions = useMemo(() => {
    const clearCache = Boolean(component.rules?.clear_cache_on_reload);
    return {
      clearCache: clearCache || type === FAVOURITES,
      loadLocalFavorites: type === FAVOURITES,
      silentRefresh: !clearCache,
      method: component.data?.method ?? 'get',
      bodyParams: component.data?.bodyParams ?? {},
    };
  }, [type, component]);

  // The pull-to-refresh props are spread last, so they would override an address or options of the
  // same name.
  const {
    reloadData,
    refresh,
    loadNext = noop,
    onStartSeen,
    ...loaded
  } = useFeedLoader({
    feedUrl: url,
    pipesOptions,
    ...pullToRefreshRiverItemProps,
  });
  const fromScreen = useStaticFeed({ component, componentIndex, getStaticComponentFeed });
  // fromScreen is undefined if the screen provides no function, and the loader's state is then
  // used even without an address.
  const state: FeedState = fromScreen && !loaded.url ? fromScreen : loaded;

  useFeedRefresh({ reloadData: refresh, component });

  const { loading, data, error, isRetried } = state;
  const itemLimit = component.rules?.item_limit;
  return useMemo(() => {
    // The fields are listed one by one because the loader's rest object is new on each render and
    // would defeat the memo.
    const vettoPipesData = limitEntries({ url: state.url, loading, data, error, isRetried }, itemLimit);
    // With a limit of 10, 6 entries and a next page let paging go on. 12 entries are cut to 10,
    // which counts as full, so loadNextData does nothing.
    const goesOn = data?.next && !isFull(vettoPipesData, itemLimit);
    return { vettoPipesData, reloadData, loadNextData: goesOn ? loadNext : noop, onStartSeen };
  }, [state.url, loading, data, error, isRetried, itemLimit, reloadData, loadNext, onStartSeen]);
}

/** Loads the component's feed with `getStaticComponentFeed`, if the screen provides this function. */
function useStaticFeed({
  component,
  componentIndex,
  getStaticComponentFeed,
}: Pick<UIComponentProps, 'component' | 'componentIndex' | 'getStaticComponentFeed'>) {
  // The row counts as loading until the screen's promise settles. The address, built from the
  // component's id and position, stays in the state, because settle merges only data or an error
  // into it.
  const [state, setState] = useState<FeedState>({
    url: `static://component?id=${component.id}&position=${component.position}`,
    loading: true,
    data: null,
    error: null,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: requests the feed only on mount
  useEffect(() => {
    if (!getStaticComponentFeed) return;
    const settle = (result: FeedState) => setState((known) => ({ ...known, ...result, loading: false }));
    getStaticComponentFeed({ index: componentIndex, component }).then(
      (data) => settle({ data }),
      (error) => settle({ error }),
    );
  }, []);
  // The hooks above must run even without the function, so its absence is reported only here, as
  // undefined.
  return getStaticComponentFeed && state;
}
