/*
 * Declares the settings of the player on phones and tablets as constant lists of fields, built
 * once when the module loads. Small attribute objects carry the conditions and are spread into the
 * fields that depend on the video modal or the live badge. Texts come from `textFields`, and their
 * docked variants from `dockedFields`, which adds a switch of its own. The lists end in the groups
 * of `mobileStyles` and in separate exports for general settings and localizations, which
 * `getPlayerSections` selects by platform.
 */
import { startCase } from 'es-toolkit';
import { TEXT_TRANSFORMS } from '../cellLabelRows';
import {
  androidFont,
  colour,
  iosFont,
  number,
  offeredWhile,
  picture,
  select,
  shownWhile,
  text,
  toggle,
} from '../fields';
import { fieldsGroup } from '../fieldsGroup';
import type { ManifestField, ManifestItem } from '../types';
import { textFields } from './mobileText';

const WHITE = 'rgba(255, 255, 255, 1)';
const TRACK = 'rgba(255, 255, 255, 0.35)';
const PROGRESS = 'rgba(4, 207, 153, 1)';

const META_DATA =
  'this section enables you to configure the styles of the content meta data displayed on top of the player';

/**
 * Must stay above the lists of titles and subtitles: `dockedFields` reads it while the module
 * loads, and a `const` can't be read before its declaration has run. The key has to match the
 * switch `use_video_modal` in `playerStyles`, with the section in front.
 */
const IN_MODAL = { 'styles/use_video_modal': true };
const inModal = offeredWhile(IN_MODAL);
/**
 * Depends on `live_badge_enabled` in `playerStyles`; renaming that switch means changing the key
 * here too.
 */
const withBadge = offeredWhile({ 'styles/live_badge_enabled': true });
const inModalWithoutRules = shownWhile(IN_MODAL);

const STATUS_STYLES = [
  { text: 'Dark', value: 'dark-content' },
  { text: 'Light', value: 'light-content' },
];

/**
 * The label comes from the key, `play_mini` giving "Play Mini", and no initial picture is set.
 */
const image = (key: string, attributes?: object): ManifestField =>
  picture(key, startCase(key), undefined, attributes);

/**
 * Contains the two switches that conditions elsewhere in these lists refer to. The modal starts
 * off and the live badge starts on, so the fields bound to the modal have an unmet condition at
 * first, and those bound to the badge a met one.
 */
const playerStyles: readonly ManifestField[] = [
  colour('overlay_color', 'Overlay Color', 'rgba(0, 0, 0, 0)', {
    label_tooltip:
      'Select the background overlay color for the player. The alpha channel is ignored, and a gradient is created from the provided RGB colors',
  }),
  text('player_preview_image_key', 'Player Preview Image Key', ''),
  toggle('use_video_modal', 'Use Video Modal', false),
  toggle('disable_fullscreen', 'Disable Fullscreen', false, inModal),
  toggle('inline_player_close_button_enabled', 'Inline Player Close Button Enabled', false, inModal),
  toggle('fullscreen_player_close_button_enabled', 'Fullscreen Player Close Button Enabled', false, inModal),
  toggle('live_badge_enabled', 'Live Badge Enabled', true),
  number('minimised_height', 'Minimised height (Mobile)', 60, inModal),
  number('minimised_height_tablet', 'Minimised height (Tablet)', 64, inModal),
  select('status_bar_content_style', 'Status Bar Content Style', null, {
    ...inModal,
    options: STATUS_STYLES,
  }),
  colour('modal_background_color', 'Modal Background Color', 'rgba(255, 255, 255, 0)', inModal),
  colour('buffering_color', 'Buffering Color', WHITE),
  colour('docked_player_background_color', 'Docked Player Background Color', 'rgba(15,15,15,1)', inModal),
  colour(
    'tablet_landscape_player_container_background_color',
    'Tablet Landscape Player Container Background Color',
    'rgba(0,0,0,1)',
    inModalWithoutRules,
  ),
  text('tablet_landscape_sidebar_width', 'Tablet Landscape Sidebar Width', '35%', inModalWithoutRules),
];

/**
 * The first list calls `image` through an arrow function for a reason: passed to `map` directly,
 * `image` would receive the index as its attributes. The second list holds the pictures that
 * depend on the modal.
 */
const assets: readonly ManifestField[] = [
  ...['play', 'pause', 'forward', 'rewind', 'stop', 'subtitle_off', 'subtitle_on', 'close', 'lock'].map(
    (key) => image(key),
  ),
  ...['maximize', 'minimize', 'down', 'play_mini', 'pause_mini', 'close_mini', 'stop_mini'].map((key) =>
    image(key, inModal),
  ),
  image('live', withBadge),
  number('live_width', 'Live Width', 38, { ...withBadge, label_tooltip: 'Max value 230' }),
  number('live_height', 'Live Height', 20, { ...withBadge, label_tooltip: 'Max value 40' }),
];

/**
 * `as const` keeps "Bold" a literal type. Widened to a string, it would no longer fit the weights
 * that `textFields` accepts after the spread.
 */
const titles = { weight: 'Bold', hasTransform: true } as const;
/**
 * Shared by the normal and the docked subtitle; each adds its own line height.
 */
const subtitles = { weight: 'Regular', size: 13, letterSpacingIos: -0.2, hasTransform: true } as const;

/**
 * The normal title has a bottom margin of 2 and no line limit. The docked one has a margin of 0,
 * which still yields a field, and a limit of one line.
 */
const contentTitle: readonly ManifestField[] = [
  toggle('title', 'Title', true, { section: 'title' }),
  ...textFields(
    'title',
    { ...titles, size: 16, lineHeight: 20, letterSpacingIos: -0.4, marginBottom: 2 },
    { section: 'title' },
  ),
  ...dockedFields('docked_player_title', 'Docked Player Title', {
    ...titles,
    size: 15,
    lineHeight: 18,
    letterSpacingIos: -0.2,
    marginBottom: 0,
    numberOfLines: 1,
  }),
];

/**
 * No bottom margin or number of lines is given, so neither subtitle gets those fields. The docked
 * one replaces the default opaque white with an opacity of 0.8.
 */
const contentSubtitle: readonly ManifestField[] = [
  toggle('subtitle', 'Subtitle', true, { section: 'subtitle' }),
  ...textFields('subtitle', { ...subtitles, lineHeight: 18 }, { section: 'subtitle' }),
  ...dockedFields('docked_player_subtitle', 'Docked Player Subtitle', {
    ...subtitles,
    color: 'rgba(255, 255, 255, 0.8)',
    lineHeight: 16,
  }),
];

const scrub = { section: 'scrub' };
/**
 * The inline duration colour is handed over as an extra field, so that it lands directly after the
 * text's own colour instead of at the end. Without `hasTransform`, this text gets no choice of
 * text transform.
 */
const scrubBar: readonly ManifestField[] = [
  ...textFields('scrub', { weight: 'Medium', size: 13, lineHeight: 16, letterSpacingIos: 0 }, scrub, [
    colour(
      'color_duration_inline',
      'Color Duration Inline',
      'rgba(255, 255, 255, 0.65)',
      inModalWithoutRules,
    ),
  ]),
  colour('scrub_total', 'Scrub Total', TRACK, scrub),
  colour('docked_scrub_total', 'Docked Scrub Total', TRACK, { ...scrub, ...inModal }),
  colour('scrub_progress', 'Scrub Progress', PROGRESS, scrub),
  colour('docked_scrub_progress', 'Docked Scrub Progress', PROGRESS, { ...scrub, ...inModal }),
  colour('scrub_handle', 'Scrub Handle', WHITE, scrub),
];

/**
 * The lock message stores "none" where other texts store "default". The option is copied before
 * its value changes, because `TEXT_TRANSFORMS` is shared with other fields.
 */
const LOCK_TRANSFORMS = TEXT_TRANSFORMS.map((option) =>
  option.value === 'default' ? { ...option, value: 'none' } : option,
);

/**
 * Written out field by field, since these settings differ in shape from those of `textFields`: one
 * font size serves both systems, and there is no line height. The initial transform "none" has to
 * be one of the values in `LOCK_TRANSFORMS`.
 */
const playerLock: readonly ManifestField[] = [
  toggle('lock_enabled', 'Lock Enabled', true),
  toggle('lock_controls_when_player_opens', 'Lock Controls When Player Opens', false),
  image('locked'),
  image('unlock'),
  colour('lock_border_color', 'Lock Border Color', WHITE),
  number('lock_border_width', 'Lock Border Width', 2),
  colour('lock_background', 'Lock Background', WHITE),
  colour('lock_message_color', 'Lock Message Color', WHITE),
  iosFont('lock_font_ios', 'Lock Font Ios', 'SFProText-Semibold'),
  androidFont('lock_font_android', 'Lock Font Android', 'Roboto Medium'),
  number('lock_font_size', 'Lock Font Size', 13),
  number('lock_letterspacing_ios', 'Lock Letterspacing Ios', -0.2),
  number('lock_letterspacing_android', 'Lock Letterspacing Android', 0),
  select('lock_message_text_transform', 'Lock Message Text Transform', 'none', { options: LOCK_TRANSFORMS }),
];

/**
 * This text has no switch and no conditions; its section is the only attribute added.
 */
const extraInfoText = textFields(
  'extra_info_text',
  { weight: 'Regular', size: 13, lineHeight: 15, letterSpacingIos: -0.2 },
  { section: 'extra_info_text' },
);

/**
 * The order here is the order of the groups within the player's styles.
 */
export const mobileStyles: readonly ManifestItem[] = [
  fieldsGroup(
    'Player Styles',
    'This section allows you to configure the main styles of the player',
    playerStyles,
  ),
  fieldsGroup('Assets', 'This section enables you to configure the assets used in the player', assets),
  fieldsGroup('Player Content Title', META_DATA, contentTitle),
  fieldsGroup('Player Content Subtitle', META_DATA, contentSubtitle),
  fieldsGroup('Scrub bar', "this section allows you to configure the player's scrub bar", scrubBar),
  fieldsGroup(
    'Player/Screen Lock',
    'this section allows you to configure the player/screen lock',
    playerLock,
  ),
  fieldsGroup('Player extra info text', META_DATA, extraInfoText),
];

/**
 * `player_action_buttons` starts as null, not as an empty string.
 */
export const mobileGeneral = [
  number('seek_duration', 'Seek Duration', 10, { label_tooltip: 'Duration of fast forward / rewind' }),
  toggle('nowPlayingEnabled', 'Now Playing enabled (Experimental)', false, {
    label_tooltip:
      '. Make sure you add the Lumeno Player background mode plugin for this flag to work (iOS only)',
  }),
  text('player_action_buttons', 'Player Action Buttons', null, {
    label_tooltip:
      'type here the identifiers of the action buttons you want to show on the player, separated by commas. Only 2 action buttons may be added at the same time',
  }),
];

/**
 * This field and the next are exported singly, because each is added only for its own mobile
 * system.
 */
export const iosGeneral = toggle('pictureInPictureEnabled', 'Picture and picture enabled', false);
export const androidGeneral = text('user_agent', 'User Agent', '', {
  label_tooltip: 'Override default user agent string',
});

export const mobileLocalizations = [
  text('message_locked', 'Message Locked', 'Screen Locked'),
  text('message_unlock', 'Message Unlock', 'Tap again to unlock screen'),
];

/** The fields of a text in the docked player, shown while the video modal and the text itself are enabled. */
function dockedFields(
  prefix: string,
  section: string,
  style: Parameters<typeof textFields>[1],
): ManifestField[] {
  // The switch depends on the modal alone, while the text's fields need the modal and this switch.
  // The computed key must equal the key of the switch: for `docked_player_title` it is
  // `styles/docked_player_title`. `rules` stands after the spread, so it takes precedence over a
  // `rules` attribute from `offeredWhile`.
  return [
    toggle(prefix, startCase(prefix), true, { section, ...offeredWhile(IN_MODAL), rules: 'all_conditions' }),
    ...textFields(prefix, style, { section, ...offeredWhile({ ...IN_MODAL, [`styles/${prefix}`]: true }) }),
  ];
}
