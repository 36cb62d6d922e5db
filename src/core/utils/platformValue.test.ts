/*
 * Checks that the platform name is put before the font suffix, and that keys which already contain
 * the platform or have no font suffix stay unchanged.
 */
import { expect, test } from 'vitest';
import { getKeyPerPlatform } from './platformValue';

test.each([
  ['runtime_label_font_size', 'tvos', 'runtime_label_tvos_font_size'],
  ['runtime_label_letter_spacing', 'android', 'runtime_label_android_letter_spacing'],
  ['menu_item_letter_spacing', 'samsung', 'menu_item_samsung_letter_spacing'],
  ['lg_tv_player_time_font_size', 'lg', 'lg_tv_player_time_font_size'],
  ['overlay_color', 'lg', 'overlay_color'],
])('the key %s on the platform %s becomes %s', (key, platform, expected) => {
  expect(getKeyPerPlatform(key, platform)).toBe(expected);
});
