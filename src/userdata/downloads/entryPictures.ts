import { remapAssetPath } from '../../core/assetCache/cacheAssets';
import { getNativeRootPath, isAssetCacheEnabled, type StoredFile } from '../../core/assetCache/files';
import { whenAsked } from '../../core/late/whenAsked';
import type { PipesEntry } from '../../core/types/feed';
import { host } from '../../host/host';

const collectAssets = whenAsked(
  async () => (await import('../../core/assetCache/collectAssets')).collectAssets,
);

/** The entries as `cacheEntryAssets` left them before the app started anew. */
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

/** Each download has a folder of its own, whose name is never one of the layout's. */
export async function picturesOf(entry: PipesEntry): Promise<readonly StoredFile[]> {
  if (!isAssetCacheEnabled()) return [];
  return collectAssets(entry, await getNativeRootPath(), `download-${entry.id}`);
}

export const showFiles = (entry: PipesEntry, files: readonly StoredFile[]) =>
  remapAssetPath(entry, new Map(files.map(({ url, file }) => [url, file])));
