/*
 * Routes playback commands to the registered player, to a cast receiver or to both, and carries
 * the player's events. The current player, the receiver, the event hub and the change signal are
 * module state, so all importers share them. Registering a player replaces the previous one and
 * forwards its change notifications, while hub handlers stay in place across players. Optional
 * calls let commands pass silently when there is no player or it lacks the method.
 */
import type { PipesEntry } from '../../core/types/feed';
import { utilsLogger } from '../../core/utils/logger';
import { signal } from '../../core/utils/observable';
import { type EventHandler, subscriber } from '../../core/utils/subscriber';
import type {
  CastingReceiver,
  LanguageSelection,
  NativePlayerEvent,
  PlayerEventHub,
  PlayerManagerEvent,
  RegisteredPlayer,
} from './types';

const logger = utilsLogger.addSubsystem('PlayerManager');

const MISSING_REFERENCE = [
  'The Ref of the player component registered in the player manager is null or undefined.',
  'You may observe broken functionality when invoking methods on the playerManager object.',
  'Player plugins should register a reference to the player instance itself.',
].join('\n');

const hub: PlayerEventHub = subscriber();

let player: RegisteredPlayer | undefined;
let receiver: CastingReceiver | undefined;

const changes = signal();
let unfollow: (() => void) | undefined;

/** Makes `next` the current player and passes its change notifications on. */
function follow(next: RegisteredPlayer | undefined): void {
  // The old player must be left first, or it would go on notifying subscribers. This also prevents
  // a double subscription when the same player is registered again.
  unfollow?.();
  player = next;
  unfollow = next?.subscribe?.(changes.send);
  // Sent after the assignment, so that listeners who query the manager read the new player.
  changes.send();
}

/** Passes commands to the current player and gives access to its events. Does nothing without a player. */
export const playerManager = {
  appStateChange: (next: string, previous: string) => player?.appStateChange?.(next, previous),

  registerPlayer(ref: RegisteredPlayer | null | undefined): PlayerEventHub {
    if (!ref) {
      // An earlier player stays registered, and no mount event is sent.
      logger.warning({ message: MISSING_REFERENCE, jsOnly: true });
      return hub;
    }
    follow(ref);
    return hub.invokeHandler('player_mounts', ref);
  },
  unregisterPlayer(): PlayerEventHub {
    // Sent while the player is still registered, so handlers can still query it. The event is sent
    // even when there is no player.
    hub.invokeHandler('player_unmounts');
    follow(undefined);
    return hub;
  },
  isRegistered: (): boolean => player !== undefined,
  // Without the `!!ref` check, undefined would count as registered whenever there is no player.
  isRegisteredPlayer: (ref: RegisteredPlayer | null | undefined): boolean => !!ref && ref === player,

  /** Notifies the listener when another player is registered and when the player's state changes. */
  subscribe: changes.subscribe,

  registerCastingReceiver(remote: CastingReceiver): void {
    receiver = remote;
  },
  unregisterCastingReceiver(): void {
    receiver = undefined;
  },
  isCasting: (): boolean => receiver !== undefined,

  setSource(entry: PipesEntry): void {
    player?.changeSrc?.([{ src: entry.content?.src }]);
  },
  setPlayable(entry: PipesEntry): void {
    player?.changePlayable?.({ playableItem: entry });
  },

  togglePlayPause(): void {
    player?.togglePlayPause?.();
  },
  play(): unknown {
    receiver?.play?.();
    // The local player gets the command during casting too, and its result is the one returned.
    return player?.play?.();
  },
  pause(): unknown {
    receiver?.pause?.();
    return player?.pause?.();
  },
  /** `seconds` applies only to the cast device. The player has its own step length. */
  rewind(seconds: number | null = null): void {
    receiver?.rewind?.(seconds);
    player?.rewind?.();
  },
  forward(seconds: number | null = null): void {
    receiver?.forward?.(seconds);
    player?.forward?.();
  },
  seeking(seconds: number): void {
    // Unlike rewind and forward, a seek goes to one target: during casting the local player is not
    // moved, even if the receiver has no `seeking`.
    if (receiver) receiver.seeking?.(seconds);
    else player?.seeking?.(seconds);
  },
  close(): void {
    if (receiver) {
      receiver.close?.();
      // While casting, neither the close event nor the native close happens.
      return;
    }
    hub.invokeHandler('close');
    player?.closeNativePlayer?.();
  },

  toggleSubtitles(): void {
    player?.toggleSubtitles?.();
  },
  setLanguage: (selection: LanguageSelection) => player?.setLanguage?.(selection),

  // These getters read the local player, also during casting, and return undefined without one.
  getDuration: () => player?.getDuration?.(),
  getCurrentTime: () => player?.getCurrentTime?.(),
  getState: () => player?.getState?.(),
  getPluginConfiguration: () => player?.getPluginConfiguration?.(),
  disableBufferAnimation: () => player?.disableBufferAnimation?.(),

  onVideoProgress: (event: NativePlayerEvent) => player?.onVideoProgress?.(event),
  onVideoLoad: (event: NativePlayerEvent) => player?.onVideoLoad?.(event),
  onVideoEnd: (event: NativePlayerEvent) => player?.onVideoEnd?.(event),
  onVideoBuffer: (event: NativePlayerEvent) => player?.onVideoBuffer?.(event),
  onPlayerSeekStart: (event: NativePlayerEvent) => player?.onPlayerSeekStart?.(event),
  onPlayerSeekComplete: (event: NativePlayerEvent) => player?.onPlayerSeekComplete?.(event),
  onVideoError: (event: NativePlayerEvent) => player?.onVideoError?.(event),

  on: (name: PlayerManagerEvent, handler: EventHandler) => hub.on(name, handler),
  removeHandler: (name: PlayerManagerEvent, handler: EventHandler) => hub.removeHandler(name, handler),
  invokeHandler: (name: PlayerManagerEvent, ...args: unknown[]) => hub.invokeHandler(name, ...args),
};
