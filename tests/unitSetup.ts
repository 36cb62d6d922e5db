// Unit tests run the app as in a browser. This import must come before all other modules of the app.
import '../src/app/start/installBrowserHost';
import type { HostKeychain } from '../src/host/contract';
import { host } from '../src/host/host';

host.log = () => {};

// replaces the browser's keychain, which needs a database that these tests do not have
const keychain = new Map<string, string>();
const itemOf = (key: string, namespace: string) => JSON.stringify([namespace, key]);
Object.assign(host.LocalStorage, {
  getKeychainItem: async (key, namespace) => keychain.get(itemOf(key, namespace)),
  setKeychainItem: async (key, value, namespace) => Boolean(keychain.set(itemOf(key, namespace), value)),
  removeKeychainItem: async (key, namespace) => keychain.delete(itemOf(key, namespace)),
} satisfies HostKeychain);
