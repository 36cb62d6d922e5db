import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { openApp, openDrawer } from './page';

// A slow device hears of the second of two quick presses only when the next screen stands.

test.each(['phone', 'tablet'] as const)(
  'the second of two quick taps on a menu entry opens nothing on its screen (%s)',
  async (kind) => {
    const page = await openApp({ kind, isQuick: true });
    await openDrawer(page);
    await page.getByLabel('Shows').click({ trial: true }); // it rests in its place
    const { x = 0, y = 0 } = (await page.getByLabel('Shows').boundingBox()) ?? {};
    const send = await timedInput(page, 'Input.dispatchTouchEvent');
    const tap = async (seconds: number) => {
      await send({ type: 'touchStart', touchPoints: [{ x: x + 20, y: y + 10 }] }, seconds);
      await send({ type: 'touchEnd', touchPoints: [] }, seconds);
    };

    await tap(0);
    await page.getByTestId('side_menu_backdrop').waitFor({ state: 'detached' });
    await page.getByText('Your friends').waitFor({ state: 'detached' });
    await tap(0.3);
    await page.getByText('Bramble Lane').tap();
    await page.getByText('Posy the hedgehog brings the post.').waitFor();
  },
);

test('nor does the second of two quick presses on a television', async () => {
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

/** Sends input as if it had been made some seconds after now, whenever the page hears of it. */
async function timedInput(page: Page, method: 'Input.dispatchTouchEvent' | 'Input.dispatchKeyEvent') {
  const devtools = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  return (event: object, seconds: number) =>
    devtools.send(method, { ...event, timestamp: start + seconds } as never);
}
