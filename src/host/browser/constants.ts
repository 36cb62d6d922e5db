import { v4 as uuid } from 'uuid';
import { randomBytes } from '../device/random';
import { APP_SCHEME } from './linking';
import { pose } from './pose';
import { readKept, warnOfRefusal } from './storage';

const UUID_KEY = 'uuid';
const VERSION = '1.0.0';
const BUILD = '1';

const STORES: Readonly<Record<string, string>> = {
  ios: 'apple_store',
  tvos: 'apple_store',
  android: 'google_play',
  android_tv: 'google_play',
};

const account = {
  accountId: 'demo-account',
  accountsAccountId: 'demo-accounts-account',
  broadcasterId: 'demo-broadcaster',
  bundleIdentifier: 'com.example.pebblo',
  store: STORES[pose.platform] ?? pose.platform,
};

const device = {
  uuid: deviceIdentifier(),
  platform: pose.platform,
  os_type: pose.platform,
  languageCode: pose.language,
  languageLocale: pose.language,
  countryLocale: pose.country,
  locale: pose.locale,
};

/** What the communication module tells the app of its device and account. */
export const hostConstants = {
  ...account,
  ...device,
  appName: 'Pebblo',
  versionName: VERSION,
  buildVersion: BUILD,
  bver: BUILD,
  /** A tablet that is held upright when the app starts is used upright. */
  isTabletPortrait: globalThis.innerHeight > globalThis.innerWidth,
};

/** The session's items, by namespace. */
export const sessionItems: Readonly<Record<string, Readonly<Record<string, unknown>>>> = {
  'tessaline.v2': { ...account, ...device, version_name: VERSION, app_family_id: 'demo-family' },
  lumeno: {
    version_name: VERSION,
    urlScheme: [APP_SCHEME],
    bundleIdentifier: account.bundleIdentifier,
    osVersion: '18.0',
  },
  'vetto-analytics-plugin-jw-player': { token: 'demo-token', user_identity_storage_key: UUID_KEY },
};

function deviceIdentifier(): string {
  const known = readKept(UUID_KEY);
  if (known !== null) return known;

  const made = uuid({ random: randomBytes() });
  try {
    localStorage.setItem(UUID_KEY, made);
  } catch (error) {
    warnOfRefusal(error);
  }
  return made;
}
