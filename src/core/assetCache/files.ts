import { host } from '../../host/host';

export interface StoredFile {
  readonly file: string;
  readonly url: string;
}
/** File path -> true if the host stored the file. Undefined if the host returned no result. */
export type StoreResult = Readonly<Record<string, unknown>> | undefined;

const FILE_SCHEME = 'file://';

export const isAssetCacheEnabled = (): boolean => Boolean(host.OfflineAssetsBridge);

export const getNativeRootPath = async (): Promise<string> =>
  (await host.OfflineAssetsBridge?.getFilesDirectory()) ?? '';

/** Asks the host to download the files. If one download fails, the other files are still stored. */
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

/** Deletes files or folders. Ignores paths outside the cache's root folder, and the root folder itself. */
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

function isInside(root: string, path: string): boolean {
  const folder = `${root}/`;
  const below = path.startsWith(folder) ? path.slice(folder.length) : '';
  return below !== '' && below.split('/').every((part) => part !== '' && part !== '.' && part !== '..');
}
