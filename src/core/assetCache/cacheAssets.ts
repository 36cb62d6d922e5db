import { whenAsked } from '../late/whenAsked';
import { isTV } from '../utils/platform';
import { type Configuration, logger, readCacheRecord } from './cacheRecord';
import { isAssetCacheEnabled } from './files';

const storeAssets = whenAsked(async () => (await import('./storeAssets')).storeAssets);

/** In milliseconds. Images are stored only after the first screen has loaded, so as not to slow it down. */
const STORING_DELAY = 3000;

/**
 * Returns the configuration with local files in place of the images that earlier starts stored, or unchanged
 * if reading them fails. The other images are stored a little later, for the next start.
 */
export async function cacheAssets<C extends Configuration>(configuration: C): Promise<C> {
  if (!isAssetCacheEnabled() || isTV()) return configuration;
  if (!configuration.layout.id) {
    logger.warning('layout id is undefined, cannot cache assets');
    return configuration;
  }
  setTimeout(storeNew, STORING_DELAY, configuration.layout.id, configuration);
  return withStoredAssets(configuration);
}

/** Replaces the addresses of stored images in the configuration by their local files. */
export async function withStoredAssets<C extends Configuration>(configuration: C): Promise<C> {
  if (!isAssetCacheEnabled() || isTV()) return configuration;
  try {
    const { files = [] } = (await readCacheRecord()) ?? {};
    if (files.length === 0) return configuration;
    return remapAssetPath(configuration, new Map(files.map(({ file, url }) => [url, file])));
  } catch (error) {
    logger.warning((error as Error).message);
    return configuration;
  }
}

async function storeNew(layoutId: string, configuration: Configuration): Promise<void> {
  try {
    await storeAssets(layoutId, configuration);
  } catch (error) {
    logger.warning((error as Error).message);
  }
}

/** Replaces the addresses in `target` that have a stored file. Objects without such addresses are kept. */
export function remapAssetPath<T>(target: T, fileOf: ReadonlyMap<unknown, string>): T {
  if (typeof target !== 'object' || !target) return (fileOf.get(target) ?? target) as T;
  let remapped = target;
  for (const key in target) {
    const member = remapAssetPath(target[key], fileOf);
    if (member === target[key]) continue;
    if (remapped === target)
      remapped = (Array.isArray(target) ? [...target] : { ...target }) as typeof target;
    remapped[key] = member;
  }
  return remapped;
}
