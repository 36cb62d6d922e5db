/*
 * Pins the text for missing, negative and not-a-number input, which all give '00:00', and for
 * dropped fractions.
 */
import { expect, it } from 'vitest';
import { formatTimeDisplay } from './formatTimeDisplay';

it.each([
  [undefined, '00:00'],
  [59.9, '00:59'],
  [61, '01:01'],
  [3725.9, '01:02:05'],
  [36_000, '10:00:00'],
  [-2, '00:00'],
  [Number.NaN, '00:00'],
])('%s seconds are shown as %s', (seconds, text) => {
  expect(formatTimeDisplay(seconds)).toBe(text);
});
