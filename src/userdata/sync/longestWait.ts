/**
 * The longest time that the app's start waits for a sync service, in milliseconds. A later response is still
 * used.
 */
export const LONGEST_WAIT_FOR_SERVICE = 1000;
