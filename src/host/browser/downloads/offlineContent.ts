import { once } from 'es-toolkit';
import type { OfflineContentModule } from '../../contract';
import { host } from '../../host';
import { readRecords, running } from './filmRecords';

const removeItem: OfflineContentModule['deleteItem'] = async (id) =>
  (await import('./saveItem')).removeItem(id);

/** The code that stores films is loaded on first use, because few visitors download anything. */
export const offlineContent: OfflineContentModule = {
  prepare: once(async () => {
    // in private windows, Firefox and Safari refuse to open the file storage
    await navigator.storage.getDirectory().catch(() => {
      host.OfflineContentModule = undefined;
    });
  }),
  getAllStates: async () =>
    readRecords().map(({ identifier, state }) => {
      const wasCutShort = state === 'IN_PROGRESS' && !running.has(String(identifier));
      return { identifier, state: wasCutShort ? 'ERROR' : state };
    }),
  enqueueItem: async (entry) => (await import('./saveItem')).saveItem(entry),
  cancelItem: removeItem,
  deleteItem: removeItem,
};

/** Browsers offer service workers and file storage only to secure origins. */
export const hasOfflineContent = Boolean(
  globalThis.navigator?.serviceWorker && globalThis.navigator.storage?.getDirectory,
);
