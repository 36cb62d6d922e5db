import { type ComponentType, useEffect, useState } from 'react';
import type { PlayerControllerProps } from './PlayerController';

export const LEGACY_CAST_PLUGIN = 'chromecast_lm';
export const CONNECTED = 'Connected';
export const NO_DEVICES = 'NoDevicesAvailable';

/**
 * An older kind of cast plugin. While it is connected, its `CastHandler` is rendered instead of the
 * `PlayerController`.
 */
export interface LegacyCastPluginModule {
  readonly isCasting?: boolean;
  readonly CAST_STATE_CHANGED: string;
  readonly CastHandler: ComponentType<PlayerControllerProps & { readonly plugin: LegacyCastPluginModule }>;
  /** The cast button. */
  readonly Component: ComponentType<{
    readonly origin: string;
    readonly tintColor: string;
    readonly onLayout?: () => void;
  }>;
  readonly EventEmitter: {
    addListener(name: string, listener: () => void): void;
    removeListener(name: string, listener: () => void): void;
  };
  /** The current cast state, available at once. `getCastState` may return a promise. */
  readonly status?: string;
  getCastState(): unknown;
  /** Explains the cast button to a viewer who sees it for the first time. */
  showIntroductoryOverlay?(options: { readonly introductoryOverlayText: string }): void;
}

/** The plugin's cast state. Until the first report: "Connected" if `isCasting` is set, else undefined. */
export function useCastState(plugin: LegacyCastPluginModule | undefined): unknown {
  const [state, setState] = useState<unknown>(plugin?.isCasting ? CONNECTED : undefined);

  useEffect(() => {
    if (!plugin) return undefined;
    const ask = () => {
      Promise.resolve(plugin.getCastState()).then(setState, () => setState(null));
    };
    const update = () => {
      if (plugin.status !== undefined) setState(plugin.status);
      ask();
    };
    ask();
    plugin.EventEmitter.addListener(plugin.CAST_STATE_CHANGED, update);
    return () => plugin.EventEmitter.removeListener(plugin.CAST_STATE_CHANGED, update);
  }, [plugin]);

  return state;
}
