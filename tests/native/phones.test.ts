/*
 * Drives the app on a simulated phone of each system through taps, Android's back button and
 * links, and polls what the device shows, because the app reacts some time after a press. One test
 * follows a programme from opening to closing, the other a login page whose server is lost and
 * returns.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { screenId } from '../../src/config/ids';
import { openDevice } from './device/device';

test.each(['ios', 'android'] as const)('a programme opens, plays and closes (%s)', async (system) => {
  const device = await openDevice(system);
  const goBack = (button: string) => (system === 'ios' ? device.tap(button) : device.press('back'));

  await device.tap('Moon Boat');
  await device.tap('Whale Song');
  await expect.poll(() => device.film()?.time).toBeGreaterThan(1);

  await goBack('player-down');
  await expect.poll(() => device.find('player-docked')).toBeDefined();
  await goBack('nav_bar_left_icon');
  await expect.poll(device.texts).toContain('New today');
});

test.each(['ios', 'android'] as const)(
  'a login page that has failed loads again once its server responds, and causes only one alert (%s)',
  async (system) => {
    const device = await openDevice(system);
    await expect.poll(device.texts).toContain('Your friends');
    device.webPages.setLost(true);
    await device.openLink(`pebblo://present?screen_id=${screenId('Account')}`);
    await device.tap('button_1');
    // A load counts as soon as it is requested, so failures count too: two fail here, and the
    // third comes after the server is back.
    await expect.poll(device.webPages.loads).toBe(2);
    await wait(1000); // less than the time until the next retry
    expect(device.webPages.loads()).toBe(2);
    expect(device.alerts).toHaveLength(1);

    device.webPages.setLost(false);
    await expect.poll(device.texts).not.toContain('Error loading page');
    expect(device.webPages.loads()).toBe(3);
  },
);
