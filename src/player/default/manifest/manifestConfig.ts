import { field } from '../../../core/manifest/fields';
import { remapConditionalFieldsForPluginGallery } from '../../../core/manifest/fieldsGroup';
import { getPlayerSections } from '../../../core/manifest/player/sections';

import type { ManifestPlatform } from '../../../core/plugins/publishedFor';

export const IDENTIFIER = 'LumenoPlayerPlugin';
export const VERSION = '6.0.0';

const PACKAGE = 'pebblo-player';
const GRADIENT = 'react-native-linear-gradient';
const GRADIENT_VERSION = '2.5.6';

/** Build settings of the plugin for Android devices. */
const ANDROID = {
  min_vetto_sdk: '8.1.0',
  api: {
    require_startup_execution: false,
    class_name: 'com.pebblo.player.DefaultPlayerPlugin',
    react_packages: ['com.pebblo.player.DefaultPlayerPackage', 'com.BV.LinearGradient.LinearGradientPackage'],
    proguard_rules: '-keep public class com.BV.LinearGradient.** {*;}',
  },
};
const APPLE = { min_vetto_sdk: '5.8.0-Dev', api: {} };
const TELEVISION_WEB = {
  min_vetto_sdk: '2.0.0',
  api: { excludedNodeModules: ['react-native-circular-progress', GRADIENT] },
};

const BUILDS: Readonly<Record<ManifestPlatform, object>> = {
  ios_for_lumeno: APPLE,
  tvos_for_lumeno: APPLE,
  android_for_lumeno: ANDROID,
  android_tv_for_lumeno: ANDROID,
  amazon_fire_tv_for_lumeno: ANDROID,
  samsung_tv: TELEVISION_WEB,
  lg_tv: TELEVISION_WEB,
};

const LINK = field('link')(
  'player_screen_overrides',
  'A player set up as a screen overwrites these fields with its own',
);

const hooks = {
  fields: [
    {
      group: true,
      label: 'Hooks',
      folded: true,
      fields: [field('preload_plugins_selector')('preload_plugins', 'Preload Plugins', [])],
    },
  ],
};

/** The plugin's configuration schema for a platform. */
export function manifestConfig({ platform, version }: { platform: string | undefined; version: string }) {
  const sections = getPlayerSections(platform);
  const build = BUILDS[platform as ManifestPlatform];
  return {
    dependency_repository_url: [],
    dependency_name: PACKAGE,
    name: 'Lumeno Player Plugin',
    description: 'Default player plugin for Lumeno apps',
    type: 'player',
    identifier: IDENTIFIER,
    whitelisted_account_ids: [],
    ui_builder_support: true,
    characteristics: { can_have_components: true },
    react_native: true,
    screen: true,
    react_bundle_url: '',
    targets: ['tv', 'mobile'],
    ui_frameworks: ['lumeno'],
    hooks,
    manifest_version: version,
    dependency_version: version,
    platform,
    ...build,
    ...sections,
    custom_configuration_fields: [
      LINK,
      ...remapConditionalFieldsForPluginGallery(...sections.styles.fields, ...sections.general.fields),
    ],
    ...buildDependencies(build, version),
  };
}

function buildDependencies(build: object | undefined, version: string): object {
  if (build !== ANDROID && build !== APPLE) return {};
  const npm_dependencies = [`${PACKAGE}@${version}`, `${GRADIENT}@${GRADIENT_VERSION}`];
  if (build === APPLE) {
    return {
      npm_dependencies,
      extra_dependencies: [{ DefaultPlayer: PACKAGE }, { BVLinearGradient: GRADIENT }],
    };
  }
  const project_dependencies = [PACKAGE, GRADIENT].map((name) => ({
    [name]: `node_modules/${name}/android`,
  }));
  return { npm_dependencies, project_dependencies, extra_dependencies: [] };
}
