import { type ComponentType, useEffect, useState } from 'react';
import type { PlayerControllerProps } from './PlayerController';

export const LEGACY_CAST_PLUGIN = 'chromecast_lm';
export const CONNECTED = 'Connected';

/** An older kind of cast plugin, which plays on the cast device in the controller's place. */
export interface LegacyCastPlugin {
  readonly isCasting?: boolean;
  readonly CAST_STATE_CHANGED: string;
  readonly CastHandler: ComponentType<PlayerControllerProps & { readonly plugin: LegacyCastPlugin }>;
  /** Its button. */
  readonly Component: ComponentType<{ readonly origin: string; readonly tintColor: string }>;
  readonly EventEmitter: {
    addListener(name: string, listener: () => void): void;
    removeListener(name: string, listener: () => void): void;
  };
  getCastState(): unknown;
}

/** The state that the plugin tells; before its first answer, at most that it is casting. */
export function useCastState(plugin: LegacyCastPlugin | undefined): unknown {
  const [state, setState] = useState<unknown>(plugin?.isCasting ? CONNECTED : undefined);

  useEffect(() => {
    if (!plugin) return undefined;
    const update = () => {
      Promise.resolve(plugin.getCastState()).then(setState, () => setState(null));
    };
    update();
    plugin.EventEmitter.addListener(plugin.CAST_STATE_CHANGED, update);
    return () => plugin.EventEmitter.removeListener(plugin.CAST_STATE_CHANGED, update);
  }, [plugin]);

  return state;
}
