/*
 * Both cases send a link's feed address through `resolveQueryData` against a real store and a
 * stubbed `http.get`. The outcome and the number of requests together show that a foreign address
 * is refused before anything is fetched.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import { pipesEndpoints } from '../../../config/feeds';
import { feedAddress } from '../../../config/settings';
import { appStore } from '../../../core/store/appStore';
import { loadAppContext } from '../../../core/store/context';
import { http } from '../../../core/utils/http';
import { resolveQueryData } from './resolveQueryData';

// Without this, the request counted in the first case would still be counted in the second, which
// expects none.
afterEach(() => vi.restoreAllMocks());

test.each([
  [feedAddress('films.json'), true],
  ['https://stranger.example/films.json', false],
])('the feed %s that a link names is loaded: %s', async (feed_locator, isServed) => {
  createVettoStore();
  appStore.dispatch(loadAppContext('pipesEndpoints')(pipesEndpoints));
  // The feed starts with `null`, so the first case also shows that such a gap is passed over and
  // `film` is found.
  const get = vi
    .spyOn(http, 'get')
    .mockResolvedValue({ status: 200, data: { entry: [null, { id: 'film' }] } });
  const { rivers, contentTypes } = appStore.getState();
  const resolved = resolveQueryData({ query: { feed_locator }, rivers, contentTypes });

  if (isServed) expect((await resolved).entry).toEqual({ id: 'film' });
  else await expect(resolved).rejects.toMatchObject({ code: 403 });
  expect(get).toHaveBeenCalledTimes(isServed ? 1 : 0);
});
