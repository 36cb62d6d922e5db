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
  const { reloadIfInterrupted, stopWaiting } = createReloader(video, src, reports);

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
      stopWaiting();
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
 * Loads a film again after its connection has broken. The server is asked first, because the element would lose its
 * picture with each try, and does not tell a refusal from a missing network.
 */
function createReloader(video: HTMLVideoElement, src: string, { onError, onStandstill }: StreamReports) {
  let retries = 0;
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
    askLater(); // the request may never end
    const status = await statusOf(src, request.signal);
    if (status === undefined || status >= 500) return;

    stopWaiting();
    if (isRefusal(status)) return onError(`The server refuses the film: ${status}`);
    const { playbackRate } = video;
    video.load();
    video.playbackRate = playbackRate;
    onStandstill();
  };

  const reloadIfInterrupted = (): boolean => {
    const hasPlayed = video.played.length > 0; // since it was last loaded
    if (hasPlayed) retries = 0;
    const isInterrupted = hasPlayed ? video.error?.code === MediaError.MEDIA_ERR_NETWORK : retries > 0;
    if (!isInterrupted) return false;

    stopWaiting();
    askLater();
    for (const name of MOVES) video.addEventListener(name, expectStandstill);
    return true;
  };

  return { reloadIfInterrupted, stopWaiting };
}

/** Returns undefined without a response, and 0 if the server forbids pages of other origins to read it. */
async function statusOf(src: string, signal: AbortSignal): Promise<number | undefined> {
  const request: RequestInit = { cache: 'no-store', signal };
  const response = await fetch(src, request)
    .catch(() => fetch(src, { ...request, mode: 'no-cors' }))
    .catch(() => undefined);
  return signal.aborted ? undefined : response?.status;
}

const toTrack =
  (type: string) =>
  ({ label, language }: { label: string; language: string }, index: number): MediaTrack => ({
    index,
    language: language || label,
    title: label || language,
    type,
  });
