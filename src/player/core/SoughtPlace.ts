/**
 * In milliseconds. After this time the last seek is forgotten, because some players never report that they
 * have reached the requested time.
 */
const SEEK_TAKES = 2000;

/**
 * Remembers the time of the last seek. The player may still report older times until it gets there, so
 * forward and rewind are counted from the requested time.
 */
export class SoughtPlace {
  private sought: { readonly time: number; readonly at: number } | null = null;

  ask(time: number): void {
    this.sought = { time, at: Date.now() };
  }
  /** Takes the time that the player reports. Forgets the seek once the player has reached its target. */
  hear(time: number): void {
    if (this.sought && Math.abs(time - this.sought.time) <= 1) this.sought = null;
  }
  forget(): void {
    this.sought = null;
  }
  /** Returns the time from which to count forward or rewind, when the player reports `time`. */
  from(time: number): number {
    return this.sought && Date.now() - this.sought.at < SEEK_TAKES ? this.sought.time : time;
  }
}
