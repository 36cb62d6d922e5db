/*
 * Computes the settings and the texts for the times when the device has no network. `text` builds
 * the font settings of one label, `notice` adds what the two labels of the screen have in common,
 * and `prefixed` ties each group of keys to its element. All groups are spread into one flat
 * object, so two groups that produced the same key would silently keep only the later value.
 */
import type { Section } from '../../core/types/configuration';
import { family, prefixed } from '../build';
import { pictures } from '../drawings/friends';

/**
 * Colours the first label and the button's background. The paler shades, with an opacity of 0.65
 * for the second label and 0.50 for the focused button, are written out where they are used, so a
 * new blue has to be entered there too.
 */
const BLUE = 'rgba(71,119,255,1.00)';
const WHITE = 'rgba(255, 255, 255, 1)';

/**
 * The settings of one text. The weights go into the font names as they are: `text(['Heavy',
 * 'Black'], 24, 30, …)` gives `SFProText-Heavy`, `Roboto-Black`, a size of 24 and a line height of
 * 30. `settings` is spread last, so it can add keys and also replace these four.
 */
const text = (
  weight: readonly [ios: string, android: string],
  size: number,
  line: number,
  settings: Section,
) => ({
  ios_font_family: `SFProText-${weight[0]}`,
  android_font_family: `Roboto-${weight[1]}`,
  font_size: size,
  line_height: line,
  ...settings,
});

/**
 * Shared by the two text labels only. The button's label and the toast's message leave it out
 * because they have letter spacings of their own. Each label adds its colour and number of lines
 * after this spread.
 */
const notice = {
  toggle: true,
  text_transform: 'default',
  letter_spacing_ios: -0.6,
  background_color: 'transparent',
};

/** The styles of the toast, the alert and the screen that appear while there is no network. */
export const offlineSettings: Section = {
  ...prefixed(
    'text_label_1',
    text(['Heavy', 'Black'], 24, 30, { ...notice, font_color: BLUE, number_of_lines: 1 }),
  ),
  ...prefixed(
    'text_label_2',
    text(['Medium', 'Bold'], 15, 20, { ...notice, font_color: 'rgba(71,119,255,0.65)', number_of_lines: 1 }),
  ),
  ...prefixed('button', {
    '1_toggle': true,
    '2_toggle': true,
    background_color: BLUE,
    focused_background_color: 'rgba(71,119,255,0.50)',
    ...family(['border_color', 'focused_border_color'], 'transparent'),
    corner_radius: 4,
    margin_top: 40,
    ...family(['padding_top', 'padding_bottom'], 10),
    ...family(['padding_left', 'padding_right'], 20),
  }),
  ...prefixed(
    'button_label',
    text(['Bold', 'Bold'], 13, 20, {
      font_color: WHITE,
      focused_font_color: 'rgba(255, 255, 255, 0.5)',
      ...family(['letter_spacing_ios', 'letter_spacing_android'], 0.2),
      text_transform: 'uppercase',
    }),
  ),
  offline_fallback_screen_asset_toggle: true,
  offline_fallback_screen_asset: pictures.offline,
  ...family(['offline_fallback_screen_asset_width', 'offline_fallback_screen_asset_height'], 180),
  asset_margin_bottom: 30,
  ...family(['asset_margin_left', 'asset_margin_right'], 50),
  offline_fallback_screen_max_content_width_toggle: true,
  offline_fallback_screen_max_content_width: 280,
  ...prefixed('offline_toast', {
    offline_background_color: 'rgba(254, 20, 72, 1)',
    online_background_color: 'rgba(33, 33, 33, 0.9)',
  }),
  ...prefixed(
    'offline_toast_message',
    text(['semibold', 'medium'], 14, 16, {
      ...family(['font_color', 'online_font_color'], WHITE),
      letter_spacing_ios: -0.2,
      text_transform: 'default',
    }),
  ),
};

/**
 * Kept apart from the settings, because `offline_toast_message` is a text here but the name of a
 * group of styles there. In the plugin's record the texts go under `localizations`, so the two
 * cannot collide.
 */
export const offlineTexts = {
  offline_toast_message: 'No internet connection',
  online_toast_message: 'You are back online',
  offline_alert_title: 'Network Error',
  offline_alert_message: "Failed to connect. Please check your device's network connection",
  offline_cancel_button_label: 'Cancel',
  offline_retry_button_label: 'Retry',
  offline_fallback_screen_title: 'No network connection',
  offline_fallback_screen_message: 'You can still watch downloaded items.',
  offline_fallback_screen_retry_button_label: 'Retry',
  offline_fallback_screen_action_button_label: 'Go to downloads',
};
