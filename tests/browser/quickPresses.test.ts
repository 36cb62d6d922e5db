/*
 * Sends two presses 0.3 seconds apart by their timestamps, but holds the second back until the app
 * has shown the next screen, and expects it to do nothing there. `timedInput` opens a DevTools
 * session and returns the function that sends such input; the first test uses it for touches, the
 * other two for the Enter key. Each test ends with a later press that must work, so a screen that
 * ignores all input would fail too.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { screenId } from '../../src/config/ids';
import { openApp, openDrawer, openScreen, pushScreen } from './page';

// On a slow device, the second of two quick presses can reach the app after the next screen is shown.

test.each(['phone', 'tablet'] as const)(
  'the second of two quick taps on a menu item opens nothing on the new screen (%s)',
  async (kind) => {
    const page = await openApp({ kind, isQuick: true });
    await openDrawer(page);
    await page.getByLabel('Shows').click({ trial: true }); // waits until the menu has stopped moving
    const { x = 0, y = 0 } = (await page.getByLabel('Shows').boundingBox()) ?? {};
    const send = await timedInput(page, 'Input.dispatchTouchEvent');
    const tap = async (seconds: number) => {
      // The point comes from the label's box as measured before the menu closed, so the second tap
      // hits the same place although the label is gone.
      await send({ type: 'touchStart', touchPoints: [{ x: x + 20, y: y + 10 }] }, seconds);
      await send({ type: 'touchEnd', touchPoints: [] }, seconds);
    };

    await tap(0);
    await page.getByTestId('side_menu_backdrop').waitFor({ state: 'detached' });
    await page.getByText('Your friends').waitFor({ state: 'detached' });
    // Both waits must be over before this tap is sent. Its timestamp still says 0.3 seconds after
    // the first, however long they took.
    await tap(0.3);
    await page.getByText('Bramble Lane').tap();
    await page.getByText('Posy the hedgehog brings the post.').waitFor();
  },
);

test("the second of two quick presses on a television's menu item opens nothing on the new screen", async () => {
  const page = await openApp({ platform: 'android_tv', kind: 'television', isQuick: true });
  const focused = (text: string) => page.locator('[aria-selected=true]', { hasText: text }).waitFor();
  await focused('Muddy Boots');
  for (const arrow of ['ArrowUp', 'ArrowRight']) await page.keyboard.press(arrow);
  await focused('Shows');
  const send = await timedInput(page, 'Input.dispatchKeyEvent');
  const press = (seconds: number) => send({ type: 'keyDown', key: 'Enter' }, seconds);

  await press(0);
  await focused('Moon Boat');
  await press(0.3);
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await page.getByText('Posy the hedgehog brings the post.').waitFor();
});

test('the second of two quick presses on a guarded name of the screen picker types nothing into the gate', async () => {
  const page = await openScreen('Explore', { platform: 'android_tv', kind: 'television', isQuick: true });
  const gate = { identifier: 'parent-lock-lm', screen_id: screenId('Parental gate'), weight: 1 };
  await page.evaluate((own) => window.testTools.installTestPlugins(own), {
    Tab: { hooks: { preload_plugins: [gate] } },
  });
  await pushScreen(page, 'Worlds');
  const focused = (text: string) => page.locator('[aria-selected=true]:visible', { hasText: text }).waitFor();
  await focused('1');
  await page.keyboard.press('Escape');
  await focused('Bedtime');
  const send = await timedInput(page, 'Input.dispatchKeyEvent');
  const press = (seconds: number) => send({ type: 'keyDown', key: 'Enter' }, seconds);

  await press(0);
  await focused('1');
  // The focus is on the digit 1, so an Enter that counted would type it. The same key with the
  // timestamp 1 does so below.
  await press(0.3);
  const typed = page.getByTestId('parent_lock_digit').first();
  expect(await typed.textContent()).toBe('');
  await press(1);
  await expect.poll(() => typed.textContent()).toBe('1');
});

/** Returns a function that sends input with a timestamp of our choice, in seconds from now. */
async function timedInput(page: Page, method: 'Input.dispatchTouchEvent' | 'Input.dispatchKeyEvent') {
  const devtools = await page.context().newCDPSession(page);
  // Read once per sender, so presses with 0 and 0.3 stay 0.3 seconds apart whatever the tests wait
  // for in between. The protocol expects seconds, hence the division.
  const start = Date.now() / 1000;
  return (event: object, seconds: number) =>
    devtools.send(method, { ...event, timestamp: start + seconds } as never);
}
