import { afterEach, expect, it } from 'vitest';
import { isEntryLive, isLive, isLiveByDuration, isLiveLegacy } from './isLive';
import { playerManager } from './playerManager';

afterEach(() => {
  playerManager.unregisterPlayer();
});

it.each([
  [0, true],
  ['0', true],
  [-5, true],
  ['12.5', false],
  [undefined, false],
  [null, false],
  ['', false],
  ['soon', false],
])('a duration of %j is live: %j', (duration, live) => {
  expect(isLiveByDuration(duration)).toBe(live);
});

it('asks the entry, then the player', () => {
  expect(isEntryLive({ type: { value: 'channel' } })).toBe(true);
  expect(isLive({ extensions: { duration: 120 } })).toBe(false);
  playerManager.registerPlayer({ getDuration: () => 0 });
  expect(isLive({ extensions: { duration: 120 } })).toBe(true);
});

it('counts an unknown duration as live only for analytics', () => {
  expect(isLiveLegacy({})).toBe(true);
  expect(isLiveLegacy({ extensions: { duration: 120.7 } })).toBe(false);
});
