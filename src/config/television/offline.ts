import type { Section } from '../../core/types/configuration';
import { prefixed } from '../build';
import { offlineSettings } from '../plugins/offline';
import { night } from './theme';

/** The styles of the messages about a missing network, with texts large enough to read from a sofa. */
export const televisionOfflineSettings: Section = {
  ...offlineSettings,
  ...prefixed('text_label_1', { font_size: 48, line_height: 60, font_color: night.moon }),
  // this text is about downloads, which televisions don't have
  text_label_2_toggle: false,
  offline_fallback_screen_max_content_width: 900,
  ...prefixed('button', { corner_radius: 40, padding_left: 48, padding_right: 48 }),
  button_focused_background_color: night.sun,
  ...prefixed('button_label', { font_size: 28, line_height: 48, focused_font_color: night.sky }),
  ...prefixed('offline_toast_message', { font_size: 28, line_height: 36 }),
};
