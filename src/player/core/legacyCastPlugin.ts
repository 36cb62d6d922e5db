import { type ComponentType, useEffect, useState } from 'react';
import type { PlayerControllerProps } from './PlayerController';

export const LEGACY_CAST_PLUGIN = 'chromecast_lm';
export const CONNECTED = 'Connected';
export const NO_DEVICES = 'NoDevicesAvailable';

/** An older kind of cast plugin, which plays on the cast device in the controller's place. */
export interface LegacyCastPluginModule {
  readonly isCasting?: boolean;
  readonly CAST_STATE_CHANGED: string;
  readonly CastHandler: ComponentType<PlayerControllerProps & { readonly plugin: LegacyCastPluginModule }>;
  /** Its button. */
  readonly Component: ComponentType<{
    readonly origin: string;
    readonly tintColor: string;
    readonly onLayout?: () => void;
  }>;
  readonly EventEmitter: {
    addListener(name: string, listener: () => void): void;
    removeListener(name: string, listener: () => void): void;
  };
  /** The state at this moment, for those that cannot wait. */
  readonly status?: string;
  getCastState(): unknown;
  /** Introduces the button to someone who sees it for the first time. */
  showIntroductoryOverlay?(options: { readonly introductoryOverlayText: string }): void;
}

/** The state that the plugin tells; before its first answer, at most that it is casting. */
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
