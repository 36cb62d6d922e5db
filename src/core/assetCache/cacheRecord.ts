import { host } from '../../host/host';
import { localStorage } from '../bridge/storage';
import { id, listOf, record, text } from '../documents/shapes';
import type { CellStyles, LayoutDocument, PluginConfigurationRecord } from '../types/configuration';
import { coreAppLogger } from '../utils/logger';
import { getNativeRootPath, type StoredFile } from './files';

export const logger = coreAppLogger.addSubsystem('AssetCache');

export const RECORD_KEY = 'APP_ASSETS_CACHE_DATA_KEY';

const shapeOfRecord = record({ id, files: listOf(record({ file: text, url: text }, ['file', 'url'])) }, [
  'id',
  'files',
]);

export interface Configuration {
  readonly layout: LayoutDocument;
  readonly pluginConfigurations: readonly PluginConfigurationRecord[];
  readonly cellStyles?: CellStyles;
}

/** The files on the device that belong to the layout which was stored last. */
export interface CacheRecord {
  readonly id: string;
  readonly files: readonly StoredFile[];
}

/** Reads which files earlier starts stored. Files that the host reports as missing are left out. */
export async function readCacheRecord(): Promise<CacheRecord | undefined> {
  const [last] = Object.values((await localStorage.getItem(RECORD_KEY)) ?? {});
  const known = shapeOfRecord(last) as CacheRecord | undefined;
  if (!known) return undefined;
  const root = await getNativeRootPath();
  const files = known.files.map(({ file, url }) => ({ file: movedTo(root, file), url }));
  const present = await host.OfflineAssetsBridge?.getStoredFiles?.();
  if (!present) return { ...known, files };
  const names = new Set(present);
  return { ...known, files: files.filter(({ file }) => names.has(file)) };
}

/** iOS moves the app's files to another directory at each update of the app. */
const movedTo = (root: string, file: string): string => [root, ...file.split('/').slice(-2)].join('/');
