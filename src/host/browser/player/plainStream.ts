import type { MediaTrack } from '../../views/PlayerView.types';
import { findTrack, type Stream } from './stream';

/** The list of audio tracks that some browsers offer. */
interface ElementAudioTrack {
  readonly label: string;
  readonly language: string;
  enabled: boolean;
}
type ElementWithAudioTracks = HTMLVideoElement & { audioTracks?: ArrayLike<ElementAudioTrack> };

/** A stream that the browser plays by itself, with the tracks that it shows. */
export function openPlainStream(video: ElementWithAudioTracks, src: string): Stream {
  video.src = src;

  const texts = () => Array.from(video.textTracks);
  const audios = () => Array.from(video.audioTracks ?? []);
  const textTracks = () => texts().map(toTrack('text/vtt'));
  const audioTracks = () => audios().map(toTrack('audio'));

  return {
    textTracks,
    audioTracks,
    selectText: (choice) => {
      const chosen = choice ? findTrack(textTracks(), choice) : -1;
      texts().forEach((track, index) => {
        track.mode = index === chosen ? 'showing' : 'disabled';
      });
    },
    selectAudio: (choice) => {
      const chosen = findTrack(audioTracks(), choice);
      if (chosen < 0) return;
      audios().forEach((track, index) => {
        track.enabled = index === chosen;
      });
    },
    release: () => {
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
