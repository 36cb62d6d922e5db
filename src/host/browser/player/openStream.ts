import { openHlsStream } from './hlsStream';
import { openPlainStream } from './plainStream';
import type { Stream, StreamReports } from './stream';

const HLS_ADDRESS = /\.m3u8($|[?#])/i;
const HLS_TYPES = /mpegurl|video\/hls/i;

export const isHls = (src: string, type = ''): boolean => HLS_ADDRESS.test(src) || HLS_TYPES.test(type);

/** Opens the stream in the element. HLS needs hls.js in every browser that does not list audio tracks. */
export async function openStream(
  video: HTMLVideoElement,
  { src, type }: { readonly src: string; readonly type?: string },
  reports: StreamReports,
): Promise<Stream> {
  const needsLibrary = isHls(src, type) && !('audioTracks' in video);
  const stream = needsLibrary ? await openHlsStream(video, src, reports) : undefined;
  return stream ?? openPlainStream(video, src);
}
