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
  storeFiles,
} from './files';

interface Configuration {
  readonly layout: LayoutDocument;
  readonly pluginConfigurations: readonly PluginConfigurationRecord[];
  readonly cellStyles?: CellStyles;
}

/** By then the first screen has what it needs. */
const STORING_DELAY = 3000;

/**
 * Points the configuration at those of its images that earlier starts stored; on any failure it comes back unchanged.
 * The others are stored a little later, for the next start.
 */
export async function cacheAssets<C extends Configuration>(configuration: C): Promise<C> {
  if (!isAssetCacheEnabled() || isTV()) return configuration;
  if (!configuration.layout.id) {
    logger.warning('layout id is undefined, cannot cache assets');
    return configuration;
  }
  setTimeout(storeAssets, STORING_DELAY, configuration.layout.id, configuration);
  return withStoredAssets(configuration);
}

/** The configuration with the files of its stored images in place of their addresses. */
export async function withStoredAssets<C extends Configuration>(configuration: C): Promise<C> {
  if (!isAssetCacheEnabled() || isTV()) return configuration;
  try {
    const { files = [] } = (await CacheManager.getCacheData()) ?? {};
    if (files.length === 0) return configuration;

    const { layout, pluginConfigurations, cellStyles } = configuration;
    const { screens = [] } = layout;
    const { screenAssets, pluginAssets, cellAssets } = await getLayoutAssets(configuration);
    const known = new Map(files.map(({ file, url }) => [file, url]));
    const isSaved = ({ file, url }: CachedAsset) => known.get(file) === url;
    return {
      ...configuration,
      layout: { ...layout, screens: remapAssetPath(screenAssets, screens, isSaved) },
      pluginConfigurations: remapAssetPath(pluginAssets, pluginConfigurations, isSaved),
      ...(cellStyles && { cellStyles: remapAssetPath(cellAssets, cellStyles, isSaved) }),
    };
  } catch (error) {
    logger.warning((error as Error).message);
    return configuration;
  }
}

/** Stores first, then notes it, and deletes last: wherever this is cut short, what the record names is there. */
async function storeAssets(layoutId: string, configuration: Configuration): Promise<void> {
  try {
    const { assetFiles } = await getLayoutAssets(configuration);
    const { removedFiles, newFiles } = await CacheManager.getFilesToCache(layoutId, assetFiles);
    if (newFiles.length === 0) return;

    const stored = await storeFiles(newFiles);
    const asked = new Set(newFiles.map(({ file }) => file));
    const saved = assetFiles.filter((asset) => !asked.has(asset.file) || fileIsSaved(stored, asset));
    await CacheManager.saveCacheData(layoutId, saved);
    await CacheManager.clearCache(removedFiles);
  } catch (error) {
    logger.warning((error as Error).message);
  }
}

export async function getLayoutAssets({ layout, pluginConfigurations, cellStyles }: Configuration) {
  const root = await getNativeRootPath();
  const screenAssets = collectAssets(layout.screens, root, SOURCES.rivers);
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
