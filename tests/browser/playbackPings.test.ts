/*
 * Plays a short film in a browser page and compares the playback pings listed by `/services/pings`
 * with the expected ones. The first test picks pings by the film's id and follows the opening, the
 * start and the progress; the second picks them by the device's `uuid` and switches analytics off
 * and on during playback. Both jump ahead with `currentTime` instead of waiting for the film to
 * get there.
 */
import { expect, test } from 'vitest';
import { publishedApp } from '../../src/config/settings';
import { openScreen } from './page';

test('playback pings are sent when a film is opened, when it starts, and at regular times while it plays', async () => {
  const page = await openScreen('Streams');
  const ofThisFilm = () =>
    page.evaluate(async () => {
      const pings: Record<string, string>[] = await (await fetch('/services/pings')).json();
      return pings.filter(({ id }) => id === 'stream-short');
    });
  // The list can already hold pings of this film, so they are counted first and only what follows
  // them is compared.
  const before = (await ofThisFilm()).length;
  const told = async () => (await ofThisFilm()).slice(before).map(({ e, pw }) => (pw ? `${e} ${pw}` : e));

  await page.getByText('Short and Sweet').first().tap();
  const expected = ['e', 's 0'];
  await expect.poll(told, { timeout: 15_000 }).toEqual(expected);
  for (const [seconds, progress] of [
    [11.2, 32],
    [22.2, 64],
    [33.2, 96],
    [44.1, 128],
  ] as const) {
    await page.locator('video').evaluate((video: HTMLVideoElement, time) => {
      video.currentTime = time;
    }, seconds);
    // Waiting for each ping before the next jump keeps the order fixed: the jump to 11.2 seconds
    // must add just `t 32`, the one to 22.2 just `t 64`.
    expected.push(`t ${progress}`);
    await expect.poll(told).toEqual(expected);
  }
  await page.locator('video').waitFor({ state: 'detached' });
  expect(await told()).toEqual(expected);

  const [setup] = (await ofThisFilm()).slice(before);
  expect(setup).toMatchObject({
    aid: publishedApp.playbackToken,
    fed: 'short-films',
    bun: publishedApp.bundleIdentifier,
    av: publishedApp.version,
  });
  expect(setup?.oaid).toBe(await page.evaluate(() => localStorage.getItem('uuid')));
});

test('no playback pings are sent while analytics are switched off', async () => {
  const page = await openScreen('Streams');
  const key = 'switched-off-plugins/firebase';
  const isPast = (seconds: number) =>
    page.waitForFunction((time) => (document.querySelector('video')?.currentTime ?? 0) > time, seconds);
  const told = () =>
    page.evaluate(async () => {
      const pings: Record<string, string>[] = await (await fetch('/services/pings')).json();
      const device = localStorage.getItem('uuid');
      return pings.filter(({ oaid }) => oaid === device).length;
    });

  await page.evaluate((name) => localStorage.setItem(name, 'true'), key);
  await page.getByText('Short and Sweet').first().tap();
  await isPast(1);
  expect(await told()).toBe(0);

  await page.evaluate((name) => localStorage.removeItem(name), key);
  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.currentTime = 11.2;
  });
  // One ping is expected after the jump, although the opening and the start went by without any.
  await expect.poll(told).toBe(1);
});
