import type { MediaTrack } from '../../playerView.types';
import { openHlsStream } from './hlsStream';
import { openPlainStream } from './plainStream';

/** What a viewer asks for: a track's title wins over its language. */
export interface TrackChoice {
  readonly language?: string | null;
  readonly title?: string | null;
}

export interface Stream {
  readonly textTracks: () => readonly MediaTrack[];
  readonly audioTracks: () => readonly MediaTrack[];
  /** Nothing hides the subtitles. */
  readonly selectText: (choice: TrackChoice | null) => void;
  /** A choice that no track answers changes nothing. */
  readonly selectAudio: (choice: TrackChoice) => void;
  readonly release: () => void;
}

export interface StreamReports {
  readonly onError: (message: string) => void;
  readonly onBitrate: (bitrate: number) => void;
}

const HLS_ADDRESS = /\.m3u8($|[?#])/i;
const HLS_TYPES = /mpegurl|video\/hls/i;

/** Gives the element its stream. Browsers that play HLS themselves but hide its audio tracks get the library too. */
export async function openStream(
  video: HTMLVideoElement,
  { src, type = '' }: { readonly src: string; readonly type?: string },
  reports: StreamReports,
): Promise<Stream> {
  const needsLibrary = (HLS_ADDRESS.test(src) || HLS_TYPES.test(type)) && !('audioTracks' in video);
  const stream = needsLibrary ? await openHlsStream(video, src, reports) : undefined;
  return stream ?? openPlainStream(video, src);
}

export function findTrack(tracks: readonly MediaTrack[], { language, title }: TrackChoice): number {
  const titled = title ? tracks.findIndex((track) => track.title === title) : -1;
  if (titled >= 0 || !language) return titled;

  const exact = tracks.findIndex((track) => track.language === language);
  return exact >= 0 ? exact : tracks.findIndex((track) => mainLanguage(track) === language.split('-')[0]);
}

const mainLanguage = (track: MediaTrack) => track.language.split('-')[0];
