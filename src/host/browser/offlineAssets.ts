import type { OfflineAssetsBridge } from '../contract';
import { answeringWorker } from './answeringWorker';

/** Names the cache and, in front of a path, the files that the worker answers from it. */
const ROOT = '/offline-assets';

/** Keeps images in the browser's cache storage; a service worker answers their paths, also without a network. */
export const offlineAssets: OfflineAssetsBridge = {
  getFilesDirectory: async () => ROOT,

  async getStoredFiles() {
    // without the worker nothing answers their paths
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

/** Browsers offer the worker to safe origins only. */
export const hasOfflineAssets = Boolean(globalThis.navigator?.serviceWorker && globalThis.caches);

async function listFiles(): Promise<readonly string[]> {
  try {
    const cache = await caches.open(ROOT);
    return (await cache.keys()).map(({ url }) => new URL(url).pathname);
  } catch {
    return [];
  }
}

/** The start waits for this answer, and browsers take their time over it. */
let askedAhead = hasOfflineAssets ? listFiles() : undefined;

const isWithin = (path: string, file: string) => file === path || file.startsWith(`${path}/`);

async function storeFile(cache: Cache, file: string, url: string): Promise<boolean> {
  try {
    const response = await fetch(url);
    // a network's sign-in page, say, is none
    if (!response.ok || !response.headers.get('Content-Type')?.startsWith('image/')) return false;
    await cache.put(file, response);
    return true;
  } catch {
    return false;
  }
}
