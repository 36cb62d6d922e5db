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

/** Enables and disables the plugins of the host app. */
export const pluginsManagerBridge = {
  enablePlugin: (identifier: string) => falseIfThrown(() => manager().enablePlugin(identifier)),
  disablePlugin: (identifier: string) => falseIfThrown(() => manager().disablePlugin(identifier)),
  enableAllPlugins: (argument: unknown) => manager().enableAllPlugins(argument),
  disableAllPlugins: (argument: unknown) => manager().disableAllPlugins(argument),
  isPluginSupportToggleLogic: (identifier: string) => sessionStorage.getItem('enabled', identifier),

  /** Resolves with null for a plugin that cannot be enabled or disabled. */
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

/** Resolves with false if the host lacks the called method. A rejection of the host is passed on. */
function falseIfThrown(call: () => Promise<unknown>): Promise<unknown> {
  try {
    return call();
  } catch {
    return Promise.resolve(false);
  }
}
