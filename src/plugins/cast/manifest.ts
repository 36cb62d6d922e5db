/*
 * Describes the cast plugin to the configuration tool: style fields, texts, platform settings and
 * package data. `element` joins an element's name to property names and takes each field's type
 * and label from `PROPERTIES`, while `sides` and `letters` supply sets of initial values. The
 * groups go into both entries of `BUILDS`, and `platformSelect` brings the platform's entry into
 * the manifest. The views read the settings back under the joined keys, such as `itemIconColor`,
 * so a key renamed here must be renamed there too.
 */
import { pluginAccounts } from '../../config/settings';
import { text } from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import type { ManifestField, ManifestItem } from '../../core/manifest/types';
import { publishedFor } from '../../core/plugins/publishedFor';
import { platformSelect } from '../../core/utils/platform';
import { CAST_ACTION } from './identifier';

/**
 * Serves as both the dependency version and the manifest version, so the two move together.
 */
const VERSION = '1.0.4';
const WHITE = 'rgba(255, 255, 255, 1)';
const BLACK = 'rgba(0, 0, 0, 1)';

/**
 * The lowercased names, such as "uppercase", are values that React Native accepts for
 * `textTransform`. Inside the callback, `text` is the name and hides the imported function.
 */
const TRANSFORMS = ['None', 'Uppercase', 'Lowercase', 'Capitalize'].map((text) => ({
  text,
  value: text.toLowerCase(),
}));

/**
 * `number` and `colour` leave out the key, which is added where the field is used.
 */
const number = (label: string) => ({ type: 'number_input', label });
const colour = (label: string) => ({ type: 'color_picker_rgba', label });
/**
 * The groups pass `undefined` for this property, so its own initial value stands:
 * `titleTextTransform` starts as "none", which has to be one of the values in `TRANSFORMS`.
 */
const transform = {
  type: 'select',
  label: 'Text transform',
  options: TRANSFORMS,
  initial_value: 'none',
};

/**
 * An element's fields in the configuration tool. A field's key is the element's name and then the name here.
 */
const PROPERTIES = {
  Icon: { type: 'uploader', label: 'Icon' },
  Width: number('Width'),
  Height: number('Height'),
  Color: colour('Icon color'),
  BackgroundColor: colour('Background color'),
  CornerRadius: number('Corner Radius'),
  FontColor: colour('Font color'),
  IOSFontFamily: {
    type: 'ios_font_selector',
    label: 'iOS Font Family',
    placeholder: 'Select iOS Font',
  },
  AndroidFontFamily: {
    type: 'android_font_selector',
    label: 'Android Font Family',
    placeholder: 'Select Android Font',
  },
  FontSize: number('Font size'),
  LineHeight: number('Line height'),
  IOSLetterSpacing: number('iOS Letter spacing'),
  AndroidLetterSpacing: number('Android Letter spacing'),
  TextTransform: transform,
  /** Replaces `TextTransform` for the element `itemText`, whose name already ends in "Text". */
  Transform: transform,
  NumberLines: number('Number of lines'),
  MarginTop: number('Margin top'),
  MarginRight: number('Margin right'),
  MarginBottom: number('Margin bottom'),
  MarginLeft: number('Margin left'),
  PaddingTop: number('Padding Top'),
  PaddingRight: number('Padding Right'),
  PaddingBottom: number('Padding Bottom'),
  PaddingLeft: number('Padding Left'),
};
/**
 * The names that `element` can look up. A name outside `PROPERTIES` would give a field with a key
 * but no type or label.
 */
type Property = keyof typeof PROPERTIES;

/** An element's fields with their initial values. `undefined` keeps the initial value in `PROPERTIES`. */
const element = (name: string, values: Partial<Record<Property, unknown>>): ManifestField[] =>
  Object.entries(values).map(([property, initial_value]) => ({
    key: name + property,
    ...PROPERTIES[property as Property],
    ...(initial_value !== undefined && { initial_value }),
  }));

/**
 * Bottom defaults to top and left to right, as in the CSS shorthand: `sides('Margin', 10, 15, 5)`
 * gives top 10, right 15, bottom 5 and left 15.
 */
const sides = (kind: 'Margin' | 'Padding', top: number, right: number, bottom = top, left = right) => ({
  [`${kind}Top`]: top,
  [`${kind}Right`]: right,
  [`${kind}Bottom`]: bottom,
  [`${kind}Left`]: left,
});

/**
 * The weight is given per platform, because one element may use different ones: "Semibold" and
 * "Medium" become `SFProText-Semibold` and `Roboto-Medium`. Callers add the text transform
 * themselves, as its property is `Transform` for `itemText` and `TextTransform` elsewhere.
 */
const letters = (color: string, ios: string, android: string, size: number, lineHeight: number) => ({
  FontColor: color,
  IOSFontFamily: `SFProText-${ios}`,
  AndroidFontFamily: `Roboto-${android}`,
  FontSize: size,
  LineHeight: lineHeight,
  IOSLetterSpacing: -0.4,
  AndroidLetterSpacing: 0,
});

/**
 * Fields appear in the order in which the properties are listed, and a property that is left out
 * gets no field. The close icon's picture is written out, because `element` would name it
 * `closeIconIcon` instead of `closeIcon`.
 */
const groups: ManifestItem[] = [
  fieldsGroup('Cast button', '', [
    { key: 'flavor1Color', ...colour('Button color (flavor 1)'), initial_value: WHITE },
    { key: 'flavor2Color', ...colour('Button color (flavor 2)'), initial_value: BLACK },
  ]),
  fieldsGroup('Modal layout', '', element('layout', { PaddingTop: 14, PaddingBottom: 14 })),
  fieldsGroup('Modal close icon', 'Close icon styles', [
    { key: 'closeIcon', ...PROPERTIES.Icon },
    ...element('closeIcon', { Width: 44, Height: 44, ...sides('Margin', 0, 5) }),
  ]),
  fieldsGroup(
    'Modal title',
    'Title styles',
    element('title', {
      ...letters(WHITE, 'Bold', 'Bold', 22, 28),
      TextTransform: undefined,
      NumberLines: 1,
      ...sides('Margin', 0, 15),
    }),
  ),
  fieldsGroup(
    'Modal summary',
    'Summary styles',
    element('summary', {
      ...letters('rgba(255, 255, 255, 0.8)', 'Medium', 'Medium', 14, 20),
      TextTransform: undefined,
      NumberLines: 5,
      ...sides('Margin', 10, 15, 5),
    }),
  ),
  fieldsGroup(
    'Device item',
    'Device list items displayed in modal',
    element('item', {
      BackgroundColor: 'rgba(255, 255, 255, 0)',
      CornerRadius: 0,
      ...sides('Margin', 3, 10),
      ...sides('Padding', 2, 5),
    }),
  ),
  fieldsGroup(
    'Device item icon',
    'Device list items icon displayed in modal',
    element('itemIcon', { Width: 23, Height: 23, Color: WHITE, ...sides('Margin', 0, 0) }),
  ),
  fieldsGroup(
    'Device item label',
    'Device list items label displayed in modal',
    element('itemText', {
      ...letters(WHITE, 'Semibold', 'Medium', 15, 20),
      Transform: undefined,
      ...sides('Margin', 0, 0, 0, 10),
    }),
  ),
  fieldsGroup(
    'Modal button',
    'Button styles',
    element('modalButton', {
      BackgroundColor: 'rgba(216, 216, 216, 1)',
      CornerRadius: 5,
      ...letters(BLACK, 'Semibold', 'Medium', 15, 20),
      TextTransform: undefined,
      ...sides('Margin', 30, 15, 0),
      ...sides('Padding', 13, 0),
    }),
  ),
];

/**
 * Its key also stands in brackets in the `NSBonjourServices` value below, so both have to be
 * renamed together.
 */
const receiver: ManifestField = {
  key: 'chromecast_app_id',
  type: 'text',
  tooltip_text: 'Chromecast application ID',
};

/** iOS requires these entries before it lets an app search the local network for devices. */
const localNetwork: ManifestField[] = [
  {
    key: 'plist.array.NSBonjourServices',
    type: 'hidden',
    initial_value: '_[chromecast_app_id]._googlecast._tcp, _googlecast._tcp',
  },
  {
    key: 'plist.NSLocalNetworkUsageDescription',
    type: 'text',
    label: 'Local Network Usage description',
    default: 'App uses the local network to discover Cast-enabled devices on your WiFi network.',
    tooltip_text: 'Please enter the description for Local Network Usage',
  },
];

/**
 * The keys feed `CastTexts`. `useActionState` puts the device's name after `connectingPrefix` or
 * `playingPrefix`, so these two must be wordings that a name can follow.
 */
const texts = [
  text('disconnectButton', 'Button - Disconnect', 'Disconnect'),
  text('getHelpButton', 'Button - Get help', 'Get help'),
  text('unavailableTitle', 'Title - No devices', 'No devices found'),
  text(
    'unavailableSummary',
    'Summary - No devices',
    'Please make sure your smart TV, streaming device and iPhone or iPad are all on the same Wi-Fi network. If you need help, please visit the support page.',
  ),
  text('disconnectTitle', 'Title - Connected to', 'Connected to'),
  text('connectTitle', 'Title - Connect to', 'Connect to a device'),
  text('connectingPrefix', 'Player Screen - Connecting to', 'Connecting to'),
  text('playingPrefix', 'Player Screen - Playing on', 'Playing on'),
  text('closeAlertTitle', 'Close Alert - Title', 'TV playback will be stopped'),
  text('closeAlertMessage', 'Close Alert - Message', 'Close player?'),
  text('closeAlertButtonCancel', 'Close Alert - Cancel button', 'Cancel'),
  text('closeAlertButtonClose', 'Close Alert - Close button', 'Close'),
] as const;

/**
 * Both platforms get the style groups and the receiver field, and iOS adds the local network
 * entries. `as object` hides the different shapes of `api`, which leaves both entries with one
 * common type for it.
 */
const BUILDS = {
  ios: {
    min_vetto_sdk: '5.1.0',
    custom_configuration_fields: [...groups, receiver, ...localNetwork],
    api: { modules: ['LumenoGoogleCast'], subtype: 'general.ui', class_name: 'GoogleCastAdapter' } as object,
  },
  android: {
    min_vetto_sdk: '4.0.0',
    custom_configuration_fields: [...groups, receiver],
    api: { require_startup_execution: true, class_name: 'GoogleCastPlugin' } as object,
  },
};

/**
 * The two spreads come last, so their values would win over a field of the same name above.
 * `platformSelect(BUILDS)` brings the minimum SDK, the configuration fields and `api`.
 */
const manifest = {
  name: 'Chromecast Action',
  identifier: CAST_ACTION,
  type: 'general',
  description:
    'Lumeno Action which opens a modal bottom sheet presenting chromecast devices and their connections.',
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  ui_builder_support: true,
  general: {},
  deprecated_since_vetto_sdk: '',
  unsupported_since_vetto_sdk: '',
  dependency_repository_url: [],
  whitelisted_account_ids: pluginAccounts,
  npm_dependencies: ['react-native-google-cast'],
  dependency_version: VERSION,
  manifest_version: VERSION,
  localizations: { fields: texts },
  ...publishedFor('ios', 'android'),
  ...platformSelect(BUILDS),
};

/**
 * The manifest is built once, when the module loads. Every call returns that same object, so a
 * change made by one caller would be seen by the others.
 */
export const getManifest = () => manifest;

/**
 * Each text is optional, so readers have to cope with undefined, as `useActionState` does by using
 * an empty prefix.
 */
export type CastTexts = Readonly<Partial<Record<(typeof texts)[number]['key'], string>>>;

/** The plugin's settings and texts. A style whose setting is missing stays unset. */
export interface CastConfiguration {
  /**
   * Keys are the joined names, such as `titleNumberLines`. The values are `unknown`, so the views
   * cast them when reading.
   */
  readonly configurationFields: Readonly<Record<string, unknown>>;
  readonly localizations: CastTexts;
}
