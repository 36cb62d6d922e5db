import { text } from '../../core/manifest/fields';

/** Settings that let a developer sync as another user. */
export const debugFields = [
  {
    key: 'debug_mock_user_id_enabled',
    type: 'tag_select',
    options: [
      { text: 'On', value: 'on' },
      { text: 'Off', value: 'off' },
    ],
    initial_value: 'off',
  },
  text('debug_mock_user_id_value', 'Mock userId value', undefined, { default: '' }),
] as const;
