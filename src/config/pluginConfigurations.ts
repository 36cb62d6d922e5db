/*
 * Builds the list of plugin records, each pairing the description of a plugin with the settings
 * and texts it runs with. The list is computed once, while the module loads: each entry goes
 * through `configuration`, which lays the entry's own fields over shared defaults and stores
 * texts, if there are some, beside the settings. Long sets of settings come from the modules under
 * `plugins`, while shorter ones stand in the entry itself. Colours and fonts of the theme come
 * from `look`, so a change there reaches several plugins at once.
 */
import { PUBLISHED } from '../core/plugins/publishedFor';
import type { PluginConfigurationRecord, Section } from '../core/types/configuration';
import type { VettoPluginType } from '../core/types/plugin';
import { family } from './build';
import { loadingLook } from './firstConfiguration';
import { inEveryLanguage } from './languages';
import { colours, fonts } from './look';
import { castSettings, castTexts } from './plugins/cast';
import { loginTexts } from './plugins/login';
import { offlineSettings, offlineTexts } from './plugins/offline';
import { playNextSettings } from './plugins/playNext';
import { sheetSettings } from './plugins/sheet';
import { deviceInformationUrl, pictureAddress } from './settings';

/** The settings of the app's plugins. For a missing setting, the plugin uses its default. */
export const pluginConfigurations: readonly PluginConfigurationRecord[] = [
  configuration(
    { identifier: 'nav_screen', type: 'nav_item', name: 'Screen', targets: ['mobile', 'tv', 'roku'] },
    {},
    { localized_label: '' },
  ),
  configuration({
    identifier: 'pebblo-dsp',
    type: 'data_source_provider',
    name: 'pebblo Server DSP',
    targets: ['mobile', 'tv'],
    platform: null,
    scheme: 'pebblo-dsp',
  }),
  configuration(
    { identifier: 'empty_group_component', type: 'ui_component', name: 'Empty Group component' },
    {
      entry_image_asset_url: pictureAddress('wise-wood.jpg'),
      entry_image_key_name: 'image_base',
      entry_type: 'not-selectable',
    },
    {
      entry_title: 'No Content',
      entry_summary: 'There is nothing to show here for now. Please try again later',
    },
  ),
  configuration({
    identifier: 'lm_video_preload',
    type: 'general',
    name: 'Video Preload for Lumeno',
    targets: ['mobile', 'tv'],
  }),
  configuration(
    {
      identifier: 'first-time-user-experience-screen',
      type: 'general',
      name: 'First time user experience screen',
      screen: true,
      preload: true,
    },
    {},
    {
      back_button_text: 'Back',
      next_button_text: 'Next',
      close_button_text: 'Close',
      sign_in_button_text: 'Sigin In',
    },
  ),
  configuration(
    { identifier: 'firebase', type: 'analytics', name: 'Google Analytics for Firebase' },
    { Send_User_Data: '0', blacklisted_events: '' },
  ),
  configuration(
    { identifier: 'di_manager_call', type: 'general', name: 'Tessaline DI' },
    { enabled: 1, wait_for_completion: 1, di_server_url: deviceInformationUrl },
  ),
  configuration({
    identifier: 'lumeno-user-account-ui-component',
    type: 'ui_component',
    name: 'User Account',
  }),
  configuration(
    { identifier: 'lumeno-chromecast-action', type: 'general', name: 'Chromecast Action' },
    castSettings,
    castTexts,
  ),
  configuration(
    { identifier: 'native_share_action', type: 'general', name: 'Native Share Cell Button' },
    { share_message: 'Come and watch “{{title}}” with us!' },
  ),
  configuration(
    {
      identifier: 'open-modal-bottom-sheet-cell-action',
      type: 'general',
      name: 'Open Modal Bottom Sheet Cell Action',
    },
    sheetSettings,
  ),
  configuration(
    { identifier: 'VettoPushPluginFirebase', type: 'push_provider', name: 'Firebase Notifications' },
    {
      enabled: true,
      default_topic: 'general',
      default_localized_topics: 'general',
      notification_channel_sound: 'system_default',
      notification_channel_sound_1: 'push_sound_1',
      notification_channel_importance_1: 'default',
    },
  ),
  configuration(
    {
      identifier: 'vetto-analytics-plugin-jw-player',
      type: 'analytics',
      name: 'vetto-analytics-plugin-jw-player',
    },
    { enabled: 1, blacklisted_events: '' },
  ),
  configuration(
    { identifier: 'lumeno-login-flow', type: 'login', name: 'Login Flow', screen: true, preload: true },
    { enable_debug: 'off', force_to_refresh: false },
    loginTexts,
  ),
  configuration(
    { identifier: 'continue-watching', type: 'general', name: 'Continue Watching (Lumeno)' },
    {
      update_frequency: 10,
      auto_resume_completion_threshold: 10,
      minimum_auto_resume_content_duration: 30,
      auto_resume_maximum_items: 5,
      image_asset_key: 'image_base',
      user_identifier_storage_key: '',
      watched_segment_url: '',
      debug_mock_user_id_enabled: 'off',
      debug_mock_user_id_value: '',
    },
    { feed_title: 'Continue watching', feed_summary: 'Pick it up where you left off' },
  ),
  configuration(
    {
      identifier: 'offline-experience',
      type: 'general',
      name: 'Offline Experience',
      ui_builder_support: false,
    },
    offlineSettings,
    offlineTexts,
  ),
  configuration(
    { identifier: 'default_theme', type: 'general', name: 'Lumeno Base Theme' },
    {
      ...loadingLook,
      status_background_color: '#FFFFFF',
      status_theme: 'dark-content',
      screen_padding_top: '16',
      screen_padding_bottom: '80', // so that the last row can be scrolled above a docked film
      component_margin_bottom: '14',
      component_gutter_vertical: '14',
      component_gutter_horizontal: '12',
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
    },
  ),
  configuration(
    { identifier: 'LumenoPlayerPlugin', type: 'player', name: 'Lumeno Player Plugin' },
    {
      modal_background_color: colours.paper,
      status_bar_content_style: 'light-content',
      player_preview_image_key: 'image_base',
      player_action_buttons: 'local_storage_favourites_action,lumeno-chromecast-action',
      tablet_landscape_player_container_background_color: colours.paper,
      docked_player_background_color: colours.ink,
      buffering_color: colours.sun,
      ...family(['scrub_progress', 'docked_scrub_progress'], colours.sun),
      ...family(['title', 'docked_player_title', 'lock'].flatMap(fontKeys), fonts.title),
      ...family(['subtitle', 'docked_player_subtitle', 'scrub'].flatMap(fontKeys), fonts.text),
    },
  ),
  configuration(
    { identifier: 'LumenoPlayNextOverlay', type: 'player_overlay', name: 'Lumeno Play Next Overlay' },
    playNextSettings,
  ),
];

/**
 * What an entry has to say about its plugin. The three named fields are required, so the compiler
 * rejects an entry that lacks one of them.
 */
interface PluginSummary {
  readonly identifier: string;
  readonly name: string;
  /**
   * Narrower than the index signature below, which alone would accept a value of whatever type
   * here.
   */
  readonly type: VettoPluginType;
  /**
   * Lets an entry add further fields, such as `scheme` or `preload`, or replace a default such as
   * `targets`. The compiler checks neither the names nor the types of these fields: a misspelled
   * `ui_builder_support: false` would compile and leave the default `true` in place.
   */
  readonly [key: string]: unknown;
}

/**
 * Makes one record out of an entry of the list. It has to stay a function declaration, which is
 * hoisted: the list above calls it while the module loads, when a `const` in this place would not
 * be initialized yet and would throw a ReferenceError. Without `settings`, the record still gets a
 * `configuration_json`, which is then empty. An entry with texts but no settings passes `{}` to
 * reach the third parameter, as the one for `nav_screen` does.
 */
function configuration(
  plugin: PluginSummary,
  settings: Section = {},
  texts?: Readonly<Record<string, string>>,
): PluginConfigurationRecord {
  // The order of the spreads decides which value wins: the defaults written here replace fields of
  // the same name in `PUBLISHED.android`, and the entry's fields, spread last, replace both. The
  // replacement is shallow. The `targets` of `pebblo-dsp`, mobile and tv, take the place of
  // `['mobile']` and are not merged with it, and its `platform: null` wins over an earlier
  // platform. Missing texts spread to nothing, so that such a record has no `localizations` key;
  // if there are texts, they replace a setting called `localizations`.
  return {
    plugin: {
      ...PUBLISHED.android,
      targets: ['mobile'],
      ui_frameworks: ['lumeno'],
      manifest_version: '6.0.0',
      ui_builder_support: true,
      api: {},
      ...plugin,
    },
    configuration_json: { ...settings, ...(texts && { localizations: inEveryLanguage(texts) }) },
  };
}

/** The keys of a player text's fonts: it has one font for iOS and another for Android. */
function fontKeys(text: string): readonly string[] {
  // For example, `lock` gives `lock_font_ios` and `lock_font_android`. The player's entry calls
  // this through `flatMap`, which joins the pairs into one flat list, so its three title texts
  // become six keys for one font. `flatMap` also passes the index, which an added second parameter
  // would receive.
  return [`${text}_font_ios`, `${text}_font_android`];
}
