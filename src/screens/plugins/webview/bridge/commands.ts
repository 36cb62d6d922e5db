/*
 * Maps each command of a page to what the app does for it. A command gets the message's payload
 * and the surroundings that it may act on. In a hook, closing the page and opening an entry or an
 * address go through the hook's callback; otherwise the command acts directly.
 */
import type { Navigator } from '../../../../core/navigation/types';
import type { HookCallbackPayload } from '../../../../core/screenHooks/types';
import type { Rivers } from '../../../../core/store/types';
import type { PipesEntry } from '../../../../core/types/feed';
import { getOwn } from '../../../../core/utils/objects';
import { webViewLogger } from '../logger';
import { openOutside } from '../openOutside';
import type { HookProps } from '../types';
import type { JsBridgeEvent } from './events';

interface Surroundings {
  readonly hooksProps: HookProps;
  readonly navigator: Pick<Navigator, 'push'>;
  readonly openEntry: (entry: PipesEntry) => void;
  readonly rivers: Rivers;
  readonly leave: () => void;
}

/**
 * The page writes this payload, so each field is optional, and a command that needs an entry or an
 * address tests for it first.
 */
interface Arguments {
  readonly screenId?: string;
  readonly entry?: PipesEntry;
  readonly url?: string;
}

type Command = (payload: Arguments, surroundings: Surroundings) => void;

/** If the page is a hook, completes the hook before `act` runs. */
const finishAnd = ({ callback }: HookProps, act: () => void): void =>
  callback ? callback({ success: true, payload: {}, callback: act }) : act();

export const COMMANDS: Readonly<Record<JsBridgeEvent, Command>> = {
  DISMISS_HOOK: (result, { hooksProps }) => hooksProps.callback?.(result as HookCallbackPayload),
  // A hook gets its own payload back as a success, and its page is not left from here.
  CLOSE_WEBVIEW: (_, { hooksProps: { callback, payload }, leave }) =>
    callback ? callback({ success: true, payload }) : leave(),
  // An id that names no screen is ignored, without a warning.
  NAVIGATE_TO_SCREEN: ({ screenId }, { navigator, rivers }) => {
    const river = getOwn(rivers, screenId);
    if (river) navigator.push(river);
  },
  NAVIGATE_TO_ENTRY: ({ entry }, { hooksProps, openEntry }) =>
    entry
      ? finishAnd(hooksProps, () => openEntry(entry))
      : webViewLogger.warning('trying to navigate to an undefined entry'),
  OPEN_URL_SCHEME: ({ url }, { hooksProps }) =>
    url
      ? finishAnd(hooksProps, () => openOutside(url))
      : webViewLogger.warning('trying to open an undefined url from a webview'),
};
