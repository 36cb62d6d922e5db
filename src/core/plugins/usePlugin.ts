/*
 * Reads a plugin's record from the store; an unknown identifier gives undefined, without a
 * warning.
 */
import { useStoreState } from '../store/bindings';
import type { PluginRecord } from '../types/plugin';
import { getPlugin } from './lookup';

export const usePlugin = (identifier: string | undefined): PluginRecord | undefined =>
  useStoreState(({ plugins }) => getPlugin(identifier, plugins));
