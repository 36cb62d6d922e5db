/*
 * Checks that the platform infix goes before the font suffix, and that keys without such a suffix,
 * or already containing the infix, stay unchanged.
 */
import { expect, it } from 'vitest';
import { getKeyPerPlatform } from './configurationReader';

it.each([
  ['menu_header_font_size', 'lg', 'menu_header_lg_font_size'],
  ['menu_item_letter_spacing', 'samsung', 'menu_item_samsung_letter_spacing'],
  ['overlay_color', 'lg', 'overlay_color'],
  ['lg_tv_player_time_font_size', 'lg', 'lg_tv_player_time_font_size'],
])('%s is on %s read from %s', (key, infix, expected) => {
  expect(getKeyPerPlatform(key, infix)).toBe(expected);
});
