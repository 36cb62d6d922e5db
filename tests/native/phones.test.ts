import { expect, test } from 'vitest';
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
