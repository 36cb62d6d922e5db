/*
 * Feeds invented television events to `onRemoteKey` and checks which keys its listener receives.
 * The mocked `TVEventHandler` keeps the registered listener in `system`, and the helper `tell`
 * calls it directly, so a test must register before it sends events. Fake timers control the
 * repeats of held keys.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { onRemoteKey } from './keys.ts';

type Tell = (event: { eventType: string; eventKeyAction?: number }) => void;
/**
 * Vitest moves `vi.mock` above the imports, so the object that the mock uses has to be hoisted
 * too.
 */
const system = vi.hoisted(() => ({ tell: (() => undefined) as Tell }));
vi.mock('react-native', () => ({
  TVEventHandler: {
    addListener(listener: Tell) {
      // A new registration replaces the last one, so the listeners of earlier tests hear nothing
      // more.
      system.tell = listener;
    },
  },
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Sends a system event by its name, followed by + when the key goes down and - when it comes up. */
function tell(told: string): void {
  // "down+" is sent as "down" with action 0. "swipeUp" ends in neither sign, so its action stays
  // undefined and does not count as a press.
  const eventKeyAction = { '+': 0, '-': 1 }[told.at(-1) ?? ''];
  system.tell({ eventType: told.replace(/[+-]$/, ''), eventKeyAction });
}

// The events of a row are sent in order, without time passing between them. A held arrow key
// reported from its start gives two keys, one for the press and one for the hold, whereas OK gives
// one for both.
test.each([
  { press: 'an arrow key, reported once', told: ['down-'], keys: ['ArrowDown'] },
  { press: 'an arrow key, reported twice', told: ['down+', 'down-'], keys: ['ArrowDown'] },
  { press: 'a swipe on the remote control', told: ['swipeUp'], keys: ['ArrowUp'] },
  { press: 'OK, reported once', told: ['select-'], keys: ['Enter'] },
  { press: 'OK, reported twice', told: ['select+', 'select-'], keys: ['Enter'] },
  { press: 'OK, pressed twice', told: ['select-', 'select-'], keys: ['Enter', 'Enter'] },
  { press: 'a held OK', told: ['longSelect+', 'longSelect-'], keys: ['Enter'] },
  {
    press: 'a held OK, reported from its start',
    told: ['select+', 'longSelect+', 'longSelect-'],
    keys: ['Enter'],
  },
  {
    press: 'a held OK that opens a window',
    told: ['longSelect+', 'longSelect+', 'select-'],
    keys: ['Enter'],
  },
  {
    press: 'a short OK after a held OK',
    told: ['longSelect+', 'longSelect-', 'select-'],
    keys: ['Enter', 'Enter'],
  },
  { press: 'a held arrow key', told: ['longLeft+', 'longLeft-'], keys: ['ArrowLeft'] },
  {
    press: 'a held arrow key, reported from its start',
    told: ['left+', 'longLeft+', 'longLeft-'],
    keys: ['ArrowLeft', 'ArrowLeft'],
  },
  { press: 'play/pause, reported twice', told: ['playPause+', 'playPause-'], keys: ['MediaPlayPause'] },
  { press: 'a held play/pause', told: ['longPlayPause+', 'longPlayPause-'], keys: ['MediaPlayPause'] },
  {
    press: 'a held rewind, reported again and again',
    told: ['rewind+', 'rewind+', 'rewind+', 'rewind-'],
    keys: ['MediaRewind'],
  },
])('$press: the app receives $keys', ({ told, keys }) => {
  const heard: string[] = [];
  onRemoteKey((key) => void heard.push(key));
  told.forEach(tell);
  // A repeat that is still running after the last event would add keys during this second and fail
  // the row.
  vi.advanceTimersByTime(1000);
  expect(heard).toEqual(keys);
});

test('a held arrow key reaches the app at once, and repeats until it is released', () => {
  const listener = vi.fn();
  onRemoteKey(listener);
  tell('longRight+');
  expect(listener).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(250);
  // One call came at once, and the others after 100 and 200 ms.
  expect(listener).toHaveBeenCalledTimes(3);
  tell('longRight-');
  // The release must have stopped the timer, so the count stays at three.
  vi.advanceTimersByTime(1000);
  expect(listener).toHaveBeenCalledTimes(3);
});
