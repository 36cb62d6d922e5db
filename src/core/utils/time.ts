const MIDNIGHT = '00:00:00';

export const force2Digits = (value: number): string => (value < 10 ? `0${value}` : `${value}`);

/** Formats a time as "HH:MM:SS". After 23 hours the count starts again at 00. */
export function secondsToTime(seconds: number): string {
  const date = new Date(seconds * 1000);
  if (Number.isNaN(date.getTime())) return MIDNIGHT;
  return [date.getUTCHours(), date.getUTCMinutes(), date.getUTCSeconds()].map(force2Digits).join(':');
}
