/*
 * Describes the plugin to the publishing side: its identity, its platforms and the settings an app
 * can fill in. The same field definitions are used at run time, where `initializeConfig` takes the
 * default values from them, so changing a default here also changes how the app behaves.
 */
import { publishedApp } from '../../config/settings';
import { number, picture, text, toggle } from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import { PUBLISHED, publishedFor, targetsOf } from '../../core/plugins/publishedFor';
import { debugFields } from '../sync/debugFields';

/**
 * Also the namespace of the stored list and the key for finding the plugin's configuration. With
 * another value, lists already on devices would no longer be found.
 */
export const CONTINUE_WATCHING = 'continue-watching';

const VERSION = '6.0.1-rc.4';

const published =
  publishedFor('ios', 'android', 'tvos', 'android_tv', 'amazon', 'samsung_tv', 'lg_tv') ?? PUBLISHED.ios;

/**
 * `TrackedItem` reads the completion threshold and the update frequency without these defaults: a
 * missing threshold counts as 0, and a missing frequency becomes its own minimum of 10 seconds.
 */
const fields = [
  number('minimum_auto_resume_content_duration', 'Minimum content duration', 30),
  number('auto_resume_completion_threshold', 'Completion threshold', 10),
  number('update_frequency', 'Update frequency', 10),
  number('auto_resume_maximum_items', 'Maximum number of items tracked', 5),
  text('image_asset_key', 'image asset key name', 'image_base'),
  picture('image_asset_url', 'Datasource feed image', ''),
] as const;

const serverSync = [
  toggle('enable_server_sync', 'Enable server sync', false),
  text('watched_segment_url', 'Watched segment URL', undefined, { default: '' }),
  text('user_identifier_storage_key', 'User identifier storage key', undefined, { default: '' }),
  { key: 'synced_feed', type: 'data_source_selector', label: 'Synced feed' },
] as const;

const localizations = [
  text('feed_title', 'Feed title', 'Continue watching'),
  text('feed_summary', 'Feed Summary', 'Pick it up where you left off'),
] as const;

/**
 * Members of `published` replace those of the same name above them, so their position in the
 * object matters.
 */
export const getManifestProperties = () => ({
  name: 'Continue Watching (Lumeno)',
  description: 'This plugin provides the ability to automatically resume content already played in the app',
  identifier: CONTINUE_WATCHING,
  type: 'general',
  ui_builder_support: true,
  ui_frameworks: ['lumeno'],
  general: {},
  api: {},
  dependency_repository_url: [],
  whitelisted_account_ids: [publishedApp.accountId],
  deprecated_since_vetto_sdk: '',
  unsupported_since_vetto_sdk: '',
  dependency_name: 'pebblo-continue-watching',
  author_name: 'Pebblo',
  author_email: '',
  dependency_version: VERSION,
  manifest_version: VERSION,
  ...published,
  targets: targetsOf(published.platform),
  custom_configuration_fields: [
    ...fields,
    fieldsGroup('REMOTE SERVER SYNC', '', serverSync),
    fieldsGroup('Debug', 'For development purposes', debugFields),
  ],
  localizations: { fields: localizations },
});
