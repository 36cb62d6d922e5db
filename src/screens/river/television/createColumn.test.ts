/*
 * Drives the column without rendering anything: a callback takes the place of the sliding view and
 * receives each offset. The layout and the row heights are set before a row is entered, since an
 * offset is the sum of the heights above the row, less its resting place.
 */
import { expect, test, vi } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import { createColumn } from './createColumn';

createVettoStore({});

const rowOf = (id: string, anchor?: number) => ({
  id,
  component_type: 'grid-lm',
  styles: { component_anchor_point_y: anchor },
});

test('a focused row stops at its anchor point, and a grid at the offset where the focus left it', () => {
  let place = 0;
  const column = createColumn((offset) => {
    place = offset;
  });
  const rows = [rowOf('12'), rowOf('123', 500), rowOf('last')] as const;
  // An anchor point of 500 gives a resting place of 350, and a row without one rests at 50.
  column.setLayout({ rows, restingPlaceOf: (anchor = 200) => anchor - 150 });
  column.measure('12', 300);
  column.measure('123', 900);

  column.enter(rows[1]);
  expect(place).toBe(300 - 350);
  column.scrollByOffset(400, true, '123', 7);
  expect(place).toBe(300 + 400 - 350);
  column.enter(rows[2]);
  expect(place).toBe(1200 - 50);
  column.enter(rows[1]);
  expect(place).toBe(300 + 400 - 350);
  // The row above grows by 20, so the column moves from 350 to 370 and the focused grid stays put
  // on the screen.
  column.measure('12', 320);
  expect(place).toBe(320 + 400 - 350);
  column.enter(rows[0]);
  expect(place).toBe(-50);
  // A negative offset does not move the column.
  column.scrollByOffset(-10, false, '12');
  expect(place).toBe(-50);
});

test('only a row that appears above the focused row moves the column, without animation', () => {
  const slideTo = vi.fn();
  const column = createColumn(slideTo);
  const rows = [rowOf('above'), rowOf('focused'), rowOf('below')] as const;
  column.setLayout({ rows, restingPlaceOf: () => 0 });
  column.measure('above', 0);
  column.enter(rows[1]);
  column.measure('below', 300);
  column.measure('above', 300);
  // The height of `below` is not part of the sum above the focused row, so it causes no call. The
  // first measurement causes none either, because no row had been entered yet.
  expect(slideTo.mock.calls).toEqual([
    [0, false],
    [300, true],
  ]);
});
