/*
 * Takes an entry's screen from the entry itself or else from its content type in the store.
 */
import { useStoreState } from '../../core/store/bindings';
import type { StoreState } from '../../core/store/types';
import type { PipesEntry } from '../../core/types/feed';

/** The id of the screen that shows an entry. */
export const useEntryScreenId = (entry: PipesEntry | undefined): string | undefined =>
  useStoreState((state) => getEntryScreenId(entry, state));

export function getEntryScreenId(
  entry: PipesEntry | undefined,
  { contentTypes }: Pick<StoreState, 'contentTypes'>,
): string | undefined {
  if (!entry) return undefined;
  // An empty screen_type also falls through to the content type, because || skips it.
  return entry.screen_type || contentTypes?.[entry.type?.value ?? '']?.screen_id;
}
