export interface Clip {
  /** The path below /clips/. */
  readonly file: string;
  readonly type: string;
  /** In seconds. A live stream has no duration. */
  readonly duration?: number;
}

export const clips = {
  /** Long enough to stop half-way and resume later. */
  stroll: { file: 'stroll.mp4', type: 'video/mp4', duration: 120 },
  /** Has subtitles and sound in two languages. */
  tracks: { file: 'tracks/index.m3u8', type: 'video/hls', duration: 60 },
  long: { file: 'long.mp4', type: 'video/mp4', duration: 200 },
  /** The first 45 seconds of `stroll`. */
  short: { file: 'short.mp4', type: 'video/mp4', duration: 45 },
  live: { file: 'live.m3u8', type: 'video/hls' },
  song: { file: 'song.m4a', type: 'audio/mp4', duration: 60 },
  /** Cannot be played: its playlist names files that do not exist. */
  broken: { file: 'broken/index.m3u8', type: 'video/hls', duration: 60 },
} as const satisfies Readonly<Record<string, Clip>>;
