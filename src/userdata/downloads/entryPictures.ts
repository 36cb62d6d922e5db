import { remapAssetPath } from '../../core/assetCache/cacheAssets';
import { getNativeRootPath, isAssetCacheEnabled, type StoredFile } from '../../core/assetCache/files';
import { whenAsked } from '../../core/late/whenAsked';
import type { PipesEntry } from '../../core/types/feed';
import { host } from '../../host/host';

const collectAssets = whenAsked(
  async () => (await import('../../core/assetCache/collectAssets')).collectAssets,
);

/** Replaces picture addresses with the files that `cacheEntryAssets` stored before the app was restarted. */
export async function withStoredPictures(entries: readonly PipesEntry[]): Promise<readonly PipesEntry[]> {
  const stored = entries.length > 0 ? await host.OfflineAssetsBridge?.getStoredFiles?.() : undefined;
  const names = stored && new Set(stored);
  return Promise.all(
    entries.map(async (entry) => {
      const files = await picturesOf(entry);
      return showFiles(entry, names ? files.filter(({ file }) => names.has(file)) : files);
    }),
  );
}

/** The files for an entry's pictures. Every download has its own folder, apart from the layout's folders. */
export async function picturesOf(entry: PipesEntry): Promise<readonly StoredFile[]> {
  if (!isAssetCacheEnabled()) return [];
  return collectAssets(entry, await getNativeRootPath(), `download-${entry.id}`);
}

export const showFiles = (entry: PipesEntry, files: readonly StoredFile[]) =>
  remapAssetPath(entry, new Map(files.map(({ url, file }) => [url, file])));
