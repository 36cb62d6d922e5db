/*
 * Opens a film twice in an app where it is shown as a screen of its own, and checks the list after
 * leaving it. The first visit looks at the title and the controls of the paused film. The second
 * starts from the end of the list, so a lost scroll position would show as a moved cell.
 */
import { expect, test } from 'vitest';
import { openApp } from './page';

test('a film outside the video modal shows its title once while it is paused, offers no smaller size, and leads back to the same place of the list', async () => {
  const page = await openApp({ publisher: 'other' });
  const open = async () => {
    await page.getByText('Whale Song').tap();
    await page.getByTestId('player-pause').waitFor();
    await page.getByTestId('player-arriving').waitFor({ state: 'detached' });
  };
  await page.getByText('Moon Boat').first().tap();
  await open();
  await page.getByTestId('player-pause').tap();
  await page.getByTestId('player-play').waitFor();
  expect(await page.getByText('Whale Song').locator('visible=true').count()).toBe(1);
  await page.getByTestId('player-minimize').tap();
  await page.locator('video').waitFor({ state: 'detached' });

  const lastFilm = page.getByTestId('moon-boat-5');
  await lastFilm.evaluate((cell) => {
    // Scrolls every ancestor to its end, which spares the test from knowing which one is the
    // scroll container; on the others it has no effect.
    for (let view = cell.parentElement; view; view = view.parentElement) view.scrollTop = view.scrollHeight;
  });
  const atEnd = await lastFilm.boundingBox();
  await open();
  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 10;
  });
  await page.getByTestId('play-next-close').waitFor();
  expect(await page.getByTestId('play-next-minimise').count()).toBe(0);

  // the next film is due while this one slides away
  await page.locator('video').evaluate((video) => {
    // The Escape below starts the timer, so `ended` arrives 100 milliseconds into the closing and
    // not before it.
    addEventListener('keydown', () => setTimeout(() => video.dispatchEvent(new Event('ended')), 100));
  });
  await page.keyboard.press('Escape');
  await page.locator('video').waitFor({ state: 'detached' });
  expect(await lastFilm.boundingBox()).toEqual(atEnd);
});
