/*
 * Follows a button's settings through the stored login to the result: the model that is read, the
 * subscription text, the login screen that opens and the styles of an element. The tests write to
 * the storage that the tested code reads, so the keys and namespaces here must match those of the
 * known login types.
 */
import { expect, test, vi } from 'vitest';
import { localStorage } from '../../core/bridge/storage';
import type { Rivers } from '../../core/store/types';
import { host } from '../../host/host';
import { getAccountTitles } from './accountTitles';
import { mimicLogin, mimicLogout } from './dummyLogins';
import { mapViewKeyToStyle } from './elementStyles';
import { loginModelForButton } from './loginModel';
import { defaultTexts } from './manifest';
import { screenFromRivers } from './screenFromRivers';

/**
 * With the type `other`, the settings themselves name the namespace and the keys. No user id key
 * is given, so `userId` is null.
 */
const custom = {
  button_1_login_type: 'other',
  button_1_custom_namespace: 'shop',
  button_1_custom_token_key: 'pass',
  button_1_custom_subscription_price_key: 'price',
};

// Cases without a `title` expect null: an empty token key, an unknown type and no type at all.
// `constructor` is a property that plain objects inherit, so a lookup not limited to own
// properties would find a function.
test.each([
  { styles: { button_1_login_type: 'login_flow' }, title: 'LoginFlow', token: 'secret', userId: '12' },
  { styles: custom, title: 'Other', token: null, userId: null },
  { styles: { ...custom, button_1_custom_token_key: '' } },
  { styles: { button_1_login_type: 'constructor' } },
  { styles: {} },
])('button 1 with the settings $styles reads the login of $title', async ({ styles, ...model }) => {
  const log = vi.spyOn(host as Required<typeof host>, 'log');
  await localStorage.setItem('token', 'secret', 'lumeno-login-flow');
  // The expected `userId` is the text '12', although the storage returns digits as a number.
  await localStorage.setItem('username', '12', 'lumeno-login-flow');
  // An empty stored token must be read as null, the same as no login.
  await localStorage.setItem('pass', '', 'shop');

  const read = await loginModelForButton(1, styles);
  if ('title' in model) expect(read).toMatchObject(model);
  else expect(read).toBeNull();
  // The model is logged after reading, so this guards the step that replaces its token with a
  // boolean.
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

test('the dummy login of button 2 has a subscription until the dummy logout', async () => {
  const subscriptionOf = async () => {
    // Reads the model anew at each call. After the logout its token is null, so `&&` gives null
    // and no titles are built.
    const model = await loginModelForButton(2, { button_2_login_enabled: '1' }, true);
    return model?.token && getAccountTitles(model, defaultTexts).subscription_expiration_title;
  };
  await mimicLogin(2);
  // The price, the default text "- renews" and the date, joined by spaces.
  expect(await subscriptionOf()).toBe('Monthly 10.99$ - renews 5/10/2021');
  await mimicLogout();
  expect(await subscriptionOf()).toBeNull();
});

/**
 * The type equals the namespace of the login type `oauth_2_tv`, which links the button's settings
 * to these screens.
 */
const login = { type: 'vetto_login_plugin_oauth_tv_2_0', plugin_type: 'login' };
/**
 * `other` has the right type but is no login plugin, so it must be passed over although it comes
 * first.
 */
const rivers = {
  other: { id: 'other', type: login.type, plugin_type: 'general' },
  first: { id: 'first', ...login, data: { auth_provider: 'sun' } },
  second: { id: 'second', ...login, data: { auth_provider: 'moon' } },
} as Rivers;

// On logout the stored provider `moon` decides, so `second` opens although `first` is configured.
// A configured id that matches no screen opens none, rather than falling back to the first login
// screen.
test.each([
  { screenId: undefined, isLogout: false, found: 'first' },
  { screenId: 'second', isLogout: false, found: 'second' },
  { screenId: 'first', isLogout: true, found: 'second' },
  { screenId: 'gone', isLogout: false, found: undefined },
])(
  'with the configured screen $screenId and logout $isLogout, the screen $found opens',
  async ({ screenId, isLogout, found }) => {
    await localStorage.setItem('auth_provider', 'moon', login.type);
    const styles = { button_1_login_type: 'oauth_2_tv', button_1_custom_screen_id: screenId };
    const loginDataModel = await loginModelForButton(1, styles);
    expect(screenFromRivers({ rivers, loginDataModel }, isLogout)?.id).toBe(found);
  },
);

test('an active element uses its "focused" settings, and its ordinary settings where those are empty; no width is 0', () => {
  const styles = {
    button_1_background_color: 'blue',
    button_1_background_color_focused: 'red',
    button_1_border: '2',
    button_1_border_focused: '',
    button_1_width: '50%',
    button_1_radius: '',
  };
  // The empty focused border falls back to '2', which becomes the number 2. '50%' stays text, and
  // the empty radius is left out.
  expect(mapViewKeyToStyle(styles, 'button_1', true)).toEqual({
    backgroundColor: 'red',
    borderWidth: 2,
    width: '50%',
  });
  expect(mapViewKeyToStyle({ button_1_width: '0' }, 'button_1')).toEqual({});
});
