import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { onRemoteKey } from './keys.ts';

type Tell = (event: { eventType: string; eventKeyAction?: number }) => void;
const system = vi.hoisted(() => ({ tell: (() => undefined) as Tell }));
vi.mock('react-native', () => ({
  TVEventHandler: {
    addListener(listener: Tell) {
      system.tell = listener;
    },
  },
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** What the system tells: an event's name, with + as the key goes down and - as it comes up. */
function tell(told: string): void {
  const eventKeyAction = { '+': 0, '-': 1 }[told.at(-1) ?? ''];
  system.tell({ eventType: told.replace(/[+-]$/, ''), eventKeyAction });
}

test.each([
  { press: 'an arrow, told once', told: ['down-'], keys: ['ArrowDown'] },
  { press: 'an arrow, told twice', told: ['down+', 'down-'], keys: ['ArrowDown'] },
  { press: 'a finger that brushes over the remote', told: ['swipeUp'], keys: ['ArrowUp'] },
  { press: 'OK, told once', told: ['select-'], keys: ['Enter'] },
  { press: 'OK, told twice', told: ['select+', 'select-'], keys: ['Enter'] },
  { press: 'OK, twice in a row', told: ['select-', 'select-'], keys: ['Enter', 'Enter'] },
  { press: 'a held OK', told: ['longSelect+', 'longSelect-'], keys: ['Enter'] },
  {
    press: 'a held OK, told from its start',
    told: ['select+', 'longSelect+', 'longSelect-'],
    keys: ['Enter'],
  },
  {
    press: 'a held OK that opens a window',
    told: ['longSelect+', 'longSelect+', 'select-'],
    keys: ['Enter'],
  },
  {
    press: 'a short OK after a held one',
    told: ['longSelect+', 'longSelect-', 'select-'],
    keys: ['Enter', 'Enter'],
  },
  { press: 'a held arrow', told: ['longLeft+', 'longLeft-'], keys: ['ArrowLeft'] },
  {
    press: 'a held arrow, told from its start',
    told: ['left+', 'longLeft+', 'longLeft-'],
    keys: ['ArrowLeft', 'ArrowLeft'],
  },
])('$press: the app hears $keys', ({ told, keys }) => {
  const heard: string[] = [];
  onRemoteKey((key) => void heard.push(key));
  told.forEach(tell);
  vi.advanceTimersByTime(1000);
  expect(heard).toEqual(keys);
});

test('an arrow moves at once as its hold begins, and on until the hold ends', () => {
  const listener = vi.fn();
  onRemoteKey(listener);
  tell('longRight+');
  expect(listener).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(250);
  expect(listener).toHaveBeenCalledTimes(3);
  tell('longRight-');
  vi.advanceTimersByTime(1000);
  expect(listener).toHaveBeenCalledTimes(3);
});
