/*
 * `pose` is imported after the stub because its module reads `navigator` while it loads.
 */
import { expect, test, vi } from 'vitest';

test('the app starts in English if the browser has no valid language', async () => {
  vi.stubGlobal('navigator', { language: 'C' });
  const { pose } = await import('./pose');
  expect(pose).toMatchObject({ language: 'en', country: 'US', locale: 'en_US' });
});
