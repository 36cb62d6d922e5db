import { memoize } from 'es-toolkit';
import { md5 } from 'js-md5';
import { host } from '../../host/host';

export interface CachedAsset {
  readonly url: string;
  /** The keys that lead to the address from the walked object. */
  readonly path: readonly (string | number)[];
  readonly file: string;
  readonly source: string;
}
export type StoredFile = Pick<CachedAsset, 'file' | 'url'>;
/** File path -> whether the host holds it; nothing when the host gave no answer. */
export type StoreResult = Readonly<Record<string, unknown>> | undefined;

/** A text that is an address as a whole: settings may be published as text, with addresses in them. */
const IMAGE = /^https?:\/\/\S+\.(jpg|png|jpeg)\S*$/i;
const FILE_ENDING = /^[a-z0-9]{1,5}$/i;
const FOLDER_NAME = /^[\w-]+$/;
const FILE_SCHEME = 'file://';

export const isAssetCacheEnabled = (): boolean => Boolean(host.OfflineAssetsBridge);

export const getNativeRootPath = async (): Promise<string> =>
  (await host.OfflineAssetsBridge?.getFilesDirectory()) ?? '';

/** Every image address in a configuration or entry, with the local file that it maps to. */
export function collectAssets(
  object: unknown,
  rootPath: string,
  source: string,
  path: CachedAsset['path'] = [],
): CachedAsset[] {
  return Object.entries((object ?? {}) as object).flatMap(([key, value]) => {
    const keyPath = [...path, /^\d+$/.test(key) ? Number(key) : key];
    if (typeof value === 'object') return collectAssets(value, rootPath, source, keyPath);
    if (typeof value !== 'string' || !IMAGE.test(value)) return [];
    const file = localFile(value, rootPath, source);
    return file ? [{ url: value, path: keyPath, file, source }] : [];
  });
}

/** Asks the host to download the files; one that fails leaves the others stored. */
export async function storeFiles(
  files: readonly StoredFile[],
  options = { abortOnFail: false },
): Promise<StoreResult> {
  const answer = await host.OfflineAssetsBridge?.storeFiles(files, options);
  return Array.isArray(answer) ? Object.assign({}, ...answer.reverse()) : answer;
}

export function fileIsSaved(storeResult: StoreResult, { file }: StoredFile): boolean {
  if (!storeResult) return true;
  const bare = file.replace(FILE_SCHEME, '');
  return [file, bare, FILE_SCHEME + file].some((name) => storeResult[name] === true);
}

/** Deletes files or folders, but nothing outside the cache's own root nor the root itself. */
export async function deleteFolders(paths: readonly string[]): Promise<void> {
  const bridge = host.OfflineAssetsBridge;
  if (!bridge) return;
  const root = await getNativeRootPath();
  for (const path of paths) {
    if (isInside(root, path)) await bridge.delete(path);
  }
}

export const getFolders = (files: readonly StoredFile[]): string[] => [
  ...new Set(files.map(({ file }) => file.slice(0, file.lastIndexOf('/')))),
];

/** Most addresses stand in a configuration many times over. */
const digest = memoize((text: string) => md5(text));

/** The folder that holds a source's files. Outside ids that are no plain name are digested. */
const sourceFolder = (source: string): string => (FOLDER_NAME.test(source) ? source : digest(source));

function localFile(url: string, rootPath: string, source: string): string | undefined {
  const address = url.split('?', 1)[0] ?? '';
  const ending = address.slice(address.lastIndexOf('.') + 1);
  if (!FILE_ENDING.test(ending)) return undefined;
  return `${rootPath}/${sourceFolder(source)}/${digest(address)}.${ending}`;
}

function isInside(root: string, path: string): boolean {
  const folder = `${root}/`;
  const below = path.startsWith(folder) ? path.slice(folder.length) : '';
  return below !== '' && below.split('/').every((part) => part !== '' && part !== '.' && part !== '..');
}
