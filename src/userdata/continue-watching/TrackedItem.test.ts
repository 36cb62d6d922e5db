/*
 * Plays the part of the player: the hook is called for an entry, player events go through the
 * shared `playerManager`, and the tests check which calls reach the manager's `setItem` and
 * `removeItem`. Spies replace both methods, so no position is really saved. Trackers and the id of
 * the shown entry outlive a test, so each test is followed by a close event.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PipesEntry } from '../../core/types/feed';
import { playerManager } from '../../player/core/playerManager';
import { Manager } from './Manager';
import { playerHook } from './playerHook';

const FILM: PipesEntry = { id: 'film', title: 'A film', extensions: { duration: 300 } };
const DURATION = 300;
/**
 * The minimum duration is left out, so the manifest's default of 30 seconds applies.
 */
const SETTINGS = { auto_resume_completion_threshold: 10 };

const manager = Manager.getInstance();
const saved = () =>
  vi.mocked(manager.setItem).mock.calls.map(([{ extensions }, event]) => [extensions?.resumeTime, event]);

beforeEach(() => {
  vi.spyOn(manager, 'setItem').mockResolvedValue([]);
  vi.spyOn(manager, 'removeItem').mockResolvedValue();
});

afterEach(() => {
  // Sent before the mocks are restored, because closing may save a last position, which must still
  // land in the spy.
  playerManager.invokeHandler('player_did_close');
  vi.restoreAllMocks();
});

/** Reports every second from `from` to `to`, as a playing film does. */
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

test('the position is saved after the first 30 seconds, then every ten seconds, and on pause and close', () => {
  expect(begin().extensions).toMatchObject({ resumeTime: 0, progress: 0, duration: 300 });
  // At 31 the position first exceeds the minimum of 30, and 42 is the first one more than ten past
  // 31. Pause and close happen at 47 but save the checkpoint, 42.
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

test('an entry that is being downloaded does not get the position of another film that is playing', () => {
  // The other film has to be reported before tracking begins: afterwards, the event would close
  // the tracker instead of leaving it waiting.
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

test('seeking back is saved only with the next regular save', () => {
  vi.spyOn(manager, 'getItem').mockReturnValue({
    id: 'film',
    extensions: { resumeTime: 200, progress: 0.6 },
  });
  expect(begin().extensions?.resumeTime).toBe(200);
  play(200, 205);
  // The checkpoint drops from 200 to 100, and 111 is the first position more than ten seconds past
  // it.
  play(100, 111);
  expect(saved()).toEqual([[111, 'timeupdate']]);
});

test.each([
  ['in its last ten seconds', FILM, SETTINGS, DURATION, 291, 1],
  ['not even in its last second, if no threshold is set', FILM, {}, DURATION, 300, 0],
  [
    'in its last minute, if the entry sets a threshold of 60 seconds',
    { ...FILM, extensions: { auto_resume_completion_threshold: 60 } },
    SETTINGS,
    DURATION,
    241,
    1,
  ],
  ['never, if it is shorter than the minimum duration', FILM, SETTINGS, 30, 30, 0],
  ['never, if it is live', FILM, SETTINGS, 0, 50, 0],
])('when a playing video is removed from the list: %s', (_, entry, settings, duration, until, times) => {
  begin(entry, settings);
  // Two reports show on which side of the limit removal starts. In the first row, 290 is not
  // greater than 300 - 10, but 291 is.
  play(until - 1, until, duration);
  expect(manager.removeItem).toHaveBeenCalledTimes(times);
});

test('the position of an entry that was opened twice is saved only once', () => {
  begin();
  begin();
  play(31, 31);
  expect(saved()).toHaveLength(1);
});

test('tracking ends when the player switches to another entry', () => {
  begin();
  play(31, 35);
  playerManager.invokeHandler('source_changed', { item: { id: 'next' } });
  play(36, 60);
  expect(saved()).toEqual([
    [31, 'timeupdate'],
    [31, 'close'],
  ]);
});
