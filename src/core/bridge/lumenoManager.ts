import { v4 as uuid } from 'uuid';
import { randomBytes } from '../../host/device/random';
import { host } from '../../host/host';
import { bridgeLogger } from '../utils/logger';
import { isWeb } from '../utils/platform';

export const LUMENO_EVENTS = {
  LUMENO_READY: 'lumenoReady',
  MOVE_APP_TO_BACKGROUND: 'moveAppToBackground',
  ALLOWED_ORIENTATIONS_FOR_SCREEN: 'allowedOrientationsForScreen',
  RELEASE_ORIENTATIONS_FOR_SCREEN: 'releaseOrientationsForScreen',
  IDLE_TIMER_DISABLED: 'idleTimerDisabled',
  SET_PREFERS_HOME_INDICATOR_AUTO_HIDDEN: 'setPrefersHomeIndicatorAutoHidden',
} as const;

const MISSING_MODULE = 'LumenoCommunicationModule not found';
const UUID_KEY = 'uuid';

const REQUIRED_CONSTANTS = [
  'accountId',
  'accountsAccountId',
  'broadcasterId',
  'bundleIdentifier',
  'apiSecretKey',
  'os_type',
  'uuid',
  'platform',
  'countryLocale',
  'languageLocale',
];
const REQUIRED_ON_WEB = ['bver', 'store'];

/** Used if the host lacks any of the required constants. */
const PLACEHOLDER_APP_DATA = {
  accountId: 'demo-account',
  accountsAccountId: 'demo-accounts-account',
  broadcasterId: 'demo-broadcaster',
  bundleIdentifier: 'com.example.demo',
};

/** The host's constants: every member of its communication module that is not a function. */
export function getHostConstants(): Readonly<Record<string, unknown>> {
  const constants = Object.entries(host.LumenoCommunicationModule ?? {});
  return Object.fromEntries(constants.filter(([, value]) => typeof value !== 'function'));
}

export function getAppData(): Readonly<Record<string, unknown>> {
  const onWeb = isWeb();
  if (onWeb) giveDeviceIdentifier();

  const constants = getHostConstants();
  const required = onWeb ? [...REQUIRED_CONSTANTS, ...REQUIRED_ON_WEB] : REQUIRED_CONSTANTS;
  if (!required.every((name) => constants[name])) return PLACEHOLDER_APP_DATA;
  return Object.fromEntries(required.map((name) => [name, constants[name]]));
}

function getLegacyInitialProps(): unknown {
  if (host.LumenoCommunicationModule) return host.LumenoCommunicationModule.initialProps;
  bridgeLogger.warning(MISSING_MODULE);
  return {};
}

export function sendLumenoEvent(name: string, payload: object = {}): void {
  if (!host.LumenoCommunicationModule) throw new Error(MISSING_MODULE);
  host.LumenoCommunicationModule.lumenoEvent(name, payload);
}

/** The functions of the host bridge, as one object that is passed to the app when it is created. */
export const LumenoManager = { getAppData, getLegacyInitialProps, sendLumenoEvent, LUMENO_EVENTS };
export type LumenoManager = typeof LumenoManager;

/** Web devices report no identifier, so the app creates a random one and stores it. */
function giveDeviceIdentifier(): void {
  try {
    const pageStorage = globalThis.localStorage;
    const identifier = pageStorage.getItem(UUID_KEY) || uuid({ random: randomBytes() });
    pageStorage.setItem(UUID_KEY, identifier);
    if (host.LumenoCommunicationModule) host.LumenoCommunicationModule.uuid = identifier;
  } catch (error) {
    bridgeLogger.error({ message: 'cannot set device uuid', error });
  }
}
