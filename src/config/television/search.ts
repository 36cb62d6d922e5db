import type { Section } from '../../core/types/configuration';
import { family } from '../build';
import { fonts } from '../look';
import { night } from './theme';

const RESULTS_TOP = 220;

export const belowSearchBar: Section = { component_anchor_point_y: RESULTS_TOP };

/** The styles of the search screen: the search bar is above the results, and the menu is hidden. */
export const searchStyles: Section = {
  screen_margin_top: RESULTS_TOP,
  search_bar_y_position: 70,
  search_bar_background_placeholder_color: night.hill,
  search_bar_background_color: night.hill,
  search_bar_background_focus_color: night.moon,
  search_bar_background_border_radius: 55,
  search_label_placeholder_font_color: night.haze,
  search_label_font_color: night.moon,
  search_label_focused_font_color: night.sky,
  ...family(
    ['tvos', 'android', 'samsung', 'lg'].map((system) => `search_label_${system}_font_family`),
    fonts.title,
  ),
};
