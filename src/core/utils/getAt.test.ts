/*
 * Pins how getAt reads dots, brackets, quotes and key lists, and that a broken path gives
 * undefined instead of an error.
 */
import { expect, test } from 'vitest';
import { getAt } from './getAt';

/**
 * "a.b" is one key with a dot in it, and "none" tells a stored null from a missing value.
 */
const entry = { title: 'A film', 'a.b': 1, extensions: { tags: ['new', 'short'], none: null } };

test.each([
  ['title', 'A film'],
  ['title.length', 6],
  ['a.b', 1],
  ['extensions.tags[1]', 'short'],
  ['extensions["tags"].0', 'new'],
  [['extensions', 'tags', '0'], 'new'],
  ['extensions.none', null],
  ['extensions.none.deeper', undefined],
  ['missing.deeper', undefined],
  ['__proto__.toString', undefined],
  ['', undefined],
  [[], undefined],
] as const)('the path %j leads to the value %j', (path, value) => {
  expect(getAt(entry, path)).toEqual(value);
  expect(getAt(undefined, path)).toBeUndefined();
});
