import Hls, { type ErrorData, type MediaPlaylist } from 'hls.js';
import { selectedTrack } from '../../selectedTrack';
import type { MediaTrack } from '../../views/PlayerView.types';
import { isRefusal, retryDelay } from './retryDelay';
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
  let retries = 0;
  let retry: ReturnType<typeof setTimeout>;
  hls.on(Hls.Events.FRAG_BUFFERED, () => {
    retries = 0;
  });
  hls.on(Hls.Events.ERROR, (_, error) => {
    if (isInterrupted(video, error)) {
      clearTimeout(retry);
      retry = setTimeout(() => hls.startLoad(), retryDelay(retries));
      retries += 1;
    } else if (error.fatal || isHopeless(video, error)) onError(`${error.type}: ${error.details}`);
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
    release: () => {
      clearTimeout(retry);
      hls.destroy();
    },
  };
}

/** Whether hls.js has stopped loading a film that has already played, because the network has failed. */
const isInterrupted = ({ played }: HTMLVideoElement, { fatal, type, response }: ErrorData): boolean =>
  fatal && type === 'networkError' && played.length > 0 && !isRefusal(response?.code);

/**
 * Whether the server refuses video segments before a picture is shown. hls.js would try all segments in turn.
 */
const isHopeless = ({ readyState }: HTMLVideoElement, { frag, response }: ErrorData): boolean =>
  frag?.type === 'main' && readyState < HTMLMediaElement.HAVE_CURRENT_DATA && isRefusal(response?.code);

const toTrack =
  (type: string) =>
  ({ lang, name }: MediaPlaylist, index: number): MediaTrack => ({
    index,
    language: lang ?? name,
    title: name,
    type,
  });
