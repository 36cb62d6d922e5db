import { isRefusal, retryDelay } from './retryDelay';
import type { StreamReports } from './stream';

/**
 * After these events, a film whose connection has broken may still play what it has loaded, as in Firefox. No browser
 * reports when it then stands still.
 */
const MOVES = ['timeupdate', 'playing'];

/**
 * A server can forbid the app to read its responses, and so its refusal. Such a film counts as refused after this many
 * loads in a row without new data. Fewer can also come from a bad network, or from a server that fails for a moment.
 */
const MAX_EMPTY_LOADS = 4;

/**
 * Loads a film again after its connection has broken. The server is asked first, because the element would lose its
 * picture with each try, and does not tell a refusal from a missing network.
 */
export function createReloader(
  video: HTMLVideoElement,
  src: string,
  { onError, onStandstill }: StreamReports,
) {
  /** How often the server was asked since the film last received new data. */
  let retries = 0;
  let hasReloaded = false;
  let emptyLoads = 0;
  /** In seconds: how much of the film the browser last held. */
  let lastHeld = 0;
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
  };

  const askServer = async () => {
    request.abort();
    request = new AbortController();
    const { signal } = request;
    retries += 1;
    askLater(); // the request may never end
    const status = await statusOf(src, signal);
    if (signal.aborted) return;
    // the load that follows counts as empty until it brings new data
    emptyLoads = status === UNREADABLE ? emptyLoads + 1 : 0;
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
    const isInterrupted = hasPlayed ? video.error?.code === MediaError.MEDIA_ERR_NETWORK : hasReloaded;
    if (!isInterrupted || emptyLoads === MAX_EMPTY_LOADS) return false;

    stopWaiting();
    askLater();
    for (const name of MOVES) video.addEventListener(name, expectStandstill);
    return true;
  };

  const noteData = () => {
    const held = secondsHeld(video);
    // when a film loads again, Chromium first reports the parts that it has kept, which are no new data
    const isKept = held > 0 && held === lastHeld;
    lastHeld = held;
    if (isKept) return;
    retries = 0;
    emptyLoads = 0;
  };
  video.addEventListener('progress', noteData);

  const release = () => {
    stopWaiting();
    video.removeEventListener('progress', noteData);
  };

  return { reloadIfInterrupted, release };
}

function secondsHeld({ buffered }: HTMLVideoElement): number {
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
