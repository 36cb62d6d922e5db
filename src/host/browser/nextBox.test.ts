/*
 * Checks `nextBox` on one form, with a row for each start, key and expected box.
 */
import { expect, test } from 'vitest';
import { type Direction, nextBox } from './nextBox';

/** A form: a wide field, two buttons side by side at slightly different heights, and a link far below. */
const boxes = {
  field: { left: 100, right: 500, top: 100, bottom: 140 },
  cancel: { left: 100, right: 280, top: 160, bottom: 200 },
  send: { left: 320, right: 500, top: 164, bottom: 204 },
  help: { left: 0, right: 80, top: 600, bottom: 620 },
};
type Name = keyof typeof boxes;

// From `help` up, `cancel` wins with 400 + 2 × 20 = 440, before `field` with 460 + 40 = 500 and
// `send` with 396 + 480 = 876.
test.each<[Name, Direction, Name | undefined]>([
  ['field', 'down', 'cancel'],
  ['field', 'up', undefined],
  ['field', 'right', undefined],
  ['cancel', 'right', 'send'],
  ['cancel', 'down', 'help'],
  ['send', 'left', 'cancel'],
  ['send', 'up', 'field'],
  ['help', 'up', 'cancel'],
  ['help', 'right', undefined],
])('from %s, the arrow key %s leads to %s', (start, direction, next) => {
  const others = (Object.keys(boxes) as Name[]).filter((name) => name !== start);
  const all = others.map((name) => boxes[name]);
  // For -1 the lookup gives `undefined`, which the rows without a next box expect.
  expect(others[nextBox(boxes[start], all, direction)]).toBe(next);
});
