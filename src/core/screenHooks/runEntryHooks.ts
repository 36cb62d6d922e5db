import { getLayoutContext } from '../navigation/layoutContext';
import { getRiverFromRoute, getTargetRoute } from '../navigation/routes';
import { appStore } from '../store/appStore';
import type { PipesEntry } from '../types/feed';
import { type HookEvents, HooksManager } from './HooksManager';
import type { HookModalContextValue } from './VettoHookModalContext';

export interface EntryHookHandlers {
  readonly handleHookPresent?: (data: Pick<HookEvents['presentScreenHook'], 'route' | 'payload'>) => void;
  readonly handleHookError?: (data: HookEvents['error']) => void;
  readonly handleHookCancel?: (data: HookEvents['cancel']) => void;
  readonly handleHookComplete?: (data: HookEvents['complete']) => void;
}

/**
 * Runs the hooks of the entry's screen without opening its route. `VettoHooksModal` shows their screens. For
 * an entry that was opened on another screen than its own fields name, `route` is the route of that screen.
 * Returns a function that ends the hooks and closes their screen without calling a handler.
 */
export function runEntryHooks(
  entry: PipesEntry,
  modal: HookModalContextValue,
  handlers: EntryHookHandlers,
  route = getTargetRoute(entry, '', getLayoutContext()),
): () => void {
  const rivers = appStore.get('rivers');
  const targetScreen = getRiverFromRoute({ route, rivers });
  const ending =
    <Data>(handler?: (data: Data) => void) =>
    (data: Data) => {
      modal.setIsHooksExecutionInProgress(false);
      handler?.(data);
    };
  /** Calls the function that a hook has added to its answer. A web page, for example, then opens an entry. */
  const followUp = ({ callback }: HookEvents['success']) => callback?.();

  modal.resetState();
  modal.setIsHooksExecutionInProgress(true);
  const hooks = HooksManager({ rivers, plugins: appStore.get('plugins'), targetScreen })
    .on('presentScreenHook', ({ route, payload }) => {
      modal.setIsPresentingFullScreen();
      modal.setState({ path: route, screenData: payload });
      handlers.handleHookPresent?.({ route, payload });
    })
    .on('startBackgroundHook', ({ route, payload }) => {
      modal.setState({ path: route, screenData: payload });
      modal.setIsRunningInBackground();
    })
    .on('success', followUp)
    .on('error', ending(handlers.handleHookError))
    .on('error', followUp)
    .on('cancel', ending(handlers.handleHookCancel))
    .on('complete', ending(handlers.handleHookComplete))
    .on('complete', followUp)
    .handleHooks(entry);
  return () => {
    hooks.dispose();
    modal.setIsHooksExecutionInProgress(false);
  };
}

/**
 * Runs the hooks like `runEntryHooks`, but returns the result as a promise. Code outside React components
 * passes the value of `VettoHookModalContext`.
 */
export const runVettoHooksForEntry = (entry: PipesEntry, modal: HookModalContextValue) =>
  new Promise<{ success: boolean; payload: PipesEntry }>((resolve) => {
    const ended = (success: boolean) => (data: { payload: PipesEntry }) =>
      resolve({ success, payload: data.payload });
    runEntryHooks(entry, modal, {
      handleHookError: ended(false),
      handleHookCancel: ended(false),
      handleHookComplete: ended(true),
    });
  });
