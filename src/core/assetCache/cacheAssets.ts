import { sortBy, uniqBy } from 'es-toolkit';
import type { CellStyles, LayoutDocument, PluginConfigurationRecord } from '../types/configuration';
import { isTV } from '../utils/platform';
import { CacheManager, logger, SOURCES } from './CacheManager';
import {
  type CachedAsset,
  collectAssets,
  fileIsSaved,
  getNativeRootPath,
  isAssetCacheEnabled,
  type StoreResult,
  storeFiles,
} from './files';

interface Configuration {
  readonly layout: LayoutDocument;
  readonly pluginConfigurations: readonly PluginConfigurationRecord[];
  readonly cellStyles: CellStyles;
}

/** Keeps the configuration's images on the device and points it at them; on any failure it comes back unchanged. */
export async function cacheAssets(configuration: Configuration): Promise<Configuration> {
  const { layout, pluginConfigurations, cellStyles } = configuration;
  if (!isAssetCacheEnabled() || isTV()) return configuration;
  if (!layout.id) {
    logger.warning('layout id is undefined, cannot cache assets');
    return configuration;
  }

  try {
    const screens = layout.screens ?? [];
    const assets = await getLayoutAssets({ screens, pluginConfigurations, cellStyles });
    const { assetFiles } = assets;
    const { removedFiles, newFiles } = await CacheManager.getFilesToCache(layout.id, assetFiles);

    let stored: StoreResult = {};
    if (newFiles.length > 0) {
      await CacheManager.clearCache(removedFiles);
      stored = await storeFiles(newFiles);
    }
    // what an earlier start stored is not asked for again
    const asked = new Set(newFiles.map(({ file }) => file));
    const isSaved = (asset: CachedAsset) => !asked.has(asset.file) || fileIsSaved(stored, asset);
    if (newFiles.length > 0) await CacheManager.saveCacheData(layout.id, assetFiles.filter(isSaved));

    return {
      layout: { ...layout, screens: remapAssetPath(assets.screenAssets, screens, isSaved) },
      pluginConfigurations: remapAssetPath(assets.pluginAssets, pluginConfigurations, isSaved),
      cellStyles: remapAssetPath(assets.cellAssets, cellStyles, isSaved),
    };
  } catch (error) {
    logger.warning((error as Error).message);
    return configuration;
  }
}

export async function getLayoutAssets({
  screens,
  pluginConfigurations,
  cellStyles,
}: Omit<Configuration, 'layout'> & { screens: LayoutDocument['screens'] }) {
  const root = await getNativeRootPath();
  const screenAssets = collectAssets(screens, root, SOURCES.rivers);
  const pluginAssets = collectAssets(pluginConfigurations, root, SOURCES.plugins);
  const cellAssets = collectAssets(cellStyles, root, SOURCES.cellStyles);
  const all = uniqBy([...screenAssets, ...pluginAssets, ...cellAssets], ({ file }) => file);
  return { assetFiles: sortBy(all, [({ file }) => file]), screenAssets, pluginAssets, cellAssets };
}

/** A copy with the saved images' files in place of their addresses. */
export function remapAssetPath<T extends object>(
  assets: readonly CachedAsset[],
  target: T,
  isSaved: (asset: CachedAsset) => boolean,
): T {
  const copy = structuredCopy(target);
  for (const asset of assets) {
    const parent = asset.path
      .slice(0, -1)
      .reduce<Container>((value, key) => value[key] as Container, copy as Container);
    const key = asset.path.at(-1);
    if (key !== undefined) parent[key] = isSaved(asset) ? asset.file : asset.url;
  }
  return copy;
}

type Container = Record<string | number, unknown>;

/** The documents are JSON; native engines have no structuredClone. */
const structuredCopy = <T>(value: T): T => JSON.parse(JSON.stringify(value));
