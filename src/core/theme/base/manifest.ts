/*
 * Builds the theme's manifest once, when the module loads, with the phone or the television fields
 * depending on the published platform.
 */
import type { ManifestItems } from '../../manifest/types';
import { isForMobile, PUBLISHED, publishedFor, targetsOf } from '../../plugins/publishedFor';
import { mobileFields, tvFields } from './fields';

/**
 * The Android fallback keeps this defined, which the spread and published.platform below rely on.
 */
const published =
  publishedFor('ios', 'android', 'tvos', 'android_tv', 'samsung_tv', 'web', 'lg_tv') ?? PUBLISHED.android;

const manifest = {
  identifier: 'default_theme',
  type: 'general',
  name: 'Lumeno Base Theme',
  description: 'Lumeno Base Theme Plugin',
  screen: false,
  preload: false,
  ui_builder_support: true,
  ui_frameworks: ['lumeno'],
  ...published,
  targets: targetsOf(published.platform),
  deprecated_since_vetto_sdk: '',
  unsupported_since_vetto_sdk: '',
  manifest_version: '6.0.0',
  dependency_version: '6.0.0',
  dependency_repository_url: [],
  api: {},
  general: { fields: [] },
  data: { fields: [] },
  styles: { fields: [] },
  custom_configuration_fields: (isForMobile(published.platform) ? mobileFields : tvFields) as ManifestItems,
};

/**
 * Returns the same array on each call, so flattenFields finds its cached result again.
 */
export const configurationFields = (): ManifestItems => manifest.custom_configuration_fields;
