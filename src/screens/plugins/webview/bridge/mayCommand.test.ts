/*
 * Checks which pages may send commands after a deep link, and at which origins. The links are
 * compared with one screen, one endpoint and the app's own services. Each link is also tried
 * without the deep link flag, where it is accepted.
 */
import { beforeAll, expect, test } from 'vitest';
import { createVettoStore } from '../../../../app/createVettoStore';
import { servicesOrigin } from '../../../../config/settings';
import { loadAppContext } from '../../../../core/store/context';
import type { PipesEntry } from '../../../../core/types/feed';
import { mayCommand, originsWithBridge } from './mayCommand';

// `mayCommand` reads the app's store instead of taking one, so the records must be loaded before
// the cases run.
beforeAll(() => {
  const screens = [
    {
      id: 'rules',
      general: { custom_url: 'https://pages.example/rules' },
      data: { source: 'pipes://shows' },
    },
  ];
  const store = createVettoStore({ initialState: {} });
  store.dispatch(loadAppContext('rivers')({ screens }));
  store.dispatch(loadAppContext('pipesEndpoints')({ endpoints: { 'https://feeds.example/{{id}}': {} } }));
});

test.each([
  ['https://pages.example/other', true],
  ['https://feeds.example/page', true],
  [`${servicesOrigin}/pages/play`, true],
  ['http://pages.example/rules', false],
  ['https://pages.example.evil/', false],
  ['https://stranger.example/?u=https://pages.example/', false],
  ['data:text/html,<p>nobody', false],
  ['nothing', false],
])('a deep link to the page %s lets this page send commands to the app: %s', (href, expected) => {
  expect(mayCommand({ link: { href }, isDeepLink: true })).toBe(expected);
  expect(mayCommand({ link: { href } })).toBe(true);
});

test('a page from a deep link has the bridge only at its exact origin', () => {
  const uri = 'http://pages.example/rules';
  const originsFor = (entry: PipesEntry) => originsWithBridge(entry, uri);
  expect(originsFor({ link: { href: uri }, isDeepLink: true })).toEqual(['http://pages.example']);
  // Without the flag, or without an address in the link, the entry is not treated as a deep link,
  // so the `www` form is allowed too.
  for (const configured of [{ link: { href: uri } }, { isDeepLink: true }])
    expect(originsFor(configured)).toContain('https://www.pages.example');
});
