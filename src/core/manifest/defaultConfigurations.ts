/*
 * Supplies ready-made manifest sections by key: a fixed set for general content, and a set for the
 * player that depends on the platform. The general tables are built once, when the module loads,
 * and each call hands out the same field arrays. The player's sections come from
 * `getPlayerSections`; they lose the preview image field and gain one combined list of style and
 * general items, with conditions rewritten to match. `getDefaultConfiguration` picks the builder
 * and runs it.
 */
import { startCase } from 'es-toolkit';
import { colour, hexColour, number, select, shownWhile, text, toggle } from './fields';
import { fieldsGroup, remapConditionalFieldsForPluginGallery } from './fieldsGroup';
import { getPlayerSections } from './player/sections';
import type { ManifestField, ManifestFieldGroup, ManifestItem } from './types';

/**
 * Conditions name a field as `section/key`, so a field can depend on one in another section. These
 * paths must follow the keys below: if `pull_to_refresh_enabled` were renamed in `rules` alone,
 * they would point to no field.
 */
const whileRefreshing = shownWhile({ 'rules/pull_to_refresh_enabled': true });
/**
 * Both switches must be on, because the title's colour and text matter only when the feature is
 * enabled and its title is displayed.
 */
const whileTitled = shownWhile({
  'rules/pull_to_refresh_enabled': true,
  'styles/pull_to_refresh_display_title_ios': true,
});
const whileTablet = shownWhile({ 'styles/tablet_theme': true });

const PADDINGS = [
  'screen_padding_top',
  'screen_padding_bottom',
  'screen_padding_left',
  'screen_padding_right',
];

const generalFields: readonly ManifestField[] = [
  { key: 'identifier', type: 'text_input', disableField: true },
  {
    key: 'nav_bar_id',
    type: 'nav_bar_selector',
    label: 'Navigation Bar',
    placeholder: 'Choose Nav Bar',
  },
];

const styles: readonly ManifestItem[] = [
  colour('screen_background_color', 'Screen background color', null, {
    tooltip: 'This will override the background color set in the theme',
  }),
  fieldsGroup(
    'Mobile styles',
    'The following styles apply to mobile and tablet (unless specific tablet values are specified). They will override the theme values for this screen',
    PADDINGS.map((key) => spacing(key)),
  ),
  fieldsGroup(
    'Tablet specific styles',
    'If you want to have specific values for your tablet layout, you can use the fields in this section. Otherwise, the app will use the default fields',
    [
      toggle('tablet_theme', 'Enable tablet specific theme values', false),
      ...PADDINGS.map((key) => ({ ...spacing(`tablet_${key}`), ...whileTablet })),
    ],
  ),
  fieldsGroup(
    'TV Styles',
    'These styles apply only to TV, and will overide the values set in the theme for this specific screen',
    ['screen_margin_top', 'screen_margin_bottom', 'screen_padding_top', 'screen_padding_bottom'].map((key) =>
      spacing(key),
    ),
  ),
  fieldsGroup('Pull to refresh Styles', '', [
    colour('pull_to_refresh_indicator_color', 'Indicator color', null, whileRefreshing),
    hexColour(
      'pull_to_refresh_indicator_bg_color',
      'Indicator background color (only Android)',
      null,
      whileRefreshing,
    ),
    select('pull_to_refresh_indicator_size', 'Indicator size (only Android)', 'default', {
      options: ['default', 'large'],
      ...whileRefreshing,
    }),
    toggle(
      'pull_to_refresh_display_title_ios',
      'Display title under indicator (only IOS)',
      false,
      whileRefreshing,
    ),
    colour('pull_to_refresh_title_color_under_indicator', 'Title color', null, whileTitled),
  ]),
];

const localizations: readonly ManifestField[] = [
  text('pull_to_refresh_title_under_indicator', 'Title under the indicator', 'reloading...', whileTitled),
];

const advertising: readonly ManifestField[] = [
  text('banner_ad_unit_id', 'Bottom Banner Ad Unit'),
  text('interstitial_ad_unit_id', 'Interstitial Ad Unit'),
  toggle('display_interstitial_once', 'Display Interstitial Once', true),
];

const rules: readonly ManifestField[] = [
  toggle('pull_to_refresh_enabled', 'Enable pull to refresh feature', false),
];

const generalContent = () => ({
  general: { fields: generalFields },
  styles: { fields: styles },
  localizations: { fields: localizations },
  advertising: { fields: advertising },
  rules: { fields: rules },
});

/** The player's own schema, without the field for the preview image. */
export function player({ platform }: { platform: string }) {
  const sections = getPlayerSections(platform);
  // The field is removed before the combined list is built, so that it is missing from the groups
  // in both places.
  const styleItems = sections.styles.fields.map((item) => without('player_preview_image_key', item));
  return {
    ...sections,
    styles: { fields: styleItems },
    custom_configuration_fields: remapConditionalFieldsForPluginGallery(
      ...styleItems,
      ...sections.general.fields,
    ),
  };
}

/** Ready-made manifest sections that plugins can build on. */
const defaultConfigurations = { 'general-content': generalContent, player };

/** @public */
export function getDefaultConfiguration(key: string, argument?: { platform: string }): object | null {
  // The builders take different parameters, so their common type uses `never` and the argument is
  // cast. `player` reads `platform` from its argument, so that key can't do without one.
  const builders = defaultConfigurations as Readonly<Record<string, (given: never) => object | null>>;
  // The check for own keys keeps inherited names such as `toString` from being taken for builders;
  // they end in the warning and null.
  const configuration = Object.hasOwn(builders, key) ? builders[key]?.(argument as never) : undefined;
  if (configuration) return configuration;

  console.warn(
    `Requested key "${key}" doesn't exist in the default configuration\nAvailable keys: ${Object.keys(builders)}`,
  );
  return null;
}

/**
 * Tablet fields get the same labels as the mobile ones: `tablet_screen_padding_top` and
 * `screen_padding_top` both become `Screen Padding Top`. The null stays in the field as its
 * `initial_value`, since only undefined is left out.
 */
function spacing(key: string): ManifestField {
  return number(key, startCase(key.replace('tablet_', '')), null);
}

/**
 * Looks only at the direct fields of a group. A field outside a group is returned as it is, even
 * if it has this key. The group is copied, so the item passed in keeps its fields.
 */
function without(key: string, item: ManifestItem): ManifestItem {
  if (!('group' in item)) return item;
  const { fields, ...rest } = item as ManifestFieldGroup;
  return { ...rest, fields: fields.filter((field) => field.key !== key) };
}
