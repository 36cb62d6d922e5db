import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PipesEntry } from '../../core/types/feed';
import { playerManager } from '../../player/core/playerManager';
import { Manager } from './Manager';
import { playerHook } from './playerHook';

const FILM: PipesEntry = { id: 'film', title: 'A film', extensions: { duration: 300 } };
const DURATION = 300;
const SETTINGS = { auto_resume_completion_threshold: 10 };

const manager = Manager.getInstance();
const saved = () =>
  vi.mocked(manager.setItem).mock.calls.map(([{ extensions }, event]) => [extensions?.resumeTime, event]);

beforeEach(() => {
  vi.spyOn(manager, 'setItem').mockResolvedValue([]);
  vi.spyOn(manager, 'removeItem').mockResolvedValue();
});

afterEach(() => {
  playerManager.invokeHandler('player_did_close');
  vi.restoreAllMocks();
});

/** Plays second by second; a step says where the player jumps to. */
function play(from: number, to: number, duration = DURATION) {
  for (let currentTime = from; currentTime <= to; currentTime += 1) {
    playerManager.invokeHandler('timeupdate', { currentTime, duration });
  }
}

const begin = (entry = FILM, settings: object = SETTINGS) => {
  const callback = vi.fn();
  playerHook(entry, callback, settings);
  return callback.mock.calls[0]?.[0].payload as PipesEntry;
};

test('the position is kept past the first half minute, then every ten seconds, and on the way out', () => {
  expect(begin().extensions).toMatchObject({ resumeTime: 0, progress: 0, duration: 300 });
  play(0, 47);
  playerManager.invokeHandler('pause');
  playerManager.invokeHandler('player_did_close');
  expect(saved()).toEqual([
    [31, 'timeupdate'],
    [42, 'timeupdate'],
    [42, 'pause'],
    [42, 'close'],
  ]);
});

test('an entry that is only downloaded keeps no position of the film that plays meanwhile', () => {
  playerManager.invokeHandler('source_changed', { item: { id: 'other' } });
  begin();
  play(0, 300);
  playerManager.invokeHandler('ended');
  expect(saved()).toEqual([]);
  expect(manager.removeItem).not.toHaveBeenCalled();
  playerManager.invokeHandler('source_changed', { item: FILM });
  play(0, 31);
  expect(saved()).toEqual([[31, 'timeupdate']]);
});

test('a step back lowers the checkpoint without keeping it', () => {
  vi.spyOn(manager, 'getItem').mockReturnValue({
    id: 'film',
    extensions: { resumeTime: 200, progress: 0.6 },
  });
  expect(begin().extensions?.resumeTime).toBe(200);
  play(200, 205);
  play(100, 111);
  expect(saved()).toEqual([[111, 'timeupdate']]);
});

test.each([
  ['in its last ten seconds', FILM, SETTINGS, DURATION, 291, 1],
  ['only at its end, when nothing is set', FILM, {}, DURATION, 300, 0],
  [
    'earlier when the entry says so',
    { ...FILM, extensions: { auto_resume_completion_threshold: 60 } },
    SETTINGS,
    DURATION,
    241,
    1,
  ],
  ['never when it is shorter than the minimum', FILM, SETTINGS, 30, 30, 0],
  ['never when it is live', FILM, SETTINGS, 0, 50, 0],
])('a video is forgotten %s', (_, entry, settings, duration, until, times) => {
  begin(entry, settings);
  play(until - 1, until, duration);
  expect(manager.removeItem).toHaveBeenCalledTimes(times);
});

test('one tracker follows an entry, however often it was started', () => {
  begin();
  begin();
  play(31, 31);
  expect(saved()).toHaveLength(1);
});

test('another entry in the player ends the tracking', () => {
  begin();
  play(31, 35);
  playerManager.invokeHandler('source_changed', { item: { id: 'next' } });
  play(36, 60);
  expect(saved()).toEqual([
    [31, 'timeupdate'],
    [31, 'close'],
  ]);
});
