import { merge, once } from 'es-toolkit';
import { screenRoute } from '../navigation/routes';
import type { Rivers } from '../store/types';
import type { ScreenHookEntry } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import { getOwn } from '../utils/objects';
import type { HookCallback, HookPayload, HookPlugin, HookPluginModule } from './types';

/**
 * Merges the record of the hook's screen, the hook's entry, and the module and configuration of its plugin.
 * Later values replace earlier values.
 */
export function createHookPlugin(
  entry: ScreenHookEntry,
  { module, configuration }: PluginRecord,
  rivers: Rivers,
): HookPlugin {
  const river = getOwn(rivers, entry.screen_id) ?? {};
  return {
    ...(merge(merge({}, river), entry) as ScreenHookEntry),
    module: module as HookPluginModule,
    configuration,
  };
}

/** Whether the hook's screen is shown in the app-wide modal instead of on a route. */
export const isModalHook = ({ general }: HookPlugin): boolean => general?.transition_type === 'modal';

export const getHookRoute = ({ screen_id, identifier }: HookPlugin): string =>
  screenRoute('hooks', screen_id || identifier);

interface Presenter {
  /** Shows the hook's screen, which passes the user's answer to `callback`. */
  presentScreen(callback: HookCallback): void;
  /** Called when the hook starts to decide in the background. Its screen may be rendered out of sight. */
  startBackground(callback: HookCallback): void;
}

/** Starts the hook through the function or screen that its module provides. Only the first answer counts. */
export function startHook(
  hook: HookPlugin,
  payload: HookPayload,
  onAnswer: HookCallback,
  { presentScreen, startBackground }: Presenter,
): void {
  const { module, configuration } = hook;
  const callback = once(onAnswer);
  const fail = (error: unknown) => callback({ success: false, error });

  if (module.runInBackground) {
    startBackground(callback);
    attempt(() => module.runInBackground?.(payload, callback, hook, () => presentScreen(callback)), fail);
  } else if (module.run) {
    attempt(() => module.run?.(payload, callback, configuration), fail);
  } else {
    presentScreen(callback);
  }
}

/** Calls `onError` if the plugin's function throws, or if it returns a promise that rejects. */
function attempt(operation: () => unknown, onError: (error: unknown) => void): void {
  (async () => operation())().catch(onError);
}
