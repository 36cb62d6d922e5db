/*
 * Checks which typed characters survive: tabs and line breaks are dropped, not replaced by spaces.
 */
import { expect, test } from 'vitest';
import { sanitizeQuery } from './sanitizeQuery';

test.each([
  ['Moon boat 7~', 'Moon boat 7~'],
  ['cat 🐱\tand\nкот', 'cat and'],
  ['ÀÖ×ØÜÝß àö÷øüýÿ', 'ÀÖØÜ àö÷øü'],
  ['\u200fשלום\u200e', '\u200fשלום\u200e'],
])('the typed text %j is searched as %j', (typed, searched) => {
  expect(sanitizeQuery(typed)).toBe(searched);
});
