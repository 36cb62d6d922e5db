/*
 * Checks that late components appear at once after preloading, and that a failed fetch is
 * repeated.
 */
import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { whenDrawn } from './whenDrawn';

const Greeting = ({ name }: { name: string }) => `Hello ${name}`;

test('a preloaded component is shown at once', async () => {
  const Late = whenDrawn(async () => Greeting);
  await Late.preload();
  render(<Late name="Star" />);
  // `getByText` doesn't wait, so the very first render must show the text.
  expect(screen.getByText('Hello Star')).toBeTruthy();
});

test('a component whose code could not be fetched is shown after another try', async () => {
  vi.useFakeTimers();
  const fetchComponent = vi.fn(async () => Greeting).mockRejectedValueOnce(new Error('no network'));
  const Late = whenDrawn(fetchComponent);
  render(<Late name="Moon" />);
  // The retry comes 2000 ms after the failure, well within these 5000.
  await vi.advanceTimersByTimeAsync(5000);
  // `findByText` polls with timers, so the real ones are restored first.
  vi.useRealTimers();
  expect(await screen.findByText('Hello Moon')).toBeTruthy();
  expect(fetchComponent).toHaveBeenCalledTimes(2);
});
