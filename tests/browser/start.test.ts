/*
 * Starts the app on a phone and a tablet, and expects no uncaught error between opening and the
 * console message that it is ready.
 */
import { expect, test } from 'vitest';
import { openApp } from './page';

test.each([
  { platform: 'ios', kind: 'phone' },
  { platform: 'android', kind: 'tablet' },
] as const)('the app starts on a $kind', async (device) => {
  const page = await openApp(device);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));

  await page.waitForEvent('console', (message) => message.text().includes('app is ready to be presented'));
  expect(errors).toEqual([]);
});
