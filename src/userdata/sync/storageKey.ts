import { getItemFromStorage } from '../../core/bridge/storage';

export interface StorageKey {
  readonly key: string;
  readonly namespace?: string;
}

/** Reads a setting that names a stored item: "namespace.key", or the key alone. */
export function getSessionStorageData(setting: unknown): StorageKey | undefined {
  const text = typeof setting === 'string' ? setting.trim() : '';
  if (text === '') return undefined;
  const [first = '', second] = text.split('.');
  return second === undefined ? { key: first } : { key: second, namespace: first };
}

/** The stored item that a setting names; nothing without a setting. */
export async function readSetItem(setting: unknown): Promise<unknown> {
  const item = getSessionStorageData(setting);
  return item && getItemFromStorage(item.key, item.namespace);
}
