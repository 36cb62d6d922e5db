/**
 * Reckons token expiry in whole Unix seconds: 3600 seconds added at 1000 gives 4600, and at
 * exactly 4600 the token counts as expired.
 */
const nowInSeconds = () => Math.floor(Date.now() / 1000);

export const unixTimestampFromNowAppendingTimestamp = (seconds: number): number =>
  nowInSeconds() + Number(seconds);

export const isTokenExpired = (unixTimestamp: number): boolean => unixTimestamp <= nowInSeconds();
