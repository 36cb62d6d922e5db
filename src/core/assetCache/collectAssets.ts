import { memoize } from 'es-toolkit';
import { md5 } from 'js-md5';
import type { StoredFile } from './files';

export interface CachedAsset extends StoredFile {
  /** The keys that lead from the searched object to the address. */
  readonly path: readonly (string | number)[];
  readonly source: string;
}

/** Matches a text that is nothing but an address. JSON text that contains addresses does not match. */
const IMAGE = /^https?:\/\/\S+\.(jpg|png|jpeg)\S*$/i;
const FILE_ENDING = /^[a-z0-9]{1,5}$/i;
const FOLDER_NAME = /^[\w-]+$/;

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

/** Results are remembered, because a configuration repeats most of its addresses many times. */
const digest = memoize((text: string) => md5(text));

/** The folder for a source's files. Sources can contain ids from outside: unsafe folder names are hashed. */
const sourceFolder = (source: string): string => (FOLDER_NAME.test(source) ? source : digest(source));

function localFile(url: string, rootPath: string, source: string): string | undefined {
  const address = url.split('?', 1)[0] ?? '';
  const ending = address.slice(address.lastIndexOf('.') + 1);
  if (!FILE_ENDING.test(ending)) return undefined;
  return `${rootPath}/${sourceFolder(source)}/${digest(address)}.${ending}`;
}
