/*
 * Checks the order in which `readLocale` asks its sources: React Native, then the app's host, then
 * the default 'en_US'.
 */
import { expect, test } from 'vitest';
import { readLocale } from './locale';

// In the first case the two sources disagree, which shows the precedence. In the last, the
// undefined host selects the parameter's default.
test.each([
  {
    name: 'Android reports the locale',
    toolkit: { localeIdentifier: 'ar_EG' },
    host: { locale: 'en_US' },
    identifier: 'ar_EG',
  },
  {
    name: "only the app's host reports the locale",
    toolkit: {},
    host: { locale: 'ar_EG' },
    identifier: 'ar_EG',
  },
  {
    name: 'the host writes the locale with a hyphen',
    toolkit: {},
    host: { locale: 'he-IL' },
    identifier: 'he_IL',
  },
  { name: 'neither reports a locale', toolkit: {}, host: undefined, identifier: 'en_US' },
])('the locale is $identifier where $name', ({ toolkit, host, identifier }) => {
  expect(readLocale(toolkit, host)).toBe(identifier);
});
