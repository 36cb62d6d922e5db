import { expect, test } from 'vitest';
import { openDevice } from './device/device';

test.each(['tvos', 'android_tv'] as const)(
  'the remote control opens, plays and closes a programme (%s)',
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

    await device.press('back');
    await expect.poll(device.film).toBeUndefined();
    await highlighted('The Sleepy Star');
    await device.press('back');
    await expect.poll(device.texts).toContain('Your friends');
  },
);
