/*
 * Declares the plugin's manifest and its texts. The list `texts` feeds the manifest's
 * localizations, the type `AccountTexts` and the default values, so a text has to be added or
 * renamed in one place only.
 */
import { text } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import { USER_ACCOUNT } from './accountLogger';

const texts = [
  text('account_title', 'Account title', 'Account'),
  text('user_name_title', 'User name title', 'User:'),
  text('subscription_title', 'Subscription title', 'Subscription'),
  text('subscription_expiration_title', 'Subscription expiration title', '- renews'),
  text('logout_title_text', 'Logout button', 'Logout'),
  text('login_button_1_title_text', 'Login button 1', 'Login 1'),
  text('login_button_2_title_text', 'Login button 2', 'Login 2'),
] as const;

/** @public */
export const manifest = {
  identifier: USER_ACCOUNT,
  name: 'User Account',
  type: 'ui_component',
  targets: ['mobile'],
  custom_configuration_fields: [],
  localizations: { fields: texts },
} as const satisfies Manifest;

export type AccountTexts = Readonly<Record<(typeof texts)[number]['key'], string>>;

/**
 * Maps each key to its initial value, for example `logout_title_text` to 'Logout'. The cast is
 * needed because `Object.fromEntries` does not keep the single key names in its type.
 */
export const defaultTexts = Object.fromEntries(
  texts.map(({ key, initial_value }) => [key, initial_value]),
) as AccountTexts;
