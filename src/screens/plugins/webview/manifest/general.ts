/*
 * Lists the general settings of the screen with their labels and defaults. Some fields carry a
 * rule that offers them only while other toggles hold given values. `as const` keeps the keys as
 * literal types, from which the type of the settings is derived, so a renamed key must also change
 * where it is read.
 */
import { colour, offeredWhile, select, text, toggle } from '../../../../core/manifest/fields';

/**
 * `value` is what the setting holds, as in the default `portrait`, and `text` is its label.
 */
const ORIENTATION_OPTIONS = [
  { text: 'portrait', value: 'portrait' },
  { text: 'landscape right', value: 'landscapeRight' },
  { text: 'landscape left', value: 'landscapeLeft' },
  { text: 'landscape sensor', value: 'landscapeSensor' },
  { text: 'all but upside down', value: 'allButUpsideDown' },
  { text: 'portrait upside down', value: 'portraitUpsideDown' },
  { text: 'all', value: 'all' },
];

/**
 * Shared by the reload and share toggles, which matter only while the bar is shown. Since
 * `hide_webview_nav_bar` starts as true, neither is offered at first.
 */
const withNavBar = offeredWhile({ 'general/hide_webview_nav_bar': false });

/**
 * The floating close button is the opposite case to the bar's buttons: it is offered while the bar
 * is hidden. Its colour needs two conditions, the hidden bar and the button switched on.
 */
export const general = [
  text('custom_url', 'Url', null),
  toggle('use_pipes_endpoint', 'Use pipes endpoint', false),
  toggle('allow_screen_plugin_presentation', 'Show full screen', false),
  toggle('hide_app_nav_bar', 'Hide app navigation bar', false),
  {
    key: 'nav_bar_id',
    type: 'nav_bar_selector',
    label: 'Navigation Bar',
    placeholder: 'Choose Nav Bar',
    ...offeredWhile({ 'general/hide_app_nav_bar': false }),
  },
  toggle('hide_webview_nav_bar', 'Hide Webview navigation bar', true),
  toggle('show_reload_button', 'Show Reload button', true, withNavBar),
  toggle('show_share_button', 'Show Share button', true, withNavBar),
  toggle(
    'show_floating_close_button',
    'Show floating close button',
    false,
    offeredWhile({ hide_webview_nav_bar: true }),
  ),
  colour(
    'close_button_color',
    'Close button color',
    'rgba(0,0,0,1)',
    offeredWhile({ 'general/show_floating_close_button': true, 'general/hide_webview_nav_bar': true }),
  ),
  select('screen_orientation', 'Screen orientation', 'portrait', { options: ORIENTATION_OPTIONS }),
  toggle('play_media_fullscreen', 'Play media fullscreen', false),
  toggle('auto_play_media', 'Auto play media', false),
  toggle('block_full_screen_for_inline_videos', 'Prevent inline video to go fullscreen', false),
  toggle('enable_loading_stripe', 'Enable loading stripe', true),
  toggle('run_hook_once', 'Run hook once', false),
] as const;
