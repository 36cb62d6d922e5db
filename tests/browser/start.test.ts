import { expect, test } from 'vitest';
import { openApp } from './page';

test.each([
  { platform: 'ios', kind: 'phone' },
  { platform: 'android', kind: 'tablet' },
] as const)('a $kind shows the home screen', async (device) => {
  const page = await openApp(device);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));

  await page.getByText('Moon Boat').first().waitFor();
  expect(errors).toEqual([]);
});
