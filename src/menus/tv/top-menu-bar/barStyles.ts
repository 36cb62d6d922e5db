/*
 * Completes the settings of the bar with the manifest's defaults and gives each label its own
 * section with short keys, so `menu_items_label_font_color` becomes `font_color` in `menuLabel`.
 * The `bar` section still holds all settings under their full keys.
 */
import { populateConfigurationValues } from '../../../core/theme/configurationValues';
import type { Section } from '../../../core/types/configuration';
import { pickStyles } from './MenuLabel';
import { styleFields } from './manifest';

const complete = populateConfigurationValues(styleFields);

/** Returns the settings of the bar, and separately the settings of each label. */
export function readBarStyles(styles: Section | undefined) {
  const bar = complete(styles);
  return {
    bar,
    menuLabel: pickStyles(bar, 'menu_items_label'),
    topLabel: pickStyles(bar, 'screen_info_top_label'),
    bottomLabel: pickStyles(bar, 'screen_info_bottom_label'),
  };
}
export type BarStyles = ReturnType<typeof readBarStyles>;
