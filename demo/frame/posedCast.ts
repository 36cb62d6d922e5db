/*
 * Poses as the televisions on a network, wholly in memory. The observable `network` holds the
 * state that both exports share: the app acts on it through `posedCastKit`, the frame through
 * `posedCast`. Updates go through `change`, and `watch` hands listeners just the part of the state
 * that they read. Whichever name is chosen, the same single `television` plays the film.
 */
import { observable } from '../../src/core/utils/observable';
import { CAST_STATE, type CastDevice, type CastSession } from '../../src/host/castKit.types';
import type { CastKit } from '../../src/host/contract';
import { createTelevision } from './posedTelevision';

/** Controls the televisions that the app finds nearby. The frame around the app uses it. */
export interface PosedCast {
  /** The picture of the connected television. */
  readonly screen: HTMLVideoElement;
  setTelevisions(count: number): void;
  /** Ends the connection, as if the television had left the network. */
  loseTelevision(): void;
  /** Calls the listener at once, and then at every change. */
  watch(listener: (report: CastReport) => void): void;
}

export interface CastReport {
  readonly state: string;
  readonly television?: string;
}

interface Network {
  readonly televisions: readonly CastDevice[];
  /** The television that is connected or connecting. */
  readonly chosen?: CastDevice;
  /**
   * Null while `chosen` is still connecting. A session without `chosen` does not occur, as
   * `disconnect` resets both.
   */
  readonly session: CastSession | null;
}

const TELEVISIONS: readonly CastDevice[] = [
  { deviceId: 'living-room', friendlyName: 'Living room' },
  { deviceId: 'playroom', friendlyName: 'Playroom' },
  { deviceId: 'grandparents', friendlyName: 'The big television at Grandma and Grandpa’s' },
];
const CONNECTING_TAKES = 1200;

const television = createTelevision();
const network = observable<Network>({ televisions: [], session: null });
const change = (changes: Partial<Network>) => network.set({ ...network.get(), ...changes });
const endingListeners = new Set<() => void>();

export const posedCastKit: CastKit = {
  watchState: (listener) => watch(stateOf, listener),
  watchSession: (listener) => watch(({ session }) => session, listener),
  onSessionEnding(listener) {
    endingListeners.add(listener);
    return () => endingListeners.delete(listener);
  },
  getDevices: async () => network.get().televisions,
  // Resolves when connecting begins, not when it is done. The session arrives 1200 ms later
  // through `watchSession`.
  async startSession(deviceId) {
    const chosen = network.get().televisions.find((device) => device.deviceId === deviceId);
    if (!chosen) throw new Error(`There is no device ${deviceId}`);
    change({ chosen });
    setTimeout(() => {
      // During the wait, a disconnect clears `chosen` and another call replaces it. The session
      // must not open for a television that is no longer the chosen one.
      if (network.get().chosen !== chosen) return;
      change({ session: { client: television, getCastDevice: async () => chosen } });
    }, CONNECTING_TAKES);
  },
  endSession: async () => disconnect(),
};

export const posedCast: PosedCast = {
  screen: television.screen,
  setTelevisions(count) {
    const televisions = TELEVISIONS.slice(0, count);
    const { chosen } = network.get();
    // The slices share their records with `TELEVISIONS`, so `includes` can compare by identity.
    // With the playroom connected, a count of 1 leaves only the living room, and the connection
    // ends before the list shrinks.
    if (chosen && !televisions.includes(chosen)) disconnect();
    change({ televisions });
  },
  loseTelevision: disconnect,
  watch: (listener) =>
    void watch(
      (now) => now,
      (now) => listener({ state: stateOf(now), television: now.chosen?.friendlyName }),
    ),
};

/**
 * The ending listeners run first, while the session and the film's status can still be read.
 * `switchOff` then forgets the film, and the session goes last.
 */
function disconnect(): void {
  for (const listener of endingListeners) listener();
  television.switchOff();
  change({ chosen: undefined, session: null });
}

/**
 * The order of the tests matters: a connected television has both a session and `chosen`, so the
 * session must be tested first.
 */
function stateOf({ televisions, chosen, session }: Network) {
  if (session) return CAST_STATE.CONNECTED;
  if (chosen) return CAST_STATE.CONNECTING;
  return televisions.length > 0 ? CAST_STATE.NOT_CONNECTED : CAST_STATE.NO_DEVICES_AVAILABLE;
}

/**
 * Calls the listener at once, then only when the value read is no longer identical. If the
 * televisions go from 1 to 2 and none is chosen, `stateOf` gives the same text and its listener
 * hears nothing. A reader that returns the whole state sees a new object after each `change`.
 */
function watch<T>(read: (now: Network) => T, listener: (value: T) => void): () => void {
  let told = read(network.get());
  listener(told);
  return network.subscribe(() => {
    const next = read(network.get());
    if (next === told) return;
    told = next;
    listener(next);
  });
}
