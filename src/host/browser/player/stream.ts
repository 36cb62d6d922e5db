import type { TrackChoice } from '../../selectedTrack';
import type { MediaTrack } from '../../views/PlayerView.types';

export interface Stream {
  readonly textTracks: () => readonly MediaTrack[];
  readonly audioTracks: () => readonly MediaTrack[];
  /** Null hides the subtitles. */
  readonly selectText: (choice: TrackChoice | null) => void;
  /** Changes nothing if no track matches the choice. */
  readonly selectAudio: (choice: TrackChoice) => void;
  /**
   * Call this function when the element has given up the stream. It returns true if only the connection has broken:
   * the stream then loads again from its beginning, once its server responds.
   */
  readonly reloadIfInterrupted?: () => boolean;
  readonly release: () => void;
}

export interface StreamReports {
  readonly onError: (message: string) => void;
  readonly onBitrate: (bitrate: number) => void;
  /** The stream has no more data to play, which the element does not report after its connection has broken. */
  readonly onStandstill: () => void;
}
