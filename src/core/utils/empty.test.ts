/*
 * Holds isEmptyOrNil to its boundary: zero, false, a single space and a list holding zero count as
 * filled.
 */
import { expect, test } from 'vitest';
import { isEmptyOrNil } from './empty';

test.each([
  [[null, undefined, Number.NaN, '', [], {}], true],
  [[0, false, ' ', [0], { a: 1 }], false],
])('the values %j count as empty: %s', (values, expected) => {
  expect(values.map(isEmptyOrNil)).toEqual(values.map(() => expected));
});
