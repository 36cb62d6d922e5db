import type { PluginConfigurationRecord, Section } from '../core/types/configuration';
import type { VettoPluginType } from '../core/types/plugin';
import { family } from './build';
import { colours, fonts } from './look';

/** What the app's plugins are set to; a value that is not here is the plugin's own default. */
export const pluginConfigurations: readonly PluginConfigurationRecord[] = [
  configuration('default_theme', 'general', 'Lumeno Base Theme', {
    app_background_color: colours.paper,
    status_background_color: '#FFFFFF',
    status_theme: 'dark-content',
    screen_padding_top: '16',
    component_margin_bottom: '14',
    component_gutter_vertical: '14',
    component_gutter_horizontal: '12',
    loading_spinner_color: colours.blue,
    loading_spinner_size: 'large',
    modal_bottom_sheet_background_color: colours.card,
    modal_bottom_sheet_handle_color: 'rgba(255, 255, 255, 0.8)',
    tablet_theme: true,
    tablet_screen_padding_top: 24,
    tablet_screen_padding_bottom: 60,
    tablet_screen_padding_left: 0,
    tablet_screen_padding_right: 0,
    tablet_component_padding_top: 0,
    tablet_component_padding_bottom: 0,
    tablet_component_padding_left: 28,
    tablet_component_padding_right: 28,
    tablet_component_gutter_horizontal: 20,
    tablet_component_gutter_vertical: 20,
  }),
  configuration('LumenoPlayerPlugin', 'player', 'Lumeno Player Plugin', {
    modal_background_color: colours.paper,
    status_bar_content_style: 'light-content',
    player_preview_image_key: 'image_base',
    player_action_buttons: 'local_storage_favourites_action',
    tablet_landscape_player_container_background_color: colours.paper,
    docked_player_background_color: colours.ink,
    buffering_color: colours.sun,
    ...family(['scrub_progress', 'docked_scrub_progress'], colours.sun),
    ...family(['title', 'docked_player_title', 'lock'].flatMap(fontKeys), fonts.title),
    ...family(['subtitle', 'docked_player_subtitle', 'scrub'].flatMap(fontKeys), fonts.text),
  }),
  configuration('continue-watching', 'general', 'Continue Watching', {
    auto_resume_completion_threshold: 10,
    localizations: { en: { feed_title: 'Keep watching', feed_summary: 'Pick it up where you left off' } },
  }),
  configuration('offline-experience', 'general', 'Offline Experience', {
    offline_toast_offline_background_color: colours.coral,
    offline_toast_online_background_color: colours.mint,
    text_label_1_font_color: colours.ink,
    text_label_1_margin_bottom: 8,
    text_label_2_font_color: colours.ink,
    text_label_2_number_of_lines: 2,
    button_background_color: colours.blue,
    button_focused_background_color: colours.ink,
    button_corner_radius: 20,
    button_label_text_transform: 'default',
    button_label_font_size: 15,
    button_margin_top: 16,
    ...family(['offline_toast_message', 'text_label_2', 'button_label'].flatMap(fontKeys), fonts.text),
    ...family(fontKeys('text_label_1'), fonts.title),
  }),
];

function configuration(
  identifier: string,
  type: VettoPluginType,
  name: string,
  configuration_json: Section,
): PluginConfigurationRecord {
  return {
    plugin: {
      identifier,
      name,
      type,
      platform: 'android_for_lumeno',
      targets: ['mobile'],
      ui_frameworks: ['lumeno'],
      manifest_version: '6.0.0',
      min_vetto_sdk: '9.0.0-Dev',
      ui_builder_support: true,
      api: {},
    },
    configuration_json,
  };
}

/** A text of the player has a font for each system. */
function fontKeys(text: string): readonly string[] {
  return [`${text}_font_ios`, `${text}_font_android`];
}
