/** In milliseconds. The time between two retries doubles, up to the last. */
const FIRST_RETRY = 1000;
const LAST_RETRY = 16_000;

/** How long a film whose connection has broken waits for its next retry, after this many retries. */
export const retryDelay = (retries: number): number => Math.min(FIRST_RETRY * 2 ** retries, LAST_RETRY);

/** Whether the server refuses the film, so that a retry is useless. */
export const isRefusal = (status = 0): boolean => Math.floor(status / 100) === 4;
