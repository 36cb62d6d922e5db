import { getItemFromStorage } from '../../core/bridge/storage';

export interface StorageKey {
  readonly key: string;
  readonly namespace?: string;
}

/** Parses a setting that refers to a stored item: "namespace.key", or only the key. */
export function getSessionStorageData(setting: unknown): StorageKey | undefined {
  const text = typeof setting === 'string' ? setting.trim() : '';
  if (text === '') return undefined;
  const [first = '', second] = text.split('.');
  return second === undefined ? { key: first } : { key: second, namespace: first };
}

/** Reads the stored item that a setting refers to. Returns undefined if the setting is empty. */
export async function readSetItem(setting: unknown): Promise<unknown> {
  const item = getSessionStorageData(setting);
  return item && getItemFromStorage(item.key, item.namespace);
}
