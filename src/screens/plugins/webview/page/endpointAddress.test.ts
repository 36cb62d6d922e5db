/*
 * Checks that adding an endpoint's parameters to an address and removing them again leaves the
 * page's own parameters alone.
 */
import { expect, test } from 'vitest';
import { withoutParams, withParams } from './endpointAddress';

const params = { ctx: 'c2VjcmV0/+=', lang: 'en' };

test("a page is requested with its endpoint's parameters, and its address is shown without them", () => {
  const sent = withParams('https://pages.example/play?age=4&lang=pt#top', params);
  expect(Object.fromEntries(new URL(sent).searchParams)).toEqual({ age: '4', ...params });
  expect(withoutParams(sent, params)).toBe('https://pages.example/play?age=4#top');
});

test('parameters that the endpoint did not add stay in the address unchanged', () => {
  // `lang=pt` differs from the endpoint's `en`, so nothing is removed and the string returns as it
  // was, with `%20` not rewritten.
  const own = 'https://pages.example/play?lang=pt&q=a%20b';
  expect(withoutParams(own, params)).toBe(own);
  expect(withParams(own, {})).toBe(own);
});
