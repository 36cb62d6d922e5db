/*
 * Finds the login plugins and login screens of a layout for code outside the login flow. The
 * filters pick out candidates, while getDataModel starts from one screen, finds its plugin by type
 * and then asks that plugin for its protocol. Nothing is cached or changed, and the single lookups
 * answer null when there is no match.
 */
import { pickBy } from 'es-toolkit';
import type { Rivers } from '../../core/store/types';
import type { RiverRecord } from '../../core/types/configuration';
import type { PluginRecord } from '../../core/types/plugin';
import { getOwn } from '../../core/utils/objects';
import type { LoginProtocol } from './getLoginProtocol';
import { PLUGIN_ID } from './loginLogger';

type Plugins = readonly PluginRecord[] | null | undefined;

/**
 * A plugin's module may be any shape, so the function is optional and its presence has to be
 * tested before use.
 */
interface LoginModule {
  readonly getLoginProtocol?: () => Promise<LoginProtocol | undefined>;
}

/** The other plugins that log users in and tell of it. */
export const getLoginPlugins = (plugins: Plugins): readonly PluginRecord[] | null =>
  plugins?.filter(
    ({ type, identifier, module }) =>
      type === 'login' && identifier !== PLUGIN_ID && (module as LoginModule | undefined)?.getLoginProtocol,
  ) ?? null;

const isLoginRiver = ({ plugin_type }: RiverRecord) => plugin_type === 'login';

/** Gives a record under its own keys, a list as a list. */
export const getLoginRivers = <Given extends readonly RiverRecord[] | Rivers>(rivers: Given): Given =>
  (Array.isArray(rivers) ? rivers.filter(isLoginRiver) : pickBy(rivers as Rivers, isLoginRiver)) as Given;

/**
 * A screen's `type` holds the identifier of the plugin that draws it. With a door of type
 * 'partner', the plugin whose identifier is 'partner' is found; the first match wins.
 */
export const pluginByRiver = (river: RiverRecord, plugins: Plugins): PluginRecord | null =>
  plugins?.find(({ identifier }) => identifier === river.type) ?? null;

/**
 * Resolves with undefined if the plugin has no module or its module lacks the function, but a
 * rejection from the plugin reaches the caller.
 */
export const getProtocol = async (plugin: PluginRecord): Promise<LoginProtocol | undefined> =>
  (plugin.module as LoginModule | undefined)?.getLoginProtocol?.();

/** The login screen that a screen's own settings name. */
export function getHookRiver(rivers: Rivers, screenId: string): RiverRecord | null {
  // The screen is matched by its `id` field, whereas the hook it names is looked up as a key of
  // `rivers`.
  const screen = Object.values(rivers).find(({ id }) => id === screenId);
  return getOwn(rivers, screen?.general?.screen_hook_1 as string | undefined) ?? null;
}

/**
 * Here `screenId` has to be a key of `rivers`. An unknown screen and a screen without a matching
 * plugin both give null, but a plugin without a protocol still gives a model, with `loginProtocol`
 * undefined.
 */
export async function getDataModel(screenId: string, rivers: Rivers, plugins: Plugins) {
  const river = getOwn(rivers, screenId);
  const plugin = river && pluginByRiver(river, plugins);
  return plugin ? { plugin, river, loginProtocol: await getProtocol(plugin) } : null;
}
