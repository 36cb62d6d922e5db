/*
 * Checks the rounding with a pitch of 170: offset 17 gives 1 / 170, which is rounded up to 1.
 */
import { expect, test } from 'vitest';
import { getActiveIndexByOffset } from './useActiveIndex';

test.each([
  [0, 0],
  [16, 0],
  [17, 1],
  [186, 1],
  [340, 2],
  [2000, 0],
])('at offset %i dot %i is active', (currentOffset, index) => {
  const row = { itemsCount: 5, paddingLeft: 16, itemWidth: 162, gutterWidth: 8 };
  expect(getActiveIndexByOffset({ currentOffset, ...row })).toBe(index);
});
