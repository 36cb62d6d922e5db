import { sortBy, uniqBy } from 'es-toolkit';
import { CacheManager, SOURCES } from './CacheManager';
import type { Configuration } from './cacheRecord';
import { collectAssets } from './collectAssets';
import { fileIsSaved, getNativeRootPath, storeFiles } from './files';

/**
 * Stores the new files, then saves the record, then deletes the old files. In this order every file in the
 * record exists, even if the app is closed halfway.
 */
export async function storeAssets(layoutId: string, configuration: Configuration): Promise<void> {
  const assetFiles = await getLayoutAssets(configuration);
  const { removedFiles, newFiles } = await CacheManager.getFilesToCache(layoutId, assetFiles);
  if (newFiles.length === 0) return;

  const stored = await storeFiles(newFiles);
  const asked = new Set(newFiles.map(({ file }) => file));
  const saved = assetFiles.filter((asset) => !asked.has(asset.file) || fileIsSaved(stored, asset));
  await CacheManager.saveCacheData(layoutId, saved);
  await CacheManager.clearCache(removedFiles);
}

/** Lists the images of the configuration without duplicates. */
async function getLayoutAssets({ layout, pluginConfigurations, cellStyles }: Configuration) {
  const root = await getNativeRootPath();
  const assets = [
    ...collectAssets([layout.screens, layout.navigations], root, SOURCES.rivers),
    ...collectAssets(pluginConfigurations, root, SOURCES.plugins),
    ...collectAssets(cellStyles, root, SOURCES.cellStyles),
  ];
  return sortBy(
    uniqBy(assets, ({ file }) => file),
    ['file'],
  );
}
