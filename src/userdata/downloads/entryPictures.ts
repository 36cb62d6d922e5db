import { remapAssetPath } from '../../core/assetCache/cacheAssets';
import {
  collectAssets,
  deleteFolders,
  fileIsSaved,
  getFolders,
  getNativeRootPath,
  isAssetCacheEnabled,
  type StoredFile,
  storeFiles,
} from '../../core/assetCache/files';
import type { PipesEntry } from '../../core/types/feed';
import { host } from '../../host/host';

/** Stores the entry's pictures, and answers the entry with their files in place of their addresses. */
export async function cacheEntryAssets(entry: PipesEntry): Promise<PipesEntry> {
  const files = await picturesOf(entry);
  if (files.length === 0) return entry;
  const stored = await storeFiles(files);
  return showFiles(
    entry,
    files.filter((file) => fileIsSaved(stored, file)),
  );
}

/** The entry as `cacheEntryAssets` left it before the app started anew. */
export async function withStoredPictures(entry: PipesEntry): Promise<PipesEntry> {
  const files = await picturesOf(entry);
  const present = await host.OfflineAssetsBridge?.getStoredFiles?.();
  return showFiles(entry, present ? files.filter(({ file }) => present.includes(file)) : files);
}

export const clearCachedAssets = async (entry: PipesEntry): Promise<void> =>
  deleteFolders(getFolders(await picturesOf(entry)));

/** Each download has a folder of its own, whose name is never one of the layout's. */
const picturesOf = async (entry: PipesEntry): Promise<readonly StoredFile[]> =>
  isAssetCacheEnabled() ? collectAssets(entry, await getNativeRootPath(), `download-${entry.id}`) : [];

const showFiles = (entry: PipesEntry, files: readonly StoredFile[]) =>
  remapAssetPath(entry, new Map(files.map(({ url, file }) => [url, file])));
