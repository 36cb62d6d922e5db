import type { Section } from '../../core/types/configuration';
import { family } from '../build';
import { fonts } from '../look';
import { night } from './theme';

/** The styles of the column in which the user picks a screen. */
export const pickerStyles: Section = {
  screen_picker_width: 320,
  screen_picker_vertical_gutter: 16,
  ...family(
    ['tvos_font_family', 'android_tv_font_family', 'lg_tv_font_family', 'samsung_tv_font_family'],
    fonts.title,
  ),
  default_font_color: night.haze,
  focused_font_color: night.sky,
  selected_font_color: night.sun,
  selected_focused_font_color: night.sky,
  focused_item_background_color: night.moon,
  selected_focused_item_background_color: night.sun,
  item_corner_radius: 38,
  underline_thickness: 0,
  ...family(['item_padding_left', 'item_padding_right'], 30),
  ...family(['item_padding_top', 'item_padding_bottom'], 8),
};
