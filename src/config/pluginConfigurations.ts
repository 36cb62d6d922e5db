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
    modal_bottom_sheet_handle_color: 'rgba(13, 26, 53, 0.25)',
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
    docked_player_background_color: colours.ink,
    buffering_color: colours.sun,
    ...family(['scrub_progress', 'docked_scrub_progress'], colours.sun),
    ...family(['title', 'docked_player_title', 'lock'].flatMap(fontKeys), fonts.title),
    ...family(['subtitle', 'docked_player_subtitle', 'scrub'].flatMap(fontKeys), fonts.text),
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
