/*
 * Checks which second presses are ignored. Each case presses at 10 seconds, lets the events in
 * `between` happen, and presses again; the limits are 350 milliseconds and a distance of 50.
 */
import { expect, it } from 'vitest';
import { isLeftover, isLeftoverKey, noteNewSight } from './secondPress';

/**
 * The time does not matter here: it is compared for Enter alone.
 */
const moveFocus = () => isLeftoverKey('ArrowDown', 0);

it.each([
  { name: 'soon after the first', between: [noteNewSight], time: 300, x: 20, isIgnored: true },
  { name: 'a while after the first', between: [noteNewSight], time: 400, x: 0, isIgnored: false },
  { name: 'at another place', between: [noteNewSight], time: 300, x: 90, isIgnored: false },
  {
    name: 'after the focus has moved',
    between: [noteNewSight, moveFocus],
    time: 300,
    x: 0,
    isIgnored: false,
  },
  { name: 'on unchanged content', between: [], time: 100, x: 0, isIgnored: false },
])('a second press $name is ignored: $isIgnored', ({ between, time, x, isIgnored }) => {
  isLeftover(10_000);
  for (const happen of between) happen();
  expect(isLeftover(10_000 + time, x)).toBe(isIgnored);
});
