export interface Clip {
  /** Below /clips/. */
  readonly file: string;
  readonly type: string;
  /** Seconds; a live stream has none. */
  readonly duration?: number;
}

export const clips = {
  /** Two minutes: long enough to be resumed. */
  stroll: { file: 'stroll.mp4', type: 'video/mp4', duration: 120 },
  /** Subtitles and sound in two languages each. */
  tracks: { file: 'tracks/index.m3u8', type: 'video/hls', duration: 60 },
  long: { file: 'long.mp4', type: 'video/mp4', duration: 200 },
  /** The beginning of the stroll. */
  short: { file: 'short.mp4', type: 'video/mp4', duration: 45 },
  live: { file: 'live.m3u8', type: 'video/hls' },
  song: { file: 'song.m4a', type: 'audio/mp4', duration: 60 },
  /** Its playlist names pieces that do not exist. */
  broken: { file: 'broken/index.m3u8', type: 'video/hls', duration: 60 },
} as const satisfies Readonly<Record<string, Clip>>;
