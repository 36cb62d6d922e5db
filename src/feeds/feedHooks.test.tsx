/*
 * Mounts the feed hooks on a fresh store and checks when they request, keep or drop feeds. The
 * tests change the state through appStore or through browser events, while spies on the client,
 * the request builder or plugin functions stand in for the sources. The recorded calls show what
 * was requested, and the hooks' results show what a row would display meanwhile. Several tests
 * replace a spy's answer halfway, so the order of their steps matters.
 */
import { act, render, renderHook } from '@testing-library/react';
import { Activity, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../app/createVettoStore';
import { merge } from '../core/store/appData';
import { appStore } from '../core/store/appStore';
import { loadAppContext } from '../core/store/context';
import type { DataSourceMapping } from '../core/types/configuration';
import { PipesRequestBuilder } from './client/PipesRequestBuilder';
import type { PipesRequestParams } from './client/requestParams';
import { VettoPipesClient } from './client/VettoPipesClient';
import { useBuildPipesUrl } from './contexts/useBuildPipesUrl';
import { useInflatedUrl } from './contexts/useInflatedUrl';
import { VettoPipesSearchContext } from './contexts/VettoPipesSearchContext';
import { dropFeedsWithStoredKeys } from './dropFeedsWithStoredKeys';
import { vettoPipesRequestComplete } from './feedCache';
import { refreshFeedsOfChangedEndpoints } from './refreshFeedsOfChangedEndpoints';
import { useFeedLoader } from './useFeedLoader';
import { useFeedRefresh } from './useFeedRefresh';

// Fixes the route that useInflatedUrl passes to the entry context, so that the hooks can be
// mounted without real navigation.
vi.mock('../core/navigation/useNavigation', () => ({
  useNavigation: () => ({ currentRoute: '/river/home' }),
}));

let store: ReturnType<typeof createVettoStore>;
/**
 * Reads `store` only when it renders, so this one constant serves all tests although each test
 * gets another store.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <VettoPipesSearchContext.Provider>{children}</VettoPipesSearchContext.Provider>
  </Provider>
);

beforeEach(() => {
  store = createVettoStore();
});
// The spies sit on prototypes and browser objects that the tests share, and one test installs a
// fake clock. Undoing both here also works after a failed expectation, which would skip a cleanup
// at the end of the test.
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('a placeholder is filled when its value arrives, and the filled URL ignores later values', () => {
  // Created outside the rendered callback, so that each render passes the same object. A new
  // mapping would make the hook take the latest URL again, and the last expectation would see
  // 'cats'.
  const mapping: DataSourceMapping = { q: { source: 'search', property: 'q' } };
  const { result } = renderHook(
    () => {
      const [, type] = VettoPipesSearchContext.useVettoPipesContext();
      return { type, url: useInflatedUrl({ feedUrl: '/search?q={{q}}', mapping }) };
    },
    { wrapper },
  );
  expect(result.current.url).toBe('/search?q={{q}}');
  act(() => result.current.type('cat'));
  expect(result.current.url).toBe('/search?q=cat');
  act(() => result.current.type('cats'));
  expect(result.current.url).toBe('/search?q=cat');
});

test('headers built for another URL are not returned, even if they arrive late', async () => {
  // Keeps the resolver of each URL's promise, so that the test decides in which order the headers
  // arrive.
  const answers: Record<string, (params: PipesRequestParams) => void> = {};
  vi.spyOn(PipesRequestBuilder.prototype, 'build').mockImplementation(
    (url) => new Promise((resolve) => (answers[url] = resolve)),
  );
  const headersOf = (url: string) => ({ headers: { Authorization: url } });
  const { result, rerender } = renderHook(useBuildPipesUrl, { wrapper, initialProps: { url: 'a' } });

  await act(async () => answers.a?.(headersOf('a')));
  expect(result.current.requestParams).toEqual(headersOf('a'));
  // The request for 'b' stays open here. The hook must return null meanwhile and not the headers
  // of 'a', which would otherwise go out with a request for 'b'.
  rerender({ url: 'b' });
  expect(result.current.requestParams).toBeNull();
  rerender({ url: 'c' });
  await act(async () => answers.c?.(headersOf('c')));
  // 'b' answers after 'c', although it was asked first. The late answer must not replace the
  // headers of the current URL.
  await act(async () => answers.b?.(headersOf('b')));
  expect(result.current).toMatchObject({ url: 'c', requestParams: headersOf('c') });
});

test('a component renders again only when its own feed changes', () => {
  appStore.dispatch(vettoPipesRequestComplete('mine', { title: 'Mine' }));
  const draw = vi.fn(() => useFeedLoader({ feedUrl: 'mine' }));
  const { result } = renderHook(draw, { wrapper });
  // Counted after mounting, because mounting may itself take more than one render.
  const draws = draw.mock.calls.length;
  const first = result.current;

  act(() => appStore.dispatch(vettoPipesRequestComplete('other', {})));
  // Storing 'other' creates a new cache object but leaves the record object of 'mine' as it was.
  // The hook must depend on that record alone.
  expect(draw).toHaveBeenCalledTimes(draws);
  act(() => appStore.dispatch(vettoPipesRequestComplete('mine', { title: 'Newer' })));
  expect(result.current.data?.title).toBe('Newer');
  // The function stays the same object when the data changes, so effects that depend on it do not
  // run again.
  expect(result.current.reloadData).toBe(first.reloadData);
});

test('a shown feed that was requested with a stored token is cleared and loaded again', async () => {
  const sources = { mine: vi.fn(), all: vi.fn() };
  const plugins = Object.entries(sources).map(([identifier, getDataSource]) => {
    // The title is the number of calls so far, so '1' is the first load and '2' the load after
    // clearing.
    getDataSource.mockImplementation(async () => ({ data: { title: `${getDataSource.mock.calls.length}` } }));
    return { name: identifier, type: 'general', identifier, module: { getDataSource } };
  });
  const keyed = (key: string) => ({ context_obj: [{ key, type: 'header' as const, mapper: null }] });
  appStore.dispatch(merge({ layoutVersion: 'v2' }));
  appStore.dispatch(loadAppContext('plugins')(plugins));
  const endpoints = { 'pipesv2://mine': keyed('login.token'), 'pipesv2://all': keyed('platform') };
  appStore.dispatch(loadAppContext('pipesEndpoints')({ endpoints }));

  const draw = (feedUrl: string) => renderHook(() => useFeedLoader({ feedUrl }), { wrapper }).result;
  const mine = draw('pipesv2://mine');
  const all = draw('pipesv2://all');
  await vi.waitFor(() => expect([mine, all].map(({ current }) => current.data?.title)).toEqual(['1', '1']));
  act(dropFeedsWithStoredKeys);
  // Clearing sets the record's data to null at once, whereas outdating it would keep the entries
  // until the new ones arrive.
  expect(mine.current.data).toBeNull();
  await vi.waitFor(() => expect(mine.current.data?.title).toBe('2'));
  // The endpoint of 'all' asks only for 'platform', which counts as a built-in key, so its feed is
  // not cleared.
  expect(sources.all).toHaveBeenCalledTimes(1);
});

/**
 * Changes the property and sends the matching event, because a browser does both. Await the
 * result, so that requests and renders caused by the event are done before the next expectation.
 */
const setOnline = (isOnline: boolean) => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  return act(async () => dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
};

test('when endpoints are replaced, feeds whose requests change or have failed are requested again, and stay visible', async () => {
  const answer = { code: 200, response: { entry: [{ id: 'film' }] } };
  const refused = new Error('refused');
  const ask = vi.spyOn(VettoPipesClient.prototype, 'get').mockResolvedValue(answer);
  const post = vi.spyOn(VettoPipesClient.prototype, 'post').mockRejectedValue(refused);
  const old = {
    'https://a/same': { method: 'get' },
    'https://a/moved': { method: 'get', mime_type: 'text/plain' },
    'https://a/keyed': {},
    'https://a/gone': {},
    'https://a/posted': { method: 'get' },
    'https://a/late': {},
  };
  appStore.dispatch(merge({ layoutVersion: 'v2' }));
  appStore.dispatch(loadAppContext('pipesEndpoints')({ endpoints: old }));
  ask.mockRejectedValueOnce(refused);
  const urls = ['https://a/new', 'https://a/same', 'https://a/moved', 'https://a/keyed', 'https://a/gone'];
  const byPost = { method: 'post', bodyParams: { age: 3 } };
  const { result, rerender } = renderHook(
    ({ pipesOptions }) => ({
      read: urls.map((feedUrl) => useFeedLoader({ feedUrl })),
      posted: useFeedLoader({ feedUrl: 'https://a/posted', pipesOptions: byPost }),
      changed: useFeedLoader({ feedUrl: 'https://a/late', pipesOptions }),
    }),
    { wrapper, initialProps: { pipesOptions: {} } },
  );
  const asked = () => ask.mock.calls.map(([url]) => url);
  await vi.waitFor(() => expect(asked()).toEqual([...urls, 'https://a/late']));
  await vi.waitFor(() => expect(result.current.posted.error).toBeTruthy());

  // From here on, get requests never finish. The last expectations therefore see feeds whose
  // reload is still running, and must find their old entries.
  ask.mockReset().mockReturnValue(new Promise(() => undefined));
  post.mockReset().mockResolvedValue(answer);
  // 'same' gains only an empty context list, which equals having none, and 'moved' is now found
  // through the template with its old mime type, so neither is requested again. 'keyed' gains a
  // header, and 'gone' falls under the template, which brings a mime type it did not have.
  const endpoints = {
    'https://a/same': { method: 'get', context_obj: [] },
    'https://a/{{id}}': { method: 'get', mime_type: 'text/plain' },
    'https://a/keyed': { context_obj: [{ key: 'login.token', type: 'header', mapper: null }] },
    'https://a/posted': { method: 'get' },
    'https://a/': { method: 'post', mime_type: 'application/json' },
  };
  // 'late' was first loaded with get. Its new request must use the options of the latest render,
  // so it is expected among the post calls below and not among the get calls.
  rerender({ pipesOptions: byPost });
  await act(async () => {
    appStore.dispatch(loadAppContext('pipesEndpoints')({ endpoints }));
    // Needs the old endpoints as an argument, because the store already holds the new ones at this
    // point.
    refreshFeedsOfChangedEndpoints(old);
  });
  expect(asked()).toEqual(['https://a/new', 'https://a/keyed', 'https://a/gone']);
  expect(post.mock.calls).toEqual(
    ['https://a/posted', 'https://a/late'].map((url) => [url, byPost.bodyParams]),
  );
  const { read, posted, changed } = result.current;
  for (const { loading, data } of [...read.slice(1), posted, changed]) {
    expect([loading, data?.entry]).toEqual([false, answer.response.entry]);
  }
});

test('a feed counts as loading until it has arrived, even if the endpoints are replaced meanwhile', async () => {
  const endpoints = (mime_type: string) => ({ endpoints: { 'https://a/': { mime_type } } });
  // The first request never finishes, so the endpoints are replaced while it is under way.
  vi.spyOn(VettoPipesClient.prototype, 'get').mockReturnValue(new Promise(() => undefined));
  appStore.dispatch(merge({ layoutVersion: 'v2' }));
  appStore.dispatch(loadAppContext('pipesEndpoints')(endpoints('text/plain')));
  const draw = vi.fn(() => useFeedLoader({ feedUrl: 'https://a/slow' }));
  renderHook(draw, { wrapper });
  // Must be read before the dispatch below, which overwrites it in the store.
  const old = appStore.get('pipesEndpoints');
  await act(async () => {
    appStore.dispatch(loadAppContext('pipesEndpoints')(endpoints('application/json')));
    refreshFeedsOfChangedEndpoints(old);
  });
  expect(VettoPipesClient.prototype.get).toHaveBeenCalledTimes(2);
  // Looks at every render and not just the last one, since a single render without loading would
  // briefly show a feed that has neither data nor an error.
  for (const { value } of draw.mock.results) expect(value.loading).toBe(true);
});

test('a further page that was refused is requested again when the endpoints are replaced', async () => {
  const answerWith = (id: string, next?: string) => ({ code: 200, response: { entry: [{ id }], next } });
  const ask = vi.spyOn(VettoPipesClient.prototype, 'get').mockResolvedValueOnce(answerWith('first', 'page'));
  appStore.dispatch(merge({ layoutVersion: 'v2' }));
  const { result } = renderHook(() => useFeedLoader({ feedUrl: 'moving' }), { wrapper });
  await vi.waitFor(() => expect(result.current.data?.next).toBe('page'));
  // Refuses only the next request, which is the one for the further page. The first page stays
  // loaded.
  ask.mockRejectedValueOnce(new Error('refused'));
  await act(async () => result.current.loadNext?.());
  expect(ask).toHaveBeenCalledTimes(2);

  ask.mockResolvedValue(answerWith('second'));
  // No endpoints are loaded in this test, so the refusal alone must cause the new request. Three
  // requests in all mean that only the page was repeated, not the start of the feed.
  await act(async () => refreshFeedsOfChangedEndpoints(null));
  expect(result.current.data?.entry).toEqual([{ id: 'first' }, { id: 'second' }]);
  expect(ask).toHaveBeenCalledTimes(3);
});

test('a failed feed is requested again when the network returns or when a new component shows it', async () => {
  const ask = vi.spyOn(VettoPipesClient.prototype, 'get').mockRejectedValue(new Error('no network'));
  appStore.dispatch(merge({ layoutVersion: 'v2' }));
  const draw = vi.fn(() => useFeedLoader({ feedUrl: 'far' }));

  const first = renderHook(draw, { wrapper });
  await vi.waitFor(() => expect(first.result.current.error).toBeTruthy());
  await setOnline(false);
  expect(ask).toHaveBeenCalledTimes(1);
  // Each round may add one request, from 1 to 2 and then to 3. The second online event of a round
  // finds the network already back and must not add another.
  for (const asked of [2, 3]) {
    await setOnline(false);
    await setOnline(true);
    await setOnline(true);
    expect(ask).toHaveBeenCalledTimes(asked);
  }
  first.unmount();

  // Forgets the first component's renders, so that the first result below is the very first render
  // of the second one. It must already count as loading and not show the old error.
  draw.mockClear();
  ask.mockResolvedValue({ code: 200, response: { title: 'Here' } });
  const second = renderHook(draw, { wrapper });
  expect(draw.mock.results[0]?.value.loading).toBe(true);
  await vi.waitFor(() => expect(second.result.current.data?.title).toBe('Here'));
});

test('a failed feed stays marked as failed while a regular refresh requests it', async () => {
  const { result } = renderHook(() => useFeedLoader({ feedUrl: 'https://a/ill' }), { wrapper });
  await vi.waitFor(() => expect(result.current.error).toBeDefined());
  // Not awaited, so the request is still running when the record is checked.
  act(() => result.current.refresh?.());
  // When a feed failed without any data, a start with `keepsError` leaves the record as it is and
  // only adds `isRetried`. Rows therefore do not switch between error and loading at each refresh.
  expect(result.current).toMatchObject({ loading: false, isRetried: true, error: expect.any(Error) });
});

test('when the app returns to the foreground, failed feeds and pages are requested again, once for all their rows', async () => {
  const answer = async (url: string) => ({
    code: 200,
    response: { entry: [{ id: url }], next: url === 'long' ? 'page' : undefined },
  });
  const ask = vi.spyOn(VettoPipesClient.prototype, 'get').mockImplementation(answer);
  appStore.dispatch(merge({ layoutVersion: 'v2' }));
  const pipesOptions = { clearCache: true };
  const draw = (feedUrl: string) => renderHook(() => useFeedLoader({ feedUrl, pipesOptions }), { wrapper });
  // Two rows share the feed 'failing', and therefore its record, so one new request has to serve
  // both.
  const [failing, sameFeed, long] = [draw('failing'), draw('failing'), draw('long')];
  await vi.waitFor(() => expect(long.result.current.data).toBeTruthy());
  ask.mockRejectedValue(new Error('server error'));
  await act(async () => {
    failing.result.current.reloadData?.();
    long.result.current.loadNext?.();
  });
  expect(sameFeed.result.current.error).toBeTruthy();

  const visibility = vi.spyOn(document, 'visibilityState', 'get');
  const leaveAndReturn = () =>
    act(async () => {
      // The page is hidden first, because only a change from hidden to visible is a return.
      for (const state of ['hidden', 'visible'] as const) {
        visibility.mockReturnValue(state);
        document.dispatchEvent(new Event('visibilitychange'));
      }
    });
  // In the first round the requests still fail, so the second round asks for both again. That
  // round gets real answers, which leaves nothing to request in the third.
  for (const requests of [['failing', 'page'], ['failing', 'page'], []]) {
    ask.mockClear();
    await leaveAndReturn();
    // Sorted, because the order of the two requests does not matter.
    expect(ask.mock.calls.map(([url]) => url).sort()).toEqual(requests);
    ask.mockImplementation(answer);
  }
  expect(sameFeed.result.current.error).toBeUndefined();
  expect(long.result.current.data?.entry).toEqual([{ id: 'long' }, { id: 'page' }]);
});

test('a failed feed keeps its further pages until its start is visible, also when the network returns', async () => {
  // The entry's id is the name of the next page, so the last page has an entry without an id.
  // addPage does not take such a page for a repeated one, and the feed grows to 2 entries.
  const answerWith = (next?: string) => ({ code: 200, response: { entry: [{ id: next }], next } });
  const ask = vi.spyOn(VettoPipesClient.prototype, 'get').mockResolvedValue(answerWith('second page'));
  appStore.dispatch(merge({ layoutVersion: 'v2' }));
  const { result } = renderHook(() => useFeedLoader({ feedUrl: 'long' }), { wrapper });
  const showsEntries = (count: number) =>
    vi.waitFor(() => expect(result.current.data?.entry).toHaveLength(count));
  await showsEntries(1);
  ask.mockResolvedValue(answerWith());
  result.current.loadNext?.();
  await showsEntries(2);

  ask.mockRejectedValue(new Error('no network'));
  result.current.onStartSeen?.(true);
  result.current.refresh?.();
  await vi.waitFor(() => expect(result.current.error).toBeTruthy());
  // With the start out of view, a reload would replace the 2 loaded entries with the 1 entry of
  // the first page while the user looks at later ones. The hook must wait, even though the network
  // is back.
  result.current.onStartSeen?.(false);
  ask.mockReset().mockResolvedValue(answerWith());
  await setOnline(false);
  await setOnline(true);
  expect(ask).not.toHaveBeenCalled();
  // Seeing the start again sets off the postponed reload, which leaves 1 entry.
  result.current.onStartSeen?.(true);
  await showsEntries(1);
});

test('a feed that loads anew whenever it is shown stays visible when its screen is shown again, or when another component loads it', async () => {
  const ask = vi
    .spyOn(VettoPipesClient.prototype, 'get')
    .mockResolvedValue({ code: 200, response: { title: 'Here' } });
  appStore.dispatch(merge({ layoutVersion: 'v2' }));
  // With `silentRefresh: false` a reload normally marks the record as loading even if it has data,
  // which is the case that could hide the feed here.
  const pipesOptions = { clearCache: true, silentRefresh: false };
  const states: string[] = [];
  function Row() {
    const { loading, data } = useFeedLoader({ feedUrl: 'fresh', pipesOptions });
    states.push(loading ? 'loading' : String(data?.title));
    return null;
  }
  // A hidden Activity keeps the state of its children but cleans up their effects. Showing it
  // again runs the effects anew, so the feed is requested a second time.
  const screenOf = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <Row />
    </Activity>
  );
  const { rerender } = render(screenOf('visible'), { wrapper });
  await vi.waitFor(() => expect(states.at(-1)).toBe('Here'));
  expect(states).toContain('loading');

  // Empties the array in place, because Row goes on adding to the same one.
  states.length = 0;
  rerender(screenOf('hidden'));
  await act(async () => rerender(screenOf('visible')));
  expect(ask).toHaveBeenCalledTimes(2);
  expect(new Set(states)).toEqual(new Set(['Here']));

  states.length = 0;
  await act(async () => render(<Row />, { wrapper }));
  expect(ask).toHaveBeenCalledTimes(3);
  // Both rows write to the same list, so one 'loading' means that the new row showed it once while
  // the old row kept its feed.
  expect(states.filter((state) => state === 'loading')).toHaveLength(1);
});

// Pairs the rules with the expected interval, where undefined means no refreshing. An interval of
// 2 is raised to 5, a missing one becomes 60, and 0 turns refreshing off. Both settings may also
// be strings, so 'false' must not count as true.
test.each([
  [{ enable_data_refreshing: true, refreshing_interval: 2 }, 5],
  [{ enable_data_refreshing: 'true', refreshing_interval: '30' }, 30],
  [{ enable_data_refreshing: true }, 60],
  [{ enable_data_refreshing: 'false', refreshing_interval: 10 }, undefined],
  [{ enable_data_refreshing: true, refreshing_interval: 0 }, undefined],
])(
  'with the rules %o the feed reloads after %s seconds, and at once when mounted again',
  (rules, seconds) => {
    // Must come before mounting, or the hook would set its timer on the real clock.
    vi.useFakeTimers();
    const reloadData = vi.fn();
    const component = { id: JSON.stringify(rules), component_type: 'list-lm', rules };
    /** Mounts the component, whose feed then starts to load. */
    const mount = () => {
      const initialProps: Parameters<typeof useFeedRefresh>[0] = { reloadData: undefined, component };
      const { rerender, unmount } = renderHook(useFeedRefresh, { initialProps });
      rerender({ reloadData, component });
      return unmount;
    };

    const unmount = mount();
    // Stops one millisecond early, for example at 4999 for 5 seconds, so that the next step hits
    // the exact moment. Cases without refreshing wait 600 seconds instead.
    vi.advanceTimersByTime((seconds ?? 600) * 1000 - 1);
    expect(reloadData).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1);
    expect(reloadData).toHaveBeenCalledTimes(seconds ? 1 : 0);
    unmount();
    mount();
    // The clock has not moved since the second mounting, so the second call comes from mounting
    // itself.
    expect(reloadData).toHaveBeenCalledTimes(seconds ? 2 : 0);
  },
);
