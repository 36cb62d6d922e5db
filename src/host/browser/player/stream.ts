import type { MediaTrack } from '../../views/PlayerView.types';

/**
 * The track that a viewer has chosen. A matching title is preferred to a matching language, and a track that
 * matches in both is preferred to all others.
 */
export interface TrackChoice {
  readonly language?: string | null;
  readonly title?: string | null;
}

export interface Stream {
  readonly textTracks: () => readonly MediaTrack[];
  readonly audioTracks: () => readonly MediaTrack[];
  /** Null hides the subtitles. */
  readonly selectText: (choice: TrackChoice | null) => void;
  /** Changes nothing if no track matches the choice. */
  readonly selectAudio: (choice: TrackChoice) => void;
  readonly release: () => void;
}

export interface StreamReports {
  readonly onError: (message: string) => void;
  readonly onBitrate: (bitrate: number) => void;
}

export function findTrack(tracks: readonly MediaTrack[], { language, title }: TrackChoice): number {
  const both = tracks.findIndex((track) => track.title === title && track.language === language);
  if (both >= 0) return both;
  const titled = title ? tracks.findIndex((track) => track.title === title) : -1;
  if (titled >= 0 || !language) return titled;

  const exact = tracks.findIndex((track) => track.language === language);
  return exact >= 0 ? exact : tracks.findIndex((track) => mainLanguage(track) === language.split('-')[0]);
}

const mainLanguage = (track: MediaTrack) => track.language.split('-')[0];
