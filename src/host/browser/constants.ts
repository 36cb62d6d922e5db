import { v4 as uuid } from 'uuid';
import { hostPlatform } from '../device/platform';
import { randomBytes } from '../device/random';
import { pose } from './pose';
import { readKept, warnOfRefusal } from './storage';

const UUID_KEY = 'uuid';

/** Data about the published app. Native apps contain it, but a browser page must be given it. */
export interface PublishedApp {
  readonly name: string;
  readonly accountId: string;
  readonly broadcasterId: string;
  readonly bundleIdentifier: string;
  readonly familyId: string;
  readonly store: string;
  readonly televisionStore: string;
  readonly version: string;
  readonly build: string;
  readonly urlScheme: string;
  readonly playbackToken: string;
}

const device = {
  uuid: deviceIdentifier(),
  platform: pose.platform,
  os_type: pose.platform,
  languageCode: pose.language,
  languageLocale: pose.language,
  countryLocale: pose.country,
  locale: pose.locale,
};

const accountOf = ({ accountId, broadcasterId, bundleIdentifier, store, televisionStore }: PublishedApp) => ({
  accountId,
  accountsAccountId: accountId,
  broadcasterId,
  bundleIdentifier,
  store: hostPlatform.isTV ? televisionStore : store,
});

/** The constants of the communication module: data about the device and the account. */
export const hostConstants = (app: PublishedApp) => ({
  ...accountOf(app),
  ...device,
  appName: app.name,
  versionName: app.version,
  buildVersion: app.build,
  bver: app.build,
  /** A tablet that is upright when the app starts keeps the portrait layout. */
  isTabletPortrait: globalThis.innerHeight > globalThis.innerWidth,
});

/** The items that the session storage contains at the start, by namespace. */
export const sessionItems = (
  app: PublishedApp,
): Readonly<Record<string, Readonly<Record<string, unknown>>>> => ({
  'tessaline.v2': { ...accountOf(app), ...device, version_name: app.version, app_family_id: app.familyId },
  lumeno: {
    version_name: app.version,
    urlScheme: [app.urlScheme],
    bundleIdentifier: app.bundleIdentifier,
    osVersion: '18.0',
  },
  'vetto-analytics-plugin-jw-player': { token: app.playbackToken, user_identity_storage_key: UUID_KEY },
});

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
