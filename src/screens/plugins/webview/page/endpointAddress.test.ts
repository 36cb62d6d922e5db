import { expect, test } from 'vitest';
import { withoutParams, withParams } from './endpointAddress';

const params = { ctx: 'c2VjcmV0/+=', lang: 'en' };

test('a page is asked for with the parameters of its endpoint, and shown without them', () => {
  const sent = withParams('https://pages.example/play?age=4&lang=pt#top', params);
  expect(Object.fromEntries(new URL(sent).searchParams)).toEqual({ age: '4', ...params });
  expect(withoutParams(sent, params)).toBe('https://pages.example/play?age=4#top');
});

test('what the endpoint did not add stays as it was written', () => {
  const own = 'https://pages.example/play?lang=pt&q=a%20b';
  expect(withoutParams(own, params)).toBe(own);
  expect(withParams(own, {})).toBe(own);
});
