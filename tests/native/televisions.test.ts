/*
 * Walks through the app on simulated televisions with the keys of a remote control alone, without
 * a tap. Each press acts on the state that the earlier ones left, so the test polls for the
 * highlight, the texts or the film before it goes on.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { openDevice } from './device/device';

/** In milliseconds. The player ignores a second press on pause within this time. */
const DOUBLE_PRESS = 500;

test.each(['tvos', 'android_tv'] as const)(
  'the remote control opens, plays, pauses and closes a programme (%s)',
  async (system) => {
    const device = await openDevice(system);
    const highlighted = (text: string) => expect.poll(device.highlighted).toContain(text);

    await highlighted('Muddy Boots');
    await expect.poll(device.texts).toContain('Your friends');
    await device.press('down');
    await highlighted('The Sleepy Star');
    await device.press('down');
    await highlighted('Moon Boat');
    await device.press('select');
    await expect.poll(device.texts).toContain('Episodes');
    await device.press('down');
    await highlighted('The Sleepy Star');
    await device.press('select');
    await expect.poll(() => device.film()?.time).toBeGreaterThan(1);
    await device.press('select');
    await expect.poll(() => device.film()?.isPaused).toBe(true);
    // The select key has just paused the film. Without this wait, the next press could fall within
    // the 500 ms and be ignored, and the film would stay paused.
    await wait(DOUBLE_PRESS);
    await device.press('select');
    await expect.poll(() => device.film()?.isPaused).toBe(false);

    await device.press('fastForward');
    await expect.poll(() => device.film()?.time).toBeGreaterThan(10);
    await device.press('playPause');
    await expect.poll(() => device.film()?.isPaused).toBe(true);

    await device.press('back');
    await expect.poll(device.film).toBeUndefined();
    await highlighted('The Sleepy Star');
    await device.press('back');
    await expect.poll(device.texts).toContain('Your friends');
  },
);
