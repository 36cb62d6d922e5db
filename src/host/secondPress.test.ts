import { expect, it } from 'vitest';
import { isLeftover, isLeftoverKey, noteNewSight } from './secondPress';

const moveFocus = () => isLeftoverKey('ArrowDown', 0);

it.each([
  { name: 'right after the first', between: [noteNewSight], time: 300, x: 20, isOver: true },
  { name: 'later', between: [noteNewSight], time: 400, x: 0, isOver: false },
  { name: 'elsewhere', between: [noteNewSight], time: 300, x: 90, isOver: false },
  { name: 'once the focus was moved', between: [noteNewSight, moveFocus], time: 300, x: 0, isOver: false },
  { name: 'where nothing new has come', between: [], time: 100, x: 0, isOver: false },
])('a press $name is left over: $isOver', ({ between, time, x, isOver }) => {
  isLeftover(10_000);
  for (const happen of between) happen();
  expect(isLeftover(10_000 + time, x)).toBe(isOver);
});
