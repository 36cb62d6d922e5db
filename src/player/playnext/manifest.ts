import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import { fontKey } from '../../core/manifest/fontKeys';
import { COLOUR, type FieldRow, NUMBER, toField } from '../../core/manifest/player/rows';
import type { Manifest, ManifestFieldGroup } from '../../core/manifest/types';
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

const THUMBNAIL_KEY: FieldRow = ['image_thumbnail_key', 'text', 'image_base'];

const TELEVISION_ROWS: readonly FieldRow[] = [
  ['overlay_trigger', 'dropdown', 'onEnd', { options: ['onStart', 'onEnd'] }],
  ['overlay_duration', 'text', '15'],
  ['autoplay', 'checkbox', true],
  ['play_next_header', 'text', '30'],
  ['play_next_header_color', COLOUR, LIGHT],
  ['play_next_text_1', 'text', '26'],
  ['play_next_text_1_color', COLOUR, LIGHT],
  ['play_next_text_1_alignment', 'dropdown', 'right', ALIGNMENTS],
  ['play_next_text_2', 'text', '24'],
  ['play_next_text_2_color', COLOUR, LIGHT],
  ['play_next_text_2_alignment', 'dropdown', 'right', ALIGNMENTS],
  ['play_next_text_2_number_of_lines', 'number', 1],
  ['play_next_message', 'text', '24'],
  ['play_next_message_color', COLOUR, 'rgba(239,239,239,0.8)'],
  ['play_next_message_alignment', 'dropdown', 'left', ALIGNMENTS],
  ['play_next_overlay', 'uploader'],
];

const MOBILE_ROWS: readonly FieldRow[] = [
  ['overlay_duration', NUMBER, 15],
  ['skip_button_asset_for_inline_and_fullplayer', 'uploader', skipPicture, drawnAt40],
  ['skip_button_asset_for_miniplayer', 'uploader', skipPicture, drawnAt40],
  ['circular_progress_color_for_inline_and_fullplayer', COLOUR, WHITE],
  ['circular_total_color_for_inline_and_fullplayer', COLOUR, FAINT],
  ['circular_progress_color_for_miniplayer', COLOUR, WHITE],
  ['circular_total_color_for_miniplayer', COLOUR, FAINT],
  ['close_button_asset', 'uploader', closePicture],
  ['minimize_button_asset', 'uploader', minimisePicture],
  ['thumbnail_corner_radius', NUMBER, 0],
  ['thumbnail_placeholder_color', COLOUR, 'rgba(30, 30, 30, 1)'],
  ['thumbnail_overlay_asset', 'uploader', thumbnailShade],
];

const SMALL = { fontSize: 13, lineHeight: 16 };
const LARGE = { fontSize: 14, lineHeight: 18 };
const PLACES = [
  { device: 'mobile', mode: 'inline', size: SMALL },
  { device: 'mobile', mode: 'full', size: LARGE },
  { device: 'tablet', mode: 'inline', size: LARGE },
  { device: 'tablet', mode: 'full', size: LARGE },
];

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

function contentTexts(text: 'title' | 'subtitle', defaults: object): readonly ManifestFieldGroup[] {
  return PLACES.map(({ device, mode, size }) => {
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

function textGroup(prefix: string, label: string, defaults: object): ManifestFieldGroup {
  const enable = `${prefix}_enable`;
  const whileOn = {
    conditional_fields: [{ key: `custom_configuration_fields/${enable}`, condition_value: true }],
  };
  return fieldsGroup(label, '', [
    toField([enable, 'switch', true]),
    ...fontKey(prefix, { letterSpacingAndroid: 0, textTransform: 'default', ...defaults }, whileOn),
  ]);
}

export function getManifest(
  platform: string | undefined = getPlatform() === 'web' ? 'web' : runningManifestPlatform(),
) {
  const isForTelevision = !!platform && /tv/.test(platform);
  const rows = isForTelevision ? TELEVISION_ROWS : MOBILE_ROWS;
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
    custom_configuration_fields: [
      ...[...rows, THUMBNAIL_KEY].map(toField),
      ...(isForTelevision ? [] : TEXT_GROUPS),
    ],
    ...(!isForTelevision && { localizations: { fields: [COUNTDOWN_MESSAGE] } }),
  } satisfies Manifest;
}

const COUNTDOWN_MESSAGE = {
  key: 'countdown_message',
  type: 'text_input',
  label: 'Play next countdown message',
  initial_value: 'Up next in',
};

export const manifest: Manifest = getManifest();
