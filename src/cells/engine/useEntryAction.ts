import { isEqual } from 'es-toolkit';
import { useMemo, useSyncExternalStore } from 'react';
import type { PipesEntry } from '../../core/types/feed';
import type { ActionPluginContext, EntryState } from '../../core/types/plugin';
import { observable } from '../../core/utils/observable';

interface ActionState {
  readonly entryState?: EntryState;
  /** The plugin's answer for the entry, or true if the plugin has not been asked. */
  readonly availability: unknown;
}

/**
 * Returns an action plugin's current state for an entry. The state is read at the first render, whenever a
 * covered screen is shown again, and at each change that the plugin reports.
 */
export function useEntryAction(
  action: ActionPluginContext | undefined,
  entry: PipesEntry | undefined,
  /** Tells the action which part of the app invoked it, such as "toast". */
  context?: string,
) {
  const source = useMemo(() => actionState(action, entry, context), [action, entry, context]);
  const state = useSyncExternalStore(source.subscribe, source.get);
  return { ...state, isAvailable: state.availability !== false, invoke: source.invoke };
}

function actionState(
  action: ActionPluginContext | undefined,
  entry: PipesEntry | undefined,
  context?: string,
) {
  const read = (entryState = entry && action?.initialEntryState?.(entry)): ActionState => ({
    entryState,
    availability: entry && action?.isActionAvailable ? action.isActionAvailable(entry) : true,
  });
  const shown = observable(read());
  const show = (entryState?: EntryState) => {
    const state = read(entryState);
    if (!isEqual(state, shown.get())) shown.set(state);
  };

  return {
    get: shown.get,
    invoke: () => void (entry && action?.invokeAction?.(entry, { updateState: show, context })),
    subscribe(onChange: () => void) {
      const releases = [
        shown.subscribe(onChange),
        entry?.id === undefined ? undefined : action?.addListener?.(entry.id, show),
        action?.addListeners?.((change) => {
          if (change.entry.id === entry?.id) show(change.entryState);
        }),
      ];
      show(); // a covered screen does not receive changes
      return () => {
        for (const release of releases) release?.();
      };
    },
  };
}
