/*
 * Checks which language decides the direction: the device's if the app has it, otherwise the app's
 * first.
 */
import { afterEach, expect, test } from 'vitest';
import { installHost } from '../../host/host';
import { getIsRTLFromLocalizations } from './localization';

const setLocale = (identifier: string) => installHost({ locale: { identifier } } as never);
// The host is shared state, so each test must put it back.
afterEach(() => setLocale('en_US'));

// "en-US" has no underscore, stays whole and matches nothing, so "ar" decides.
test.each([
  ['he_IL', ['en', 'he'], true],
  ['iw_IL', ['en', 'he'], true],
  ['fr_FR', ['ar', 'en'], true],
  ['fr_FR', ['en', 'ar'], false],
  ['en-US', ['ar', 'en'], true],
  ['ar_EG', [], false],
])('with the locale %s and the languages %j, right to left is %s', (locale, languages, expected) => {
  setLocale(locale);
  expect(getIsRTLFromLocalizations(Object.fromEntries(languages.map((code) => [code, {}])))).toBe(expected);
});
