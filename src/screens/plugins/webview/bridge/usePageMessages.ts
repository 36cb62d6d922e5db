/*
 * Handles a message from the page in one of two ways. A type found in `COMMANDS` runs at once with
 * the hook, the navigator and the current screens. Any other type is looked up as an action, whose
 * result goes back to the page as a script. The sender is not examined here, so the caller decides
 * which messages arrive.
 */
import { useIsShown, useNavigationSource } from '../../../../core/navigation/useNavigation';
import { useLeave } from '../../../../core/screenHooks/useLeave';
import { appStore } from '../../../../core/store/appStore';
import type { PipesEntry } from '../../../../core/types/feed';
import { parseJsonIfNeeded } from '../../../../core/utils/json';
import { getOwn } from '../../../../core/utils/objects';
import { useSelectEntry } from '../../../../feeds/contexts/VettoPipesEntryContext';
import { webViewLogger } from '../logger';
import type { HookProps } from '../types';
import { COMMANDS } from './commands';
import type { JsBridgeMessage } from './events';
import { invokeWebCallback } from './jsBridge';
import { resolveBridgeAction } from './resolveBridgeAction';

/** Returns the handler for messages from the page. Results of actions are sent back with `runInPage`. */
export function usePageMessages(
  hooksProps: HookProps,
  runInPage: (script: string) => void,
): (data: unknown) => void {
  const { get } = useNavigationSource();
  const leave = useLeave(hooksProps);
  const isShown = useIsShown();
  const selectEntry = useSelectEntry();
  // The entry is selected only when its route is known, because `selectEntry` takes both.
  const openEntry = (entry: PipesEntry) =>
    get().push(entry, { onRouteKnown: (route) => selectEntry(entry, route) });

  return (data) => {
    const message = (parseJsonIfNeeded(data) ?? {}) as JsBridgeMessage;
    // `getOwn` keeps an inherited name such as `constructor` from counting as a command.
    const command = getOwn(COMMANDS, message.type);
    if (!command) return void answer(message, runInPage);
    // ignores the second tap of a double tap: the first tap has already opened another screen above the page
    if (!hooksProps.callback && !isShown()) return;
    // Read when the message arrives, not on render, so the command sees the screens as they are
    // then.
    const rivers = appStore.get('rivers');
    command(message.payload ?? {}, { hooksProps, leave, openEntry, navigator: get(), rivers });
  };
}

/**
 * The caller does not wait for this promise, so errors are caught and logged here. `await` accepts
 * an action that returns a plain value as well as one that returns a promise.
 */
async function answer({ type, payload, meta }: JsBridgeMessage, runInPage: (script: string) => void) {
  try {
    const act = resolveBridgeAction(type);
    if (!act) throw new Error(`A page asked for an unknown action: ${type}`);
    const result = await act(payload);
    // Without `meta` the page asked for no answer, so the action runs and its result is dropped.
    if (meta !== undefined && meta !== null) runInPage(invokeWebCallback(meta, [result]));
  } catch (error) {
    webViewLogger.error(error as Error);
  }
}
