import { localStorage } from '../../core/bridge/storage';
import type { Section } from '../../core/types/configuration';
import { log_debug, log_error, log_warning } from './accountLogger';
import { type ButtonNumber, DUMMY_KEYS, keysModelForButton, type LoginKeysModel } from './loginKeys';

/** The stored data of a login at the time of reading. */
export interface LoginModel {
  readonly title: string;
  readonly keysModel: LoginKeysModel;
  readonly token: string | null;
  readonly userId: string | null;
  readonly oauthProvider: string | null;
  readonly subscriptionPrice: string | null;
  readonly subscriptionRenewsDate: string | null;
  readonly userPhotoUrl: string | null;
}

/** Reads the stored login of a button. Resolves with null if the button is switched off or not configured. */
export async function loginModelForButton(
  number: ButtonNumber,
  styles: Section,
  isDummy = false,
): Promise<LoginModel | null> {
  const configured = keysModelForButton(number, styles);
  const keysModel = isDummy ? DUMMY_KEYS[number] : configured;
  if (!keysModel) return null;

  const model = await loginModel(keysModel);
  log_debug(`Get model for login button ${number} - ${model.title}`, {
    [`button${number}Model`]: withoutToken(model),
    keysModel,
  });
  return model;
}

async function loginModel(keysModel: LoginKeysModel): Promise<LoginModel> {
  const { title, namespace, tokenKey } = keysModel;
  return {
    title,
    keysModel,
    token: await tokenForKey(tokenKey, namespace),
    userId: await itemForKey(keysModel.userIdKey, namespace),
    oauthProvider: await itemForKey(keysModel.oauthProviderKey, namespace),
    subscriptionPrice: await itemForKey(keysModel.subscriptionPriceKey, namespace),
    subscriptionRenewsDate: await itemForKey(keysModel.subscriptionRenewsDateKey, namespace),
    userPhotoUrl: await itemForKey(keysModel.userPhotoUrlKey, namespace),
  };
}

/** For logging: replaces the token with whether there is one. */
export const withoutToken = (model: LoginModel | null | undefined) =>
  model && { ...model, token: Boolean(model.token) };

/** Unlike `itemForKey`, passes errors on: without the token it is unknown whether the user is logged in. */
async function tokenForKey(key: string, namespace: string): Promise<string | null> {
  try {
    return textOf(await localStorage.getItem(key, namespace));
  } catch (error) {
    log_error(`itemForKey failed - ${(error as Error).message}`, { error });
    throw error;
  }
}

async function itemForKey(key: string | undefined, namespace: string): Promise<string | null> {
  if (!key) return null;
  try {
    const value = textOf(await localStorage.getItem(key, namespace));
    log_debug(`itemForKey Finised key - ${key}, value - ${value}`, { value });
    return value;
  } catch (error) {
    log_warning(`itemForKey Error: key - ${key}, failed - ${(error as Error).message}`, { error });
    return null;
  }
}

/** Converts a value to text, because the storage returns a text of digits as a number. */
const textOf = (value: unknown): string | null => (value ? String(value) : null);
