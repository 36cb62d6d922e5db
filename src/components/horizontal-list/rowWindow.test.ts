/*
 * Checks which cells a row renders while it scrolls, and when its end counts as near.
 */
import { expect, test } from 'vitest';
import { cellsIn, cellsToDraw, isNearEnd } from './rowWindow';

const PITCH = 200;
const at = (offset: number) => ({ offset, width: 400 });

test('cells beside the visible part are rendered before the user scrolls to them', () => {
  const first = cellsIn(at(0), PITCH);
  expect(first).toEqual([0, 2]);

  const beside = cellsToDraw(first, at(0), PITCH);
  expect(beside).toEqual([0, 6]);
  // `toBe` demands the same array, not an equal one. At 400 the needed range ends at cell 6, which
  // is already drawn; at 410 it ends at 7, so a new range is made.
  expect(cellsToDraw(beside, at(400), PITCH)).toBe(beside);
  expect(cellsToDraw(beside, at(410), PITCH)).toEqual([0, 9]);
  expect(cellsToDraw(beside, at(2000), PITCH)).toEqual([6, 16]);
});

// With a width of 400 the limit is 80 pixels. At 520 exactly 80 are left, which isn't near yet.
test.each([
  [0, false],
  [520, false],
  [521, true],
  [600, true],
])('scrolled by %i pixels in a row of 1000 pixels, the end is near: %s', (offset, isNear) => {
  expect(isNearEnd(at(offset), 1000)).toBe(isNear);
});
