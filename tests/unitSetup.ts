// Tests run in the browser host, which must stand before any module of the app.
import '../src/app/start/installBrowserHost';
import type { HostKeychain } from '../src/host/contract';
import { host } from '../src/host/host';

host.log = () => {};

// the page's keychain needs a database, which these tests lack
const keychain = new Map<string, string>();
const itemOf = (key: string, namespace: string) => JSON.stringify([namespace, key]);
Object.assign(host.LocalStorage, {
  getKeychainItem: async (key, namespace) => keychain.get(itemOf(key, namespace)),
  setKeychainItem: async (key, value, namespace) => Boolean(keychain.set(itemOf(key, namespace), value)),
  removeKeychainItem: async (key, namespace) => keychain.delete(itemOf(key, namespace)),
} satisfies HostKeychain);
