import { useStoreState } from '../../core/store/bindings';
import type { PipesEntry } from '../../core/types/feed';

/** The id of the screen that shows an entry. */
export function useEntryScreenId(entry: PipesEntry | undefined): string | undefined {
  return useStoreState(({ contentTypes }) => {
    if (!entry) return undefined;
    return entry.screen_type || contentTypes?.[entry.type?.value ?? '']?.screen_id;
  });
}
