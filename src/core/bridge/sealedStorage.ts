import type { HostKeychain, HostStorage } from '../../host/contract';
import { parseJsonIfNeeded } from '../utils/json';
import { turns } from '../utils/turns';
import { readItems } from './readItems';

/**
 * The key of a list of the keychain's item names, because a keychain cannot list its items. The list is
 * stored unencrypted and is deleted with the app, but the keychain is not: an item that is missing from the
 * list was left by an earlier installation, and is ignored.
 */
const NAMES = 'sealed_names';

/**
 * Keeps the items of a namespace in the device's keychain. Items that an earlier version of the app stored
 * unencrypted are moved to the keychain before anything else is read or written.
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

  /** Moves old items first. Runs tasks one by one, because each write changes the same list of names. */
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
        // some keychains return false for an item that never existed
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
