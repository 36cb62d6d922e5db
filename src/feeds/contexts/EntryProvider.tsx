import { type ReactNode, useMemo } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { PipesEntry } from '../../core/types/feed';
import { toRecord, VettoPipesEntryContext } from './VettoPipesEntryContext';

/**
 * Gives the feeds of a tab, a picked screen or a film their own entry. The selected entry of the route would not
 * do: a tapped cell replaces that entry, and a docked film stays open while other routes are shown.
 */
export function EntryProvider({ entry, children }: { entry: PipesEntry; children: ReactNode }) {
  const { context: entries, setContext } = VettoPipesEntryContext.useSource().get();
  const { currentRoute } = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the entry keeps the parent that it was opened with
  const record = useMemo(() => toRecord(entry, entries, currentRoute), [entry]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: later entries belong to tapped cells
  const value = useMemo(
    () => ({ context: { ...entries, [currentRoute]: record }, setContext }),
    [record, currentRoute],
  );
  return (
    <VettoPipesEntryContext.ValueProvider value={value}>{children}</VettoPipesEntryContext.ValueProvider>
  );
}
