import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import { PUBLISHED, publishedFor, targetsOf } from '../../core/plugins/publishedFor';
import { debugFields } from '../sync/debugFields';

export const CONTINUE_WATCHING = 'continue-watching';

const VERSION = '6.0.1-rc.4';

const published =
  publishedFor('ios', 'android', 'tvos', 'android_tv', 'amazon', 'samsung_tv', 'lg_tv') ?? PUBLISHED.ios;

const fields = [
  {
    key: 'minimum_auto_resume_content_duration',
    type: 'number_input',
    label: 'Minimum content duration',
    initial_value: 30,
  },
  {
    key: 'auto_resume_completion_threshold',
    type: 'number_input',
    label: 'Completion threshold',
    initial_value: 10,
  },
  { key: 'update_frequency', type: 'number_input', label: 'Update frequency', initial_value: 10 },
  {
    key: 'auto_resume_maximum_items',
    type: 'number_input',
    label: 'Maximum number of items tracked',
    initial_value: 5,
  },
  {
    key: 'image_asset_key',
    type: 'text_input',
    label: 'image asset key name',
    initial_value: 'image_base',
  },
  { key: 'image_asset_url', type: 'uploader', label: 'Datasource feed image', initial_value: '' },
] as const;

const serverSync = [
  { key: 'enable_server_sync', type: 'switch', label: 'Enable server sync', initial_value: false },
  { key: 'watched_segment_url', type: 'text_input', label: 'Watched segment URL', default: '' },
  {
    key: 'user_identifier_storage_key',
    type: 'text_input',
    label: 'User identifier storage key',
    default: '',
  },
  { key: 'synced_feed', type: 'data_source_selector', label: 'Synced feed' },
] as const;

const localizations = [
  { key: 'feed_title', type: 'text_input', label: 'Feed title', initial_value: 'Continue watching' },
  {
    key: 'feed_summary',
    type: 'text_input',
    label: 'Feed Summary',
    initial_value: 'Pick it up where you left off',
  },
] as const;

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
  whitelisted_account_ids: ['demo-account'],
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
