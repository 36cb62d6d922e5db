import { useContext, useEffect } from 'react';
import { type EntryHookHandlers, runEntryHooks } from '../hooks/runEntryHooks';
import { VettoHookModalContext } from '../hooks/VettoHookModalContext';
import { useConnectionInfo } from '../network/NetworkStatus';
import type { PipesEntry } from '../types/feed';
import { isTV } from '../utils/platform';

/** Runs the hooks of the entry's screen each time another entry comes; exactly one of the end handlers is called. */
export function useVettoHooksForEntry(
  entry: PipesEntry | null | undefined,
  handlers: EntryHookHandlers = {},
): void {
  const modal = useContext(VettoHookModalContext);
  const offline = useConnectionInfo(true) === false && !isTV();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the hooks of an entry run once
  useEffect(() => {
    if (!entry) return modal.resetState();

    const manager = runEntryHooks(entry, modal, handlers, { offline });
    return () => {
      manager.dispose();
      modal.setIsHooksExecutionInProgress(false);
    };
  }, [entry?.id]);
}
