import type { ErrorData, MediaPlaylist } from 'hls.js';
import type { MediaTrack } from '../../views/PlayerView.types';
import { findTrack, type Stream, type StreamReports } from './stream';

/** An HLS stream played by the library, which is loaded on first use; nothing where the browser cannot run it. */
export async function openHlsStream(
  video: HTMLVideoElement,
  src: string,
  { onError, onBitrate }: StreamReports,
): Promise<Stream | undefined> {
  const { default: Hls } = await import('hls.js');
  if (!Hls.isSupported()) return undefined;

  // A live stream's duration must stay endless: a growing one looks like a recording's.
  const hls = new Hls({ liveDurationInfinity: true, enableWorker: false });
  hls.on(Hls.Events.ERROR, (_, error) => {
    if (error.fatal || isHopeless(video, error)) onError(`${error.type}: ${error.details}`);
  });
  hls.on(Hls.Events.LEVEL_SWITCHED, (_, { level }) => onBitrate(hls.levels[level]?.bitrate ?? 0));
  hls.loadSource(src);
  hls.attachMedia(video);

  const textTracks = () => hls.subtitleTracks.map(toTrack('text/vtt'));
  const audioTracks = () => hls.audioTracks.map(toTrack('audio'));

  return {
    textTracks,
    audioTracks,
    selectText: (choice) => {
      hls.subtitleTrack = choice ? findTrack(textTracks(), choice) : -1;
      hls.subtitleDisplay = choice !== null;
    },
    selectAudio: (choice) => {
      const index = findTrack(audioTracks(), choice);
      if (index >= 0) hls.audioTrack = index;
    },
    release: () => hls.destroy(),
  };
}

/** The library passes over missing pieces, to the stream's very end if it must. */
const isHopeless = ({ readyState }: HTMLVideoElement, { frag, response }: ErrorData): boolean =>
  frag?.type === 'main' &&
  readyState < HTMLMediaElement.HAVE_CURRENT_DATA &&
  Math.floor((response?.code ?? 0) / 100) === 4;

const toTrack =
  (type: string) =>
  ({ lang, name }: MediaPlaylist, index: number): MediaTrack => ({
    index,
    language: lang ?? name,
    title: name,
    type,
  });
