/*
 * Checks that a read protects a value from removal when the map is full.
 */
import { expect, test } from 'vitest';
import { recentMap } from './recentMap';

test('what was not used for longest makes room', () => {
  const map = recentMap<number>(2);
  map.set('a', 1);
  map.set('b', 2);
  map.get('a');
  map.set('c', 3);
  expect(['a', 'b', 'c'].map(map.get)).toEqual([1, undefined, 3]);
});
