/** The app's start waits no longer for a sync service; what comes later is taken when it comes. */
export const LONGEST_WAIT_FOR_SERVICE = 1000;
