/*
 * Checks that stored values keep their type and that namespaces stay apart.
 */
import { expect, test } from 'vitest';
import { localStorage } from './storage';

/**
 * Texts such as '12' must not return as numbers. '1.10' would parse to 1.1, which no longer
 * matches the stored text.
 */
const VALUES = [7, 1.5, true, false, null, 'text', '12', 'true', '{}', '1.10', '', [1, 'a'], { a: { b: 2 } }];

test.each(VALUES.map((value) => ({ value })))('$value is read back unchanged', async ({ value }) => {
  await localStorage.setItem('item', value, 'types');
  expect(await localStorage.getItem('item', 'types')).toEqual(value);
  expect((await localStorage.getAllItems('types')).item).toEqual(value);
});

// Joined by a slash, both addresses would be 'a/b/c'.
test('an item is found only in its own namespace, even if the names contain slashes', async () => {
  await localStorage.setItem('b/c', 1, 'a');
  await localStorage.setItem('c', 2, 'a/b');
  expect(await localStorage.getAllItems('a')).toEqual({ 'b/c': 1 });
  expect(await localStorage.getItem('c', 'a/b')).toBe(2);
});
