/*
 * Plays films on a posed television and checks that position and paused state move between it and
 * the phone. All tests share one page, so they must run in this order: the last test relies on the
 * television that the second one announced. The helpers at the end run inside the page, where they
 * read the phone's video element and the television's simulated screen.
 */
import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { openScreen } from './page';

let page: Page;

beforeAll(async () => {
  page = await openScreen('Streams');
  await page.getByText('Three Minutes').first().waitFor();
});

test('the cast button shows only while a television is nearby', async () => {
  const button = page.getByTestId('nav-cast');
  // `count` does not wait, so this checks the state before any television has been announced.
  expect(await button.count()).toBe(0);
  await setTelevisions(1);
  await button.waitFor();
  await setTelevisions(0);
  await button.waitFor({ state: 'detached' });
});

test('a film continues on the television, can be controlled from the phone, and returns to the phone when the television is lost', async () => {
  await setTelevisions(1);
  await page.getByText('Three Minutes').first().tap();
  await expect.poll(() => phoneTime(), { timeout: 15_000 }).toBeGreaterThan(1);
  // Moves well away from the start, so that a television that began at zero would be noticed.
  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.currentTime = 60;
  });
  await page.keyboard.press('Escape');
  await page.getByTestId('nav-cast').tap();
  // Read before the television is chosen. Its time must then pass this value, which shows that the
  // film continued there.
  const leftAt = await phoneTime();
  expect(leftAt).toBeGreaterThanOrEqual(60);
  await page.getByText('Living room').tap();
  await expect.poll(televisionTime, { timeout: 10_000 }).toBeGreaterThan(leftAt);
  expect(await page.locator('video').count()).toBe(0);

  await page.getByTestId('player-docked').tap();
  await page.getByText('Playing on Living room').waitFor();
  // the app sends commands only after the television has had time to load the film
  await page.waitForTimeout(2500);
  await page.getByTestId('player-forward').tap();
  await expect.poll(televisionTime).toBeGreaterThan(leftAt + 10);
  await page.getByTestId('player-pause').tap();
  await expect.poll(isTelevisionPaused).toBe(true);
  await page.getByTestId('player-play').tap();
  await expect.poll(isTelevisionPaused).toBe(false);

  const tookOverAt = await televisionTime();
  await loseTelevision();
  // The phone time is 0 while the page has no video, so the poll also waits for the player to
  // return.
  await expect.poll(phoneTime).toBeGreaterThan(tookOverAt);
  expect(await isPhonePaused()).toBe(false);

  await page.keyboard.press('Escape');
  await page.getByTestId('nav-cast').tap();
  await page.getByText('Living room').tap();
  await expect.poll(isTelevisionPaused).toBe(false);
  await page.getByTestId('player-docked').tap();
  await page.waitForTimeout(2500);
  await page.getByTestId('player-pause').tap();
  // The pause must have reached the television before the connection is lost, because the phone is
  // expected to take over that state.
  await expect.poll(isTelevisionPaused).toBe(true);
  await loseTelevision();
  // The time from the first handover still serves as a lower limit, since the film has only moved
  // forward since.
  await expect.poll(phoneTime).toBeGreaterThan(tookOverAt);
  expect(await isPhonePaused()).toBe(true);
  // The next test expects to start without an open film.
  await page.evaluate(() => window.appNavigation?.get().closeVideoModal());
});

test('a film that the television cannot load closes the player, and the next film plays', async () => {
  await page.getByTestId('nav-cast').tap();
  await page.getByText('Living room').tap();
  // The device list must be gone before the film is tapped.
  await page.getByText('Connect to a device').waitFor({ state: 'detached' });
  await page.getByText('The Broken Kite').first().tap();
  // Seeing the controls first proves that the player opened; without this, the wait for their
  // removal could succeed at once.
  await page.getByTestId('player-controls').waitFor();
  await page.getByTestId('player-controls').waitFor({ state: 'detached' });

  await page.getByText('Three Minutes').first().tap();
  await expect.poll(isTelevisionPaused, { timeout: 10_000 }).toBe(false);
  await page.waitForTimeout(2500);
  await page.keyboard.press('Escape');
  await page.getByTestId('player-close_mini').tap();
  await page.getByText('TV playback will be stopped').waitFor();
  await page.getByRole('button', { name: 'Close', exact: true }).tap();
  await page.getByTestId('player-docked').waitFor({ state: 'detached' });
});

const setTelevisions = (count: number) =>
  page.evaluate((televisions) => window.posedDevice?.cast.setTelevisions(televisions), count);

const phoneTime = () => page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);
const televisionTime = () => page.evaluate(() => window.posedDevice?.cast.screen.currentTime ?? 0);
/**
 * Gives undefined without a video, so neither a check for true nor one for false passes by
 * accident.
 */
const isPhonePaused = () => page.evaluate(() => document.querySelector('video')?.paused);
const loseTelevision = () => page.evaluate(() => window.posedDevice?.cast.loseTelevision());
const isTelevisionPaused = () => page.evaluate(() => window.posedDevice?.cast.screen.paused);
