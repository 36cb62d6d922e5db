import { readConfiguration } from '../documents/readDocument';
import type { PluginConfigurationRecord } from '../types/configuration';
import type { ComponentTraits, PluginRecord, VettoPluginType } from '../types/plugin';
import { leaveToPlugin } from './preload';

/** Makes a plugin's record. The plugin's configuration is added when the plugins are loaded. */
export function exportPlugin<Module>(
  name: string,
  module: Module | undefined,
  type: 'ui_component',
  identifier: string,
  traits: ComponentTraits,
): PluginRecord<Module>;
export function exportPlugin<Module>(
  name: string,
  module: Module | undefined,
  type: Exclude<VettoPluginType, 'ui_component'>,
  identifier: string,
): PluginRecord<Module>;
export function exportPlugin<Module>(
  name: string,
  module: Module | undefined,
  type: VettoPluginType,
  identifier: string,
  traits?: ComponentTraits,
): PluginRecord<Module> {
  leaveToPlugin(module);
  return { name, module, type, identifier, traits };
}

/** The core list, then every app plugin whose identifier no core plugin has. */
export function mergePlugins(
  core: readonly PluginRecord[],
  app: readonly PluginRecord[],
): readonly PluginRecord[] {
  const identifiers = new Set(core.map((plugin) => plugin.identifier));
  return [...core, ...app.filter((plugin) => !identifiers.has(plugin.identifier))];
}

/** Returns a copy of the plugin with the configuration of the first record that has its identifier. */
export function configurePlugin(
  plugin: PluginRecord,
  configurations: readonly PluginConfigurationRecord[],
): PluginRecord {
  const record = configurations.find((item) => item.plugin?.identifier === plugin.identifier);
  return { ...plugin, configuration: record ? readConfiguration(record.configuration_json) : null };
}

/** The same plugin under another record name. */
export const renamed = (name: string, plugin: PluginRecord): PluginRecord => ({ ...plugin, name });
