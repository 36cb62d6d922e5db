/*
 * Reads plugin parameters from session storage or through the context keys manager.
 */
import { sessionStorage } from '../../core/bridge/storage';
import { ContextKeysManager } from '../../feeds/ContextKeysManager';
import { log_warning } from './pingsLogger';

export async function getFromSession(key: string, namespace?: string): Promise<string | undefined> {
  const value = await sessionStorage.getItem(key, namespace);
  // A missing value is only logged and still returned, so callers must handle it. Zero and false
  // do not count as missing.
  if (value === undefined || value === null || value === '') {
    const message = `Required parameter: ${key} is missing, check plugin configuration`;
    log_warning(message, { key, namespace, value });
  }
  return value as string | undefined;
}

/**
 * Without a namespace the bare key is passed.
 */
export const getFromStorage = (key: string, namespace?: string): Promise<unknown> =>
  ContextKeysManager.instance.getKey(namespace ? { key, namespace } : key);
