/*
 * Resolves context keys to values in two steps. Keys with a built-in name are answered from the
 * app's data, which is read again at each call, and the remaining keys are looked up together
 * through `ContextKeysManager`. A failed lookup is logged and costs only the stored values, so the
 * built-in ones are still returned.
 */
import { merge, pick } from 'es-toolkit';
import { appStore } from '../../core/store/appStore';
import type { AppData } from '../../core/store/types';
import { force2Digits } from '../../core/utils/time';
import { ContextKeysManager } from '../ContextKeysManager';
import { vettoPipesLogger } from '../loggers';

export type ContextValues = Readonly<Record<string, unknown>>;
export type ContextResolver = (keys: readonly string[]) => Promise<ContextValues>;

/** Returns a function that finds the values of context keys in the app's data or in the device's storage. */
export function getContext({ appData }: { appData?: AppData } = {}): ContextResolver {
  // `merge` writes into its first argument, so it gets a new object instead of the caller's
  // `appData`.
  return async (keys) => {
    // values in the store replace the values of `appData`, because they may be newer
    const builtIn = builtInValues(merge({ ...appData }, appStore.get('appData')));
    // The test is for the name, not the value: a built-in key whose value is undefined is not
    // looked up in storage.
    const stored = keys.filter((key) => !Object.hasOwn(builtIn, key));
    return {
      ...pick(builtIn, keys as (keyof typeof builtIn)[]),
      ...(stored.length > 0 ? await storedValues(stored) : {}),
    };
  };
}

const builtInValues = (appData: AppData) => ({
  deviceWidth: appData.deviceWidth,
  deviceHeight: appData.deviceHeight,
  timeZoneOffset: getLocalTimezoneOffset(),
  platform: appData.platform,
  sdkVersion: appData.sdk_version,
  appVersion: appData.version_name,
  layoutId: appData.rivers_configuration_id,
  isDebug: false,
  signedDeviceInfoToken: appData.signedDeviceInfoToken,
  languageCode: appData.languageCode,
  languageLocale: appData.languageLocale,
  store: appData.store,
});

/**
 * Empty app data is enough here, because `builtInValues` sets all its names even when the values
 * are undefined.
 */
export const isBuiltInKey = (key: string): boolean => Object.hasOwn(builtInValues({}), key);

async function storedValues(keys: readonly string[]): Promise<ContextValues> {
  try {
    return Object.fromEntries(await ContextKeysManager.instance.getKeys(keys));
  } catch (error) {
    vettoPipesLogger.error({ message: (error as Error).message, data: keys });
    return {};
  }
}

/** Returns a text such as "UTC+02:00". */
function getLocalTimezoneOffset(): string {
  // The offset is in minutes and positive west of UTC, hence the reversed sign. For -330,
  // `minutes` is 30 and `hours` is (330 - 30) / 60 = 5, which gives "UTC+05:30".
  const west = new Date().getTimezoneOffset();
  const minutes = Math.abs(west) % 60;
  const hours = (Math.abs(west) - minutes) / 60;
  return `UTC${west > 0 ? '-' : '+'}${force2Digits(hours)}:${force2Digits(minutes)}`;
}
