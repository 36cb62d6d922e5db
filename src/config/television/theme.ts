/*
 * Holds the colour palette and base layout of the television app; the offline, picker and search
 * styles take their colours from `night`.
 */
import type { Section } from '../../core/types/configuration';

/** Dark colours, because televisions are often watched in a dark room. */
export const night = {
  sky: 'rgba(20, 28, 58, 1)',
  hill: 'rgba(38, 50, 92, 1)',
  moon: 'rgba(255, 246, 232, 1)',
  haze: 'rgba(255, 246, 232, 0.6)',
  sun: 'rgba(255, 196, 61, 1)',
  clear: 'rgba(255, 246, 232, 0)',
} as const;

/**
 * The top margin and the anchor point are both 190, just as the search screen sets both to 220.
 */
export const televisionTheme: Section = {
  app_background_color: night.sky,
  screen_margin_top: 190,
  component_anchor_point_y: 190,
  component_margin_bottom: 48,
  component_padding_left: 90,
  component_padding_right: 90,
  component_gutter_horizontal: 28,
  component_gutter_vertical: 32,
  loading_spinner_color: night.sun,
  loading_spinner_size: 'large',
};
