/*
 * Checks the arithmetic of a row: cell widths, how far a television's row slides, and the scroll
 * offset from the row's start. The width tests pass raw styles through `getConfig` first, so they
 * also cover text values and initial values.
 */
import { expect, test } from 'vitest';
import { getConfig } from './getConfig';
import { getCellWidth, getOffsetFromStart, getSlideTo } from './rowLayout';

/**
 * Has no right screen padding, so the tests also cover that `getCellWidth` counts an absent one as
 * 0.
 */
const theme = {
  component_padding_left: 16,
  component_padding_right: 16,
  component_gutter_horizontal: 8,
  screen_padding_left: 0,
};

// In the first case 375 - 16 - 20 - 2 * 8 leaves 323 for two cells, and 161.5 is rounded to 162. A
// width or a number of cells that is 0 gives way to the initial value, 200 or 2.
test.each([
  [{ horizontal_list_scaled_switch: true }, 375, 162],
  [{ horizontal_list_scaled_switch: 'true', horizontal_list_cells_per_view: '3' }, 414, 118],
  [{ horizontal_list_cell_width: 120 }, 375, 120],
  [undefined, 375, 200],
  [{ horizontal_list_cell_width: '0' }, 375, 200],
  [{ horizontal_list_scaled_switch: true, horizontal_list_cells_per_view: 0 }, 375, 162],
])('with the styles %o in a window of width %i, cells have the width %i', (styles, windowWidth, width) => {
  expect(getCellWidth(getConfig(styles, theme), theme, windowWidth)).toBe(width);
});

// Cells start 424 apart, and the furthest slide is 10 * 424 - 24 + 180 - 1920 = 2476. Cell 9 would
// need 3816 and is held there. Three cells fit in the width, so their row stays at 0.
test.each([
  [0, 10, 0],
  [3, 10, 1272],
  [9, 10, 2476],
  [2, 3, 0],
])("a television's row with the focus on cell %i of %i slides by %i", (index, count, offset) => {
  const row = { count, cellWidth: 400, gutter: 24, paddings: 180, width: 1920 };
  expect(getSlideTo(index, row)).toBe(offset);
});

test('a padding of 0 is used, an empty padding takes the theme value, and a missing switch is off', () => {
  expect(getConfig({ component_padding_left: 0, component_padding_right: '' }, theme)).toMatchObject({
    component_padding_left: 0,
    component_padding_right: 16,
    horizontal_list_snap_switch: false,
    mobile_horizontal_indicator_margin_top: 15,
  });
});

// From the right, 1000 - 400 - 201 = 399 pixels lie between the visible part and the start.
test.each([
  [false, 201],
  [true, 399],
])('the scroll offset counts from the start of the row (on the right: %s)', (startsAtFarEnd, offset) => {
  const position = {
    contentOffset: { x: 201, y: 0 },
    contentSize: { width: 1000, height: 1 },
    layoutMeasurement: { width: 400, height: 1 },
  };
  expect(getOffsetFromStart(position, startsAtFarEnd)).toBe(offset);
});
