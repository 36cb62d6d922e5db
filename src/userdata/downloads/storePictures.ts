import { deleteFolders, fileIsSaved, getFolders, storeFiles } from '../../core/assetCache/files';
import type { PipesEntry } from '../../core/types/feed';
import { picturesOf, showFiles } from './entryPictures';

/** Stores the entry's pictures, and returns the entry with the files instead of the picture addresses. */
export async function cacheEntryAssets(entry: PipesEntry): Promise<PipesEntry> {
  const files = await picturesOf(entry);
  if (files.length === 0) return entry;
  const stored = await storeFiles(files);
  return showFiles(
    entry,
    files.filter((file) => fileIsSaved(stored, file)),
  );
}

export const clearCachedAssets = async (entry: PipesEntry): Promise<void> =>
  deleteFolders(getFolders(await picturesOf(entry)));
