import { pluginAssetAddress } from '../../config/settings';
import type { ManifestField } from '../../core/manifest/types';
import { publishedFor } from '../../core/plugins/publishedFor';
import { populateConfigurationValues } from '../../core/theme/configurationValues';
import type { Section } from '../../core/types/configuration';
import { PLUGIN_ID } from './loginLogger';
import { loginFlowLocalizationFields } from './texts';

const VERSION = '0.7.8';

const LEAST_VERSIONS: Readonly<Record<string, string>> = {
  ios_for_lumeno: '4.1.0-Dev',
  android_for_lumeno: '0.1.0-alpha1',
};

const colour = <const Key extends string>(key: Key, label: string, initial_value: string, tooltip?: string) =>
  ({ key, type: 'color_picker_rgba', label, initial_value, ...(tooltip && { tooltip }) }) as const;

const address = <const Key extends string>(key: Key, label: string, label_tooltip?: string) =>
  ({ key, type: 'text_input', label, initial_value: '', ...(label_tooltip && { label_tooltip }) }) as const;

const toggle = <const Key extends string>(key: Key, label: string) =>
  ({ key, type: 'switch', label, initial_value: true }) as const;

const group = <const Fields extends readonly ManifestField[]>(
  label: string,
  fields: Fields,
  tooltip?: string,
) => ({ group: true, label, ...(tooltip && { tooltip }), folded: true, fields }) as const;

const hooks = [
  group('Before Load', [
    { key: 'preload_plugins', type: 'preload_plugins_selector', label: 'Select Plugins' },
  ]),
] as const;

const configuration = [
  {
    key: 'force_to_refresh',
    type: 'switch',
    label: 'Force token refresh',
    label_tooltip:
      'Define if refresh login will be forced or not. If set to true, refresh will not check exiration time and will refresh every time plugin presented.',
    initial_value: false,
  },
  group(
    'Debug',
    [
      {
        key: 'enable_debug',
        type: 'tag_select',
        tooltip_text: 'If On, it wiil enable debug mode',
        options: [
          { text: 'On', value: 'on' },
          { text: 'Off', value: 'off' },
        ],
        initial_value: 'off',
      },
    ],
    'For development purposes',
  ),
] as const;

const general = [
  {
    key: 'login_endpoint',
    type: 'text_input',
    label: 'Login Endpoint',
    tooltip_text: 'REQUIRED: Client login urendppointl',
    default: '',
  },
  { key: 'identifier', type: 'text_input', disableField: true },
  group(
    'API URLs',
    [
      address('api_url_login', 'Login URL', 'POST Login API URL'),
      address('api_url_register', 'Register URL', 'POST Register API URL'),
      address('api_url_reset_password', 'Reset Password API URL', 'POST Register API URL'),
      address('api_url_refresh', 'Refresh URL', 'POST Refresh API URL'),
    ],
    'Set API URLs for login, register, reset password & refresh token',
  ),
  group(
    'Login Links',
    [address('intro_external_url', 'Terms of use URL'), address('terms_external_url', 'Terms of use URL')],
    'Set optional login / registration links',
  ),
  group(
    'Optional registration fields',
    [
      toggle('enable_first_name', 'Enable first name field'),
      toggle('enable_last_name', 'Enable last name field'),
      toggle('enable_tou', 'Enable term of use checkbox'),
      toggle('enable_marketing', 'Enable marketing checkbox'),
    ],
    'Enable/disable registration fields',
  ),
  {
    key: 'login_completion_action',
    type: 'select',
    label: 'Navigate after login',
    tooltip_text: 'Defines what action plugin should do after user login.',
    options: [
      { text: 'Use default flow', value: 'default' },
      { text: 'Go back to home screen', value: 'go_home' },
      { text: 'Go back on previous screen', value: 'go_back' },
      { text: 'Move to a specific screen', value: 'go_to_screen' },
    ],
    initial_value: 'default',
  },
  {
    key: 'navigate_to_login_screen',
    type: 'screen_selector',
    label: 'Navigate to screen',
    tooltip_text: 'Screen you wish to navigate to after login completion.',
    rules: 'conditional',
    conditional_fields: [{ key: 'general/login_completion_action', condition_value: 'go_to_screen' }],
  },
  {
    key: 'show_hook_once',
    type: 'switch',
    label: 'First Time User Experience',
    label_tooltip:
      "Switch on if this screen is part of your first time user experience and shouldn't appear each session",
    initial_value: false,
  },
  {
    key: 'login_origins',
    type: 'text_input',
    label: 'Further login origins',
    label_tooltip: 'Pages that may log the user in beside the login endpoint, separated by blanks',
    initial_value: '',
  },
] as const;

const styles = [
  colour('background_color', 'Nav Bar color', 'rgba(202,82,82,1)'),
  colour('background_color_web_view', 'Web view background color', 'rgba(202,82,82,1)'),
  colour('activity_indicator_color', 'Loading Indicator color', 'rgba(255,255,255,1)'),
  {
    key: 'title_font_ios',
    type: 'ios_font_selector',
    label: 'Screen title iOS font',
    initial_value: 'Helvetica-Bold',
  },
  {
    key: 'title_font_android',
    type: 'android_font_selector',
    label: 'Screen title Android font',
    initial_value: 'Roboto-Bold',
  },
  { key: 'title_font_size', type: 'number_input', label: 'Title font size', initial_value: 24 },
  colour('title_font_color', 'Screen title font color', 'rgba(255,255,255,1)'),
  colour('primary_color', 'Primary color', 'rgba(68,68,68,1)', 'Background color of the submit button'),
  colour('default_text_color', 'Default text color', 'rgba(153,153,153,1)', 'Default text color'),
  colour('error_color', 'Error color', 'rgba(254,20,72,1)', 'Error color for error text and field borders'),
  colour('button_text_color', 'Button text color', 'rgba(255,255,255,1)', 'Text color for the submit button'),
  colour('input_text_color', 'Input text color', 'rgba(0,0,0,1)', 'Text color for the input text'),
  group(
    'Close button',
    [
      {
        key: 'close_button_hidden',
        type: 'switch',
        label_tooltip: 'Define if close button will be hidden',
        initial_value: false,
      },
      {
        key: 'close_button_image',
        type: 'uploader',
        label: 'Close Button Image',
        label_tooltip: 'Image for the close button of the screen.',
        initial_value: pluginAssetAddress('closebutton.png'),
      },
    ],
    'These fields affect customization of the close button when full screen presented, otherwise button will be hidden',
  ),
  group(
    'Back button',
    [
      {
        key: 'back_button_hidden',
        type: 'switch',
        label_tooltip: 'Define if back button will be hidden',
        initial_value: true,
      },
      {
        key: 'back_button_image',
        type: 'uploader',
        label: 'Back Button Image',
        label_tooltip: 'Image for the back button of the screen.',
        initial_value: pluginAssetAddress('back.png'),
      },
    ],
    'These fields affect customization of the back button',
  ),
  group(
    'Intro asset',
    [
      {
        key: 'intro_asset',
        type: 'uploader',
        label: 'App logo for login intro screen',
        label_tooltip: '1024x1024px png image',
        initial_value: '',
      },
    ],
    'Configure intro asset',
  ),
] as const;

const base = {
  dependency_name: 'pebblo-login-flow',
  name: 'Login Flow',
  description: 'Login Flow',
  type: 'login',
  screen: true,
  ui_builder_support: true,
  preload: true,
  react_native: true,
  identifier: PLUGIN_ID,
  whitelisted_account_ids: [],
  deprecated_since_vetto_sdk: '',
  unsupported_since_vetto_sdk: '',
  ui_frameworks: ['lumeno'],
  custom_configuration_fields: configuration,
  hooks: { fields: hooks },
  general: { fields: general },
} as const;

/** The plugin's configuration schema for one platform. */
export const createLoginFlowManifest = ({
  version,
  platform,
}: {
  version: string;
  platform: string | undefined;
}) => ({
  ...base,
  platform,
  dependency_version: version,
  manifest_version: version,
  api: {},
  project_dependencies: [],
  extra_dependencies: [],
  npm_dependencies: [],
  min_vetto_sdk: LEAST_VERSIONS[platform ?? ''],
  styles: { fields: styles },
  localizations: loginFlowLocalizationFields.mobile,
  targets: ['mobile'],
});

export const manifest = createLoginFlowManifest({
  version: VERSION,
  platform: publishedFor('ios', 'android', 'android_tv', 'tvos', 'amazon')?.platform,
});

export type LoginStyles = ReturnType<typeof getStyles>;

export const getStyles = (values: Section | undefined) =>
  populateConfigurationValues(manifest.styles.fields, values);
