/*
 * Declares the settings and labels of the favourites action, and derives the type of its
 * configuration from them. The groups of fields feed both the manifest and the type
 * `FavouritesConfiguration`, so the keys are written once for both. The manager and the storage
 * code read their settings through that type.
 */
import { picture, text, toggle } from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import { publishedFor } from '../../core/plugins/publishedFor';
import { debugFields } from '../sync/debugFields';
import { hearts } from './hearts';

/**
 * Also serves as the plugin's registered identifier and as the id of its data source.
 */
export const FAVOURITES_ACTION = 'local_storage_favourites_action';

const VERSION = '6.0.1-rc.4';

/**
 * `as const` keeps each key as a literal type. Without it the keys would widen to `string`, and
 * `AssetKey` could no longer list them.
 */
const flavour1 = [
  picture('mobile_flavour_1_default_asset', 'Default asset', hearts.disc),
  picture('mobile_flavour_1_active_asset', 'Active asset', hearts.discActive),
] as const;

const flavour2 = [
  picture('mobile_flavour_2_default_asset', 'Default asset', hearts.plain),
  picture('mobile_flavour_2_active_asset', 'Active asset', hearts.plainActive),
] as const;

/**
 * The focus pictures come second in the pair that the manager builds for televisions. It composes
 * the keys from the state: 'active' gives `tv_flavour_1_active_asset` and
 * `tv_flavour_1_focus_active_asset`.
 */
const television = [
  picture('tv_flavour_1_default_asset', 'Default asset', hearts.tv),
  picture('tv_flavour_1_focus_default_asset', 'Focus default asset', hearts.tvFocus),
  picture('tv_flavour_1_active_asset', 'Active asset', hearts.tvActive),
  picture('tv_flavour_1_focus_active_asset', 'Focus active asset', hearts.tvFocusActive),
] as const;

/**
 * Sync is off by default. Changes made meanwhile are kept on the device and sent once a
 * configuration turns it on.
 */
const serverSync = [
  toggle('enable_server_sync', 'Enable server sync', false),
  text('remote_favourites_endpoint', 'Remote favorites URL', undefined, { default: '' }),
  text('user_identifier_storage_key', 'User identifier storage key', undefined, { default: '' }),
  text('user_token_storage_key', 'User token storage key', undefined, { default: '' }),
  {
    key: 'synced_feed',
    type: 'data_source_selector',
    label: 'Synced feed',
    label_tooltip: 'If this is not set, data source will not be synced on app start',
  },
] as const;

/**
 * The manager picks the label by state: `default_label` while the entry is not a favourite,
 * `active_label` while it is.
 */
const localizations = [
  text('default_label', 'Default label', 'Add to Favorites'),
  text('active_label', 'Active label', 'Remove from favorites'),
] as const;

export const manifest = {
  identifier: FAVOURITES_ACTION,
  name: 'Local Storage Favorite Action',
  description: 'Lumeno Local Storage Favorites Action',
  type: 'general',
  ui_builder_support: true,
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  dependency_version: VERSION,
  manifest_version: VERSION,
  ...publishedFor('ios', 'tvos', 'android', 'android_tv', 'amazon'),
  custom_configuration_fields: [
    fieldsGroup('Assets - Flavour 1(mobile)', '', flavour1),
    fieldsGroup('Assets - Flavour 2(mobile)', '', flavour2),
    fieldsGroup('Assets - Flavour(tv)', '', television),
    fieldsGroup('REMOTE SERVER SYNC', '', serverSync),
    fieldsGroup('Debug', '', debugFields),
  ],
  localizations: { fields: localizations },
};

type Field = (typeof flavour1 | typeof flavour2 | typeof television | typeof serverSync)[number];
/**
 * Keeps only the keys of the upload fields, so toggles and texts do not become required asset
 * strings. An asset added to one of the groups above joins the configuration type by itself.
 */
type AssetKey = Extract<Field, { type: 'uploader' }>['key'];

export interface FavouritesConfiguration extends Readonly<Record<AssetKey, string>> {
  readonly enable_server_sync: boolean;
  readonly remote_favourites_endpoint?: string;
  /** These two settings contain the storage keys of the user's identifier and token. */
  readonly user_identifier_storage_key?: string;
  readonly user_token_storage_key?: string;
  /**
   * Whitespace is stripped from `source` before loading. Without a source the server's list cannot
   * be loaded, and the device's list stays in use.
   */
  readonly synced_feed?: { readonly source?: string };
}
