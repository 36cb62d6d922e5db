/*
 * Tests the way of a feed from its URL to the app's state, through the store and two providers,
 * with `http.get` replaced by prepared answers. Each test gets a new store with both plugins in
 * its context, and `load` returns what the state then holds for the URL. The session storage is
 * not reset between tests, so a test that counts requests must remove the token itself.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { sessionStorage } from '../../core/bridge/storage';
import { merge } from '../../core/store/appData';
import { appStore } from '../../core/store/appStore';
import { loadAppContext } from '../../core/store/context';
import { http } from '../../core/utils/http';
import { getVettoPipesData } from '../feedCache';
import { loadPipesData } from '../loadPipesData';
import general from './providers/general';
import pebblo from './providers/pebblo';

const ATOM = `<?xml version="1.0"?><feed xmlns="http://www.w3.org/2005/Atom">
  <title type="text">Old &amp; good</title><link rel="next" href="https://a.example/2"/>
  <entry><id>7</id><title>One</title><content type="video/mp4" src="https://a.example/1.mp4"/>
    <media_group type="image"><media_item scale="large" src="https://a.example/1.png"/></media_group></entry>
</feed>`;

/**
 * The keys must equal the address that reaches `http.get`. If the `ü` were encoded on the way, the
 * Atom text would not be found, and the first test would fail.
 */
const answers: Record<string, unknown> = {
  'https://a.example/feed.xml?a=ü': ATOM,
  'https://a.example/feed.json': { title: 'Json', entry: [] },
};

beforeEach(() => {
  vi.spyOn(http, 'get').mockImplementation(async (url) => {
    if (url in answers) return { status: 200, data: answers[url] };
    if (url.endsWith('/device-information')) return { status: 200, data: { jwt: 'geo' } };
    // Any other address succeeds too, with a feed that has the address as its title. An error in a
    // test therefore comes from the app's code, not from the network.
    return { status: 200, data: { title: url } };
  });
  createVettoStore();
  appStore.dispatch(merge({ layoutVersion: 'v1' }));
  appStore.dispatch(loadAppContext('plugins')([general, pebblo]));
});
afterEach(() => vi.restoreAllMocks());

/**
 * A failed load is read from the state as well, so the tests of errors use this function too.
 */
async function load(url: string) {
  await appStore.dispatch(loadPipesData(url));
  return getVettoPipesData(url)(appStore.getState());
}

test('a plain web address is loaded as an Atom feed', async () => {
  // The attribute `scale="large"` must become the key `image-large`, and the escaped `&amp;` a
  // plain character.
  expect((await load('https://a.example/feed.xml?a=ü'))?.data).toMatchObject({
    title: 'Old & good',
    next: 'https://a.example/2',
    entry: [
      {
        id: '7',
        content: { src: 'https://a.example/1.mp4' },
        media_group: [
          {
            type: 'image',
            media_item: [{ type: 'image', key: 'image-large', src: 'https://a.example/1.png' }],
          },
        ],
      },
    ],
  });
});

test("the URL's scheme chooses the provider", async () => {
  const json = await load(
    'general-provider://fetchData?type=FEED_JSON&url=https%3A%2F%2Fa.example%2Ffeed.json',
  );
  expect(json?.data?.title).toBe('Json');
  expect((await load('pebblo-dsp://fetchData?type=HEALTH'))?.data).toEqual({ title: 'ok' });
});

test("the broadcaster's feeds are requested with the country token, which is loaded only once", async () => {
  // The HEALTH request of the test above also loads the token. If it were still stored, there
  // would be two requests here instead of three.
  await sessionStorage.removeItem('geoCountry', 'tessaline.v2');
  // Decoded, the feed is `playlists/abc?feedTitle=Cartoons&ctx=old`. Its `ctx` is there to be
  // replaced.
  const feed = 'pebblo-dsp://fetchData?type=jw&url=playlists%2Fabc%3FfeedTitle%3DCartoons%26ctx%3Dold';
  await load(feed);
  await load(`${feed}&q=cat`);

  // Call 0 loads the token, and calls 1 and 2 load the feed without and with a search text.
  const calls = vi.mocked(http.get).mock.calls;
  expect(calls).toHaveLength(3);
  const ctx = btoa('{"geoCountry":"geo"}');
  expect(calls[1]?.[0]).toMatch(/\/jw\/playlists\/abc$/);
  // `toEqual` ignores the member `q`, which is present but undefined in this call.
  expect(calls[1]?.[1]?.params).toEqual({ feedTitle: 'Cartoons', ctx });
  expect(calls[2]?.[1]?.params).toEqual({ feedTitle: 'Cartoons', q: 'cat', ctx });
});

test.each([
  'https://a.example/feed.xml?a=ü',
  'general-provider://fetchData?type=FEED_JSON&url=https://a.example/feed.json',
  'pebblo-dsp://fetchData?type=jw&url=playlists/abc',
])('the request for %s has a time limit, because the server may never respond', async (url) => {
  await load(url);
  // The last call is the one for the feed: a request for the token would come before it.
  expect(vi.mocked(http.get).mock.lastCall?.[1]?.timeout).toBeGreaterThan(0);
});

// The three URLs fail at different places: at a type that the provider lacks, at a scheme without
// a provider, and at a text that is no URL. Each time the dispatch must resolve, with the error in
// the state.
test.each([
  ['general-provider://fetchData?type=NONSENSE', 'unknown request type'],
  ['nobody://fetchData', 'no data source provider serves "nobody"'],
  ['no url', 'Invalid URL'],
])('loading the URL %s fails', async (url, message) => {
  expect(await load(url)).toMatchObject({
    loading: false,
    error: { message: expect.stringContaining(message) },
  });
});
