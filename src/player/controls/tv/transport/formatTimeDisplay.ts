/** Formats seconds as "mm:ss", or as "hh:mm:ss" from one hour on. */
export function formatTimeDisplay(seconds?: number | null): string {
  const whole = Math.max(0, Math.floor(seconds ?? 0)) || 0;
  const hours = Math.floor(whole / 3600);
  const parts = [Math.floor(whole / 60) % 60, whole % 60];
  return (hours ? [hours, ...parts] : parts).map((part) => `0${part}`.slice(-2)).join(':');
}
