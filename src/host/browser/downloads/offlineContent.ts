import type { OfflineContentModule } from '../../contract';
import { readRecords, running } from './filmRecords';

const removeItem: OfflineContentModule['deleteItem'] = async (id) =>
  (await import('./saveItem')).removeItem(id);

/** Few visits store anything: the code for it arrives when one does. */
export const offlineContent: OfflineContentModule = {
  getAllStates: async () =>
    readRecords().map(({ identifier, state }) => {
      const wasCutShort = state === 'IN_PROGRESS' && !running.has(String(identifier));
      return { identifier, state: wasCutShort ? 'ERROR' : state };
    }),
  enqueueItem: async (entry) => (await import('./saveItem')).saveItem(entry),
  cancelItem: removeItem,
  deleteItem: removeItem,
};

/** Browsers offer both to safe origins only. */
export const hasOfflineContent = Boolean(
  globalThis.navigator?.serviceWorker && globalThis.navigator.storage?.getDirectory,
);
