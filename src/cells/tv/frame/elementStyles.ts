/*
 * Translates flat settings into styles, finding each value by a key that starts with the element's
 * name. Colours go through stateColor, which prefers the key with the state in it: for a cell in
 * the state focused it tries cell_focused_border_color, then cell_border_color. The fallback
 * applies to null and undefined only, so an empty string counts as a colour that is set.
 */
import { elementSettings } from '../../../core/manifest/elementFields';
import type { Section } from '../../../core/types/configuration';
import { toNumber } from '../../../core/utils/numbers';
import { platformValue } from '../../../core/utils/platformValue';
import type { CellState, ElementStyle } from '../../engine/types';
import * as box from '../../power/frame/boxStyles';
import { MARGINS, PADDINGS } from '../../power/frame/sharedFields';

/** An element's colour in a state. Most elements have a different colour only in the state "focused". */
export const stateColor = (settings: Section, state: CellState, element: string, name: string): unknown =>
  settings[`${element}_${state}_${name}_color`] ?? settings[`${element}_${name}_color`];

/**
 * The element is the key's prefix, so cell_badge reads settings such as cell_badge_margin_left.
 */
export const margins = (settings: Section, element: string): ElementStyle =>
  box.margins(elementSettings(settings, element, MARGINS));

export const paddings = (settings: Section, element: string): ElementStyle =>
  box.paddings(elementSettings(settings, element, PADDINGS));

/** The element's corner radius. A value in percent is ignored. */
export const radius = (settings: Section, element: string): number | undefined =>
  toNumber(settings[`${element}_corner_radius`]);

/**
 * The radius comes from the border's own setting: for the element cell, radius receives
 * cell_border and reads cell_border_corner_radius, not cell_corner_radius. A caller that wants the
 * element's radius on the same View has to set borderRadius after spreading this result. Sizes
 * pass through toNumber because manifests also give them as strings, such as '4'.
 */
export const border = (settings: Section, state: CellState, element: string): ElementStyle => ({
  borderWidth: toNumber(settings[`${element}_border_size`]),
  borderColor: stateColor(settings, state, element, 'border'),
  borderRadius: radius(settings, `${element}_border`),
});

/** The lines above and below an element. */
export const indicator = (settings: Section, state: CellState, element: string): ElementStyle => ({
  borderTopWidth: settings[`${element}_indicator_top_size`],
  borderTopColor: stateColor(settings, state, element, 'indicator_top'),
  borderBottomWidth: settings[`${element}_indicator_bottom_size`],
  borderBottomColor: stateColor(settings, state, element, 'indicator_bottom'),
});

/** The text's font settings for the running platform. */
export const letters = (settings: Section, element: string): ElementStyle => ({
  fontSize: platformValue(settings, `${element}_font_size`),
  lineHeight: platformValue(settings, `${element}_line_height`),
  letterSpacing: platformValue(settings, `${element}_letter_spacing`),
  fontFamily: platformValue(settings, `${element}_font_family`),
});
