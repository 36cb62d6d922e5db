import type { OfflineAssetsBridge } from '../contract';
import { answeringWorker } from './answeringWorker';

/** The name of the cache. Paths that start with it are answered by the service worker. */
const ROOT = '/offline-assets';

/** Keeps images in the browser's cache storage. A service worker sends them to the page, even offline. */
export const offlineAssets: OfflineAssetsBridge = {
  getFilesDirectory: async () => ROOT,

  async getStoredFiles() {
    // without the service worker, the page cannot load the stored files
    if (!navigator.serviceWorker.controller) return [];
    const stored = askedAhead ?? listFiles();
    askedAhead = undefined;
    return stored;
  },

  async storeFiles(files) {
    await answeringWorker();
    const cache = await caches.open(ROOT);
    const stored = await Promise.all(files.map(({ file, url }) => storeFile(cache, file, url)));
    return Object.fromEntries(files.map(({ file }, index) => [file, stored[index]]));
  },

  async delete(path) {
    const cache = await caches.open(ROOT);
    const requests = await cache.keys();
    const doomed = requests.filter(({ url }) => isWithin(path, new URL(url).pathname));
    await Promise.all(doomed.map((request) => cache.delete(request)));
  },
};

/** Browsers offer service workers only to secure origins. */
export const hasOfflineAssets = Boolean(globalThis.navigator?.serviceWorker && globalThis.caches);

async function listFiles(): Promise<readonly string[]> {
  try {
    const cache = await caches.open(ROOT);
    return (await cache.keys()).map(({ url }) => new URL(url).pathname);
  } catch {
    return [];
  }
}

/** Requested early: the app's start waits for this list, and browsers are slow to return it. */
let askedAhead = hasOfflineAssets ? listFiles() : undefined;

const isWithin = (path: string, file: string) => file === path || file.startsWith(`${path}/`);

async function storeFile(cache: Cache, file: string, url: string): Promise<boolean> {
  try {
    const response = await fetch(url);
    // a hotel's Wi-Fi may answer every request with its sign-in page
    if (!response.ok || !response.headers.get('Content-Type')?.startsWith('image/')) return false;
    await cache.put(file, response);
    return true;
  } catch {
    return false;
  }
}
