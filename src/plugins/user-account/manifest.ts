import type { Manifest } from '../../core/manifest/types';
import { USER_ACCOUNT } from './accountLogger';

const texts = [
  { key: 'account_title', type: 'text_input', label: 'Account title', initial_value: 'Account' },
  { key: 'user_name_title', type: 'text_input', label: 'User name title', initial_value: 'User:' },
  {
    key: 'subscription_title',
    type: 'text_input',
    label: 'Subscription title',
    initial_value: 'Subscription',
  },
  {
    key: 'subscription_expiration_title',
    type: 'text_input',
    label: 'Subscription expiration title',
    initial_value: '- renews',
  },
  { key: 'logout_title_text', type: 'text_input', label: 'Logout button', initial_value: 'Logout' },
  { key: 'login_button_1_title_text', type: 'text_input', label: 'Login button 1', initial_value: 'Login 1' },
  { key: 'login_button_2_title_text', type: 'text_input', label: 'Login button 2', initial_value: 'Login 2' },
] as const;

export const manifest = {
  identifier: USER_ACCOUNT,
  name: 'User Account',
  type: 'ui_component',
  targets: ['mobile'],
  custom_configuration_fields: [],
  localizations: { fields: texts },
} as const satisfies Manifest;

export type AccountTexts = Readonly<Record<(typeof texts)[number]['key'], string>>;

export const defaultTexts = Object.fromEntries(
  texts.map(({ key, initial_value }) => [key, initial_value]),
) as AccountTexts;
