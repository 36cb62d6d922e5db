import { camelCase, pascalCase } from 'es-toolkit';
import type { ComponentType } from 'react';
import type { NavigationRecord } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import { utilsLogger } from '../utils/logger';
import { runningManifestPlatform } from './publishedFor';

export const pluginUtilsLogger = utilsLogger.addSubsystem('pluginUtils');

export type Plugins = readonly PluginRecord[];
// biome-ignore lint/suspicious/noExplicitAny: a decorator wraps components of any props
type Decorator = (component: ComponentType<any>) => ComponentType<any>;
export type Decorators = Decorator | readonly Decorator[];

const TYPE_ALIASES: Readonly<Record<string, string>> = { playable: 'player' };
/** The framework's own screen types, which need no plugin. */
const FRAMEWORK_TYPES = ['river', 'hooks'];

/**
 * Finds a plugin's record, even if this build lacks the plugin's code. For callers that also work without the
 * plugin: a missing plugin is not logged.
 */
export const getPlugin = (identifier: string | undefined, plugins: Plugins): PluginRecord | undefined =>
  plugins.find((plugin) => plugin.identifier === identifier);

/** Finds a plugin that the layout needs. Logs a warning if the plugin is missing. */
export function findPluginByIdentifier(
  identifier: string | null | undefined,
  plugins: Plugins,
): PluginRecord | undefined {
  if (!identifier) return undefined;
  const plugin = carried(plugins).find((candidate) => candidate.identifier === identifier);
  if (!plugin && !FRAMEWORK_TYPES.includes(identifier)) {
    pluginUtilsLogger.warning({
      message: `Could not find plugin for identifier ${identifier}`,
      data: { identifier },
    });
  }
  return plugin;
}

interface TypeLookup {
  readonly returnFullObject?: boolean;
  readonly skipWarning?: boolean;
}

/** Returns the plugin's module, with the plugin's configuration as `__plugin_configuration`. */
export const configuredModule = <Module>({ module, configuration }: PluginRecord): Module =>
  Object.assign(module as object, { __plugin_configuration: configuration }) as Module;

/**
 * Returns the module of the first plugin of this type, with the plugin's configuration as
 * `__plugin_configuration`.
 */
export function findPluginByType<Module = unknown>(
  type: string | undefined,
  plugins: Plugins,
  options?: TypeLookup & { returnFullObject?: false },
): Module | undefined;
/** Returns the plugin's whole record, or an empty record if there is no such plugin. */
export function findPluginByType(
  type: string | undefined,
  plugins: Plugins,
  options: true | (TypeLookup & { returnFullObject: true }),
): Partial<PluginRecord>;
export function findPluginByType(
  type: string | undefined,
  plugins: Plugins,
  options: boolean | TypeLookup = {},
): unknown {
  const { returnFullObject, skipWarning } =
    typeof options === 'boolean' ? { returnFullObject: options, skipWarning: false } : options;
  const sought = (type && TYPE_ALIASES[type]) ?? type;
  const plugin = carried(plugins).find((candidate) => candidate.type === sought);

  if (returnFullObject) return plugin ?? {};
  if (plugin) return configuredModule(plugin);
  if (!skipWarning && !FRAMEWORK_TYPES.includes(type ?? '')) {
    pluginUtilsLogger.warning({ message: `Could not find a module for type ${type}`, data: { type } });
  }
  return undefined;
}

/** Finds the component for a component type and wraps it in the decorators, the first decorator innermost. */
export function findComponentByType({
  componentType,
  components,
  decorators = [],
  plugins = [],
}: {
  componentType: string;
  components: Readonly<Record<string, unknown>>;
  decorators?: Decorators;
  plugins?: Plugins;
  // biome-ignore lint/suspicious/noExplicitAny: the layout chooses the component, so its props are not known here
}): ComponentType<any> | undefined {
  const found =
    components[pascalCase(componentType)] ??
    carried(plugins).find(({ identifier }) => identifier === componentType)?.module;
  if (!found) return undefined;

  return [decorators]
    .flat()
    .reduce((component, decorate) => decorate(component), found as ComponentType<unknown>);
}

/** @public */
export const findScreenPlugin = (type: string) => (plugins: Plugins) =>
  carried(plugins).find(({ name }) => name === camelCase(type))?.module;

/** A plugin's manifest for the running platform. */
export function generateManifest<Manifest>({
  manifestConfig,
  version,
}: {
  manifestConfig: (options: { platform: string | undefined; version: string }) => Manifest;
  version: string;
}): Manifest {
  return manifestConfig({ platform: runningManifestPlatform(), version });
}

/** @public */
export function getNavigationPlugin({
  category,
  navigations = [],
  plugins,
  defaultNavigationComponents = {},
}: {
  category: string;
  navigations?: readonly NavigationRecord[];
  plugins: Plugins;
  defaultNavigationComponents?: Readonly<Record<string, unknown>>;
}): unknown {
  const navigation = navigations.find((candidate) => candidate.category === category);
  return (
    findPluginByType(navigation?.navigation_type, plugins) ??
    defaultNavigationComponents[pascalCase(category)]
  );
}

const carried = (plugins: Plugins): Plugins => plugins.filter(({ module }) => module !== undefined);
