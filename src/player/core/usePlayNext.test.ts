/*
 * Checks the second from which the next item is offered, with a 15-second countdown.
 */
import { expect, it } from 'vitest';
import { getPlayNextStart } from './usePlayNext';

// 600 - 15 - 1 gives 584; for 10 seconds, |10 - 15| - 1 gives 4.
it.each([
  { duration: 600, latest: undefined, start: 584 },
  { duration: 600, latest: 500, start: 499 },
  { duration: 10, latest: undefined, start: 4 },
  { duration: undefined, latest: undefined, start: Number.NaN },
  { duration: 0, latest: undefined, start: Number.NaN },
  { duration: 0, latest: 500, start: Number.NaN },
])('duration $duration, timestamp $latest: next item offered from $start', ({ duration, latest, start }) => {
  // `toBe` treats NaN as equal to NaN.
  expect(getPlayNextStart(duration, 15, latest)).toBe(start);
});
