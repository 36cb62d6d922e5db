import type { PipesEntry } from '../../core/types/feed';

/** Feeds may hold an entry twice. */
export const keyOfEntry = ({ id }: PipesEntry, index: number): string => `${index}-${id}`;
