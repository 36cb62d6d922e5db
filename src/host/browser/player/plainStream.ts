import { selectedTrack } from '../../selectedTrack';
import type { MediaTrack } from '../../views/PlayerView.types';
import { isRefusal, retryDelay } from './retryDelay';
import type { Stream, StreamReports } from './stream';

/** An audio track of a `video` element. Only some browsers list these tracks. */
interface ElementAudioTrack {
  readonly label: string;
  readonly language: string;
  enabled: boolean;
}
type ElementWithAudioTracks = HTMLVideoElement & { audioTracks?: ArrayLike<ElementAudioTrack> };

/** Plays a stream without a library, with the tracks that the browser lists. */
export function openPlainStream(video: ElementWithAudioTracks, src: string, reports: StreamReports): Stream {
  video.src = src;
  const { reloadIfInterrupted, release } = createReloader(video, src, reports);

  const texts = () => Array.from(video.textTracks);
  const audios = () => Array.from(video.audioTracks ?? []);
  const textTracks = () => texts().map(toTrack('text/vtt'));
  const audioTracks = () => audios().map(toTrack('audio'));

  return {
    textTracks,
    audioTracks,
    selectText: (choice) => {
      const chosen = choice && selectedTrack(textTracks(), choice);
      texts().forEach((track, index) => {
        track.mode = index === chosen?.index ? 'showing' : 'disabled';
      });
    },
    selectAudio: (choice) => {
      const chosen = selectedTrack(audioTracks(), choice);
      if (!chosen) return;
      audios().forEach((track, index) => {
        track.enabled = index === chosen.index;
      });
    },
    reloadIfInterrupted,
    release: () => {
      release();
      video.removeAttribute('src');
      video.load();
    },
  };
}

/**
 * After these events, a film whose connection has broken may still play what it has loaded, as in Firefox. No browser
 * reports when it then stands still.
 */
const MOVES = ['timeupdate', 'playing'];

/**
 * A server can forbid the app to read its responses. Its film counts as refused after so many loads in a row that
 * brought no data. A single load without data can also come from a bad network.
 */
const MAX_EMPTY_LOADS = 4;

/**
 * Loads a film again after its connection has broken. The server is asked first, because the element would lose its
 * picture with each try, and does not tell a refusal from a missing network.
 */
function createReloader(video: HTMLVideoElement, src: string, { onError, onStandstill }: StreamReports) {
  let retries = 0;
  let hasReloaded = false;
  let emptyLoads = 0;
  let lastLoaded = 0;
  let retry: ReturnType<typeof setTimeout>;
  let standstill: ReturnType<typeof setTimeout>;
  let request = new AbortController();

  const expectStandstill = () => {
    clearTimeout(standstill);
    standstill = setTimeout(onStandstill, 1000);
  };

  const stopWaiting = () => {
    clearTimeout(retry);
    clearTimeout(standstill);
    request.abort();
    for (const name of MOVES) video.removeEventListener(name, expectStandstill);
  };

  const askLater = () => {
    retry = setTimeout(askServer, retryDelay(retries));
    retries += 1;
  };

  const askServer = async () => {
    request.abort();
    request = new AbortController();
    const { signal } = request;
    askLater(); // the request may never end
    const status = await statusOf(src, signal);
    if (signal.aborted) return;
    // counts the load that follows, until the film receives data
    emptyLoads = status === UNREADABLE ? emptyLoads + 1 : 0;
    if (status === UNREADABLE) retries = 0; // a refused film should close soon
    if (status === undefined || status >= 500) return;

    stopWaiting();
    if (isRefusal(status)) return onError(`The server refuses the film: ${status}`);
    hasReloaded = true;
    const { playbackRate } = video;
    video.load();
    video.playbackRate = playbackRate;
    onStandstill();
  };

  const reloadIfInterrupted = (): boolean => {
    const hasPlayed = video.played.length > 0; // since it was last loaded
    if (hasPlayed) retries = 0;
    const isInterrupted = hasPlayed ? video.error?.code === MediaError.MEDIA_ERR_NETWORK : hasReloaded;
    if (!isInterrupted || emptyLoads === MAX_EMPTY_LOADS) return false;

    stopWaiting();
    askLater();
    for (const name of MOVES) video.addEventListener(name, expectStandstill);
    return true;
  };

  const noteProgress = () => {
    const loaded = loadedSeconds(video);
    // when a film loads again, Chromium first reports the parts that it has kept, which are no new data
    const isKept = loaded > 0 && loaded === lastLoaded;
    if (!isKept) emptyLoads = 0;
    lastLoaded = loaded;
  };
  video.addEventListener('progress', noteProgress);

  const release = () => {
    stopWaiting();
    video.removeEventListener('progress', noteProgress);
  };

  return { reloadIfInterrupted, release };
}

/** How much of the film the browser holds. */
function loadedSeconds({ buffered }: HTMLVideoElement): number {
  let seconds = 0;
  for (let index = 0; index < buffered.length; index += 1)
    seconds += buffered.end(index) - buffered.start(index);
  return seconds;
}

/** The status of a response that the app may not read. */
const UNREADABLE = 0;

/** Returns undefined without a response. */
async function statusOf(src: string, signal: AbortSignal): Promise<number | undefined> {
  const request: RequestInit = { cache: 'no-store', signal };
  const response = await fetch(src, request)
    .catch(() => fetch(src, { ...request, mode: 'no-cors' }))
    .catch(() => undefined);
  return response?.status;
}

const toTrack =
  (type: string) =>
  ({ label, language }: { label: string; language: string }, index: number): MediaTrack => ({
    index,
    language: language || label,
    title: label || language,
    type,
  });
