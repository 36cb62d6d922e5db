/*
 * Builds the description of the first-visit plugin for the configuration tool, and holds the field
 * lists that the running app shares with it. `createManifest` puts the general, style and text
 * fields into one object and adds the details of the requested platform. The style and text lists
 * are also read by `settings`, which derives its defaults and types from them, so a changed key or
 * initial value reaches the screen as well as the tool. The lists are evaluated when the module
 * loads, so the arrow functions they call must stand above them.
 */
import { pictureAddress } from '../../../config/settings';
import { number, select, shownWhile, text, toggle } from '../../../core/manifest/fields';
import type { Manifest, ManifestField, ManifestItems } from '../../../core/manifest/types';
import { PLUGIN_ID } from './ftueLogger';

/**
 * Fills both version entries of the manifest unless the caller passes a version.
 */
const VERSION = '0.7.9';
const CLEAR = '#00000000';
const WHITE = '#FFFFFFFF';
const NIGHT = '#ff161b29';

/**
 * The screen and blocker keys are the ones that `prepareDataSource` looks up, so a key renamed
 * here alone would no longer be found there. `selector` and `blocker` can be called above their
 * own lines because function declarations are hoisted; as `const` arrow functions they would throw
 * here while the module loads.
 */
const generalFields: readonly ManifestField[] = [
  text('identifier', 'Identifier', undefined, { disableField: true }),
  number('flow_version', 'Version of the screen', 1, {
    label_tooltip: 'Increment version number to +1 to force load FTUE on start again',
  }),
  number('session_number', 'Session number', 1, {
    label_tooltip:
      'This sequence will appear when user session counter reaches specified number. For example, selecting 1 will result In this sequence appearing on first session',
  }),
  select('show_sequence', 'Show sequence', 'show_sequence_once', {
    label_tooltip: 'Define how hook should be presented',
    options: [
      { text: 'Show sequence once', value: 'show_sequence_once' },
      { text: 'Show sequence once, until completed', value: 'show_sequence_once_until_completed' },
      { text: 'Show sequence every time', value: 'show_sequence_every_time' },
    ],
  }),
  selector('screen_selector_1', 1, { label_tooltip: 'First screen that will be presented' }),
  blocker('screen_flow_blocker_1', 1),
  selector('screen_selector_2', 2, { tooltip_text: 'Second screen that will be presented' }),
  blocker('screen_flow_blocker_2', 2),
  selector('screen_selector_3', 3, { tooltip_text: 'Third screen that will be presented' }),
  blocker('screen_flow_blocker_3', 3),
  selector('screen_flow_blocker_4', 4, { label_tooltip: 'Fourth screen that will be presented' }),
  blocker('screen_flow_blocker_5', 5),
  selector('screen_selector_5', 5, { label_tooltip: 'Fifth screen that will be presented' }),
  blocker('screen_5_flow_blocker', 5),
];

/**
 * `tooltip` is spread last, so its entries are added as they stand and would replace `key`, `type`
 * or `label` if they had the same name.
 */
function selector(key: string, position: number, tooltip: object): ManifestField {
  return { key, type: 'screen_selector', label: `Screen ${position}`, ...tooltip };
}

/**
 * The toggle starts as false. `prepareDataSource` compares the stored value as a string, so both
 * the boolean `true` and the text 'true' make the step a blocker.
 */
function blocker(key: string, position: number): ManifestField {
  const label_tooltip = `Is Screen ${position} flow blocker`;
  return toggle(key, 'Flow blocker', false, { label_tooltip });
}

/**
 * The `const` type parameter keeps the key as a literal type, such as 'is_top_button_hidden',
 * instead of widening it to `string`, so types derived from `styleFields` can still name it.
 */
const off = <const Key extends string>(key: Key) => ({ key, type: 'checkbox', default: '0' }) as const;

/** The styles of a bar button. Keys that end in `_disabled` apply while the button cannot be pressed. */
const barButton = <const Name extends string>(name: Name) =>
  [
    { key: `${name}_height`, type: 'number_input', initial_value: 40 },
    { key: `${name}_radius`, type: 'number_input', initial_value: 5 },
    { key: `${name}_border_size`, type: 'number_input', initial_value: 2 },
    { key: `${name}_border_color`, type: 'color_picker', initial_value: CLEAR },
    { key: `${name}_border_color_disabled`, type: 'color_picker', initial_value: CLEAR },
    { key: `${name}_background_color`, type: 'color_picker', initial_value: CLEAR },
    { key: `${name}_background_color_disabled`, type: 'color_picker', initial_value: CLEAR },
    { key: `${name}_font_ios`, type: 'ios_font_selector', initial_value: 'Helvetica-Bold' },
    { key: `${name}_font_android`, type: 'android_font_selector', initial_value: 'Roboto-Bold' },
    { key: `${name}_font_size`, type: 'number_input', initial_value: 15 },
    { key: `${name}_font_color`, type: 'color_picker', initial_value: WHITE },
    { key: `${name}_font_color_disabled`, type: 'color_picker', initial_value: WHITE },
  ] as const;

/**
 * The path joins the section `styles` and the key `top_button_type` from the list below, so
 * renaming that field means changing the path too.
 */
const whenTopButtonIs = (condition_value: 'text' | 'image') =>
  shownWhile({ 'styles/top_button_type': condition_value });
/**
 * Spread into the frame and font fields, which have no effect on a button that shows a picture.
 */
const asText = whenTopButtonIs('text');
const asImage = { ...whenTopButtonIs('image'), placeholder: 'W 120 x H 120' } as const;

/**
 * `as const` keeps the literal keys for the types in `settings`, while `satisfies` checks the
 * shape without widening them. The endings of the keys matter too: on televisions `settings`
 * doubles the initial values of keys that end in `_height` or `_font_size`, so `bottom_bar_height`
 * goes from 68 to 136, while `top_button_radius` stays at 5.
 */
export const styleFields = [
  { key: 'background_color', type: 'color_picker', initial_value: NIGHT },
  { key: 'indicator_color', type: 'color_picker', initial_value: '#ffffffff' },
  { key: 'bottom_bar_background_color', type: 'color_picker', initial_value: NIGHT },
  { key: 'bottom_bar_height', type: 'number_input', initial_value: 68 },
  off('is_top_button_hidden'),
  off('is_bar_back_button_hidden'),
  off('is_bar_next_button_hidden'),
  off('is_bar_login_button_hidden'),
  ...barButton('navigation_bar_button'),
  ...barButton('sign_in_bar_button'),
  {
    key: 'top_button_type',
    type: 'tag_select',
    options: [
      { text: 'Image', value: 'image' },
      { text: 'Text', value: 'text' },
    ],
    initial_value: 'text',
  },
  { key: 'top_button_radius', type: 'number_input', initial_value: 5, ...asText },
  { key: 'top_button_border_size', type: 'number_input', initial_value: 2, ...asText },
  { key: 'top_button_border_color', type: 'color_picker', initial_value: CLEAR, ...asText },
  { key: 'top_button_background_color', type: 'color_picker', initial_value: CLEAR, ...asText },
  { key: 'top_button_font_ios', type: 'ios_font_selector', initial_value: 'Helvetica-Bold', ...asText },
  { key: 'top_button_font_android', type: 'android_font_selector', initial_value: 'Roboto-Bold', ...asText },
  { key: 'top_button_font_size', type: 'number_input', initial_value: 15, ...asText },
  { key: 'top_button_font_color', type: 'color_picker', initial_value: WHITE, ...asText },
  {
    key: 'top_button_image_next',
    type: 'uploader',
    label_tooltip: 'Top button image next. Dimension 44 x44.',
    ...asImage,
  },
  {
    key: 'top_button_image_close',
    type: 'uploader',
    label_tooltip: 'Close button image next. Dimension 44 x44.',
    ...asImage,
  },
] as const satisfies ManifestItems;

/**
 * `settings` lays the texts of the app's language over these defaults, so the third argument is
 * what a visitor reads when a text is missing.
 */
export const textFields = [
  text('back_button_text', 'Back button text', 'Back'),
  text('next_button_text', 'Next button text', 'Next'),
  text('close_button_text', 'Close button text', 'Close'),
  // "Sigin" is spelt like this on purpose, to match the published texts
  text('sign_in_button_text', 'Sign in button text', 'Sigin In'),
] as const satisfies ManifestItems;

/**
 * Keyed by the platform name that `createManifest` receives; `leastFramework` becomes
 * `min_vetto_sdk` in the manifest.
 */
const BUILDS: Readonly<
  Record<string, { readonly target: 'mobile' | 'tv'; readonly leastFramework: string }>
> = {
  ios_for_lumeno: { target: 'mobile', leastFramework: '4.1.0-Dev' },
  android_for_lumeno: { target: 'mobile', leastFramework: '0.1.0-alpha1' },
  tvos_for_lumeno: { target: 'tv', leastFramework: '4.1.0-Dev' },
  android_tv_for_lumeno: { target: 'tv', leastFramework: '0.1.0-alpha1' },
  amazon_fire_tv_for_lumeno: { target: 'tv', leastFramework: '0.1.0-alpha1' },
  samsung_tv: { target: 'tv', leastFramework: '1.2.2' },
  lg_tv: { target: 'mobile', leastFramework: '1.0.0' },
};

/** The settings that the configuration tool offers. All platforms have the same fields. @public */
export function createManifest(platform?: string, version = VERSION) {
  // A platform that is absent or not listed falls back to the empty object, so the destructuring
  // does not throw: the target is then 'mobile' and `min_vetto_sdk` is undefined. For `samsung_tv`
  // the result is 'tv' and '1.2.2'.
  const { target = 'mobile', leastFramework } = BUILDS[platform ?? ''] ?? {};
  return {
    identifier: PLUGIN_ID,
    name: 'First time user experience screen',
    description: 'Hook to present one time',
    type: 'general',
    screen: true,
    preload: true,
    ui_builder_support: true,
    ui_frameworks: ['lumeno'],
    platform,
    dependency_name: 'pebblo-first-visit',
    dependency_version: version,
    manifest_version: version,
    min_vetto_sdk: leastFramework,
    targets: [target],
    deprecated_since_vetto_sdk: '',
    unsupported_since_vetto_sdk: '',
    api: {},
    dependency_repository_url: [],
    whitelisted_account_ids: [],
    custom_configuration_fields: [],
    thumbnail: { url: pictureAddress('logo.png'), width: 268, height: 152 },
    hooks: {
      fields: [
        {
          group: true,
          label: 'Before Load',
          folded: true,
          fields: [{ key: 'preload_plugins', type: 'preload_plugins_selector', label: 'Select Plugins' }],
        },
      ],
    },
    general: { fields: generalFields },
    styles: { fields: styleFields },
    localizations: { fields: textFields },
  } satisfies Manifest;
}
