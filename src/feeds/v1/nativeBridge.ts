/*
 * Collects what providers may use of the device in one object: app data with platform fields, and
 * the session and local stores. The router spreads it into the bridge of each request.
 */
import { getAppData } from '../../core/bridge/lumenoManager';
import { localStorage, sessionStorage } from '../../core/bridge/storage';
import { getPlatform, platformSelect } from '../../core/utils/platform';
import type { PipesNativeBridge } from './types';

/**
 * Serves phones and TVs alike, so providers see 'android' on both.
 */
const ANDROID = { os_type: 'android', os_version: 28, platform: 'android' };
const APPLE = { os_type: 'ios', platform: 'ios' };

/** Gives the providers access to the device's data and storage. */
export const nativeBridge: PipesNativeBridge = {
  // A function, so the app data is read at each call. The platform fields come last and replace
  // app data fields of the same name.
  appData: () => ({
    ...getAppData(),
    ...platformSelect<object>({
      android: ANDROID,
      android_tv: ANDROID,
      ios: APPLE,
      tvos: APPLE,
      default: { platform: getPlatform() },
    }),
  }),
  getSessionStoreItem: sessionStorage.getItem,
  setSessionStoreItem: sessionStorage.setItem,
  getAllSessionItems: sessionStorage.getAllItems,
  getLocalStoreItem: localStorage.getItem,
  setLocalStoreItem: localStorage.setItem,
};
