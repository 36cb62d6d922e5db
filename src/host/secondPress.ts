/** A second press within this time (in milliseconds) and distance belongs to a double press. */
const LONGEST_GAP = 350;
const REACH = 50;

let first = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
let hasNewSight = false;

/** Must be called when other content appears: a screen, a dialog, or the screen behind a closed dialog. */
export function noteNewSight(): void {
  hasNewSight = true;
}

/**
 * Returns true for the second press of a double press if the first press has changed the content: the user
 * did not mean to press the new content. `time` is when the finger touched the screen, as slow devices report
 * presses late.
 */
export function isLeftover(time: number, x = 0, y = 0): boolean {
  const isSecond = time - first.time < LONGEST_GAP && Math.hypot(x - first.x, y - first.y) < REACH;
  if (isSecond && hasNewSight) return true;
  first = { time, x, y };
  hasNewSight = false;
  return false;
}

/**
 * The same check for key presses. Other keys than Enter move the focus: the user has then seen the new
 * content, and the next Enter is meant for it.
 */
export function isLeftoverKey(key: string, time: number): boolean {
  if (key === 'Enter') return isLeftover(time);
  hasNewSight = false;
  return false;
}
