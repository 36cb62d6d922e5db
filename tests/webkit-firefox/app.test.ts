/*
 * Runs the app in real WebKit and Firefox browsers to check film playback, the layout from right
 * to left and the browser's history. Each test opens a browser of its own through `openApp`.
 * Functions given to `page.run` are sent as source text and run in the page, so they can use
 * nothing from the test except their arguments. Results are polled, since the page changes while
 * the test waits.
 */
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { describe, expect, onTestFinished, test } from 'vitest';
import { openFirefox, openWebKit } from './browsers';
import { openApp } from './page';

describe.each([
  ['WebKit', openWebKit],
  ['Firefox', openFirefox],
])('in %s', (_name, openBrowser) => {
  test('a film plays, and then the next film starts by itself', async () => {
    const page = await openApp(openBrowser);
    await page.press('The Sleepy Star');
    const time = () => page.run(() => document.querySelector('video')?.currentTime);
    await expect.poll(time).toBeGreaterThan(1);

    await page.run(() => {
      // the countdown to the next film begins 16 seconds before the end
      const film = document.querySelector('video')!;
      // This leaves 4 seconds of playback before the countdown begins.
      film.currentTime = film.duration - 20;
    });
    // The order matters: above 100 shows that the jump took place, which needs a film longer than
    // 120 seconds; below 50 then means that another film has replaced it, and above 1 that this
    // one plays.
    await expect.poll(time).toBeGreaterThan(100);
    await expect.poll(time).toBeLessThan(50);
    await expect.poll(time).toBeGreaterThan(1);
  });

  test('in Arabic a row begins with its first programme', async () => {
    const page = await openApp(openBrowser, { language: 'ar' });
    await page.find('Sunny Savanna'); // the last programme, which the row adds after the visible ones
    const fromRight = await page.run(
      async (title) => {
        // The inner callback runs one frame after the outer, so the row has been laid out with its
        // new content before the title is measured.
        await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)));
        return innerWidth - title.getBoundingClientRect().right;
      },
      await page.find('Moon Boat'),
    );
    expect(fromRight).toBeGreaterThan(0);
  });

  test("the browser's Back button leads from a programme to the home screen", async () => {
    const page = await openApp(openBrowser);
    await page.press('Bramble Lane');
    const text = () => page.run(() => document.body.textContent);
    const summary = 'Posy the hedgehog brings the post.';
    await expect.poll(text).toContain(summary);

    await page.pressBack();
    await expect.poll(text).not.toContain(summary);
    expect(await text()).toContain('Your friends');
  });

  test('whoever leaves the app with Back and returns with Forward can also go forward within the app', async () => {
    const page = await openApp(openBrowser);
    for (let press = 0; press < 3; press++) await page.press('Your friends');
    await page.pressBack();
    const isInApp = () => page.run(() => location.protocol !== 'about:');
    await expect.poll(isInApp).toBe(false);

    // Three presses leave four entries, as the first has the state null. Each state must arrive
    // before the next step, because `forward` returns before the navigation is done.
    for (const state of [null, 1, 2, 3]) {
      await page.run(() => history.forward());
      await expect.poll(() => page.run(() => history.state)).toBe(state);
    }
    expect(await isInApp()).toBe(true);
  });
});

// this WebKit reports no broken connections
test('in Firefox a film goes on after its connection has broken', async () => {
  const film = await readFile('demo/content/clips/long.mp4');
  let network: 'breaking' | 'broken' | 'mended' = 'breaking';
  const server = createServer((request, response) => {
    if (network === 'broken') return request.socket.destroy();
    response.writeHead(200, { 'content-type': 'video/mp4', 'content-length': film.length });
    if (network === 'mended') return response.end(film);
    // The header promises the whole film, but only 250,000 bytes follow and the response never
    // ends, so the film can start and the connection stays open until the test cuts it.
    response.write(film.subarray(0, 250_000));
  }).listen(0);
  onTestFinished(() => void server.close());

  const page = await openApp(openFirefox);
  await page.press('The Sleepy Star'); // before a press, Firefox starts no film
  await page.run(
    async (src) => {
      window.testTools.installTestPlugins();
      while (!window.appNavigation) await new Promise(requestAnimationFrame);
      window.appNavigation.get().openVideoModal({ id: 'film', content: { src, type: 'video/mp4' } });
    },
    `http://localhost:${(server.address() as AddressInfo).port}/film.mp4`,
  );
  const state = () =>
    page.run(() => {
      const { error, currentTime } = document.querySelector('video')!;
      return { isBroken: error !== null, time: currentTime };
    });
  await expect.poll(async () => (await state()).time).toBeGreaterThan(1);
  // Set before the connections close, so that an immediate new request is cut off too.
  network = 'broken';
  server.closeAllConnections();
  await expect.poll(state).toMatchObject({ isBroken: true });

  network = 'mended';
  const { time } = await state();
  await expect.poll(state).toMatchObject({ isBroken: false });
  await expect.poll(async () => (await state()).time).toBeGreaterThan(time);
});
