import { isPlainObject } from 'es-toolkit';
import type { PipesEntry } from '../types/feed';

/** Takes what is an entry out of outside data; nothing where that is no list. */
export const readEntries = (list: unknown): readonly PipesEntry[] | undefined =>
  Array.isArray(list) ? list.filter(isPlainObject) : undefined;
