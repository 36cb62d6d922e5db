/*
 * Drives loadPipesData through the store and the plugin list, with getDataSource as the mocked end
 * of the request. Before each test the store is created anew with one endpoint and four plugins,
 * so the tests read records that the decorators have changed. A test queues its answers ahead of
 * the requests, because the mock gives them out in the order of its calls. Tests about timing hold
 * a promise open instead, and clear, reload or extend the feed while that request waits.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../app/createVettoStore';
import { merge } from '../core/store/appData';
import { appStore } from '../core/store/appStore';
import { loadAppContext } from '../core/store/context';
import type { PipesFeed } from '../core/types/feed';
import { getVettoPipesData, vettoPipesClear } from './feedCache';
import { loadPipesData, type PipesOptions } from './loadPipesData';

const FIRST = 'pipesv2://source';
/**
 * SECOND has no endpoint of its own, but its requests succeed, so these tests also need the
 * endpoint lookup to accept FIRST's entry for a URL with a query.
 */
const SECOND = 'pipesv2://source?page=2';
const getDataSource = vi.fn();

const load = (url: string, options?: PipesOptions) => appStore.dispatch(loadPipesData(url, options));
const recordOf = (url: string) => getVettoPipesData(url)(appStore.getState());
/**
 * Each character becomes one entry: feed('ab') has the entries "a" and "b", and idsOf joins them
 * to "ab" again.
 */
const feed = (ids: string, next?: string): PipesFeed => ({ entry: [...ids].map((id) => ({ id })), next });
const idsOf = (url: string) =>
  recordOf(url)
    ?.data?.entry?.map(({ id }) => id)
    .join('');
const answer = (data: unknown) => getDataSource.mockResolvedValueOnce({ data, status: 200 });

beforeEach(() => {
  getDataSource.mockReset();
  createVettoStore();
  appStore.dispatch(merge({ layoutVersion: 'v2' }));
  appStore.dispatch(loadAppContext('pipesEndpoints')({ endpoints: { [FIRST]: {} } }));
  appStore.dispatch(
    loadAppContext('plugins')([
      {
        name: 'Broken',
        type: 'general',
        identifier: 'broken',
        module: {
          // Broken throws and Silent returns nothing, yet the tests expect the title from
          // Decorator. Neither may end the chain or wipe the feed.
          decorateFeed: () => {
            throw new Error('no such entry');
          },
        },
      },
      { name: 'Silent', type: 'general', identifier: 'silent', module: { decorateFeed: () => undefined } },
      { name: 'Source', type: 'general', identifier: 'source', module: { getDataSource } },
      {
        name: 'Decorator',
        type: 'general',
        identifier: 'decorator',
        module: {
          title: 'decorated',
          // Reads the title through "this", so the hook has to be called as a method of its
          // module; a detached call would throw.
          decorateFeed(given: PipesFeed) {
            return { ...given, title: this.title };
          },
        },
      },
    ]),
  );
});

test('two loads send one request; the callback gets the original feed, the cache the decorated feed', async () => {
  answer(feed('ab'));
  const callback = vi.fn();

  const first = load(FIRST, { callback });
  // The start is dispatched before the first await, so the record is already loading although the
  // load has not been awaited.
  expect(recordOf(FIRST)).toMatchObject({ loading: true, data: null });
  await Promise.all([first, load(FIRST)]);

  expect(getDataSource).toHaveBeenCalledTimes(1);
  expect(callback).toHaveBeenCalledExactlyOnceWith(feed('ab'));
  expect(recordOf(FIRST)).toEqual({
    url: FIRST,
    loading: false,
    data: { ...feed('ab'), title: 'decorated' },
  });
});

test('endpoints published after the first request are used for the next requests', async () => {
  const publish = (endpoints: object) => appStore.dispatch(loadAppContext('pipesEndpoints')({ endpoints }));
  publish({});
  await load(FIRST);
  expect(recordOf(FIRST)?.error).toMatchObject({ code: 403 });

  publish({ [FIRST]: {} });
  answer(feed('a'));
  await load(FIRST);
  expect(idsOf(FIRST)).toBe('a');
});

test('a failed reload keeps the old feed, and the next load sends a new request', async () => {
  answer(feed('a'));
  await load(FIRST);
  getDataSource.mockRejectedValueOnce(new Error('down'));
  await load(FIRST, { clearCache: true });
  expect(recordOf(FIRST)).toMatchObject({ loading: false, error: { message: 'down' } });
  expect(idsOf(FIRST)).toBe('a');

  answer(feed('b'));
  await load(FIRST);
  expect(recordOf(FIRST)?.error).toBeUndefined();
  expect(idsOf(FIRST)).toBe('b');
});

test.each([
  ['a response without a body', null, FIRST, 'no response from server'],
  ['a web page instead of a feed', '<html>Sign in</html>', FIRST, 'no response from server'],
  ['a URL without an endpoint', null, 'pipesv2://stranger', 'missing in the endpoints list'],
])('%s makes the load fail', async (_, body, url, message) => {
  answer(body);
  const callback = vi.fn();
  await load(url, { callback });

  expect(recordOf(url)).toMatchObject({
    loading: false,
    error: { message: expect.stringContaining(message) },
  });
  expect(callback).toHaveBeenCalledExactlyOnceWith(null, recordOf(url)?.error);
});

test('a feed that fails without an error value has an error, so that it is not requested without end', async () => {
  getDataSource.mockRejectedValueOnce(undefined);
  await load(FIRST);
  expect(recordOf(FIRST)?.error).toMatchObject({ message: expect.stringContaining('no response') });
});

test('a cleared feed is loaded again', async () => {
  answer(feed('a'));
  await load(FIRST);
  appStore.dispatch(vettoPipesClear({ dataSourceUrl: FIRST }));
  answer(feed('b'));
  await load(FIRST);
  expect(idsOf(FIRST)).toBe('b');
});

test('a reload keeps the objects of unchanged entries', async () => {
  answer({ entry: [{ id: 'a' }, { id: 'b', title: 'Old' }] });
  await load(FIRST);
  const before = recordOf(FIRST)?.data;

  answer({ entry: [{ id: 'a' }, { id: 'b', title: 'Old' }] });
  await load(FIRST, { clearCache: true });
  expect(recordOf(FIRST)?.data).toBe(before);

  answer({ entry: [{ id: 'a' }, { id: 'b', title: 'New' }] });
  await load(FIRST, { clearCache: true });
  expect(recordOf(FIRST)?.data?.entry?.[0]).toBe(before?.entry?.[0]);
  expect(recordOf(FIRST)?.data?.entry?.[1]?.title).toBe('New');
});

test('a next page is added to its feed once, and again after the feed was cleared', async () => {
  const loadPage = () => load(SECOND, { parentFeed: FIRST });

  for (const round of [1, 2]) {
    answer(feed('ab', SECOND));
    await load(FIRST);
    answer(feed('cd'));
    // The first call marks SECOND as loading, so the second one returns without a request and
    // without joining anything. Each round thus costs two requests: 2 calls after the first round,
    // 4 after the second.
    await Promise.all([loadPage(), loadPage()]);

    expect(idsOf(FIRST)).toBe('abcd');
    expect(getDataSource).toHaveBeenCalledTimes(round * 2);
    appStore.dispatch(vettoPipesClear({ dataSourceUrl: FIRST }));
  }
});

test('a further page replaces only the fields that it has, and the last page ends the feed', async () => {
  answer({ ...feed('a', SECOND), summary: 'All', extensions: { age: 3 } });
  await load(FIRST);
  answer({ ...feed('b'), title: '', summary: 'More' });
  await load(SECOND, { parentFeed: FIRST });
  // feed('ab') also carries an undefined next, so the match requires that the link to SECOND is
  // gone. The extensions come from the first page, since the second has none.
  expect(recordOf(FIRST)?.data).toMatchObject({
    ...feed('ab'),
    title: 'decorated',
    summary: 'More',
    extensions: { age: 3 },
    loadedPages: [{ entry: [{ id: 'a' }] }, { entry: [{ id: 'b' }] }],
  });
});

// Both pages hold one entry with the same empty id. A merge that took such ids for a real identity
// would drop the second entry as a repeat.
test.each([null, '', 0])('further pages are added, even if the id of all entries is %j', async (id) => {
  const page = (title: string, next?: string) => ({ entry: [{ id, title }], next });
  answer(page('one', SECOND));
  await load(FIRST);
  answer(page('two'));
  await load(SECOND, { parentFeed: FIRST });
  expect(recordOf(FIRST)?.data?.entry).toHaveLength(2);
});

const fail = (error: object) => () => {
  throw Object.assign(new Error('down'), error);
};
const first = () => feed('xa', 'pipesv2://source?new=2');

// The cached feed is 'ab' plus one further page 'cd', so a reload asks for one further page at
// most. With 'xa' and 'bc' the result is 'xabc', and the link in 'bc' is not followed. If the
// further page fails with 404, the feed ends at 'xa'; with 503, 408, 429 or no response the old
// 'cd' stays, which gives 'xacd'.
test.each([
  ['brings as many pages as were there', [first, () => feed('bc', 'pipesv2://source?new=3')], 'xabc'],
  ['ends where the feed now ends', [() => feed('x')], 'x'],
  ['ends with a page that repeats the feed', [first, first], 'xa'],
  ['ends at a page that the server has removed', [first, fail({ response: { status: 404 } })], 'xa'],
  ['keeps a page for which the server fails', [first, fail({ response: { status: 503 } })], 'xacd'],
  ['keeps a page for which the server was too slow', [first, fail({ response: { status: 408 } })], 'xacd'],
  ['keeps a page for which the server is too busy', [first, fail({ response: { status: 429 } })], 'xacd'],
  ['keeps a page that gets no response', [first, fail({})], 'xacd'],
  ['keeps all pages if the first page fails', [fail({})], 'abcd'],
])('a reload %s', async (_, answers, ids) => {
  answer(feed('ab', SECOND));
  await load(FIRST);
  answer(feed('cd', 'pipesv2://source?page=3'));
  await load(SECOND, { parentFeed: FIRST });

  getDataSource.mockClear();
  for (const give of answers) {
    getDataSource.mockImplementationOnce(async () => {
      // Checked at each request: a silent reload without a callback leaves the old feed in place,
      // not marked as loading, until the last answer has come.
      expect(recordOf(FIRST)).toMatchObject({ loading: false, data: { title: 'decorated' } });
      expect(idsOf(FIRST)).toBe('abcd');
      return { data: give() };
    });
  }
  await load(FIRST, { clearCache: true });
  expect(idsOf(FIRST)).toBe(ids);
  // 'abcd' is the result of the row whose first page fails, which sets an error on the record. A
  // failed further page is logged and leaves no error.
  expect(Boolean(recordOf(FIRST)?.error)).toBe(ids === 'abcd');
  expect(getDataSource).toHaveBeenCalledTimes(answers.length);
});

test.each<[string, PipesOptions]>([
  ['a new row', { silentRefresh: false }],
  ['a viewer who pulls the screen', { callback: vi.fn() }],
])(
  '%s sees the reloaded first page at once, and the old further pages until they are reloaded',
  async (_, options) => {
    answer(feed('ab', SECOND));
    await load(FIRST);
    answer(feed('cd'));
    await load(SECOND, { parentFeed: FIRST });

    answer(feed('xa', SECOND));
    let answerLate = (_: unknown) => {};
    getDataSource.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
    const reload = load(FIRST, { clearCache: true, ...options });
    expect(recordOf(FIRST)?.loading).toBe(options.silentRefresh === false);
    // The new 'xa' is stored together with the old page 'cd' while the request for the further
    // page is still open.
    await vi.waitFor(() => expect(idsOf(FIRST)).toBe('xacd'));
    expect(recordOf(FIRST)?.loading).toBe(false);
    if (options.callback) expect(options.callback).toHaveBeenCalledExactlyOnceWith(feed('xa', SECOND));
    answerLate({ data: feed('bc') });
    await reload;
    expect(idsOf(FIRST)).toBe('xabc');
  },
);

const clear = (url: string) => appStore.dispatch(vettoPipesClear({ dataSourceUrl: url }));

/** The source answers the next request only when the returned function is called. Without a feed, it fails. */
function holdAnswer() {
  let settle = (_?: PipesFeed) => {};
  const held = new Promise((resolve, reject) => {
    settle = (data) => (data ? resolve({ data }) : reject(new Error('refused')));
  });
  getDataSource.mockReturnValueOnce(held);
  return (data?: PipesFeed) => settle(data);
}

const pages = [feed('ab', SECOND), feed('cd')];
const ofOldUser = feed('cd');

// The second column holds the pages loaded beforehand, the third the answers that the reload
// receives before the held one, and a missing last column makes the held request fail. For the
// reload of several pages that is 2 + 1 answers, so the held request is the fourth.
test.each<[string, shown: PipesFeed[], reloaded: PipesFeed[], parentFeed: string | null, late?: PipesFeed]>([
  ['a first load', [], [], null, ofOldUser],
  ['a first load that fails', [], [], null],
  ['a reload', pages.slice(0, 1), [], null, ofOldUser],
  ['a reload that fails', pages.slice(0, 1), [], null],
  ['a reload of several pages', pages, pages.slice(0, 1), null, ofOldUser],
  ['a further page', pages.slice(0, 1), [], FIRST, ofOldUser],
  ['a further page that fails', pages.slice(0, 1), [], FIRST],
])(
  'after a login, the late answer to %s changes nothing for the new user',
  async (_, shown, reloaded, parentFeed, late) => {
    shown.forEach(answer);
    if (shown[0]) await load(FIRST);
    if (shown[1]) await load(SECOND, { parentFeed: FIRST });
    reloaded.forEach(answer);
    const answerOldUser = holdAnswer();
    const callback = vi.fn();
    const before = load(parentFeed ? SECOND : FIRST, { clearCache: true, parentFeed, callback });
    // The old request has to be sent before the records are cleared; otherwise the held answer
    // could go to the new user's first load.
    await vi.waitFor(() => expect(getDataSource).toHaveBeenCalledTimes(shown.length + reloaded.length + 1));

    for (const url of Object.keys(appStore.get('vettoPipes'))) clear(url);
    answer(feed('xy', SECOND));
    await load(FIRST);
    const answerNewUser = holdAnswer();
    // When the old answer comes, the new user's page is loading under the same URL, so the loading
    // mark cannot tell the two requests apart; the count of clearings does. An old further page
    // tries to load again, meets this running request and sends none.
    const page = load(SECOND, { parentFeed: FIRST });
    answerOldUser(late);
    await before;
    expect(idsOf(FIRST)).toBe('xy');
    // A dropped answer still reaches the callback once, because the callback runs before the check
    // for clearing.
    expect(callback).toHaveBeenCalledTimes(1);
    answerNewUser(feed('z'));
    await page;
    expect(idsOf(FIRST)).toBe('xyz');
    expect(recordOf(FIRST)?.error).toBeUndefined();
  },
);

test('a further page that was cleared while it loaded is requested again', async () => {
  answer(feed('a', SECOND));
  await load(FIRST);
  const answerFirst = holdAnswer();
  const page = load(SECOND, { parentFeed: FIRST });
  // FIRST still links to SECOND, which is what makes the cleared page load again.
  clear(SECOND);
  answer(feed('b'));
  answerFirst(feed('old'));
  await page;
  // The repeated load is dispatched without being awaited, so the first load can settle before 'b'
  // has joined the feed.
  await vi.waitFor(() => expect(idsOf(FIRST)).toBe('ab'));
});

test.each([
  ['itself', SECOND],
  ['the first page', FIRST],
  ['the first page by another address', 'pipesv2://source?page=1'],
])('a feed ends if its last page names %s as the next page', async (_, next) => {
  answer(feed('ab', SECOND));
  await load(FIRST);
  answer(feed('c', next));
  await load(SECOND, { parentFeed: FIRST });
  // If the link is FIRST itself, its record has data, so the load joins that cached feed without a
  // request and this answer stays unused. The other two addresses have no cached data by then and
  // are requested.
  answer(next === SECOND ? feed('c', next) : feed('ab', SECOND));
  await load(next, { parentFeed: FIRST });

  expect(idsOf(FIRST)).toBe('abc');
  expect(recordOf(FIRST)?.data?.next).toBeUndefined();
});

test.each([
  ['is dropped if the reloaded feed has no further pages', [feed('x')], 'x'],
  [
    'is replaced if the reloaded feed links to a new page',
    [feed('x', 'pipesv2://source?new=2'), feed('y')],
    'xy',
  ],
])('a page that is still loading during a reload %s', async (_, pages, ids) => {
  answer(feed('a', SECOND));
  await load(FIRST);
  let answerLate = (_: unknown) => {};
  getDataSource.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const page = load(SECOND, { parentFeed: FIRST });

  // SECOND is still marked as loading and counts as a further page, 0 + 1 = 1, so a reloaded feed
  // with a link requests its next page. Without a link there is nothing to follow.
  pages.forEach(answer);
  await load(FIRST, { clearCache: true });
  answerLate({ feed: feed('b') });
  await page;
  expect(idsOf(FIRST)).toBe(ids);
});

test('local favourites are loaded as a feed', async () => {
  // Favourites come from getAllFavorites, so no answer is queued; the URL passed here becomes the
  // id of the feed.
  await load('favourites', { loadLocalFavorites: true });
  expect(recordOf('favourites')?.data).toMatchObject({ id: 'favourites', entry: [] });
});
