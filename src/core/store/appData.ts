/*
 * Keeps the app data slice, which starts from the host's constants and takes later values over
 * them key by key. Loading reads the saved language and the session's items, converts them, and
 * passes them to the reducer as the payload of the fulfilled action. A storage read or token
 * request that fails is logged and counts as a missing value, so the load goes on without it.
 * Choosing a language writes to both storages before the state changes.
 */
import type { Reducer } from 'redux';
import { getHostConstants } from '../bridge/lumenoManager';
import { localStorage, SESSION_NAMESPACE, sessionStorage } from '../bridge/storage';
import { coreLogger } from '../utils/logger';
import { getPlatform, isWeb } from '../utils/platform';
import { asyncAction } from './asyncAction';
import { actionCreator, type StoreAction } from './context';
import type { AppData } from './types';

const logger = coreLogger.addSubsystem('vetto-pipes');
const loaderLogger = logger.addSubsystem('appDataLoader');

const LANGUAGE_KEY = 'languageCode';
const FLAGS = ['isTabletPortrait', 'is_rtl'];
/** Android may report Hebrew in these values by its former code, "iw". */
const LOCALE_KEYS = ['locale', 'languageCode', 'languageLocale'];

/**
 * Loads the app data from the host's storage. Only web pages request a device token, because other hosts
 * provide it.
 */
export const loadAppData = asyncAction(
  'LOAD_APP_DATA',
  async (loadDeviceToken: () => Promise<string | undefined>) => {
    try {
      const savedLanguage = (await orWarn('localStorage request failed', () =>
        localStorage.getItem(LANGUAGE_KEY),
      )) as string | undefined;
      const items = await orWarn('sessionStorage request failed', () =>
        sessionStorage.getAllItems(SESSION_NAMESPACE),
      );

      // The saved language wins. With "he" saved and "en" in the session, "he" is written back,
      // but `items` still holds "en", so the saved language is also passed on separately.
      if (savedLanguage && savedLanguage !== items?.[LANGUAGE_KEY]) {
        await orWarn("Couldn't set the languageCode in the sessionStorage", () =>
          sessionStorage.setItem(LANGUAGE_KEY, savedLanguage),
        );
      }

      const token = isWeb() ? await orWarn('Tessaline DI request failed', loadDeviceToken) : undefined;
      return readSessionItems(items ?? {}, savedLanguage, token);
    } catch (error) {
      // Throwing again after the log makes the action end as rejected, which the reducer ignores,
      // so the state stays as it was.
      loaderLogger.warning({ message: 'Failed to initialize app data', data: { message: messageOf(error) } });
      throw error;
    }
  },
);

/** @public */
export const setAppLanguage = asyncAction('SET_LANGUAGE', async (code: string) => {
  try {
    await sessionStorage.setItem(LANGUAGE_KEY, code);
    await localStorage.setItem(LANGUAGE_KEY, code);
  } catch {
    logger.warning('Failed to set selected language in storage');
  }
  // This is reached after a failed write too, so the state takes the new language even when it
  // could not be stored.
  return code;
});

const MERGE = 'appData/merge';

export const merge = (data: AppData) => actionCreator(MERGE, data);

export const appData: Reducer<AppData> = (state = getHostConstants() as AppData, action) => {
  const { payload } = action as StoreAction;
  switch (action.type) {
    case MERGE:
    case loadAppData.fulfilled:
      return { ...state, ...(payload as AppData) };
    case setAppLanguage.fulfilled:
      return { ...state, languageCode: payload as string };
    default:
      return state;
  }
};

/**
 * Converts the session storage's items to app data. The host stores flags as text, and native hosts put
 * quotes around their texts.
 */
function readSessionItems(
  items: Readonly<Record<string, unknown>>,
  savedLanguage: string | undefined,
  deviceToken: string | undefined,
): AppData {
  const data: Record<string, unknown> = { ...items };
  // Quotes must go before the flags are compared: '"true"' becomes 'true' here and the boolean
  // true below.
  if (!isWeb()) {
    for (const [key, value] of Object.entries(data)) {
      if (typeof value === 'string') data[key] = value.replaceAll('"', '');
    }
  }
  // Set before the Android step, so that a saved "iw" is corrected as well.
  if (savedLanguage) data[LANGUAGE_KEY] = savedLanguage;
  // A missing flag stays missing instead of becoming false, because the merge would otherwise
  // overwrite the host's constant.
  for (const key of FLAGS) {
    // the storage may already have turned the text "true" into a boolean
    if (key in data) data[key] = data[key] === 'true' || data[key] === true;
  }
  if (getPlatform() === 'android') {
    // Only the first match is replaced, so "iw-IL" becomes "he-IL".
    for (const key of LOCALE_KEYS) {
      const value = data[key];
      if (typeof value === 'string') data[key] = value.replace('iw', 'he');
    }
  }
  if (deviceToken) data.signedDeviceInfoToken = deviceToken;
  return data;
}

/**
 * Takes a function and not a promise, so that an error thrown before the promise exists is caught
 * too.
 */
async function orWarn<T>(message: string, operation: () => Promise<T>): Promise<T | undefined> {
  try {
    return await operation();
  } catch (error) {
    loaderLogger.warning({ message, data: { message: messageOf(error) } });
    return undefined;
  }
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
