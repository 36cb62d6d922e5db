/** Does nothing: a page always receives the back key. */
export const claimMenuKey = (_isClaimed: boolean): void => undefined;
