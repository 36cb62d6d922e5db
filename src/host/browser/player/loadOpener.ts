import { isStored } from '../downloads/filmFiles';
import { openPlainStream } from './plainStream';
import type { Stream, StreamReports } from './stream';

const HLS_ADDRESS = /\.m3u8($|[?#])/i;
const HLS_TYPES = /mpegurl|video\/hls/i;

export const isHls = (src: string, type = ''): boolean => HLS_ADDRESS.test(src) || HLS_TYPES.test(type);

type OpenStream = (video: HTMLVideoElement, src: string, reports: StreamReports) => Stream;

/**
 * Loads the code that a stream needs, and resolves with the function that opens the stream in an element. HLS
 * needs hls.js in every browser that cannot play it or does not list its audio tracks. Stored HLS always needs
 * it, because Safari's own player does not ask the service worker, which has the stored films.
 */
export async function loadOpener(src: string, type?: string): Promise<OpenStream> {
  const video = document.createElement('video');
  const playsHls = 'audioTracks' in video && video.canPlayType('application/vnd.apple.mpegurl');
  if (!isHls(src, type) || (playsHls && !isStored(src))) return openPlainStream;
  const { isSupported, openHlsStream } = await import('./hlsStream');
  return isSupported() ? openHlsStream : openPlainStream;
}
