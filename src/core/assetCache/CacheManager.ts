import { localStorage } from '../bridge/storage';
import { isTV } from '../utils/platform';
import { type CacheRecord, logger, RECORD_KEY, readCacheRecord } from './cacheRecord';
import { deleteFolders, getNativeRootPath, type StoredFile } from './files';

export const SOURCES = { rivers: 'rivers', plugins: 'plugins', cellStyles: 'cellStyles' } as const;

const reduced = (files: readonly StoredFile[]) => files.map(({ file, url }) => ({ file, url }));
const without = (files: readonly StoredFile[], others: readonly StoredFile[]) => {
  const known = new Map(others.map(({ file, url }) => [file, url]));
  return files.filter(({ file, url }) => known.get(file) !== url);
};

/** Keeps a record of the last layout's stored files, which the next start of the app reads. */
export const CacheManager = {
  /**
   * Compares the layout's files with the saved record. If the record belongs to another layout, all files
   * count as new; files that both layouts use are not removed.
   */
  async getFilesToCache(layoutId: string, files: readonly StoredFile[]) {
    if (isTV()) return { removedFiles: [], newFiles: [] };
    const previous = await readCacheRecord();
    const remembered = previous?.files ?? [];
    const wanted = reduced(files);
    // a file whose address has a new query is overwritten, not removed;
    // a file whose address is still in use is kept, because it may be on the screen at this moment
    const removedFiles = remembered.filter(
      ({ file, url }) => !wanted.some((other) => other.file === file || other.url === url),
    );

    if (previous?.id !== layoutId) {
      const data = { previousLayout: previous?.id, requestedLayout: layoutId, numberOfAssets: files.length };
      logger.log({ message: 'caching new layout id', data });
      return { removedFiles, newFiles: wanted };
    }

    const newFiles = without(wanted, remembered);
    logger.log({
      message: 'getting cache diff for current layout',
      data: { layoutId, removedFiles, newFiles },
    });
    return { removedFiles, newFiles };
  },

  async clearCache(files: readonly StoredFile[]): Promise<void> {
    if (files.length === 0) {
      logger.log('no assets to remove from cache');
      return;
    }
    const folders = files.map(({ file }) => file);
    logger.log({ message: 'clearing asset cache folders', data: { folders } });
    await deleteFolders(folders);
  },

  async saveCacheData(layoutId: string, files: readonly StoredFile[]): Promise<void> {
    const record: CacheRecord = { id: layoutId, files: reduced(files) };
    logger.log({ message: 'saving cache data', data: { layoutId, files: record.files } });
    await localStorage.setItem(RECORD_KEY, { [layoutId]: record });
  },

  async deleteAllFiles(): Promise<void> {
    await localStorage.removeItem(RECORD_KEY);
    const root = await getNativeRootPath();
    await deleteFolders(Object.values(SOURCES).map((source) => `${root}/${source}`));
  },
};
