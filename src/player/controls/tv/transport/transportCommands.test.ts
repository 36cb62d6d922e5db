/*
 * Runs commands against a fake player registered with the shared `playerManager`, under fake
 * timers that also control `Date.now()`.
 */
import { expect, it, vi } from 'vitest';
import { playerManager } from '../../../core/playerManager';
import { runCommand } from './transportCommands';

it('a quick second press on play or pause is ignored, but every press on rewind counts', () => {
  vi.useFakeTimers();
  const player = { play: vi.fn(), pause: vi.fn(), rewind: vi.fn() };
  playerManager.registerPlayer(player);
  runCommand('pause');
  runCommand('play');
  expect([player.pause.mock.calls.length, player.play.mock.calls.length]).toEqual([1, 0]);
  // At exactly 500 ms the gap is no longer below the limit, so the next press counts.
  vi.advanceTimersByTime(500);
  runCommand('play');
  expect(player.play).toHaveBeenCalledTimes(1);

  runCommand('rewind');
  runCommand('rewind');
  expect(player.rewind).toHaveBeenCalledTimes(2);
  playerManager.unregisterPlayer();
});
