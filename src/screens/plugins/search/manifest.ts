/*
 * Describes the search screen to the configuration tool, with fields that depend on the platform
 * the manifest is made for. Phones get the mobile styles; other platforms get the television
 * styles and also a group of localized texts. The television screen later reads its values under
 * these same keys, so a renamed key here needs the same change there.
 */
import { select, text, toggle } from '../../../core/manifest/fields';
import type { Manifest, ManifestItems } from '../../../core/manifest/types';
import { isForMobile, MINIMUM_SDK, runningManifestPlatform } from '../../../core/plugins/publishedFor';
import { mobileFields } from './mobileFields';
import { televisionFields, televisionTexts } from './televisionFields';

const VERSION = '6.0.1-rc.4';

const general = [
  toggle('is_flow_blocker', 'Is flow blocker', false, {
    tooltip: 'Define if hook will block flow in case cancelation.',
  }),
  toggle('allow_screen_plugin_presentation', 'Allow screen plugin presentation', false, {
    tooltip: 'Define if you want full screen search',
  }),
  {
    key: 'fallback',
    type: 'screen_selector',
    label: 'Fallback',
    tooltip: 'Default screen when there is no seach.',
  },
] as const satisfies ManifestItems;

const data = [text('source', 'Source'), select('type', 'Type')] as const satisfies ManifestItems;

/** The settings that the configuration tool offers for a search screen. @public */
export function getManifest() {
  // Without a running manifest platform, the result is a television manifest for `samsung_tv`.
  const platform = runningManifestPlatform() ?? 'samsung_tv';
  const isPhone = isForMobile(platform);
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
    dependency_version: VERSION,
    manifest_version: VERSION,
    min_vetto_sdk: MINIMUM_SDK[platform],
    general: { fields: general },
    data: { fields: data },
    styles: { fields: isPhone ? mobileFields : televisionFields },
    ...(isPhone ? {} : { localizations: { fields: televisionTexts } }),
  } satisfies Manifest;
}
