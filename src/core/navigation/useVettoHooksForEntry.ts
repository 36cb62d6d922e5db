import { useContext, useLayoutEffect } from 'react';
import { type EntryHookHandlers, runEntryHooks } from '../screenHooks/runEntryHooks';
import { VettoHookModalContext } from '../screenHooks/VettoHookModalContext';
import type { PipesEntry } from '../types/feed';

/** Runs the hooks of the entry's screen each time another entry comes; exactly one of the end handlers is called. */
export function useVettoHooksForEntry(
  entry: PipesEntry | null | undefined,
  handlers: EntryHookHandlers = {},
): void {
  const modal = useContext(VettoHookModalContext);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the hooks of an entry run once
  useLayoutEffect(() => {
    if (!entry) return modal.resetState();

    const manager = runEntryHooks(entry, modal, handlers);
    return () => {
      manager.dispose();
      modal.setIsHooksExecutionInProgress(false);
    };
  }, [entry?.id]);
}
