import { merge, once } from 'es-toolkit';
import type { Rivers } from '../store/types';
import type { ScreenHookEntry } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import { getOwn } from '../utils/objects';
import type { HookCallback, HookPayload, HookPlugin, HookPluginModule } from './types';

/** The entry over the river of its screen, with its plugin's module and configuration on top. */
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

/** Whether the hook's screen shows in the app-wide modal, not on a route of its own. */
export const isModalHook = ({ general }: HookPlugin): boolean => general?.transition_type === 'modal';

export const getHookRoute = ({ screen_id, identifier }: HookPlugin): string =>
  `/hooks/${screen_id || identifier}`;

interface Presenter {
  /** Shows the hook's screen, which then answers. */
  presentScreen(callback: HookCallback): void;
  /** The hook decides out of sight; its screen may be drawn unseen meanwhile. */
  startBackground(callback: HookCallback): void;
}

/** Starts the hook in the way its module offers. Only its first answer counts. */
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

/** Plugins fail by throwing or by a rejected promise. */
function attempt(operation: () => unknown, onError: (error: unknown) => void): void {
  (async () => operation())().catch(onError);
}
