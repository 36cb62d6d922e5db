import type { Manifest, ManifestItems } from '../../manifest/types';
import { platformSelect } from '../../utils/platform';
import { mobileFields, tvFields } from './fields';

const forPlatform = (
  platform: string,
  target: 'mobile' | 'tv',
  min_vetto_sdk: string,
  custom_configuration_fields: ManifestItems,
) =>
  ({
    identifier: 'default_theme',
    type: 'general',
    name: 'Lumeno Base Theme',
    description: 'Lumeno Base Theme Plugin',
    screen: false,
    preload: false,
    ui_builder_support: true,
    ui_frameworks: ['lumeno'],
    platform,
    targets: [target],
    min_vetto_sdk,
    deprecated_since_vetto_sdk: '',
    unsupported_since_vetto_sdk: '',
    manifest_version: '6.0.0',
    dependency_version: '6.0.0',
    dependency_repository_url: [],
    api: {},
    general: { fields: [] },
    data: { fields: [] },
    styles: { fields: [] },
    custom_configuration_fields,
  }) satisfies Manifest;

const android = forPlatform('android_for_lumeno', 'mobile', '9.0.0-Dev', mobileFields);
const samsung = forPlatform('samsung_tv', 'tv', '3.0.0-Dev', tvFields);

const manifest = platformSelect({
  ios: forPlatform('ios_for_lumeno', 'mobile', '6.0.0-Dev', mobileFields),
  android,
  tvos: forPlatform('tvos_for_lumeno', 'tv', '6.0.0-Dev', tvFields),
  android_tv: forPlatform('android_tv_for_lumeno', 'tv', '9.0.0-Dev', tvFields),
  samsung_tv: samsung,
  web: samsung,
  lg_tv: forPlatform('lg_tv', 'tv', '3.0.0-Dev', tvFields),
  default: android,
});

export const configurationFields = (): ManifestItems => manifest.custom_configuration_fields;
export const pluginIdentifier = (): string => manifest.identifier;
