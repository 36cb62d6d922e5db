/** Pages hear their back key in any case. */
export const claimMenuKey = (_isClaimed: boolean): void => undefined;
