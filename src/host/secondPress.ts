/** The second of two quick presses comes this soon after the first, and this near to it. */
const LONGEST_GAP = 350;
const REACH = 50;

let first = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
let hasNewSight = false;

/** For whatever brings something else into sight: a screen, a question, or what lay below. */
export function noteNewSight(): void {
  hasNewSight = true;
}

/**
 * Whether a press is the second of two quick ones, and was not meant for what the first has brought. Its time is that of
 * the finger itself, however late a slow device hears of it.
 */
export function isLeftover(time: number, x = 0, y = 0): boolean {
  const isSecond = time - first.time < LONGEST_GAP && Math.hypot(x - first.x, y - first.y) < REACH;
  if (isSecond && hasNewSight) return true;
  first = { time, x, y };
  hasNewSight = false;
  return false;
}

/** The same for a key. Whoever moves the focus first means what it has come to. */
export function isLeftoverKey(key: string, time: number): boolean {
  if (key === 'Enter') return isLeftover(time);
  hasNewSight = false;
  return false;
}
