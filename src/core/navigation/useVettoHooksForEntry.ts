import { useContext, useLayoutEffect } from 'react';
import { type EntryHookHandlers, runEntryHooks } from '../screenHooks/runEntryHooks';
import { VettoHookModalContext } from '../screenHooks/VettoHookModalContext';
import type { PipesEntry } from '../types/feed';

/**
 * Runs the hooks of the entry's screen, or of the screen at `route`, whenever the entry changes. Every run ends
 * with exactly one of the handlers for error, cancel and complete.
 */
export function useVettoHooksForEntry(
  entry: PipesEntry | null | undefined,
  handlers: EntryHookHandlers = {},
  route?: string,
): void {
  const modal = useContext(VettoHookModalContext);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the hooks run only once for each entry
  useLayoutEffect(() => {
    if (!entry) return modal.resetState();
    return runEntryHooks(entry, modal, handlers, route);
  }, [entry?.id]);
}
