import { localStorage } from '../../core/bridge/storage';
import type { Section } from '../../core/types/configuration';
import { log_debug, log_error, log_warning } from './accountLogger';
import { type ButtonNumber, DUMMY_KEYS, keysModelForButton, type LoginKeysModel } from './loginKeys';

/** What a login had stored when it was read. */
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

/** The login behind one of the component's buttons, if there is any. */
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

/** For log records: tells only whether there is a token. */
export const withoutToken = (model: LoginModel | null | undefined) =>
  model && { ...model, token: Boolean(model.token) };

/** Without its token nothing can be said of a login, so its failure is the whole model's. */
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

/** Storage gives a text of digits back as a number. */
const textOf = (value: unknown): string | null => (value ? String(value) : null);
