import { DEFAULT_NAMESPACE, localStorage, SESSION_NAMESPACE, sessionStorage } from '../core/bridge/storage';

interface StoredKey {
  readonly key: string;
  readonly namespace?: string;
}

/** The host's and the app's own namespaces. They are searched for a key without a namespace. */
const SHARED_NAMESPACES = [DEFAULT_NAMESPACE, SESSION_NAMESPACE];

/** Finds stored values by the names used in configurations: "namespace.key", or only a key. */
export class ContextKeysManager {
  static readonly instance = new ContextKeysManager();

  /** Resolves with a map from each key to its value. */
  async getKeys(keys: readonly string[]): Promise<Map<string, unknown>> {
    const values = await Promise.all(keys.map((key) => this.getKey(key)));
    return new Map(keys.map((key, index) => [key, values[index]]));
  }

  async getKey(wanted: string | StoredKey): Promise<unknown> {
    const { key, namespace } = typeof wanted === 'string' ? parseKey(wanted) : wanted;
    for (const storage of [sessionStorage, localStorage]) {
      for (const place of namespace ? [namespace] : SHARED_NAMESPACES) {
        const value = await storage.getItem(key, place);
        if (value !== undefined && value !== null && value !== '') return value;
      }
    }
    return undefined;
  }
}

/** Splits the name at its last dot, because a namespace may contain dots. */
function parseKey(name: string): StoredKey {
  const dot = name.lastIndexOf('.');
  return dot > 0 ? { namespace: name.slice(0, dot), key: name.slice(dot + 1) } : { key: name };
}
