/*
 * Checks how durations, entry extensions and the registered player each decide whether something
 * is live.
 */
import { afterEach, expect, it } from 'vitest';
import { isEntryLive, isLive, isLiveByDuration, isLiveLegacy } from './isLive';
import { playerManager } from './playerManager';

// The player manager is shared by the tests, so a player left registered would still report its
// duration in the next one.
afterEach(() => {
  playerManager.unregisterPlayer();
});

// The empty text matters because Number('') is 0, which would otherwise pass as live.
it.each([
  [0, true],
  ['0', true],
  [-5, true],
  ['12.5', false],
  [undefined, false],
  [null, false],
  ['', false],
  ['soon', false],
  ['0:22:30', false],
])('a duration of %j is live: %j', (duration, live) => {
  expect(isLiveByDuration(duration)).toBe(live);
});

it.each([
  ['false', false],
  [false, false],
  ['true', true],
  ['1', true],
  [1, true],
])('an entry with the extension %j is live: %j', (value, live) => {
  expect(isEntryLive({ extensions: { live: value } })).toBe(live);
  expect(isEntryLive({ extensions: { isLive: value } })).toBe(live);
});

it('an entry is live if either the entry or the player says so', () => {
  expect(isEntryLive({ type: { value: 'channel' } })).toBe(true);
  expect(isLive({ extensions: { duration: 120 } })).toBe(false);
  // The same entry turns live only through the player's duration of 0.
  playerManager.registerPlayer({ getDuration: () => 0 });
  expect(isLive({ extensions: { duration: 120 } })).toBe(true);
});

it('an unknown duration counts as live for analytics', () => {
  expect(isLiveLegacy({})).toBe(true);
  expect(isLiveLegacy({ extensions: { duration: 120.7 } })).toBe(false);
});
