/*
 * Runs `opensOutside` over a table of load requests, covering each platform's rule and the two
 * rules that come before them: the address scheme and the nav bar.
 */
import { expect, test } from 'vitest';
import { opensOutside } from './opensOutside';

const FIRST = 'https://pages.example/';
const NEXT = 'https://pages.example/next';
/**
 * The base case is a tapped link to a second page on iOS without a nav bar. Each row overrides
 * only the fields it names, so `{}` tests this request itself.
 */
const request = {
  url: NEXT,
  navigationType: 'click',
  platform: 'ios',
  hasNavBar: false,
  currentPageUrl: FIRST,
  initialUrl: FIRST,
};

test.each([
  ['on iOS, a tapped link opens outside the app', {}, true],
  ['on iOS, a redirect stays in the app', { navigationType: 'other' }, false],
  ['on Android, a second page opens outside the app', { platform: 'android', navigationType: 'other' }, true],
  ['on Android, the first page can load again in the app', { platform: 'android', url: FIRST }, false],
  [
    'on Android, a redirect before the first page stays in the app',
    { platform: 'android', currentPageUrl: '' },
    false,
  ],
  ['with a nav bar, a tapped link stays in the app', { hasNavBar: true }, false],
  ['on a television, a tapped link stays in the app', { platform: 'samsung_tv' }, false],
  [
    'a mail address opens outside the app, even with a nav bar',
    { hasNavBar: true, url: 'mailto:team@pages.example' },
    true,
  ],
])('%s', (_, change, isOutside) => {
  expect(opensOutside({ ...request, ...change })).toBe(isOutside);
});
