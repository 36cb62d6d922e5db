/** Some players never say that they have reached the place they were asked for. */
const SEEK_TAKES = 2000;

/** The place last asked for. Steps count from it for as long as the player may still tell of places before it. */
export class SoughtPlace {
  private sought: { readonly time: number; readonly at: number } | null = null;

  ask(time: number): void {
    this.sought = { time, at: Date.now() };
  }
  /** Where the player says that it is. */
  hear(time: number): void {
    if (this.sought && Math.abs(time - this.sought.time) <= 1) this.sought = null;
  }
  forget(): void {
    this.sought = null;
  }
  /** Where a step begins while the player tells of this time. */
  from(time: number): number {
    return this.sought && Date.now() - this.sought.at < SEEK_TAKES ? this.sought.time : time;
  }
}
