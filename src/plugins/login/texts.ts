/*
 * Turns the login's default texts into fields for the configuration tool, and at run time into the
 * texts that a screen shows. Both uses start from `loginTexts`, so a text added there gets a
 * field, a default and a place in the LoginTexts type without further changes here. LABELS only
 * affects what the tool displays.
 */
import { loginTexts } from '../../config/plugins/login';
import type { Localizations } from '../../core/types/configuration';
import { getLocalizations as pickLocalization } from '../../core/utils/localization';
import { platformSelect } from '../../core/utils/platform';

/** The labels of the texts in the configuration tool. A text that is missing here is its own label. */
const LABELS: Partial<Record<keyof typeof loginTexts, string>> = {
  logout_dialog_title: 'Alert',
  logout_dialog_message: 'Are you sure?',
  general_error_dialog_title: 'General error dialog title',
  general_error_dialog_message: 'General error dialog message',
  confirmation_alert_action_title: 'Confirmation alert action title',
  distructive_alert_action_title: 'Distructive alert action title',
  prefix_login_title: 'Login title before plugin name: ',
  prefix_logout_title: 'Logout title before plugin name: ',
  generic_error: 'Generic error message',
  expired_error: 'Expired error message',
  intro_heading: 'introduction screen heading',
  intro_subtitle: 'Introduction screen subtitle',
  create_account_title: 'Create account title',
  external_link_text: 'External link text (link to support page)',
  register_heading: 'Register screen heading',
  first_name: 'First name',
  last_name: 'Last name',
  confirm_password: 'Confirm password',
  login_title: 'Login title',
  login: 'Login label',
  connect_device_heading: 'Connect a device',
};

/**
 * For example, `login` is labelled 'Login label', while a key without an entry in LABELS is
 * labelled with its default text.
 */
const fields = Object.entries(loginTexts).map(([key, text]) => ({
  key,
  label: LABELS[key as keyof typeof loginTexts] ?? text,
  initial_value: text,
}));

/**
 * Mobile and tv share one list, so a change to it affects both.
 */
export const loginFlowLocalizationFields = { mobile: { fields }, tv: { fields } };

export type LoginTexts = Readonly<Record<keyof typeof loginTexts, string>>;

/** The screen's texts in the app's language. Missing texts get their default, empty texts stay empty. */
export function getLocalizations(localizations: Localizations | undefined): LoginTexts {
  // Any platform other than ios and android falls to the tv fields.
  const { mobile, tv } = loginFlowLocalizationFields;
  const { fields } = platformSelect({ ios: mobile, android: mobile, default: tv });
  // Reduces the fields to an object from key to default text.
  const defaults = Object.fromEntries(fields.map(({ key, initial_value }) => [key, initial_value]));
  // The order matters: the configured texts are spread last and replace the defaults. A configured
  // `login` of '' therefore stays '', while an absent `login` keeps its default.
  return { ...defaults, ...pickLocalization({ localizations }) } as LoginTexts;
}
