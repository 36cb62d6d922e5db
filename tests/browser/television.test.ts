import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp } from './page';

const focusedCell = (page: Page) => page.locator('[aria-selected=true]:visible');

async function press(page: Page, ...keys: readonly string[]): Promise<void> {
  for (const key of keys) await page.keyboard.press(key);
}

test.each(['android_tv', 'samsung_tv', 'tvos'] as const)(
  'a film is found, played and left with the remote control (%s)',
  async (platform) => {
    const page = await openApp({ platform, kind: 'television' });
    await expect.poll(() => focusedCell(page).count()).toBe(1);

    await press(page, 'ArrowRight');
    await expect.poll(() => focusedCell(page).textContent()).toContain('The Flat Cake');
    await press(page, 'Enter');
    await page.locator('video').waitFor();

    await press(page, 'Escape');
    await expect.poll(() => focusedCell(page).textContent()).toContain('The Flat Cake');
  },
);
