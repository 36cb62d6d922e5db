import { isEqual } from 'es-toolkit';
import { playerManager } from './playerManager';
import type { PlayerManagerEvent } from './types';

/** The player's state, as passed to player plugins and to the legacy renderer. */
export interface PlayerControllerState {
  readonly advertismentPlaying: boolean;
  readonly autoplay: boolean;
  readonly error: unknown;
  readonly canplay: boolean;
  readonly muted: boolean;
  readonly paused: boolean;
  readonly playerState: string;
  readonly rate: number;
  readonly selectedAudioTracks: object;
  readonly selectedTextTracks: object;
  readonly textTracks: readonly object[];
  /** 0 until a player reports its volume, so 0 does not mean that the player is silent. */
  readonly volume: number;
  readonly loadedVideo: boolean;
  readonly loadedData: boolean;
}

export const INITIAL_PLAYER_STATE: PlayerControllerState = {
  advertismentPlaying: false,
  autoplay: true,
  error: null,
  canplay: false,
  muted: false,
  paused: false,
  playerState: 'loadstart',
  rate: 0,
  selectedAudioTracks: {},
  selectedTextTracks: {},
  textTracks: [{}],
  volume: 0,
  loadedVideo: false,
  loadedData: false,
};

type StateChange = (event: unknown, data?: unknown) => Partial<PlayerControllerState>;

interface EventFields {
  readonly type?: string;
  readonly data?: { readonly volume?: unknown };
  readonly nativeEvent?: { readonly playbackRate?: number };
  readonly playbackRate?: number;
  readonly advertismentPlaying?: boolean;
}

export function mergeState(
  state: PlayerControllerState,
  change: Partial<PlayerControllerState>,
): PlayerControllerState {
  const merged = { ...state, ...change };
  return isEqual(merged, state) ? state : merged;
}

/** Reads an event's fields. If the event has no arguments, `event` is the hub's unsubscribe function. */
const fieldsOf = (event: unknown): EventFields =>
  typeof event === 'object' && event !== null ? (event as EventFields) : {};

/** Uses the event's `type` as the player's state. An event without a type means that playback goes on. */
export const typedState: StateChange = (event) => ({ playerState: fieldsOf(event).type ?? 'playing' });

const started: StateChange = (event) => ({
  loadedVideo: true,
  playerState: fieldsOf(event).type ?? 'play',
  paused: false,
  rate: 1,
});

export const rateChange: StateChange = (event, data) => {
  const rate = fieldsOf(data).playbackRate ?? fieldsOf(event).nativeEvent?.playbackRate;
  return rate === undefined ? typedState('') : { rate, ...typedState('') };
};

/** The state changes that the player's events cause. */
export const STATE_CHANGES: Partial<Record<PlayerManagerEvent, StateChange>> = {
  canplaythrough: typedState,
  loadedmetadata: typedState,
  loadstart: typedState,
  playing: typedState,
  seeked: typedState,
  seeking: typedState,
  stalled: typedState,
  suspend: typedState,
  waiting: typedState,
  canplay: () => (playerManager.getDuration() ? { playerState: 'canplay', canplay: true, rate: 1 } : {}),
  loadeddata: (event) => ({ loadedData: true, playerState: fieldsOf(event).type ?? 'loadeddata' }),
  pause: (event) => ({ playerState: fieldsOf(event).type ?? 'pause', paused: true, rate: 0 }),
  play: started,
  load: started,
  ratechange: rateChange,
  volumechange: (event) => {
    const volume = fieldsOf(event).data?.volume;
    return typeof volume === 'number' ? { volume } : {};
  },
  onAdStateChange: (event) => ({ advertismentPlaying: fieldsOf(event).advertismentPlaying ?? false }),
};
