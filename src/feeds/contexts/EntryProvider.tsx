import { type ReactNode, useMemo } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { PipesEntry } from '../../core/types/feed';
import { storeEntry, VettoPipesEntryContext } from './VettoPipesEntryContext';

/**
 * Gives the feeds inside a tab, for example, the tab's own entry. A tapped cell replaces the selected entry of
 * the route, but these feeds must not take their values from the cell.
 */
export function EntryProvider({ entry, children }: { entry: PipesEntry; children: ReactNode }) {
  const { context: entries, setContext } = VettoPipesEntryContext.useSource().get();
  const { currentRoute } = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: later entries belong to tapped cells
  const value = useMemo(
    () => ({ context: storeEntry(entry, entries, currentRoute), setContext }),
    [entry, currentRoute],
  );
  return (
    <VettoPipesEntryContext.ValueProvider value={value}>{children}</VettoPipesEntryContext.ValueProvider>
  );
}
