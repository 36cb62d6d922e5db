/*
 * Plays cast films in a video element and answers as a cast client does. `loadMedia` opens a
 * stream on the element, whose own events then set the player state through `become`, and that
 * tells the status listeners. Everything hangs on `media`: while it is undefined, the status is
 * null and the element's events are ignored.
 */
import { loadOpener } from '../../src/host/browser/player/loadOpener';
import type { Stream } from '../../src/host/browser/player/stream';
import {
  IDLE_REASON,
  type MediaInfo,
  type MediaStatus,
  PLAYER_STATE,
  type RemoteMediaClient,
} from '../../src/host/castKit.types';

export interface PosedTelevision extends RemoteMediaClient {
  readonly screen: HTMLVideoElement;
  switchOff(): void;
}

type StatusListener = (status: MediaStatus | null) => void;

/** Creates a television to cast to. The frame around the app can show its video element. */
export function createTelevision(): PosedTelevision {
  // The element is made in the parent's document, so that the frame can place it in its own page.
  // Without a frame, `parent` is this same window.
  const screen = parent.document.createElement('video');
  const statusListeners = new Set<StatusListener>();
  const progressListeners = new Set<(position: number, duration: number) => void>();
  let media: MediaInfo | undefined;
  let stream: Stream | undefined;
  let playerState: string = PLAYER_STATE.IDLE;
  let idleReason: string | null = null;

  // The element's duration is NaN before the metadata is loaded and Infinity for an endless
  // stream. Both become 0, and `getStatus` then falls back to the duration that came with the
  // film.
  const duration = () => (Number.isFinite(screen.duration) ? screen.duration : 0);
  const getStatus = (): MediaStatus | null =>
    media
      ? {
          playerState,
          idleReason,
          streamPosition: screen.currentTime,
          mediaInfo: { contentId: media.contentId, streamDuration: duration() || media.streamDuration },
        }
      : null;
  const become = (state: string, reason: string | null = null) => {
    // The element can still send events after `switchOff`. Without a film there is no status to
    // tell.
    if (!media) return;
    playerState = state;
    idleReason = reason;
    for (const listener of statusListeners) listener(getStatus());
  };
  const fail = () => become(PLAYER_STATE.IDLE, IDLE_REASON.ERROR);
  const clear = () => {
    stream?.release();
    stream = undefined;
  };

  screen.addEventListener('playing', () => become(PLAYER_STATE.PLAYING));
  screen.addEventListener('waiting', () => become(PLAYER_STATE.BUFFERING));
  // At its end a film fires `pause` before `ended`. `screen.ended` is already true by then, so the
  // state goes from playing straight to idle, without a false pause.
  screen.addEventListener('pause', () => !screen.ended && become(PLAYER_STATE.PAUSED));
  screen.addEventListener('ended', () => become(PLAYER_STATE.IDLE, IDLE_REASON.FINISHED));
  screen.addEventListener('error', fail);
  screen.addEventListener('timeupdate', () => {
    if (!media) return;
    for (const listener of progressListeners) listener(screen.currentTime, duration());
  });

  /** Calls the listener once for each film, at the first status that `isAwaited` accepts. */
  const once = (listener: StatusListener, isAwaited: (status: MediaStatus) => boolean) => {
    // The film last told of, compared by identity. Resuming after a pause gives PLAYING again for
    // the same `media`, so the listener stays quiet. Another `mediaInfo` object counts as a new
    // film.
    let told: MediaInfo | undefined;
    return subscribe(statusListeners, (status) => {
      if (!status || told === media || !isAwaited(status)) return;
      told = media;
      listener(status);
    });
  };

  return {
    screen,
    // Forgets the film before the stream is released, so that events caused by the release reach
    // no listener.
    switchOff() {
      media = undefined;
      clear();
    },
    getMediaStatus: async () => getStatus(),
    getStreamPosition: async () => screen.currentTime,
    async loadMedia({ mediaInfo, startTime }) {
      // The earlier stream must let go of the element before another one opens on it.
      clear();
      media = mediaInfo;
      become(PLAYER_STATE.LOADING);
      const { contentUrl: src, contentType: type } = mediaInfo;
      try {
        const open = await loadOpener(src, type);
        // While the opener was loading, another film may have been loaded or the television
        // switched off. Opening this stream now would take the element away from the newer film.
        if (media !== mediaInfo) return;
        stream = open(screen, src, {
          onError: fail,
          onBitrate: () => undefined,
          onStandstill: () => undefined,
        });
        // Set before `play`, so that the film does not begin at 0 and then jump.
        if (startTime > 0) screen.currentTime = startTime;
        await screen.play();
      } catch (error) {
        // an AbortError is no failure: another film was loaded in the meantime
        if ((error as Error).name !== 'AbortError') fail();
      }
    },
    play: () => screen.play(),
    pause: async () => screen.pause(),
    async seek({ position }) {
      screen.currentTime = position;
    },
    // Keeps `media`, unlike `switchOff`, so that the listeners get a status with the reason
    // CANCELLED instead of null.
    async stop() {
      clear();
      become(PLAYER_STATE.IDLE, IDLE_REASON.CANCELLED);
    },
    onMediaStatusUpdated: (listener) => subscribe(statusListeners, listener),
    onMediaPlaybackStarted: (listener) =>
      once(listener, (status) => status.playerState === PLAYER_STATE.PLAYING),
    onMediaPlaybackEnded: (listener) =>
      once(listener, (status) => status.idleReason === IDLE_REASON.FINISHED),
    onMediaProgressUpdated: (listener) => subscribe(progressListeners, listener),
  };
}

function subscribe<Listener>(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  // A set holds a function once, so one `remove` ends the calls even if the same function was
  // added twice.
  return { remove: () => void listeners.delete(listener) };
}
