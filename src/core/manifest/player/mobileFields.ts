import { TEXT_TRANSFORMS } from '../cellLabelRows';
import type { ManifestItem } from '../types';
import { textRows } from './mobileText';
import { COLOUR, type FieldRow, group, NUMBER, offeredWhileAllOn, offeredWhileOn, toField } from './rows';

const WHITE = 'rgba(255, 255, 255, 1)';
const TRACK = 'rgba(255, 255, 255, 0.35)';
const PROGRESS = 'rgba(4, 207, 153, 1)';

const META_DATA =
  'this section enables you to configure the styles of the content meta data displayed on top of the player';

const inModal = offeredWhileOn('use_video_modal');
const withBadge = offeredWhileOn('live_badge_enabled');
const { rules: _, ...inModalWithoutRules } = inModal;

const STATUS_STYLES = [
  { text: 'Dark', value: 'dark-content' },
  { text: 'Light', value: 'light-content' },
];

const image = (key: string, attributes?: object): FieldRow => [key, 'uploader', undefined, attributes];

const playerStyles: readonly FieldRow[] = [
  [
    'overlay_color',
    COLOUR,
    'rgba(0, 0, 0, 0)',
    {
      label_tooltip:
        'Select the background overlay color for the player. The alpha channel is ignored, and a gradient is created from the provided RGB colors',
    },
  ],
  ['player_preview_image_key', 'text_input', ''],
  ['use_video_modal', 'switch', false],
  ['disable_fullscreen', 'switch', false, inModal],
  ['inline_player_close_button_enabled', 'switch', false, inModal],
  ['fullscreen_player_close_button_enabled', 'switch', false, inModal],
  ['live_badge_enabled', 'switch', true],
  ['minimised_height', NUMBER, 60, { ...inModal, label: 'Minimised height (Mobile)' }],
  ['minimised_height_tablet', NUMBER, 64, { ...inModal, label: 'Minimised height (Tablet)' }],
  ['status_bar_content_style', 'select', null, { ...inModal, options: STATUS_STYLES }],
  ['modal_background_color', COLOUR, 'rgba(255, 255, 255, 0)', inModal],
  ['buffering_color', COLOUR, WHITE],
  ['docked_player_background_color', COLOUR, 'rgba(15,15,15,1)', inModal],
  ['tablet_landscape_player_container_background_color', COLOUR, 'rgba(0,0,0,1)', inModalWithoutRules],
  ['tablet_landscape_sidebar_width', 'text_input', '35%', inModalWithoutRules],
];

const assets: readonly FieldRow[] = [
  ...['play', 'pause', 'forward', 'rewind', 'stop', 'subtitle_off', 'subtitle_on', 'close', 'lock'].map(
    (key) => image(key),
  ),
  ...['maximize', 'minimize', 'down', 'play_mini', 'pause_mini', 'close_mini', 'stop_mini'].map((key) =>
    image(key, inModal),
  ),
  image('live', withBadge),
  ['live_width', NUMBER, 38, { ...withBadge, label_tooltip: 'Max value 230' }],
  ['live_height', NUMBER, 20, { ...withBadge, label_tooltip: 'Max value 40' }],
];

const titles = { weight: 'Bold', hasTransform: true } as const;
const subtitles = { weight: 'Regular', size: 13, letterSpacingIos: -0.2, hasTransform: true } as const;

const contentTitle: readonly FieldRow[] = [
  ['title', 'switch', true, { section: 'title' }],
  ...textRows(
    'title',
    { ...titles, size: 16, lineHeight: 20, letterSpacingIos: -0.4, marginBottom: 2 },
    { section: 'title' },
  ),
  ...dockedRows('docked_player_title', 'Docked Player Title', {
    ...titles,
    size: 15,
    lineHeight: 18,
    letterSpacingIos: -0.2,
    marginBottom: 0,
    numberOfLines: 1,
  }),
];

const contentSubtitle: readonly FieldRow[] = [
  ['subtitle', 'switch', true, { section: 'subtitle' }],
  ...textRows('subtitle', { ...subtitles, lineHeight: 18 }, { section: 'subtitle' }),
  ...dockedRows('docked_player_subtitle', 'Docked Player Subtitle', {
    ...subtitles,
    colour: 'rgba(255, 255, 255, 0.8)',
    lineHeight: 16,
  }),
];

const scrub = { section: 'scrub' };
const scrubBar: readonly FieldRow[] = [
  ...textRows('scrub', { weight: 'Medium', size: 13, lineHeight: 16, letterSpacingIos: 0 }, scrub, [
    [
      'scrub_color_duration_inline',
      COLOUR,
      'rgba(255, 255, 255, 0.65)',
      { ...scrub, ...inModalWithoutRules },
    ],
  ]),
  ['scrub_total', COLOUR, TRACK, scrub],
  ['docked_scrub_total', COLOUR, TRACK, { ...scrub, ...inModal }],
  ['scrub_progress', COLOUR, PROGRESS, scrub],
  ['docked_scrub_progress', COLOUR, PROGRESS, { ...scrub, ...inModal }],
  ['scrub_handle', COLOUR, WHITE, scrub],
];

const LOCK_TRANSFORMS = TEXT_TRANSFORMS.map((option) =>
  option.value === 'default' ? { ...option, value: 'none' } : option,
);

const playerLock: readonly FieldRow[] = [
  ['lock_enabled', 'switch', true],
  ['lock_controls_when_player_opens', 'switch', false],
  image('locked'),
  image('unlock'),
  ['lock_border_color', COLOUR, WHITE],
  ['lock_border_width', NUMBER, 2],
  ['lock_background', COLOUR, WHITE],
  ['lock_message_color', COLOUR, WHITE],
  ['lock_font_ios', 'ios_font_selector', 'SFProText-Semibold'],
  ['lock_font_android', 'android_font_selector', 'Roboto Medium'],
  ['lock_font_size', NUMBER, 13],
  ['lock_letterspacing_ios', NUMBER, -0.2],
  ['lock_letterspacing_android', NUMBER, 0],
  ['lock_message_text_transform', 'select', 'none', { options: LOCK_TRANSFORMS }],
];

const extraInfoText = textRows(
  'extra_info_text',
  { weight: 'Regular', size: 13, lineHeight: 15, letterSpacingIos: -0.2 },
  { section: 'extra_info_text' },
);

export const mobileStyles: readonly ManifestItem[] = [
  group('Player Styles', 'This section allows you to configure the main styles of the player', playerStyles),
  group('Assets', 'This section enables you to configure the assets used in the player', assets),
  group('Player Content Title', META_DATA, contentTitle),
  group('Player Content Subtitle', META_DATA, contentSubtitle),
  group('Scrub bar', "this section allows you to configure the player's scrub bar", scrubBar),
  group('Player/Screen Lock', 'this section allows you to configure the player/screen lock', playerLock),
  group('Player extra info text', META_DATA, extraInfoText),
];

export const mobileGeneral = (
  [
    ['seek_duration', NUMBER, 10, { label_tooltip: 'Duration of fast forward / rewind' }],
    [
      'nowPlayingEnabled',
      'switch',
      false,
      {
        label: 'Now Playing enabled (Experimental)',
        label_tooltip:
          '. Make sure you add the Lumeno Player background mode plugin for this flag to work (iOS only)',
      },
    ],
    [
      'player_action_buttons',
      'text_input',
      null,
      {
        label_tooltip:
          'type here the identifiers of the action buttons you want to show on the player, separated by commas. Only 2 action buttons may be added at the same time',
      },
    ],
  ] satisfies readonly FieldRow[]
).map(toField);
export const iosGeneral = toField([
  'pictureInPictureEnabled',
  'switch',
  false,
  { label: 'Picture and picture enabled' },
]);
export const androidGeneral = toField([
  'user_agent',
  'text_input',
  '',
  { label_tooltip: 'Override default user agent string' },
]);

export const mobileLocalizations = [
  toField(['message_locked', 'text_input', 'Screen Locked']),
  toField(['message_unlock', 'text_input', 'Tap again to unlock screen']),
];

/** A text of the docked player, offered while the modal and the text itself are on. */
function dockedRows(prefix: string, section: string, style: Parameters<typeof textRows>[1]): FieldRow[] {
  return [
    [prefix, 'switch', true, { section, ...offeredWhileAllOn('use_video_modal') }],
    ...textRows(prefix, style, { section, ...offeredWhileAllOn('use_video_modal', prefix) }),
  ];
}
