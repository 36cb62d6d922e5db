/*
 * Stores only what is switched off: a plugin without an entry counts as running, so switching one
 * on removes its entry.
 */
import type { PluginsManagerBridge } from '../contract';
import { readKept } from './storage';

/** The plugins that the user can switch off in browsers: only the analytics service. */
const SWITCHABLE = ['firebase'];

const keyOf = (identifier: string) => `switched-off-plugins/${identifier}`;

export const isRunning = (identifier: string): boolean => readKept(keyOf(identifier)) === null;

function switchPlugin(identifier: string, isOn: boolean): boolean {
  if (!SWITCHABLE.includes(identifier)) return false;
  // Only the presence of the entry counts, since `isRunning` compares with null and ignores the
  // text.
  if (isOn) globalThis.localStorage.removeItem(keyOf(identifier));
  else globalThis.localStorage.setItem(keyOf(identifier), 'true');
  return true;
}

const switchAll = (isOn: boolean) => SWITCHABLE.every((identifier) => switchPlugin(identifier, isOn));

export const pluginsManager: PluginsManagerBridge = {
  // Null marks a plugin that can't be switched, for which `switchPlugin` returns false and stores
  // nothing.
  isPluginEnabled: async (identifier) => (SWITCHABLE.includes(identifier) ? isRunning(identifier) : null),
  enablePlugin: async (identifier) => switchPlugin(identifier, true),
  disablePlugin: async (identifier) => switchPlugin(identifier, false),
  enableAllPlugins: async () => switchAll(true),
  disableAllPlugins: async () => switchAll(false),
};
