/*
 * Puts together the plugin's manifest from groups of fields and from the build settings of a
 * platform. The long general and style sections come from their own modules, and the shorter ones
 * are declared here. The screen's setting types are derived from the same fields, so a change to a
 * field reaches both the configuration tool and the code.
 */
import { pluginAccounts } from '../../../../config/settings';
import { text, toggle } from '../../../../core/manifest/fields';
import { fieldsGroup } from '../../../../core/manifest/fieldsGroup';
import { MINIMUM_SDK } from '../../../../core/plugins/publishedFor';
import { general } from './general';
import { styles } from './styles';

/**
 * `index.ts` registers the plugin under the same string, written out there, so the two must change
 * together.
 */
export const IDENTIFIER = 'webview_screen_lm';
export const VERSION = '6.0.1-rc.4';

/**
 * Serves as the package name, the folder name and the podspec name, which keeps the three in step.
 */
const LIBRARY = 'react-native-webview';
const NPM = { npm_dependencies: [`${LIBRARY}@11.3.1`] };

/**
 * Besides the npm package, Android needs the class that registers the native view and the folder
 * of the native project.
 */
const ANDROID = {
  ...NPM,
  api: {
    require_startup_execution: false,
    react_packages: ['com.reactnativecommunity.webview.RNCWebViewPackage'],
  },
  project_dependencies: [{ [LIBRARY]: `node_modules/${LIBRARY}/android` }],
};
/**
 * Apple builds take the library as a local pod, from its podspec inside `node_modules`.
 */
const APPLE = {
  ...NPM,
  extra_dependencies: [{ [LIBRARY]: `:path => './node_modules/${LIBRARY}/${LIBRARY}.podspec'` }],
};

/**
 * `lg_tv` and `samsung_tv` have no native part, only the npm package. A platform without an entry
 * gives undefined, and spreading undefined adds nothing to the manifest.
 */
const BUILDS: Readonly<Record<string, object>> = {
  ios_for_lumeno: APPLE,
  tvos_for_lumeno: APPLE,
  android_for_lumeno: ANDROID,
  android_tv_for_lumeno: ANDROID,
  amazon_fire_tv_for_lumeno: ANDROID,
  lg_tv: NPM,
  samsung_tv: NPM,
};

/**
 * The list starts empty, so no plugin runs before the screen until one is selected.
 */
const hooks = [
  fieldsGroup('Before Load', '', [
    {
      key: 'preload_plugins',
      type: 'preload_plugins_selector',
      label: 'Select Plugins',
      initial_value: [],
    },
  ]),
] as const;

/**
 * A screen's `source` also counts as a known address when `mayCommand.ts` checks a deep link.
 */
const data = [
  { key: 'source', type: 'text_input' },
  {
    key: 'type',
    type: 'select',
    options: [
      'TESSALINE_COLLECTION',
      'TESSALINE_CATEGORY',
      'TESSALINE_ATOM_FEED',
      'TESSALINE_FAVORITES',
      'WEB_URL',
    ],
  },
] as const;

const advertising = [
  text('banner_ad_unit_id', 'Bottom Banner Ad Unit'),
  text('interstitial_ad_unit_id', 'Interstitial Ad Unit'),
  toggle('display_interstitial_once', 'Display Interstitial Once', true),
] as const;

/**
 * `loading_text` is what the bar shows in place of the title and the address while a page loads.
 */
const localizations = [
  text('loading_text', 'Loading Text', 'Loading...'),
  text('reload_button_text', 'Reload Button Text', 'Reload page'),
  text('share_button_text', 'Share Button Text', 'Share'),
] as const;

/** The plugin's configuration schema for one platform. */
export const manifestConfig = ({ platform, version }: { platform: string | undefined; version: string }) => ({
  api: {},
  dependency_repository_url: [],
  identifier: IDENTIFIER,
  name: 'Webview Screen (LM)',
  type: 'general',
  description: 'Shows a web page inside the app.',
  whitelisted_account_ids: pluginAccounts,
  preload: true,
  screen: true,
  react_native: true,
  ui_builder_support: true,
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  custom_configuration_fields: [],
  platform,
  dependency_version: version,
  manifest_version: version,
  min_vetto_sdk: MINIMUM_SDK[platform ?? ''],
  ...BUILDS[platform ?? ''],
  general: { fields: general },
  hooks: { fields: hooks },
  data: { fields: data },
  advertising: { fields: advertising },
  styles: { fields: styles },
  localizations: { fields: localizations },
});
