import type { Section } from '../../core/types/configuration';
import { getOwn } from '../../core/utils/objects';
import { isTV } from '../../core/utils/platform';
import { log_debug, log_info, log_warning, USER_ACCOUNT } from './accountLogger';

/** Where a login plugin stores its data. `namespace` is also the plugin's identifier. */
export interface LoginKeysModel {
  readonly title: string;
  readonly namespace: string;
  readonly tokenKey: string;
  readonly userIdKey?: string;
  readonly oauthProviderKey?: string;
  readonly subscriptionPriceKey?: string;
  readonly subscriptionRenewsDateKey?: string;
  readonly userPhotoUrlKey?: string;
  /** The id of the login screen to open, if the layout has several. */
  readonly screenId?: string;
}

/** The known login plugins, by their names in the setting `button_1_login_type` or `button_2_login_type`. */
const LOGIN_TYPES: Readonly<Record<string, LoginKeysModel>> = {
  in_player: {
    title: 'Inplayer',
    namespace: 'lumeno-inplayer',
    tokenKey: 'inplayer_token',
    userIdKey: 'com_inplayer_lastEmailUsed',
  },
  cleeng: {
    title: 'Cleeng',
    namespace: 'vetto-cleeng-login',
    tokenKey: 'cleeng_token',
    userIdKey: 'com.cleengMiddleware.lastEmailUsed',
    subscriptionPriceKey: 'price',
    subscriptionRenewsDateKey: 'renew_date',
  },
  adobe_primetime: {
    title: 'AdobePrimetime',
    namespace: isTV() ? 'adobe-primetime-tv-lm' : 'adobe-primetime-auth-lm',
    tokenKey: 'adobeMediaToken',
  },
  oauth_2: { title: 'Oauth2', namespace: 'vetto_login_plugin_oauth_2_0', tokenKey: 'access_token' },
  oauth_2_tv: {
    title: 'Oauth2TV',
    namespace: 'vetto_login_plugin_oauth_tv_2_0',
    tokenKey: 'access_token',
    oauthProviderKey: 'auth_provider',
  },
  login_flow: {
    title: 'LoginFlow',
    namespace: 'lumeno-login-flow',
    tokenKey: 'token',
    userIdKey: 'username',
  },
};

const dummy = { tokenKey: 'access_token', userIdKey: 'user_id' };

/** These logins replace the buttons' real logins while the component shows dummy data. */
export const DUMMY_KEYS: Readonly<Record<ButtonNumber, LoginKeysModel>> = {
  1: { title: 'Dummy1', namespace: `${USER_ACCOUNT}-dummy-1`, ...dummy },
  2: {
    title: 'Dummy2',
    namespace: `${USER_ACCOUNT}-dummy-2`,
    ...dummy,
    subscriptionPriceKey: 'price_key',
    subscriptionRenewsDateKey: 'renew_date_key',
  },
};

export type ButtonNumber = 1 | 2;

/** Where the login of a button stores its data; null if the button is switched off or not configured. */
export function keysModelForButton(number: ButtonNumber, styles: Section): LoginKeysModel | null {
  if (number === 2 && !styles.button_2_login_enabled) {
    log_info('Login button 2 dissabled');
    return null;
  }
  const modelKeys = findKeys(number, styles);
  if (modelKeys) log_debug(`Button ${number} model data keys - ${modelKeys.title}`, { modelKeys });
  return modelKeys;
}

function findKeys(number: ButtonNumber, styles: Section): LoginKeysModel | null {
  const type = String(styles[`button_${number}_login_type`]);
  const custom = (key: string) =>
    (styles[`button_${number}_custom_${key}`] || undefined) as string | undefined;
  const screenId = custom('screen_id');
  if (type !== 'other') {
    const known = getOwn(LOGIN_TYPES, type);
    return known ? { ...known, screenId } : null;
  }

  const namespace = custom('namespace');
  const tokenKey = custom('token_key');
  if (!namespace || !tokenKey) {
    log_warning(`Button ${number} enabled, with type other but custom token key was not defined`);
    return null;
  }
  return {
    title: 'Other',
    namespace,
    tokenKey,
    userIdKey: custom('user_id_key'),
    subscriptionPriceKey: custom('subscription_price_key'),
    subscriptionRenewsDateKey: custom('subscription_renews_date_key'),
    userPhotoUrlKey: custom('user_photo_url_key'),
    screenId,
  };
}
