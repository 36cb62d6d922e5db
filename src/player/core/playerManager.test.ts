/*
 * Checks how the player manager routes commands between the registered player and a cast receiver,
 * and when it notifies subscribers. The manager is one shared object, so the tests register plain
 * objects with mock methods and undo this after each test.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { playerManager } from './playerManager';

afterEach(() => {
  playerManager.unregisterPlayer();
  playerManager.unregisterCastingReceiver();
});

it('without a player, getters return undefined and commands do nothing', () => {
  expect([playerManager.getDuration(), playerManager.getState(), playerManager.isRegistered()]).toEqual([
    undefined,
    undefined,
    false,
  ]);
  expect(() => playerManager.play()).not.toThrow();
});

it('while casting, seek and close reach only the cast device, and rewind also reaches the player', () => {
  const player = { seeking: vi.fn(), rewind: vi.fn(), closeNativePlayer: vi.fn() };
  const receiver = { seeking: vi.fn(), rewind: vi.fn(), close: vi.fn() };
  const onClose = vi.fn();
  playerManager.on('close', onClose);
  playerManager.registerPlayer(player);
  playerManager.registerCastingReceiver(receiver);

  playerManager.seeking(30);
  playerManager.rewind(15);
  playerManager.close();
  expect(receiver.seeking).toHaveBeenCalledWith(30);
  expect(receiver.rewind).toHaveBeenCalledWith(15);
  expect(receiver.close).toHaveBeenCalled();
  expect(player.seeking).not.toHaveBeenCalled();
  // The empty argument list matters: the 15 seconds go to the receiver, while the player uses its
  // own step.
  expect(player.rewind).toHaveBeenCalledWith();
  expect(onClose).not.toHaveBeenCalled();

  playerManager.unregisterCastingReceiver();
  playerManager.close();
  // The close event must come first, so that its handlers run before the native player closes.
  expect(onClose.mock.invocationCallOrder[0]).toBeLessThan(
    player.closeNativePlayer.mock.invocationCallOrder[0] as number,
  );
  // Unregistering the player does not remove hub handlers, so the test removes its own.
  playerManager.removeHandler('close', onClose);
});

it('registering null keeps the registered player', () => {
  const player = {};
  playerManager.registerPlayer(player);
  playerManager.registerPlayer(null);
  expect(playerManager.isRegisteredPlayer(player)).toBe(true);
});

it('subscribers are notified when a player is registered, changes or is unregistered', () => {
  const seen: unknown[] = [];
  const unfollow = playerManager.subscribe(() => seen.push(playerManager.getDuration()));
  let duration = 60;
  let tell: () => void = vi.fn();
  const leave = vi.fn();
  const subscribe = (listener: () => void) => {
    tell = listener;
    return leave;
  };

  playerManager.registerPlayer({ subscribe, getDuration: () => duration });
  duration = 90;
  tell();
  playerManager.unregisterPlayer();
  // 60 comes from registering, 90 from the player's own notification, and undefined from
  // unregistering, because the player is already gone when subscribers are told.
  expect(seen).toEqual([60, 90, undefined]);
  expect(leave).toHaveBeenCalledTimes(1);
  unfollow();
});
