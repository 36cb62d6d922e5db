import type { StoreState } from '../../core/store/types';
import type { PipesEntry } from '../../core/types/feed';

/** The id of the screen that shows an entry. */
export const getEntryScreenId = (
  { screen_type, type }: PipesEntry,
  { contentTypes }: Pick<StoreState, 'contentTypes'>,
): string | undefined => screen_type || contentTypes?.[type?.value ?? '']?.screen_id;
