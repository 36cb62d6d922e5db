import type { HostKeychain, HostStorage } from '../../host/contract';
import { parseJsonIfNeeded } from '../utils/json';
import { turns } from '../utils/turns';
import { readItems } from './readItems';

/**
 * A keychain can't list what it holds, and outlives the app: the names lie beside it, in clear, and go with the app. What
 * they don't name was left by an earlier installation.
 */
const NAMES = 'sealed_names';

/**
 * Keeps a namespace's items in the device's keychain. What an earlier version left in clear is moved there before
 * anything else is read or written.
 */
export function sealedStorage(device: () => HostStorage & HostKeychain): HostStorage {
  const inTurn = turns();
  const moved = new Set<string>();

  const namesIn = async (namespace: string): Promise<readonly string[]> => {
    const names = parseJsonIfNeeded(await device().getItem(NAMES, namespace)) ?? [];
    if (!Array.isArray(names)) throw new Error('The list of what is sealed cannot be read');
    return names;
  };

  async function seal(key: string, value: string, namespace: string) {
    const names = await namesIn(namespace);
    if (!(await device().setKeychainItem(key, value, namespace))) throw new Error('The keychain refused');
    if (!names.includes(key)) await device().setItem(NAMES, JSON.stringify([...names, key]), namespace);
  }

  async function moveIn(namespace: string) {
    const { [NAMES]: _, ...items } = await readItems(device(), namespace);
    for (const [key, value] of Object.entries(items)) {
      await seal(key, value, namespace);
      await device().removeItem(key, namespace);
    }
  }

  /** One after another: each write adds to the same list of names. */
  const whenMoved = <T>(namespace: string, task: () => Promise<T>): Promise<T> =>
    inTurn(async () => {
      if (!moved.has(namespace)) await moveIn(namespace);
      moved.add(namespace);
      return task();
    });

  return {
    getItem: (key, namespace) =>
      whenMoved(namespace, async () =>
        (await namesIn(namespace)).includes(key) ? device().getKeychainItem(key, namespace) : null,
      ),
    setItem: (key, value, namespace) => whenMoved(namespace, () => seal(key, value, namespace)),
    removeItem: (key, namespace) =>
      whenMoved(namespace, async () => {
        const isRemoved = await device().removeKeychainItem(key, namespace);
        // some keychains answer false for what was never there
        if (!isRemoved && (await device().getKeychainItem(key, namespace)) != null) {
          throw new Error('The keychain kept it');
        }
      }),
    getAllItems: (namespace) =>
      whenMoved(namespace, async () => {
        const items: Record<string, string> = {};
        for (const name of await namesIn(namespace)) {
          const value = await device().getKeychainItem(name, namespace);
          if (value != null) items[name] = value;
        }
        return items;
      }),
  };
}
