/*
 * Plays a film through the element's own `src`. The element's track lists are mapped to
 * `MediaTrack` objects whose `index` is the place in the list, and a selection finds its match
 * there and switches the element's track at that index. The reloader listens to the element from
 * opening until `release`.
 */
import { selectedTrack } from '../../selectedTrack';
import type { MediaTrack } from '../../views/PlayerView.types';
import { createReloader } from './createReloader';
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
        // Without a choice or a match, `chosen?.index` is undefined and equals no index, so every
        // track is disabled.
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
      // The reloader has to stop first, or its pending timer could load the element again after
      // the film is gone.
      release();
      video.removeAttribute('src');
      video.load();
    },
  };
}

const toTrack =
  (type: string) =>
  ({ label, language }: { label: string; language: string }, index: number): MediaTrack => ({
    index,
    language: language || label,
    title: label || language,
    type,
  });
