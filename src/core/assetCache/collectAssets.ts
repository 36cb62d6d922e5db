import { memoize } from 'es-toolkit';
import { md5 } from 'js-md5';
import type { StoredFile } from './files';

export interface CachedAsset extends StoredFile {
  /** The keys that lead to the address from the walked object. */
  readonly path: readonly (string | number)[];
  readonly source: string;
}

/** A text that is an address as a whole: settings may be published as text, with addresses in them. */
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
