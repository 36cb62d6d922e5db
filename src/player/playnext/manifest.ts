/*
 * Builds the plugin's manifest: the settings that an app can change, with their defaults.
 * getManifest chooses the television or the mobile fields by the platform's name, and the mobile
 * variant adds a group of font settings for each text. The lists are built while the module loads,
 * and the last line calls getManifest at that time too, so the constants they read must be
 * declared before them. The keys are a contract with the overlay's views, which look settings up
 * by the same names.
 */
import { startCase } from 'es-toolkit';
import { colour, field, number, picture, shownWhile, text, toggle } from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import { fontKey } from '../../core/manifest/fontKeys';
import type { Manifest, ManifestField, ManifestFieldGroup } from '../../core/manifest/types';
import { MINIMUM_SDK, runningManifestPlatform } from '../../core/plugins/publishedFor';
import { getPlatform } from '../../core/utils/platform';
import { IDENTIFIER } from './identifier';
import { closePicture, minimisePicture, skipPicture, thumbnailShade } from './pictures';

const VERSION = '6.0.0';

const WHITE = 'rgba(255, 255, 255, 1)';
const FAINT = 'rgba(255, 255, 255, 0.35)';
const SOFT = 'rgba(255, 255, 255, 0.65)';
const LIGHT = 'rgba(239,239,239,1.0)';

const ALIGNMENTS = { options: ['left', 'center', 'right'] };
const drawnAt40 = { label_tooltip: 'Drawn at 40 by 40' };

const dropdown = field('dropdown');
const plainText = field('text');

/**
 * Kept apart from the two lists because both variants get it. The default is the key that getImage
 * also falls back to.
 */
const THUMBNAIL_KEY = plainText('image_thumbnail_key', 'Image Thumbnail Key', 'image_base');

/**
 * Font sizes are text fields here, with string defaults such as '26', so the television card has
 * to parse them.
 */
const TELEVISION_FIELDS: readonly ManifestField[] = [
  dropdown('overlay_trigger', 'Overlay Trigger', 'onEnd', { options: ['onStart', 'onEnd'] }),
  plainText('overlay_duration', 'Overlay Duration', '15'),
  field('checkbox')('autoplay', 'Autoplay', true),
  plainText('play_next_header', 'Play Next Header', '30'),
  colour('play_next_header_color', 'Play Next Header Color', LIGHT),
  plainText('play_next_text_1', 'Play Next Text 1', '26'),
  colour('play_next_text_1_color', 'Play Next Text 1 Color', LIGHT),
  dropdown('play_next_text_1_alignment', 'Play Next Text 1 Alignment', 'right', ALIGNMENTS),
  plainText('play_next_text_2', 'Play Next Text 2', '24'),
  colour('play_next_text_2_color', 'Play Next Text 2 Color', LIGHT),
  dropdown('play_next_text_2_alignment', 'Play Next Text 2 Alignment', 'right', ALIGNMENTS),
  field('number')('play_next_text_2_number_of_lines', 'Play Next Text 2 Number Of Lines', 1),
  plainText('play_next_message', 'Play Next Message', '24'),
  colour('play_next_message_color', 'Play Next Message Color', 'rgba(239,239,239,0.8)'),
  dropdown('play_next_message_alignment', 'Play Next Message Alignment', 'left', ALIGNMENTS),
  picture('play_next_overlay', 'Play Next Overlay'),
];

/**
 * The close and minimise pictures are what the mobile layout falls back to when the player passes
 * no assets of its own.
 */
const MOBILE_FIELDS: readonly ManifestField[] = [
  number('overlay_duration', 'Overlay Duration', 15),
  picture(
    'skip_button_asset_for_inline_and_fullplayer',
    'Skip Button Asset For Inline And Fullplayer',
    skipPicture,
    drawnAt40,
  ),
  picture('skip_button_asset_for_miniplayer', 'Skip Button Asset For Miniplayer', skipPicture, drawnAt40),
  colour(
    'circular_progress_color_for_inline_and_fullplayer',
    'Circular Progress Color For Inline And Fullplayer',
    WHITE,
  ),
  colour(
    'circular_total_color_for_inline_and_fullplayer',
    'Circular Total Color For Inline And Fullplayer',
    FAINT,
  ),
  colour('circular_progress_color_for_miniplayer', 'Circular Progress Color For Miniplayer', WHITE),
  colour('circular_total_color_for_miniplayer', 'Circular Total Color For Miniplayer', FAINT),
  picture('close_button_asset', 'Close Button Asset', closePicture),
  picture('minimize_button_asset', 'Minimize Button Asset', minimisePicture),
  number('thumbnail_corner_radius', 'Thumbnail Corner Radius', 0),
  colour('thumbnail_placeholder_color', 'Thumbnail Placeholder Color', 'rgba(30, 30, 30, 1)'),
  picture('thumbnail_overlay_asset', 'Thumbnail Overlay Asset', thumbnailShade),
];

const SMALL = { fontSize: 13, lineHeight: 16 };
const LARGE = { fontSize: 14, lineHeight: 18 };
/**
 * The combinations of device and player mode that have their own text settings. Joined as
 * device_mode they must equal the names that getPlace returns, such as tablet_full. Only the
 * inline player on a phone uses the small size.
 */
const PLACES = [
  { device: 'mobile', mode: 'inline', size: SMALL },
  { device: 'mobile', mode: 'full', size: LARGE },
  { device: 'tablet', mode: 'inline', size: LARGE },
  { device: 'tablet', mode: 'full', size: LARGE },
];

/**
 * One group for the countdown message and four each for title and subtitle, nine in all. The
 * helpers below can be called here because function declarations are hoisted, but PLACES is a
 * constant and has to stay above.
 */
const TEXT_GROUPS: readonly ManifestFieldGroup[] = [
  textGroup('play_next_title_text', 'Play Next Title Text', {
    fontColor: WHITE,
    fontSize: 16,
    lineHeight: 20,
    fontFamilyiOS: 'SFProText-Semibold',
    fontFamilyAndroid: 'Roboto-Bold',
    letterSpacingiOS: -0.4,
  }),
  ...contentTexts('title', { fontColor: WHITE, marginBottom: 0 }),
  ...contentTexts('subtitle', { fontColor: SOFT }),
];

/**
 * Makes one group per place. For the title on an inline phone player the prefix is
 * mobile_inline_content_title_text and the label is "Mobile Content Title Text(inline player)".
 * PlayNextThumbnail builds the same prefix to find the settings, so the two patterns must change
 * together.
 */
function contentTexts(text: 'title' | 'subtitle', defaults: object): readonly ManifestFieldGroup[] {
  return PLACES.map(({ device, mode, size }) => {
    // Capitalised for the label only; the prefix keeps the lower-case words.
    const [Device, Text] = [device, text].map((word) => word.charAt(0).toUpperCase() + word.slice(1));
    return textGroup(
      `${device}_${mode}_content_${text}_text`,
      `${Device} Content ${Text} Text(${mode} player)`,
      {
        fontFamilyiOS: 'SFProText-Medium',
        fontFamilyAndroid: 'Roboto-Medium',
        letterSpacingiOS: 0,
        ...size,
        ...defaults,
      },
    );
  });
}

/**
 * Puts an on/off toggle in front of the font fields of one text. The caller's defaults are spread
 * last, so they can replace the letter spacing and text transform given here.
 */
function textGroup(prefix: string, label: string, defaults: object): ManifestFieldGroup {
  const enable = `${prefix}_enable`;
  // The condition refers to the toggle by its path in the manifest, so it must contain the same
  // key as the toggle itself.
  const whileOn = shownWhile({ [`custom_configuration_fields/${enable}`]: true });
  return fieldsGroup(label, '', [
    toggle(enable, `${startCase(prefix)} Enable`, true),
    ...fontKey(prefix, { letterSpacingAndroid: 0, textTransform: 'default', ...defaults }, whileOn),
  ]);
}

/**
 * The default also applies when undefined is passed explicitly. A browser is named web here
 * instead of asking runningManifestPlatform.
 */
export function getManifest(
  platform: string | undefined = getPlatform() === 'web' ? 'web' : runningManifestPlatform(),
) {
  // Looks for a lower-case "tv" anywhere in the name: lg_tv gets the television fields, while web
  // and an undefined platform get the mobile ones.
  const isForTelevision = !!platform && /tv/.test(platform);
  const fields = isForTelevision ? TELEVISION_FIELDS : MOBILE_FIELDS;
  // On televisions the localizations key is absent, not empty, because spreading false adds
  // nothing.
  return {
    name: 'Lumeno Play Next Overlay',
    description: 'Play Next Overlay for Lumeno apps',
    type: 'player_overlay',
    identifier: IDENTIFIER,
    screen: false,
    ui_builder_support: false,
    targets: ['tv', 'mobile'],
    ui_frameworks: ['lumeno'],
    api: {},
    platform,
    manifest_version: VERSION,
    dependency_version: VERSION,
    min_vetto_sdk: MINIMUM_SDK[platform ?? ''],
    custom_configuration_fields: [...fields, THUMBNAIL_KEY, ...(isForTelevision ? [] : TEXT_GROUPS)],
    ...(!isForTelevision && { localizations: { fields: [COUNTDOWN_MESSAGE] } }),
  } satisfies Manifest;
}

/**
 * Must stay above the call below: getManifest reads this constant when it runs, and on a mobile
 * platform an earlier call would throw.
 */
const COUNTDOWN_MESSAGE = text('countdown_message', 'Play next countdown message', 'Up next in');

/**
 * Evaluated once, when the module loads, for the platform the app is running on.
 */
export const manifest: Manifest = getManifest();
