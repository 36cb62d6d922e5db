import type { PipesEntry } from '../../core/types/feed';

/** Feeds may hold an entry twice. */
export const keyOfEntry = ({ id }: Pick<PipesEntry, 'id'>, index: number): string => `${index}-${id}`;
