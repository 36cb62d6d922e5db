/*
 * Downloads films in the demo page, which shows the app in a frame, and follows them through
 * playback, failure, retry and deletion. The outer page holds the controls for network, restart
 * and Back, while the app's own buttons are reached through the frame. Results are read from the
 * app's stored records and from the browser's file storage, not only from the screen. Two of the
 * tests run once with the browser as it is and once without `createWritable`.
 */
import type { FrameLocator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { PosedNetwork } from '../../demo/frame/poses';
import { type Device, openApp } from './page';

/** The video of `FILM` is a single file, the video of `STREAM` has many files. */
const FILM = 'Muddy Boots';
const STREAM = 'The Flat Cake';

/** Each test starts the app three times. */
const TIMEOUT = 120_000;

/** Removes the function that Safari lacks before version 26. */
const likeSafari = (page: Page) =>
  page.addInitScript(() => Reflect.deleteProperty(FileSystemFileHandle.prototype, 'createWritable'));

const browsers = [
  ['this browser', undefined],
  ['a browser that writes files only in workers', likeSafari],
] as const;

test.each(browsers)(
  'in %s, downloaded programmes play offline after a restart, resume where they were stopped, and leave no files when deleted',
  async (_, prepare) => {
    const { page, app } = await openDownloads(prepare);
    for (const title of [FILM, STREAM]) await downloadButton(app, title).tap();
    await expect.poll(() => states(app)).toEqual(['COMPLETED', 'COMPLETED']);

    // The network goes first, so the restarted app has to start offline as well.
    await choose(page, 'none');
    await page.getByTestId('restart-app').click();
    for (const title of [FILM, STREAM]) {
      await play(app, title);
      await expect.poll(() => playTime(app)).toBeGreaterThan(0);
      // a part of the film that the player has not read yet
      await app.locator('video').evaluate((video: HTMLVideoElement) => {
        // A film of 60 seconds is put at 45 here and must then pass 45.1, which needs its last
        // part to be readable offline.
        video.currentTime = video.duration - 15;
      });
      await expect.poll(() => playTime(app)).toBeGreaterThan(45.1);
      // Back leaves the full player; the small one that remains has its own close button.
      await page.getByTestId('press-back').click();
      await app.getByTestId('player-close_mini').tap();
    }
    await play(app, FILM);
    // Starting from zero would take 100 seconds to get here, so passing the check quickly shows
    // that the film resumed.
    await expect.poll(() => playTime(app)).toBeGreaterThan(100);
    await page.getByTestId('press-back').click();
    await app.getByTestId('player-close_mini').tap();

    await openFromMenu(app, 'Shows');
    await app.getByText('Go to downloads').tap();
    for (const title of [FILM, STREAM]) {
      await downloadButton(app, title).tap();
      await app.getByText('Delete download').tap();
      // The helper picks the last matching button, so this waits until the title has none left.
      await downloadButton(app, title).waitFor({ state: 'detached' });
    }
    await app.getByText('Nothing packed yet').waitFor();
    // An empty list on the screen does not prove that the files are gone, so the storage is
    // checked too.
    expect(await filesOnDevice(app)).toEqual([]);
  },
  TIMEOUT,
);

test.each(browsers)(
  'in %s, a download over a mobile network asks first, fails when it is interrupted, and can be retried or cancelled',
  async (_, prepare) => {
    const { page, app } = await openDownloads(prepare);
    await choose(page, 'cellular');
    await downloadButton(app, FILM).tap();
    await app.getByText("I'am sure").tap();
    await expect.poll(() => states(app)).toEqual(['IN_PROGRESS']);
    // Losing the network during a download must turn it into an error.
    await choose(page, 'none');
    await expect.poll(() => states(app)).toEqual(['ERROR']);

    await choose(page, 'cellular');
    await downloadButton(app, FILM).tap();
    // The retry starts at once: the question about the mobile network is not answered a second
    // time.
    await app.getByText('Retry download').tap();
    await expect.poll(() => states(app)).toEqual(['IN_PROGRESS']);
    // Restarts in the middle of the download. Afterwards the same button offers a retry again.
    await page.getByTestId('restart-app').click();
    await app.getByText('New today').waitFor();
    await openFromMenu(app, 'Downloads');
    await downloadButton(app, FILM).tap();
    await app.getByText('Retry download').tap();
    await expect.poll(() => states(app)).toEqual(['IN_PROGRESS']);

    await downloadButton(app, FILM).tap();
    // While a download is running, its button leads to cancelling, and this must remove the
    // partial files as well.
    await app.getByText('Cancel download').tap();
    await app.getByText('Nothing packed yet').waitFor();
    expect(await filesOnDevice(app)).toEqual([]);
  },
  TIMEOUT,
);

test('a download fails when a worker finds the storage full', async () => {
  const { page, app } = await openDownloads(likeSafari);
  const devTools = await page.context().newCDPSession(page);
  const { origin } = new URL(page.url());
  // The limit of 500,000 bytes is set only after the app has opened, so that the download is what
  // runs into it.
  await devTools.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 500_000 });
  await downloadButton(app, FILM).tap();
  await expect.poll(() => states(app)).toEqual(['ERROR']);
});

async function openDownloads(prepare?: Device['prepare']): Promise<{ page: Page; app: FrameLocator }> {
  const page = await openApp({ prepare });
  await page.setViewportSize({ width: 1280, height: 900 });
  // An init script added by `prepare` runs again on this navigation and also inside the frame, so
  // it reaches the app there.
  await page.goto('/');
  const app = page.frameLocator('[data-testid=device-screen]');
  await app.getByText('New today').waitFor();
  await openFromMenu(app, 'Downloads');
  return { page, app };
}

async function openFromMenu(app: FrameLocator, screen: string): Promise<void> {
  await app.getByTestId('nav_bar_left_icon').tap();
  await app.getByTestId('side_menu').getByText(screen, { exact: true }).tap();
}

const choose = (page: Page, network: PosedNetwork) =>
  page.getByTestId('choose-network').selectOption(network);

const downloadButton = (app: FrameLocator, title: string) =>
  app.getByTestId(`offline-content-button_${title}`).last();

async function play(app: FrameLocator, title: string): Promise<void> {
  await downloadButton(app, title).tap();
  await app.getByText('Play', { exact: true }).tap();
}

/**
 * Waits for a video element to appear before it reads the time.
 */
const playTime = (app: FrameLocator) =>
  app.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);

/**
 * Reads the records from the storage of the app's frame; no stored list counts as no downloads.
 */
const states = (app: FrameLocator) =>
  app.locator('body').evaluate(() => {
    const records = JSON.parse(localStorage.getItem('offline-films') ?? '[]') as { state: string }[];
    return records.map(({ state }) => state);
  });

/** The folders of the downloaded films, and the addresses of their pictures. */
const filesOnDevice = (app: FrameLocator) =>
  app.locator('body').evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    const folders: string[] = [];
    // The folder is opened without being created, so this fails if the app has never made it.
    for await (const name of (await root.getDirectoryHandle('offline-films')).keys()) folders.push(name);
    const pictures = await (await caches.open('/offline-assets')).keys();
    // Other cached assets may stay; only addresses containing `/download-` count as pictures of
    // downloads.
    return [...folders, ...pictures.map(({ url }) => url).filter((url) => url.includes('/download-'))];
  });
