import { describe, expect, test } from 'vitest';
import { openFirefox, openWebKit } from './browsers';
import { openApp } from './page';

describe.each([
  ['WebKit', openWebKit],
  ['Firefox', openFirefox],
])('in %s', (_name, openBrowser) => {
  test('a film plays', async () => {
    const page = await openApp(openBrowser);
    await page.press('The Sleepy Star');
    await expect.poll(() => page.run(() => document.querySelector('video')?.currentTime)).toBeGreaterThan(1);
  });
});
