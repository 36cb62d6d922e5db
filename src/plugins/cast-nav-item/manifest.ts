/*
 * Holds the settings offered for the nav bar's cast button, along with the plugin's metadata. The
 * chosen plugin_identifier steers the other fields: the flavour belongs to the cast action, the
 * icon colour and the overlay text to the older plugin. CastNavItem reads the values through
 * getManifest, and the style fields also supply the type of the styles passed to both buttons.
 */
import { pluginAccounts, pluginAssetAddress } from '../../config/settings';
import { select, shownWhile, text } from '../../core/manifest/fields';
import type { ManifestField, Settings } from '../../core/manifest/types';
import { publishedFor } from '../../core/plugins/publishedFor';
import { LEGACY_CAST_PLUGIN } from '../../player/core/legacyCastPlugin';
import { CAST_ACTION } from '../cast/identifier';

/**
 * Serves as both dependency_version and manifest_version, so the two change together.
 */
const VERSION = '6.0.0';

/** The configuration tool shows the field only while this plugin is selected. */
const whilePlugin = (condition_value: unknown) =>
  shownWhile({ 'general/plugin_identifier': condition_value });

/**
 * The older plugin is the initial choice. CastNavItem hands any identifier other than CAST_ACTION
 * to ButtonLegacy, so a third option added here would be drawn by ButtonLegacy too.
 */
const general = [
  select('plugin_identifier', 'Plugin', LEGACY_CAST_PLUGIN, {
    placeholder: 'Select expected plugin',
    options: [
      { text: 'Chromecast (LM) [chromecast_lm]', value: LEGACY_CAST_PLUGIN },
      { text: 'Chromecast Action [lumeno-chromecast-action]', value: CAST_ACTION },
    ],
  }),
] as const;

/**
 * Because of `as const` the keys stay literal types, which NavItemStyles is built from. Button
 * reads action_button_flavour and ButtonLegacy reads icon_color, so a key renamed here has to be
 * renamed there.
 */
const styles = [
  select('action_button_flavour', 'Action icon flavour', 'flavour_1', {
    label_tooltip:
      'Some actions offer two flavours of assets in their configuration so the button appears nicely over different styles of background. This option lets you select the flavour you want to use',
    options: [
      { text: 'Flavour 1', value: 'flavour_1' },
      { text: 'Flavour 2', value: 'flavour_2' },
    ],
    ...whilePlugin([CAST_ACTION]),
  }),
  {
    key: 'icon_color',
    type: 'color_picker',
    label_tooltip: 'The chosen color paints the cast button that is provided by google',
    initial_value: '#c7c7c7',
    ...whilePlugin([LEGACY_CAST_PLUGIN]),
  },
] as const;

/** A note for the person who configures the nav bar. The field holds no value. */
const note: Partial<ManifestField> = {
  type: 'link',
  label:
    'Make sure the Chromecast plugin is added and the App ID is set in the plugin configuration panel. Don’t forget to create a build after the plugin was added.',
};

/**
 * The result of publishedFor is spread last, so its keys win over equal keys above it.
 */
const manifest = {
  api: {},
  dependency_repository_url: [],
  dependency_name: 'nav-chromecast-lm',
  author_name: 'Pebblo',
  author_email: 'developers@example.com',
  name: 'Chromecast Nav Item (LM)',
  description: 'A cast button in the nav bar.',
  type: 'nav_item',
  preload: false,
  identifier: 'nav_chromecast_lm',
  ui_builder_support: true,
  whitelisted_account_ids: pluginAccounts,
  thumbnail: { url: pluginAssetAddress('nav-chromecast.png'), width: 268, height: 60 },
  custom_configuration_fields: [],
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  general: { fields: general },
  styles: { fields: styles },
  data: { fields: [note as ManifestField] },
  localizations: {
    fields: [
      text(
        'introductory_overlay_text',
        'Android Introductory Overlay Text',
        'Touch to cast videos to your device',
        {
          tooltip:
            'When we present cast button for the first time we provide overlay with intro text (Android only)',
          ...whilePlugin(LEGACY_CAST_PLUGIN),
        },
      ),
    ],
  },
  dependency_version: VERSION,
  manifest_version: VERSION,
  ...publishedFor('ios', 'android'),
} as const;

/**
 * Returns the same object on every call, so callers must not change it.
 */
export const getManifest = () => manifest;

export type NavItemStyles = Settings<typeof styles>;
