/*
 * Checks the grid's cell arithmetic and its fallback for column counts below 1.
 */
import { expect, test } from 'vitest';
import { cellWidthOf, columnsOf } from './cellLayout';

test('the cells of a row share the width that remains beside paddings and gutters', () => {
  const given = { component_padding_left: 16, component_padding_right: 16, component_gutter_horizontal: 13 };
  // The paddings take 32 and the single gutter 13, so 330 of 375 remain for two cells.
  expect(cellWidthOf({ ...given, component_columns: 2 }, 375)).toBe(165);
});

test.each([
  [3, 3],
  [0, 4],
  [-5, 4],
])('a grid that is configured with %i columns shows %i columns', (component_columns, columns) => {
  expect(columnsOf({ component_columns })).toBe(columns);
});
