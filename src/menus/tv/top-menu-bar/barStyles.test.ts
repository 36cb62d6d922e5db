/*
 * Checks the number of fields in the manifest and how the settings are divided among the labels.
 */
import { expect, test } from 'vitest';
import { readBarStyles } from './barStyles';
import { styleFields } from './manifest';

test('each section of the manifest has all its fields', () => {
  // The counts follow the order of `styleFields`, so a new field or a moved group has to be
  // changed here too.
  expect(styleFields.map(({ fields }) => fields.length)).toEqual([9, 6, 46, 9, 4, 34, 35]);
});

test('each label reads its own settings', () => {
  const { bar, menuLabel, topLabel, bottomLabel } = readBarStyles({
    menu_items_label_focused_font_color: 'rgba(1, 2, 3, 1)',
    menu_items_label_tvos_font_size: '31',
    screen_info_bottom_label_enabled: 'false',
  });
  // The text '31' becomes a number, and the margin of 5 is the manifest's default.
  expect(menuLabel).toMatchObject({
    focused_font_color: 'rgba(1, 2, 3, 1)',
    tvos_font_size: 31,
    margin_top: 5,
  });
  expect(topLabel).toMatchObject({
    data_key: 'custom',
    custom_data_key: 'extensions.genre',
    lg_font_size: 20,
  });
  expect(bottomLabel).toMatchObject({ enabled: false, data_key: 'title' });
  expect(bar).toMatchObject({ top_menu_y_position: 0, secondary_level_margin_top: 0 });
});
