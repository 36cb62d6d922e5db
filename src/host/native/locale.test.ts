import { expect, test } from 'vitest';
import { readLocale } from './locale';

test.each([
  {
    name: 'Android names it',
    toolkit: { localeIdentifier: 'ar_EG' },
    host: { locale: 'en_US' },
    identifier: 'ar_EG',
  },
  { name: 'the host of an Apple device does', toolkit: {}, host: { locale: 'ar_EG' }, identifier: 'ar_EG' },
  { name: 'a host writes it with a hyphen', toolkit: {}, host: { locale: 'he-IL' }, identifier: 'he_IL' },
  { name: 'nobody does', toolkit: {}, host: undefined, identifier: 'en_US' },
])('the locale is $identifier where $name', ({ toolkit, host, identifier }) => {
  expect(readLocale(toolkit, host)).toBe(identifier);
});
