/*
 * Describes the plugin to the configuration tool: its identity, its settings with their defaults,
 * and its texts. Small builders make the field descriptions, and flavourFields runs once for each
 * flavour, so both offer the same settings in different default colours. The manifest object joins
 * these with fields that depend on the platform. The types beside it describe the same settings
 * for the code that reads them; they are written by hand, so a renamed key has to be changed in
 * both places.
 */
import { elementFields } from '../../core/manifest/elementFields';
import { colour, number, picture, text } from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import { publishedFor } from '../../core/plugins/publishedFor';
import { platformSelect } from '../../core/utils/platform';
import { iconsIn } from './icons';
import { OFFLINE_CONTENT } from './identifier';

/**
 * Serves as both the manifest version and the dependency version, so the two change together.
 */
const VERSION = '6.0.0';

/**
 * Given to the first flavour's group alone; the second group has an empty tooltip, as this text
 * already covers both.
 */
const FLAVOURS_TOOLTIP =
  'This section allows you to configure the download assets to show status and progress. You can define 2 different flavours and pick which one you want to use in the cells or the modal bottom sheet';
const FEED_TOOLTIP =
  'This section allows you to configure the metadata of the feed containing the downloaded items';

/**
 * The first part of each key in FlavourSettings. A further flavour extends that type by itself,
 * but also needs its own fieldsGroup in the manifest.
 */
export type Flavour = 'flavour_1' | 'flavour_2';

/** The settings for a flavour's icons and progress ring. `rgb` is their default colour. */
function flavourFields(flavour: Flavour, rgb: string) {
  // The colour comes as bare channels so that it fits both notations: '0, 0, 0' gives rgb(0, 0, 0)
  // for the icons here, and below rgba(0, 0, 0, 0.1) for the ring's background and rgba(0, 0, 0,
  // 1) for its progress.
  const icons = iconsIn(`rgb(${rgb})`);
  // The names in this list carry no flavour, while FlavourSettings spells them with it:
  // download_asset here belongs to flavour_1_download_asset there.
  return elementFields(flavour, [
    picture('download_asset', 'Download asset', icons.download),
    picture('processing_asset', 'Processing asset', icons.processing),
    number('processing_asset_rotation_speed', 'processing asset rotation speed', 2, {
      label_tooltip: 'Duration in seconds for the asset to rotate 360°',
    }),
    number('download_progress_width', 'Download progress asset width', 22, {
      label_tooltip: 'Width and height of the circular progress indicator',
    }),
    number('download_progress_thickness', 'Download progress thickness', 2.5, {
      label_tooltip: 'thickness of the circular progress indicator',
    }),
    colour('download_progress_total_color', 'Download progress total color', `rgba(${rgb}, 0.1)`, {
      label_tooltip: 'background color of the circular progress indicator',
    }),
    colour('download_progress_current_color', 'Download progress current color', `rgba(${rgb}, 1)`, {
      label_tooltip:
        'foreground color of the circular progress indicator, indicating the current download progress',
    }),
    picture('download_completed_asset', 'Download completed asset', icons.completed),
    picture('download_error_asset', 'Download error asset', icons.error),
    picture('download_expired_asset', 'Download expired asset', icons.expired),
  ]);
}

/**
 * Builds the keys by combining both flavours with each name: five assets give ten strings, three
 * measures give six numbers, and two ring colours give four strings. These twenty keys mirror the
 * ten fields that flavourFields makes for one flavour.
 */
type FlavourSettings = Readonly<
  Record<
    `${Flavour}_${'download' | 'processing' | 'download_completed' | 'download_error' | 'download_expired'}_asset`,
    string
  > &
    Record<
      `${Flavour}_${'processing_asset_rotation_speed' | 'download_progress_width' | 'download_progress_thickness'}`,
      number
    > &
    Record<`${Flavour}_download_progress_${'total' | 'current'}_color`, string>
>;

/**
 * The two settings form a pair: the first holds the picture, the second the key under which the
 * feed offers it.
 */
const feedFields = [
  picture('feed_image_asset_url', 'Feed Asset', '', {
    label_tooltip: 'defines an image asset as metadata of the downloaded items feed',
  }),
  text('feed_image_key_name', 'Feed Asset Key Name', 'image_base', {
    label_tooltip: 'defines the key used for the image provided above',
  }),
];

/**
 * Each text has a key, a name for the configuration tool and an English default. The dialogs in
 * pressDownload look texts up by these keys, for example confirmation_alert_cellular_network, so a
 * key must be renamed in both places.
 */
const texts = [
  text('download_label', 'Download label', 'Download'),
  text('processing_label', 'Processing label', 'Preparing your download...'),
  text('downloading_label', 'Downloading label', 'Downloading...'),
  text('download_complete_label', 'Download Complete label', 'Downloaded'),
  text('download_error_label', 'Download Failed label', 'Download failed'),
  text('download_expired_label', 'Download expired label', 'Download expired'),
  text('cancel_download_prompt', 'Cancel Download prompt', 'Cancel download'),
  text('delete_download_prompt', 'Delete Download prompt', 'Delete download'),
  text('retry_download_prompt', 'Retry Download prompt', 'Retry download'),
  text('play_item_prompt', 'Play Item prompt', 'Play'),
  text('cancel_button_label', 'Cancel button label', 'Cancel'),
  text('confirmation_alert_title', 'Alert Title Message', 'Warning!'),
  text(
    'confirmation_alert_cancel',
    'Alert Cancel Load Message',
    'Do you really want to cancel loading an item?',
  ),
  text('confirmation_alert_delete', 'Alert Delete Item Message', 'Do you really want to delete saved item?'),
  text('confirmation_alert_error', 'Alert Error Message', 'Can not load an item, please try again later'),
  text('confirmation_alert_error_ok', 'Alert OK Button', 'OK'),
  text(
    'confirmation_alert_cellular_network',
    'Alert Cellular Network Message',
    'Your device is using cellular network. Do you really want to load an item?',
  ),
  text('confirmation_alert_confirm_button', 'Alert Confirm Button', "I'am sure"),
  text('confirmation_alert_cancel_button', 'Alert Cancel Button', 'Cancel'),
  text('feed_title', 'Feed title', 'Downloaded items'),
  text('feed_summary', 'Feed summary', 'Select a downloaded item to watch'),
];

/** Texts of the notifications that Android shows when a download ends. */
const notificationTexts = [
  text('msg_download_completed', 'Download completed notification', 'Download completed'),
  text('msg_download_failed', 'Download failed notification', 'Download failed'),
];

/**
 * Returns a list so that it can be spread into the fields: 'ios' gives one upload field with the
 * key ios_assets_bundle, while other platforms spread an empty list and add nothing.
 */
const assetsBundle = (system: string) => [{ key: `${system}_assets_bundle`, type: 'uploader' }];

/**
 * The platform's fields are chosen once, when this module is first evaluated. The order of the
 * spreads matters too: publishedFor comes after the plain properties, so a key of the same name
 * from it would replace theirs.
 */
export const manifest = {
  identifier: OFFLINE_CONTENT,
  name: 'Offline Content Button Action',
  description: 'Lumeno Offline Content Button Action',
  type: 'general',
  ui_builder_support: true,
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  dependency_version: VERSION,
  manifest_version: VERSION,
  ...publishedFor('ios', 'android'),
  custom_configuration_fields: [
    ...platformSelect({ ios: assetsBundle('ios'), android: assetsBundle('android'), default: [] }),
    {
      key: 'is_loadable_mapper',
      type: 'text',
      label_tooltip: 'Mapping key for extensions to check if entry can be loaded items',
      // only a suggestion for the configuration tool: the app ignores it and uses only a published value
      default: 'extensions.hqme',
    },
    {
      key: 'is_test_environment',
      type: 'tag_select',
      label_tooltip: 'If On all video entries will be marked as loadable',
      options: [
        { text: 'On', value: 'on' },
        { text: 'Off', value: 'off' },
      ],
      initial_value: 'off',
    },
    fieldsGroup('Assets - flavour 1', FLAVOURS_TOOLTIP, flavourFields('flavour_1', '255, 255, 255')),
    fieldsGroup('Assets - flavour 2', '', flavourFields('flavour_2', '0, 0, 0')),
    fieldsGroup('Feed properties', FEED_TOOLTIP, feedFields),
  ],
  localizations: {
    fields: [...texts, ...platformSelect({ android: notificationTexts, default: [] })],
  },
};

/**
 * The flavour settings come in through FlavourSettings; the members below are those that belong to
 * no flavour.
 */
export interface DownloadsConfiguration extends FlavourSettings {
  /**
   * A dotted path into the entry. It can be absent although the manifest names a default, because
   * that default is not applied; isSupportDownloads then skips this check.
   */
  readonly is_loadable_mapper?: string;
  /**
   * Compared with 'on' alone, so a missing value has the same effect as 'off'.
   */
  readonly is_test_environment?: string;
  readonly feed_image_asset_url: string;
  readonly feed_image_key_name: string;
}

/**
 * Accepts any string as a key, so the compiler does not notice a key that the manifest's texts
 * lack.
 */
export type Texts = Readonly<Record<string, string>>;
