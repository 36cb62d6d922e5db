/*
 * Describes the plugin's settings with their defaults, and its texts, as one manifest object. The
 * field lists are built first, partly from shared defaults, and are grouped into sections at the
 * end. Their keys are a contract with the code that draws the offline screen and reads the
 * settings by name, so a key has to change in both places. The same object is also passed to the
 * configuration lookups while the app runs.
 */
import { pictures } from '../../config/drawings/friends';
import { colour, number, picture, shownWhile, toggle } from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import { buttonKey, fontKey, spacingKey } from '../../core/manifest/fontKeys';
import type { ManifestField } from '../../core/manifest/types';
import { publishedFor } from '../../core/plugins/publishedFor';
import { platformSelect } from '../../core/utils/platform';
import { OFFLINE_EXPERIENCE } from './identifier';
import { textFields, toastFields, toastTexts } from './toastFields';

/**
 * Fills both dependency_version and manifest_version, so the two stay equal.
 */
const VERSION = '6.0.1-rc.4';
const WHITE = 'rgba(255, 255, 255, 1)';
const TRANSPARENT = 'transparent';

/**
 * Ties a field to a toggle's key. This is only a condition in the manifest: Fallback tests the
 * width toggle itself before it applies the limit.
 */
const whenOn = (toggle: string) => shownWhile({ [toggle]: true });

const screenFields: readonly ManifestField[] = [
  colour('offline_fallback_screen_background_color', 'Background color'),
  toggle('offline_fallback_screen_max_content_width_toggle', 'Limit the content width', true),
  number(
    'offline_fallback_screen_max_content_width',
    'Maximum content width',
    280,
    whenOn('offline_fallback_screen_max_content_width_toggle'),
  ),
];

/**
 * The toggle and the conditions of the other asset fields must use the same key.
 */
const ASSET_TOGGLE = 'offline_fallback_screen_asset_toggle';

/**
 * With the defaults, the picture and its side margins take 50 + 180 + 50 = 280, which is just the
 * default maximum content width. Larger values here call for a larger limit there.
 */
const assetFields: readonly ManifestField[] = [
  toggle(ASSET_TOGGLE, 'Enable asset', true),
  // the picture is part of the code, because it is shown without a connection
  picture('offline_fallback_screen_asset', 'Asset', pictures.offline, whenOn(ASSET_TOGGLE)),
  number('offline_fallback_screen_asset_width', 'Asset width', 180, whenOn(ASSET_TOGGLE)),
  number('offline_fallback_screen_asset_height', 'Asset height', 180, whenOn(ASSET_TOGGLE)),
  ...spacingKey(
    'asset',
    { marginTop: 0, marginBottom: 30, marginLeft: 50, marginRight: 50 },
    whenOn(ASSET_TOGGLE),
  ),
];

/**
 * Has to be spread before the spacings that differ from zero, or it would reset them.
 */
const noSpacing = {
  marginTop: 0,
  marginBottom: 0,
  marginLeft: 0,
  marginRight: 0,
  paddingTop: 0,
  paddingBottom: 0,
  paddingLeft: 0,
  paddingRight: 0,
};

/**
 * What both labels have in common. Font colour, size, line height and the Android font are absent,
 * so each label has to give its own.
 */
const labelDefaults = {
  enable: true,
  fontFamilyiOS: 'SFProText-Medium',
  letterSpacingiOS: -0.6,
  letterSpacingAndroid: 0,
  textTransform: 'default',
  numberOfLines: 1,
  ...noSpacing,
  backgroundColor: TRANSPARENT,
  cornerRadius: 0,
};

/**
 * Fallback shows label 1 as the title. The heavy iOS font replaces the medium one because it
 * follows the spread.
 */
const titleFields = fontKey('text label 1', {
  ...labelDefaults,
  fontColor: WHITE,
  fontSize: 24,
  fontFamilyiOS: 'SFProText-Heavy',
  fontFamilyAndroid: 'Roboto-Black',
  lineHeight: 30,
});

/**
 * Fallback shows label 2 as the message, which keeps the medium iOS font of the shared defaults.
 */
const messageFields = fontKey('text label 2', {
  ...labelDefaults,
  fontColor: 'rgba(255, 255, 255, 0.65)',
  fontSize: 15,
  fontFamilyAndroid: 'Roboto-Bold',
  lineHeight: 20,
});

/**
 * Both buttons share one style. Line height and vertical paddings add up to 20 + 10 + 10 = 40, the
 * same as the minimum height that Fallback sets.
 */
const buttonFields: readonly ManifestField[] = [
  toggle('button_1_toggle', 'Enable the retry button', true),
  toggle('button_2_toggle', 'Enable the offline home button', true),
  ...buttonKey('button', {
    fontColor: WHITE,
    focusedFontColor: 'rgba(255, 255, 255, 0.5)',
    fontSize: 13,
    fontFamilyiOS: 'SFProText-Bold',
    fontFamilyAndroid: 'Roboto-Bold',
    lineHeight: 20,
    letterSpacingiOS: 0.2,
    letterSpacingAndroid: 0.2,
    textTransform: 'uppercase',
    ...noSpacing,
    marginTop: 40,
    paddingTop: 10,
    paddingBottom: 10,
    paddingLeft: 20,
    paddingRight: 20,
    backgroundColor: 'rgba(30, 30, 30, 1)',
    focusedBackgroundColor: 'rgba(30, 30, 30, 0.5)',
    cornerRadius: 4,
    borderWidth: 0,
    borderColor: TRANSPARENT,
    focusedBorderColor: TRANSPARENT,
  }),
];

/**
 * The dialog and the offline screen look their texts up by these keys. The values are the initial
 * texts of the fields that textFields makes.
 */
const texts = {
  ...toastTexts,
  offline_alert_title: 'Network Error',
  offline_alert_message: "Failed to connect. Please check your device's network connection",
  offline_cancel_button_label: 'Cancel',
  offline_retry_button_label: 'Retry',
  offline_fallback_screen_title: 'No network connection',
  offline_fallback_screen_message: 'You can still watch downloaded items.',
  offline_fallback_screen_retry_button_label: 'Retry',
  offline_fallback_screen_action_button_label: 'Go to downloads',
} as const;

/**
 * The order of the spreads matters: the iOS min_vetto_sdk wins over a value of the same name from
 * publishedFor, and the members below win over both.
 */
export const manifest = {
  name: 'Offline Experience',
  description:
    'This Plugin provides the features required to power & customize the offline experience in the app',
  identifier: OFFLINE_EXPERIENCE,
  type: 'general',
  ui_builder_support: false,
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  whitelisted_account_ids: [],
  deprecated_since_vetto_sdk: '',
  unsupported_since_vetto_sdk: '',
  api: {},
  dependency_name: 'pebblo-offline-experience',
  author_name: 'Pebblo',
  author_email: '',
  ...publishedFor('ios', 'android'),
  ...platformSelect({ ios: { min_vetto_sdk: '6.0.0-dev' } }),
  dependency_version: VERSION,
  manifest_version: VERSION,
  custom_configuration_fields: [
    fieldsGroup('Offline Toast', '', toastFields),
    fieldsGroup('Offline fallback screen', '', screenFields),
    fieldsGroup('Offline fallback screen - asset', '', assetFields),
    fieldsGroup('Offline fallback screen - text label 1', '', titleFields),
    fieldsGroup('Offline fallback screen - text label 2', '', messageFields),
    fieldsGroup('Offline fallback screen - buttons', '', buttonFields),
  ],
  localizations: {
    fields: textFields(texts),
  },
};
