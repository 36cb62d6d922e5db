import { expect, test } from 'vitest';
import { opensOutside } from './opensOutside';

const FIRST = 'https://pages.example/';
const NEXT = 'https://pages.example/next';
const request = {
  url: NEXT,
  navigationType: 'click',
  platform: 'ios',
  hasNavBar: false,
  currentPageUrl: FIRST,
  initialUrl: FIRST,
};

test.each([
  ['a tapped link on iOS', {}, true],
  ['a redirect on iOS', { navigationType: 'other' }, false],
  ['any further page on Android', { platform: 'android', navigationType: 'other' }, true],
  ['the first page again on Android', { platform: 'android', url: FIRST }, false],
  ['a redirect before the first page on Android', { platform: 'android', currentPageUrl: '' }, false],
  ['a tapped link with a nav bar', { hasNavBar: true }, false],
  ['a tapped link on a television', { platform: 'samsung_tv' }, false],
  ['a mail address, whatever the bar', { hasNavBar: true, url: 'mailto:team@pages.example' }, true],
])('%s', (_, change, isOutside) => {
  expect(opensOutside({ ...request, ...change })).toBe(isOutside);
});
