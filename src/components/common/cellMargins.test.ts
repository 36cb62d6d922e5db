/*
 * Checks the four margins of single cells, in full and partly filled last rows and in a single
 * column.
 */
import { expect, test } from 'vitest';
import { cellMargins } from './cellMargins';

/**
 * The values all differ, so a wrong margin shows which style it was taken from.
 */
const style = {
  component_padding_top: 1,
  component_padding_bottom: 2,
  component_padding_left: 3,
  component_padding_right: 4,
  component_gutter_horizontal: 5,
};

// Ten entries in 4 columns end in row 2, so cell 7 in row 1 gets no bottom margin. Eight entries
// end in row 1, so there cell 4 gets it.
test.each([
  // columns, number of entries, index of the cell, and its margins: start, end, top, bottom
  [4, 10, 0, 3, 0, 1, 0],
  [4, 10, 3, 5, 4, 1, 0],
  [4, 10, 7, 5, 4, 0, 0],
  [4, 10, 8, 3, 0, 0, 2],
  [4, 10, 9, 5, 0, 0, 2],
  [4, 8, 4, 3, 0, 0, 2],
  [1, 2, 0, 3, 4, 1, 0],
  [1, 2, 1, 3, 4, 0, 2],
])('margins with %i columns and %i entries: cell %i', (columns, count, index, start, end, top, bottom) => {
  expect(cellMargins(style, columns, index, count)).toEqual({
    marginStart: start,
    marginEnd: end,
    marginTop: top,
    marginBottom: bottom,
  });
});
