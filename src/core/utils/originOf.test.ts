import { expect, test } from 'vitest';
import { originOf, originsOf } from './originOf';

const isAllowedRedirect = (configured: string, reached: string) =>
  originsOf(configured).includes(originOf(reached) ?? '');

// The data: row is false although both addresses are equal: originsOf returns an empty list for
// it, so nothing can match.
test.each([
  ['http://pages.example/rules', 'http://pages.example/other', true],
  ['http://pages.example/rules', 'https://pages.example/rules', true],
  ['http://pages.example/rules', 'https://www.pages.example/rules', true],
  ['https://www.pages.example/', 'https://pages.example/', true],
  ['https://pages.example/', 'https://www.pages.example/', true],
  ['https://pages.example/', 'http://pages.example/', false],
  ['https://pages.example/', 'http://www.pages.example/', false],
  ['https://pages.example/', 'https://www.www.pages.example/', false],
  ['https://pages.example/', 'https://login.pages.example/', false],
  ['https://pages.example/', 'https://pages.example.evil.example/', false],
  ['https://pages.example/', 'https://pages.example:8443/', false],
  ['data:text/html,own', 'data:text/html,own', false],
  ['', 'about:blank', false],
])('a page at %s may be redirected to %s: %s', (configured, reached, expected) => {
  expect(isAllowedRedirect(configured, reached)).toBe(expected);
});
