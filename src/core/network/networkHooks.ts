/*
 * Collects the connection-change functions that plugin modules offer, grouped by kind, so that one
 * group can be passed with its argument to `callAllWith`.
 */
import type { PluginRecord } from '../types/plugin';

const NETWORK_HOOKS_KEYS = ['onConnectionLost', 'onConnectionRestored', 'onConnectionTypeChanged'] as const;
type NetworkHookKey = (typeof NETWORK_HOOKS_KEYS)[number];
type NetworkHook = (argument: unknown) => void;
export type NetworkHooks = Partial<Record<NetworkHookKey, readonly NetworkHook[]>>;

/** The plugins' functions for each kind of connection change. Kinds without a function are left out. */
export function getNetworkHooks(plugins: readonly PluginRecord[]): NetworkHooks {
  const members = plugins.flatMap(({ module }) => {
    const { networkHooks } = (module ?? {}) as {
      networkHooks?: Partial<Record<NetworkHookKey, NetworkHook>>;
    };
    return networkHooks ? [networkHooks] : [];
  });
  // Binding keeps `this` as the plugin's own hooks object. Within a kind, the functions stay in
  // plugin order.
  const byName = NETWORK_HOOKS_KEYS.map(
    (name) => [name, members.flatMap((hooks) => hooks[name]?.bind(hooks) ?? [])] as const,
  );
  return Object.fromEntries(byName.filter(([, hooks]) => hooks.length > 0));
}

/**
 * An undefined list calls nothing. A hook that throws keeps the later ones from being called.
 */
export function callAllWith(hooks: readonly NetworkHook[] | undefined, argument: unknown): void {
  for (const hook of hooks ?? []) hook(argument);
}
