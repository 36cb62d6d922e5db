/** In milliseconds. The app's start waits no longer for a sync service. A later response is still used. */
export const LONGEST_WAIT_FOR_SERVICE = 1000;
