import { localStorage, sessionStorage } from '../../core/bridge/storage';
import type { PluginsManagerBridge } from '../../host/contract';
import { host } from '../../host/host';

const refuse = () => Promise.reject(new Error('This device cannot switch plugins'));

const NO_MANAGER: PluginsManagerBridge = {
  enablePlugin: refuse,
  disablePlugin: refuse,
  enableAllPlugins: refuse,
  disableAllPlugins: refuse,
};
const manager = () => host.PluginsManagerBridge ?? NO_MANAGER;

/** Switches the plugins of the app around this one. */
export const pluginsManagerBridge = {
  enablePlugin: (identifier: string) => falseIfThrown(() => manager().enablePlugin(identifier)),
  disablePlugin: (identifier: string) => falseIfThrown(() => manager().disablePlugin(identifier)),
  enableAllPlugins: (argument: unknown) => manager().enableAllPlugins(argument),
  disableAllPlugins: (argument: unknown) => manager().disableAllPlugins(argument),
  isPluginSupportToggleLogic: (identifier: string) => sessionStorage.getItem('enabled', identifier),

  /** Null for a plugin that cannot be switched. */
  async isPluginEnabled(identifier: string): Promise<unknown> {
    const bridge = manager();
    if (bridge.isPluginEnabled) {
      try {
        return await bridge.isPluginEnabled(identifier);
      } catch {
        return false;
      }
    }
    const ofSession = (await pluginsManagerBridge.isPluginSupportToggleLogic(identifier)) ?? null;
    return ofSession === null
      ? null
      : ((await localStorage.getItem(identifier, 'plugin_status')) ?? ofSession);
  },
};

/** A host may lack the method. */
function falseIfThrown(call: () => Promise<unknown>): Promise<unknown> {
  try {
    return call();
  } catch {
    return Promise.resolve(false);
  }
}
