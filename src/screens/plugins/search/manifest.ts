import type { Manifest, ManifestItems } from '../../../core/manifest/types';
import { platformSelect } from '../../../core/utils/platform';
import { mobileFields } from './mobileFields';
import { televisionFields, televisionTexts } from './televisionFields';

const VERSION = '6.0.1-rc.4';

/** The least version of the framework that each platform needs. */
const LEAST_FRAMEWORK = {
  ios_for_lumeno: '6.0.0-Dev',
  tvos_for_lumeno: '6.0.0-Dev',
  android_for_lumeno: '9.0.0-Dev',
  android_tv_for_lumeno: '9.0.0-Dev',
  amazon_fire_tv_for_lumeno: '9.0.0-Dev',
  lg_tv: '3.0.0-Dev',
  samsung_tv: '3.0.0-Dev',
} as const;
type PlatformName = keyof typeof LEAST_FRAMEWORK;

const PHONES: readonly PlatformName[] = ['ios_for_lumeno', 'android_for_lumeno'];

const general = [
  {
    key: 'is_flow_blocker',
    type: 'switch',
    label: 'Is flow blocker',
    initial_value: false,
    tooltip: 'Define if hook will block flow in case cancelation.',
  },
  {
    key: 'allow_screen_plugin_presentation',
    type: 'switch',
    label: 'Allow screen plugin presentation',
    initial_value: false,
    tooltip: 'Define if you want full screen search',
  },
  {
    key: 'fallback',
    type: 'screen_selector',
    label: 'Fallback',
    tooltip: 'Default screen when there is no seach.',
  },
] as const satisfies ManifestItems;

const data = [
  { key: 'source', type: 'text_input', label: 'Source' },
  { key: 'type', type: 'select', label: 'Type' },
] as const satisfies ManifestItems;

/** What the configuration tool offers for a search screen on a platform. */
export function searchScreenManifest({ version, platform }: { version: string; platform: PlatformName }) {
  const isPhone = PHONES.includes(platform);
  return {
    name: 'Lumeno Search Screen',
    description: 'Use this plugin to add a search screen to your Lumeno app',
    identifier: 'lm_search_screen',
    type: 'general',
    screen: true,
    ui_builder_support: true,
    characteristics: { can_have_components: true },
    targets: ['mobile', 'tv'],
    ui_frameworks: ['lumeno'],
    api: {},
    dependency_repository_url: [],
    deprecated_since_vetto_sdk: '',
    unsupported_since_vetto_sdk: '',
    platform,
    dependency_version: version,
    manifest_version: version,
    min_vetto_sdk: LEAST_FRAMEWORK[platform],
    general: { fields: general },
    data: { fields: data },
    styles: { fields: isPhone ? mobileFields : televisionFields },
    ...(isPhone ? {} : { localizations: { fields: televisionTexts } }),
  } satisfies Manifest;
}

export const getManifest = () =>
  searchScreenManifest({
    version: VERSION,
    platform: platformSelect<PlatformName>({
      ios: 'ios_for_lumeno',
      android: 'android_for_lumeno',
      tvos: 'tvos_for_lumeno',
      android_tv: 'android_tv_for_lumeno',
      amazon: 'amazon_fire_tv_for_lumeno',
      lg_tv: 'lg_tv',
      default: 'samsung_tv',
    }),
  });
