import { type ReactNode, useMemo } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { PipesEntry } from '../../../core/types/feed';
import { storeEntry, VettoPipesEntryContext } from '../../../feeds/contexts/VettoPipesEntryContext';

/**
 * What stands inside takes its feeds' values from the tab for as long as that is shown, though a tapped cell takes the
 * tab's place for the screen that it opens.
 */
export function TabEntry({ tab, children }: { tab: PipesEntry; children: ReactNode }) {
  const { context: entries, setContext } = VettoPipesEntryContext.useSource().get();
  const { currentRoute } = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: later entries are those of tapped cells
  const value = useMemo(
    () => ({ context: storeEntry(tab, entries, currentRoute), setContext }),
    [tab, currentRoute],
  );
  return (
    <VettoPipesEntryContext.ValueProvider value={value}>{children}</VettoPipesEntryContext.ValueProvider>
  );
}
