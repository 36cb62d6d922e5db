/*
 * Describes the login flow plugin to the configuration tool: its identity, its settings, its
 * styles and its texts. The field lists are joined in `base` and createLoginFlowManifest, which
 * adds what depends on the version and platform, and the result is built once when the module
 * loads. The lists also serve at run time: useLoginFlow takes the settings fields from `manifest`,
 * and getStyles combines the style fields with a screen's values. A field's key is therefore
 * shared between the tool and the code that reads the value, and has to change in both.
 */
import { pluginAssetAddress } from '../../config/settings';
import {
  androidFont,
  colour,
  iosFont,
  number,
  offeredWhile,
  picture,
  select,
  text,
  toggle,
} from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import { publishedFor } from '../../core/plugins/publishedFor';
import { populateConfigurationValues } from '../../core/theme/configurationValues';
import type { Section } from '../../core/types/configuration';
import { PLUGIN_ID } from './loginLogger';
import { loginFlowLocalizationFields } from './texts';

/**
 * Used for both the dependency version and the manifest version, so the two can't drift apart.
 */
const VERSION = '0.7.8';

/**
 * The lowest SDK version for each platform id. A platform that is not listed gets undefined as its
 * `min_vetto_sdk`.
 */
const LEAST_VERSIONS: Readonly<Record<string, string>> = {
  ios_for_lumeno: '4.1.0-Dev',
  android_for_lumeno: '0.1.0-alpha1',
};

const hooks = [
  fieldsGroup('Before Load', undefined, [
    { key: 'preload_plugins', type: 'preload_plugins_selector', label: 'Select Plugins' },
  ]),
] as const;

/**
 * Settings of the plugin as a whole, not of one screen. useLoginFlow hands this list to
 * usePluginConfiguration and passes the resulting values to its data model.
 */
const configuration = [
  toggle('force_to_refresh', 'Force token refresh', false, {
    label_tooltip:
      'Define if refresh login will be forced or not. If set to true, refresh will not check exiration time and will refresh every time plugin presented.',
  }),
  fieldsGroup('Debug', 'For development purposes', [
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
  ]),
] as const;

/**
 * Settings of a single login screen, which useLoginFlow reads from the screen's `general` section
 * by these keys. For example, 'go_to_screen' with a chosen screen 'door' makes getDestination
 * return a function that opens `rivers.door`. If the layout has no such screen, or the action is
 * 'default' or 'go_back', getDestination returns undefined and the caller has to decide where to
 * go.
 */
const general = [
  text('login_endpoint', 'Login Endpoint', undefined, {
    tooltip_text: 'REQUIRED: Client login urendppointl',
    default: '',
  }),
  { key: 'identifier', type: 'text_input', disableField: true },
  fieldsGroup('API URLs', 'Set API URLs for login, register, reset password & refresh token', [
    text('api_url_login', 'Login URL', '', { label_tooltip: 'POST Login API URL' }),
    text('api_url_register', 'Register URL', '', { label_tooltip: 'POST Register API URL' }),
    text('api_url_reset_password', 'Reset Password API URL', '', { label_tooltip: 'POST Register API URL' }),
    text('api_url_refresh', 'Refresh URL', '', { label_tooltip: 'POST Refresh API URL' }),
  ]),
  fieldsGroup('Login Links', 'Set optional login / registration links', [
    text('intro_external_url', 'Terms of use URL', ''),
    text('terms_external_url', 'Terms of use URL', ''),
  ]),
  fieldsGroup('Optional registration fields', 'Enable/disable registration fields', [
    toggle('enable_first_name', 'Enable first name field', true),
    toggle('enable_last_name', 'Enable last name field', true),
    toggle('enable_tou', 'Enable term of use checkbox', true),
    toggle('enable_marketing', 'Enable marketing checkbox', true),
  ]),
  select('login_completion_action', 'Navigate after login', 'default', {
    tooltip_text: 'Defines what action plugin should do after user login.',
    options: [
      { text: 'Use default flow', value: 'default' },
      { text: 'Go back to home screen', value: 'go_home' },
      { text: 'Go back on previous screen', value: 'go_back' },
      { text: 'Move to a specific screen', value: 'go_to_screen' },
    ],
  }),
  {
    key: 'navigate_to_login_screen',
    type: 'screen_selector',
    label: 'Navigate to screen',
    tooltip_text: 'Screen you wish to navigate to after login completion.',
    ...offeredWhile({ 'general/login_completion_action': 'go_to_screen' }),
  },
  toggle('show_hook_once', 'First Time User Experience', false, {
    label_tooltip:
      "Switch on if this screen is part of your first time user experience and shouldn't appear each session",
  }),
  text('login_origins', 'Further login origins', '', {
    label_tooltip: 'Pages that may log the user in beside the login endpoint, separated by blanks',
  }),
] as const;

/**
 * The look of a single login screen, with the default for each field. `as const` makes this a
 * tuple, so each field keeps its own type when getStyles passes the list on. The switches for the
 * two buttons have opposite defaults: the close button is shown and the back button is hidden
 * until the settings say otherwise.
 */
const styles = [
  colour('background_color', 'Nav Bar color', 'rgba(202,82,82,1)'),
  colour('background_color_web_view', 'Web view background color', 'rgba(202,82,82,1)'),
  colour('activity_indicator_color', 'Loading Indicator color', 'rgba(255,255,255,1)'),
  iosFont('title_font_ios', 'Screen title iOS font', 'Helvetica-Bold'),
  androidFont('title_font_android', 'Screen title Android font', 'Roboto-Bold'),
  number('title_font_size', 'Title font size', 24),
  colour('title_font_color', 'Screen title font color', 'rgba(255,255,255,1)'),
  colour('primary_color', 'Primary color', 'rgba(68,68,68,1)', {
    tooltip: 'Background color of the submit button',
  }),
  colour('default_text_color', 'Default text color', 'rgba(153,153,153,1)', {
    tooltip: 'Default text color',
  }),
  colour('error_color', 'Error color', 'rgba(254,20,72,1)', {
    tooltip: 'Error color for error text and field borders',
  }),
  colour('button_text_color', 'Button text color', 'rgba(255,255,255,1)', {
    tooltip: 'Text color for the submit button',
  }),
  colour('input_text_color', 'Input text color', 'rgba(0,0,0,1)', {
    tooltip: 'Text color for the input text',
  }),
  fieldsGroup(
    'Close button',
    'These fields affect customization of the close button when full screen presented, otherwise button will be hidden',
    [
      {
        key: 'close_button_hidden',
        type: 'switch',
        label_tooltip: 'Define if close button will be hidden',
        initial_value: false,
      },
      picture('close_button_image', 'Close Button Image', pluginAssetAddress('closebutton.png'), {
        label_tooltip: 'Image for the close button of the screen.',
      }),
    ],
  ),
  fieldsGroup('Back button', 'These fields affect customization of the back button', [
    {
      key: 'back_button_hidden',
      type: 'switch',
      label_tooltip: 'Define if back button will be hidden',
      initial_value: true,
    },
    picture('back_button_image', 'Back Button Image', pluginAssetAddress('back.png'), {
      label_tooltip: 'Image for the back button of the screen.',
    }),
  ]),
  fieldsGroup('Intro asset', 'Configure intro asset', [
    picture('intro_asset', 'App logo for login intro screen', '', {
      label_tooltip: '1024x1024px png image',
    }),
  ]),
] as const;

/**
 * The part that is the same on each platform. It is spread first in createLoginFlowManifest, so a
 * key repeated there would replace the one here. The plugin settings stand as a plain list, while
 * hooks and general are wrapped in `fields`; useLoginFlow relies on the plain list.
 */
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
const createLoginFlowManifest = ({
  version,
  platform,
}: {
  version: string;
  /**
   * Undefined is allowed: the empty string then stands in as the key for LEAST_VERSIONS, which has
   * no such entry, so no lowest version is given.
   */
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

/**
 * Evaluated on import, so the platform is settled once and later calls of getStyles use the same
 * field list. If publishedFor gives nothing for these platforms, the manifest is still built, with
 * an undefined platform.
 */
export const manifest = createLoginFlowManifest({
  version: VERSION,
  platform: publishedFor('ios', 'android', 'android_tv', 'tvos', 'amazon')?.platform,
});

/**
 * Derived from getStyles, so the type follows the `styles` list and needs no upkeep of its own.
 */
export type LoginStyles = ReturnType<typeof getStyles>;

/**
 * `values` is the styles section of a screen. It may be undefined, as when useLoginFlow finds no
 * screen with its id.
 */
export const getStyles = (values: Section | undefined) =>
  populateConfigurationValues(manifest.styles.fields, values);
