/*
 * Checks how far the river scrolls into a group, with and without headers above the child.
 */
import { expect, test } from 'vitest';
import { offsetInGroup } from './offsetInGroup';

const child = (height: number) => ({ height, isHeader: false });
const header = (height: number) => ({ height, isHeader: true });

// The first row stops at 300, above its header of 120. The second row adds everything above: 300 +
// 120 + 324 = 744. An unmeasured child adds 0.
test.each([
  ['a child without a header', [child(300), child(200)], 1, 0, 300],
  ['the first row below a header', [child(300), header(120), child(200)], 2, 0, 300],
  ['the second row below a header', [child(300), header(120), child(200)], 2, 324, 744],
  ['the first row below two headers', [header(20), header(120), child(200)], 2, 0, 0],
  ['a child below an unmeasured child', [undefined, child(300), child(200)], 2, 0, 300],
])('the river scrolls to %s', (_, children, index, offset, moved) => {
  expect(offsetInGroup(children, index, offset)).toBe(moved);
});
