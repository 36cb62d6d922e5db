/*
 * Checks the order of screens on the way forward and back, using one page that is opened once and
 * kept for the whole run. A test taps something on the home screen, then compares the route, which
 * grows by a kind and an id for each screen on top. Escape serves as the Back key. Because the
 * page is shared, reports pile up from test to test, so tests look only at the newest ones.
 */
import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { screenId } from '../../src/config/ids';
import { openApp } from './page';

const SCREEN_CHANGES = {
  Player: { styles: { use_video_modal: false } },
  Show: { hooks: { preload_plugins: [{ identifier: 'gate', weight: 1 }] } },
};
/**
 * Matches one part of the path and no slash, so a pattern cannot pass over an extra screen: `home`
 * accepts /river/a1 but not /river/a1/river/b2.
 */
const PAIR = '[\\w-]+';
const home = new RegExp(`^/river/${PAIR}$`);

/** All tests share this page. Each test starts on the home screen and returns to it. */
let page: Page;

beforeAll(async () => {
  page = await openApp({ platform: 'android' });
  await page.getByText('Bramble Lane').first().waitFor();
  await page.evaluate((changes) => window.testTools.installTestPlugins(changes), SCREEN_CHANGES);
  await page.waitForFunction(() => window.appNavigation);
});

test('two taps at once open one player, on top of the home screen', async () => {
  const film = page.getByText('The Sleepy Star').first();
  // With force, Playwright does not wait for the film to be free, so the second tap is not held up
  // by the opening player. openApp spaces the presses a second apart for the app, so its guard
  // against quick presses does not drop the second one.
  await Promise.all([film.tap({ force: true }), film.tap({ force: true })]);
  await expectRoute(new RegExp(`^/river/${PAIR}/playable/${PAIR}$`));

  await page.keyboard.press('Escape');
  await expectRoute(home);
});

test.each([
  ['quick', true],
  ['slow', false],
])(
  'after a film and a %s Back, the phone is upright again and the home screen is reported once',
  async (_, isHomeVisible) => {
    // Marks where this run begins in the shared list of reports.
    const start = await page.evaluate(() => window.posedDevice?.reports.length);
    // runs in the page, because a press from outside could come too late
    const pressingBack = page.waitForFunction(
      ({ id, isVisible }) => {
        // Runs again until it returns true, and presses Back just once, at that moment. The quick
        // case needs the home screen still visible under the film, the slow case needs it hidden.
        // If the home screen is not in the page, neither case matches.
        const isFilmOpen = window.appNavigation?.get().currentRoute.includes('/playable/');
        const homeScreen = document.querySelector(`[data-testid="${id}"]`);
        if (!isFilmOpen || homeScreen?.checkVisibility() !== isVisible) return false;
        window.posedDevice?.pressBack();
        return true;
      },
      { id: screenId('Home'), isVisible: isHomeVisible },
    );
    // The watch above has to be running before this tap, or the short moment of the quick case
    // could pass unseen.
    await page.getByText('The Sleepy Star').first().tap();
    await pressingBack;

    const reported = () =>
      page.evaluate(
        (first) =>
          window.posedDevice?.reports.slice(first).flatMap(({ name, data }) => {
            // Turns a report into its orientation, or else into its name and screen, such as
            // "screen_view Player". Reports with neither become an empty list, which flatMap
            // drops.
            const { orientation, screen_name } = (data ?? {}) as Record<string, unknown>;
            return orientation ?? (screen_name ? `${name} ${screen_name}` : []);
          }),
        start,
      );
    await expect
      .poll(reported)
      .toEqual([
        'tap_cell Home',
        'landscapeSensor',
        'time_on_screen Player',
        'screen_view Player',
        'portrait',
        'time_on_screen Home',
        'screen_view Home',
      ]);
  },
);

test('a guarded screen opens after its gate is passed, and going back never returns to the gate', async () => {
  const show = page.getByText('Bramble Lane').first();
  const gate = page.getByText('I am a grown-up');

  await show.tap();
  await gate.waitFor();
  await page.keyboard.press('Escape');
  await expectRoute(home);

  // Waits for the first gate to go, so that the tap below passes the new one.
  await gate.waitFor({ state: 'detached' });
  await show.tap();
  await gate.tap();
  // Two parts only: the show lies directly on the home screen and the gate has left no entry. One
  // Back therefore leads home.
  await expectRoute(new RegExp(`^/river/${PAIR}/river/${PAIR}$`));
  await page.keyboard.press('Escape');
  await expectRoute(home);
});

test('the Back key on the home screen asks the host to move the app to the background', async () => {
  await page.keyboard.press('Escape');
  const events = await page.evaluate(() =>
    window.posedDevice?.reports.filter(({ kind }) => kind === 'event').map(({ name }) => name),
  );
  // Earlier tests have left events in the list, so only the last one tells what this press did.
  expect(events?.at(-1)).toBe('moveAppToBackground');
});

const expectRoute = (route: RegExp) =>
  expect
    .poll(() => page.evaluate(() => window.appNavigation?.get().currentRoute), { timeout: 5000 })
    .toMatch(route);
