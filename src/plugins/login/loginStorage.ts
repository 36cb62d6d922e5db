/*
 * Gives the login flow its access to stored values. Most handles are bound to one key each in
 * local storage, under the plugin's own namespace, so callers never repeat a key. Two functions
 * reach beyond fixed keys: one writes under a namespace the caller names, the other reads
 * everything stored for the plugin. The layout id alone comes from session storage, under the
 * default namespace.
 */
import { DEFAULT_NAMESPACE, localStorage } from '../../core/bridge/storage';
import { localStorageModule, sessionStorageModule } from '../../core/bridge/storedItem';
import { PLUGIN_ID } from './loginLogger';

export const resoponseDataStorageModule = localStorageModule('data', PLUGIN_ID);
/** The access token, under the name that feeds and other plugins use. */
export const tokenStorageModule = localStorageModule('token', PLUGIN_ID);
/**
 * A separate entry from `token`, so writing one leaves the other as it was.
 */
export const tokenStoragetokenFallbackModule = localStorageModule('access_token', PLUGIN_ID);
export const idTokenModule = localStorageModule('id_token', PLUGIN_ID);
export const refreshDateStorageModule = localStorageModule('refresh_date_unix_timestamp', PLUGIN_ID);
export const refreshURLModule = localStorageModule('refresh_url', PLUGIN_ID);
export const usernameModule = localStorageModule('username', PLUGIN_ID);
export const nameModule = localStorageModule('name', PLUGIN_ID);
export const lastNameModule = localStorageModule('last_name', PLUGIN_ID);

/**
 * The namespace comes from the caller, so a value can be stored outside the plugin's own entries.
 */
export const saveToLocalStorage = (key: string, value: unknown, namespace: string): Promise<void> =>
  localStorage.setItem(key, value, namespace);

export const getConfigurations = (): Promise<Record<string, unknown>> => localStorage.getAllItems(PLUGIN_ID);

/** The id of the current layout. */
export const getRiversConfigurationId = (): Promise<unknown> =>
  sessionStorageModule('rivers_configuration_id', DEFAULT_NAMESPACE).get();
