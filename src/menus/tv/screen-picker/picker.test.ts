/*
 * Checks the column's scroll offset and the styles read from settings, without drawing a
 * component. The expected offsets are written as formulas, in which 816 is the column height of
 * 880 minus the item height of 64. The second case gives about 81.8, and the last item about
 * 979.6, because it counts the gutter twice.
 */
import { expect, test } from 'vitest';
import { getColumnOffset } from './getColumnOffset';
import { getPickerStyles } from './pickerStyles';

test.each([
  ['an item that is in view', 300, false, 0],
  ['an item at the lower end', 870, false, 870 - (1 - 30 / 880) * 816],
  ['the last item, with free space below it', 1740, true, 1740 - (1 - 60 / 880) * 816],
])('the column scrolls as far as needed for %s', (_, y, isLast, offset) => {
  expect(getColumnOffset({ y, height: 64 }, isLast, { height: 880, gutter: 30 })).toBeCloseTo(offset);
});

test('each state has its own colours, and missing or invalid settings have default values', () => {
  const { width, height, items } = getPickerStyles({
    screen_picker_width: '400',
    screen_picker_y_position: 'high',
    selected_focused_font_color: 'rgba(1, 2, 3, 1)',
  });
  // The text 'high' is no number, so the default position applies and leaves a height of 880.
  expect([width, height]).toEqual([400, 880]);
  expect(items.selectedFocused.text).toMatchObject({
    color: 'rgba(1, 2, 3, 1)',
    fontSize: 34,
    lineHeight: 60,
  });
  expect(items.selected.text.color).toBe('rgba(4, 207, 153, 1)');
});

test.each([0, '-5', 'wide', undefined])('the width %j gives the default width', (screen_picker_width) => {
  expect(getPickerStyles({ screen_picker_width }).width).toBe(352);
});
