import type { MediaItem, PipesEntry } from '../../core/types/feed';
import { getAt } from '../../core/utils/getAt';
import type { DataFunction, DataFunctionName } from './types';

const IMAGE_GROUPS: ReadonlySet<string> = new Set(['image', 'thumbnail']);
const DEFAULT_IMAGE_KEY = 'image_base';

/** Returns the entry's value at a path of keys, or an empty text when there is no value. */
function pathWithFallback(entry: PipesEntry, path: readonly string[] = []): unknown {
  const value = path.length === 0 ? entry : getAt(entry, path);
  return value === null || value === undefined || Number.isNaN(value) ? '' : value;
}

/**
 * Returns the address of the picture with the wanted key, or of the base picture, or of the first picture.
 */
export function imageSrcFromMediaItem(entry: PipesEntry, keys?: string | readonly string[]) {
  const [wanted] = [keys].flat();
  const items = (entry.media_group ?? [])
    .filter((group) => IMAGE_GROUPS.has(group.type))
    .flatMap<MediaItem>((group) => group.media_item ?? []);
  const withKey = (key: string) => items.find((item) => item.key === key);

  const item = withKey(wanted || DEFAULT_IMAGE_KEY) ?? withKey(DEFAULT_IMAGE_KEY) ?? items[0];
  return item?.src || undefined;
}

/** Returns a date such as "Tue Mar 05 2024" in local time. */
export function stringifyDateFromPath(entry: PipesEntry, path?: readonly string[]): string {
  const date = new Date(pathWithFallback(entry, path) as string);
  return Number.isNaN(date.getTime()) ? '' : date.toDateString();
}

const functions: Readonly<Record<DataFunctionName, DataFunction>> = {
  path: pathWithFallback,
  image_src_from_media_item: imageSrcFromMediaItem,
  stringify_date_from_path: stringifyDateFromPath,
};

export const functionForName = (name: string): DataFunction =>
  Object.hasOwn(functions, name) ? functions[name as DataFunctionName] : pathWithFallback;
