/*
 * Checks when failed addresses are requested again, with a fake clock. `draw` renders a view whose
 * retries fail at once, `pass` moves the clock, and `blink` imitates a short interruption of the
 * network. The module under test keeps its failures between tests, so each test uses an address of
 * its own.
 */
import { act, cleanup, render } from '@testing-library/react';
import { Activity, useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { reportLoaded, useRetry } from './retries';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

/** A view whose address fails each time. Notes after how many seconds the address is requested again. */
function draw(address: string) {
  const start = Date.now();
  const retries: number[] = [];
  function View() {
    const [failure, setFailure] = useState({});
    useRetry(address, failure, () => {
      retries.push((Date.now() - start) / 1000);
      // A new object counts as a new failure: the effect in `useRetry` runs again and starts the
      // next wait.
      setFailure({});
    });
    return null;
  }
  const screenOf = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <View />
    </Activity>
  );
  const { rerender } = render(screenOf('visible'));
  return { retries, show: (mode: 'visible' | 'hidden') => rerender(screenOf(mode)) };
}

async function pass(seconds: number): Promise<void> {
  // React renders only at the end of each `act`
  for (let second = 0; second < seconds; second += 1) await act(() => vi.advanceTimersByTimeAsync(1000));
}

const blink = () =>
  act(async () => {
    const isOnline = vi.spyOn(navigator, 'onLine', 'get');
    // Offline comes first, because a return is reported only after an interruption.
    for (const state of [false, true]) {
      isOnline.mockReturnValue(state);
      dispatchEvent(new Event(state ? 'online' : 'offline'));
    }
  });

test('a failed address is requested again four times, and then only when the network returns', async () => {
  const { retries } = draw('wrong');
  await pass(100);
  // The waits of 3, 6, 12 and 24 seconds add up: 3, 3 + 6 = 9, 9 + 12 = 21, 21 + 24 = 45.
  expect(retries).toEqual([3, 9, 21, 45]);
  await blink();
  await pass(100);
  expect(retries.slice(4)).toEqual([100, 103, 109, 121, 145]);
});

test('as soon as a failed address loads again, the others are requested too', async () => {
  draw('first');
  await pass(2);
  const { retries } = draw('second');
  await pass(1);
  reportLoaded('first');
  // The first report has set the tries back to 0, so this one requests nothing.
  reportLoaded('first');
  expect(retries).toEqual([1]);
});

test('a hidden view requests nothing until it is shown again', async () => {
  // Here 'hidden' is the address. The view starts visible, so its effect has run once before it is
  // hidden.
  const { retries, show } = draw('hidden');
  show('hidden');
  await pass(50);
  expect(retries).toEqual([]);
  show('visible');
  await pass(1);
  expect(retries).toEqual([50]);
});

test('a view that is shown again has further retries, even if all had been used up', async () => {
  const { retries, show } = draw('left');
  await pass(50);
  show('hidden');
  show('visible');
  await pass(50);
  // Showing the view requests at once and leaves one try counted, so the waits go on with 6
  // seconds: 50, 56, 68, 92.
  expect(retries.slice(4)).toEqual([50, 56, 68, 92]);
});
