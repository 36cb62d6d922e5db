/*
 * Checks the merged language list and the lookups by locale and by name, including what each
 * returns when nothing matches.
 */
import { expect, test } from 'vitest';
import { convertToIso, getAllCodes, getCode, getName, getNativeName, validate } from './languages';

test('the list contains all two-letter codes in alphabetical order', () => {
  const codes = getAllCodes();
  expect(codes).toHaveLength(184);
  // Guards the explicit sort, since "bh" is merged in after the package's own codes.
  expect(codes).toEqual(codes.toSorted((left, right) => (left < right ? -1 : 1)));
});

// Names match in either case, but validate wants lower case.
test.each([
  [getNativeName('pt-BR'), 'Português'],
  [getNativeName('ms'), 'Bahasa Malaysia'],
  [getNativeName('xx'), 'xx'],
  [getName('ZH_tw'), 'Chinese'],
  [getCode('isindebele'), 'nd'],
  [getCode('ENGLISH'), 'en'],
  [getCode('Klingon'), ''],
  [convertToIso('en.UTF-8'), 'en'],
  [convertToIso('eng'), null],
  [convertToIso('-en'), null],
  [validate('EN'), false],
])('%j is returned where %j is expected', (actual, expected) => {
  expect(actual).toBe(expected);
});
