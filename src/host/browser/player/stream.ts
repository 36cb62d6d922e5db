import type { TrackChoice } from '../../selectedTrack';
import type { MediaTrack } from '../../views/PlayerView.types';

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
