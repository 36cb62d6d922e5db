/** Step of forward and rewind, in seconds. */
export const SEEK_TIME = 10;

export const DEFAULT_COLORS = { black: 'rgba(0, 0, 0, 1)', transparent: 'transparent' } as const;
