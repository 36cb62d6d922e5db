import Hls, { type ErrorData, type MediaPlaylist } from 'hls.js';
import { selectedTrack } from '../../selectedTrack';
import type { MediaTrack } from '../../views/PlayerView.types';
import type { Stream, StreamReports } from './stream';

export const { isSupported } = Hls;

/** Plays an HLS stream with hls.js. */
export function openHlsStream(
  video: HTMLVideoElement,
  src: string,
  { onError, onBitrate }: StreamReports,
): Stream {
  // The duration of a live stream must stay infinite: a growing duration looks like that of a recording.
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
      hls.subtitleTrack = (choice && selectedTrack(textTracks(), choice)?.index) ?? -1;
      hls.subtitleDisplay = choice !== null;
    },
    selectAudio: (choice) => {
      const chosen = selectedTrack(audioTracks(), choice);
      if (chosen) hls.audioTrack = chosen.index;
    },
    release: () => hls.destroy(),
  };
}

/**
 * Whether the server refuses video segments before a picture is shown. hls.js would try all segments in turn.
 */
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
