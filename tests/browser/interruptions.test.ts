/*
 * Checks what happens when one action interrupts another: repeated taps, Back during a transition
 * or a load, and links that arrive while a film, menu, modal or hook is open. Most tests start
 * with openHome, which waits for the home rows and installs test plugins, and then act by touch,
 * by key or through window.appNavigation and window.posedDevice. The outcome is read from the
 * current route, from visible texts or from the video element. The fixed pauses matter, since they
 * place an action inside or after a transition.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { screenId } from '../../src/config/ids';
import type { RiverRecord } from '../../src/core/types/configuration';
import { openApp, openDrawer, openScreen, swipe } from './page';

const HOME = `/river/${screenId('Home')}`;
const SHOWS = `/river/${screenId('Shows')}`;
/**
 * A screen opened from home adds its part to the route of home, whereas the links in these tests
 * lead to a route that starts anew, as in SHOWS.
 */
const SHOW = `${HOME}/river/${screenId('Show')}`;
const LINK_TO_SHOWS = `x://present?screen_id=${screenId('Shows')}`;

/**
 * The result is a partial record, to be passed under the name of the screen it guards. In these
 * tests 'check' runs in the background, while 'gate' shows a question that has to be tapped.
 */
const guardedBy = (identifier: string): Partial<RiverRecord> => ({
  hooks: { preload_plugins: [{ identifier, weight: 1 }] },
});

test('repeated taps open a screen once, and Back cancels a screen that still waits for a background check', async () => {
  const page = await openHome({ Show: guardedBy('check') });
  const tap = await tapperOf(page, 'Bramble Lane');
  const quick = await tapperOf(page, 'The Sleepy Star');

  // The later taps fall while the check is still running or the screen is opening. If they had
  // opened a second screen, the single Escape below would not lead back to home.
  for (let count = 0; count < 3; count++) await tap(280);
  await expectRoute(page, SHOW);
  await page.keyboard.press('Escape');
  await expectRoute(page, HOME);

  // The closing screen has to be gone before the next tap, or the tap could meet it instead of the
  // row.
  await page.getByText('Posy the hedgehog brings the post.').waitFor({ state: 'detached' });
  await page.getByText('Bramble Lane').first().tap();
  await page.keyboard.press('Escape');
  // The route is home already, so expectRoute would pass at once. The pause gives the cancelled
  // check time to finish and reveals a screen that opens late.
  await page.waitForTimeout(1200);
  await expectRoute(page, HOME);

  // This entry is a film, which plays over the current screen. The route therefore stays that of
  // home, however many taps arrive.
  for (let count = 0; count < 6; count++) await quick(140);
  await page.locator('video').waitFor();
  await expectRoute(page, HOME);
});

test('if two programmes are tapped at once, the first programme opens with its own episodes', async () => {
  const page = await openHome();
  const tap = await tapperOf(page, 'Bramble Lane');
  const tapOther = await tapperOf(page, 'The Sleepy Star');
  // Both positions were measured beforehand, so nothing but the two taps happens here. Looking up
  // the second text now would give the first screen time to open.
  await tap(0);
  await tapOther(0);
  await expectRoute(page, SHOW);
  await page.getByText('Posy the hedgehog brings the post.').waitFor();
});

test('a row that was scrolled stays where it was when Back is pressed while the next screen still slides in', async () => {
  const page = await openHome();
  const cell = page.getByTestId('bramble-lane').first();
  // A missing cell gives NaN, which fails the comparison below, while 0 might pass as a scrolled
  // position. Rounding hides differences of less than a pixel between two measurements.
  const place = async () => Math.round((await cell.boundingBox())?.x ?? Number.NaN);
  const start = await place();
  const { y = 0 } = (await cell.boundingBox()) ?? {};
  // The finger moves 280 pixels to the left. The row has to follow by more than 100, for example
  // from 20 to below -80, which leaves room for the distance lost before the drag is recognised.
  await swipe(page, [340, y + 30], [60, y + 30]);
  await page.waitForTimeout(1000); // the row has stopped
  const left = await place();
  expect(left).toBeLessThan(start - 100);

  // Both calls are made in one evaluate, so the 150 milliseconds are counted inside the page. A
  // second evaluate would add its own delay, and Back might come after the slide had ended.
  await page.evaluate((id) => {
    window.appNavigation?.get().push({ screen_type: id });
    setTimeout(() => window.appNavigation?.get().goBack(), 150);
  }, screenId('Shows'));
  await page.waitForTimeout(1000); // both transitions have ended
  await expectRoute(page, HOME);
  expect(await place()).toBe(left);
});

test('a closing screen does not load the feeds of an entry that is opened from the screen below', async () => {
  const page = await openHome();
  await page.getByText('Bramble Lane').first().tap();
  await page.getByText('Posy the hedgehog brings the post.').waitFor();
  await page.waitForTimeout(400); // the transition to the screen has ended

  // Recording starts only now, because the screen has already asked for its own episodes. A later
  // request to /series/ can then only come from the closing screen or the newly opened entry.
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.keyboard.press('Escape');
  // a real tap would not reach the screen below before the transition has ended
  await page.getByText('The Sleepy Star').first().dispatchEvent('click');
  await page.locator('video').waitFor();
  expect(asked.filter((url) => url.includes('/series/'))).toEqual([]);
});

test('a tapped film covers the screen while its player loads, and Back cancels the film', async () => {
  let arrive = () => {};
  // The promise stays pending until arrive() is called, and every held request waits for it. Its
  // executor runs at once, so arrive is the real resolver before the first request; requests after
  // the call pass without delay.
  const hasArrived = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const hold = async (route: Route) => {
    await hasArrived;
    await route.continue();
  };
  // The route is set while the app is being opened. After openApp has returned, the player's
  // script might already have been requested.
  const page = await openApp({ prepare: (opening) => opening.route(/assets\/HandlePlayable/, hold) });
  await page.getByText('The Sleepy Star').first().waitFor();
  const tap = await tapperOf(page, 'The Sleepy Star');
  const spinner = page.getByTestId('PlayerWrapper-BufferAnimationComponent');

  await tap(0);
  await spinner.waitFor();
  // This tap falls on the same place, which the loading film should now cover. One Escape must
  // then be enough to remove the spinner.
  await tap(300);
  await page.keyboard.press('Escape');
  await spinner.waitFor({ state: 'detached' });

  // Playwright waits here until the screen accepts taps: just after the film has closed, taps do nothing
  await page.getByText('The Sleepy Star').first().tap();
  await spinner.waitFor();
  arrive();
  await page.locator('video').waitFor();
});

test('a menu, modal or bottom sheet closes when another screen is opened, so it does not cover the new screen', async () => {
  const page = await openHome();
  const cross = page.getByTestId('modal_close');
  const openModal = async () => {
    await page.evaluate((id) => window.appNavigation?.get().openModal({ item: { id } }), screenId('Shows'));
    await cross.waitFor();
  };

  await openDrawer(page);
  await sendLink(page, LINK_TO_SHOWS);
  await expectRoute(page, SHOWS);
  await page.getByTestId('side_menu_backdrop').waitFor({ state: 'detached' });

  await openModal();
  // The home screen shows this name too, so the search is limited to the modal.
  await page.getByRole('dialog').getByText('Bramble Lane').tap();
  await page.getByText('Posy the hedgehog brings the post.').waitFor();
  await cross.waitFor({ state: 'detached' });

  await openModal();
  await sendLink(page, LINK_TO_SHOWS);
  await expectRoute(page, SHOWS);
  await cross.waitFor({ state: 'detached' });

  await page.evaluate(() => window.testTools.openTestSheet('Tonight'));
  await page.getByText('Tonight').waitFor();
  await sendLink(page, 'x://open?type=series&id=moon-boat');
  await page.getByText('Pip the mouse sails out every night.').waitFor();
  // This is a single look without waiting: the sheet has to be gone by the time the text of the
  // new screen is visible.
  expect(await page.getByText('Tonight').count()).toBe(0);
});

test('a docked film that ends leaves open the gate that a download waits for', async () => {
  const page = await openScreen('Downloads');
  await page.getByText('Muddy Boots').tap();
  await page.locator('video').waitFor();
  await page.evaluate(() => window.appNavigation?.get().minimiseVideoModal());
  // The gate is set only after the film has started. Set earlier, it would have stopped the film
  // as well, since both pass through Player.
  await page.evaluate((own) => window.testTools.installTestPlugins(own), { Player: guardedBy('gate') });
  await page.getByTestId('offline-content-button_Muddy Boots').tap();
  const gate = page.getByText('I am a grown-up');
  await gate.waitFor();
  // The film ends while the gate is open. If that closed the gate too, the tap below would find
  // nothing and the download would not complete.
  await page.evaluate(() => window.appNavigation?.get().closeVideoModal());
  await page.locator('video').waitFor({ state: 'detached' });
  await gate.tap();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('offline-films'))).toContain('COMPLETED');
});

test('a link that is opened while a hook is shown replaces the hook with its own entry', async () => {
  const page = await openHome();
  await sendLink(page, `x://present?screen_id=${screenId('House rules first')}`);
  // The route begins with /hooks/ while the hook is shown. Waiting for it makes sure that the
  // second link arrives during the hook and not before it.
  await expect
    .poll(() => page.evaluate(() => window.appNavigation?.get().currentRoute))
    .toMatch(/^\/hooks\//);
  await sendLink(page, 'x://open?type=series&id=moon-boat');
  await page.getByText('Pip the mouse sails out every night.').waitFor();
});

test.each([
  { platform: 'ios', kind: 'phone' },
  { platform: 'android_tv', kind: 'television' },
] as const)(
  'on a $kind a film pauses while a link is handled, and continues if the link is unknown',
  async (device) => {
    const page = await openApp(device);
    await page.getByText('The Sleepy Star').first().waitFor();
    if (device.kind === 'phone') await page.getByText('The Sleepy Star').first().tap();
    else for (const key of ['ArrowDown', 'Enter']) await page.keyboard.press(key, { delay: 300 });
    const film = page.locator('video');
    const at = () => film.evaluate(({ paused, currentTime }: HTMLVideoElement) => ({ paused, currentTime }));
    // Waits until the film has played past the given time and returns a fresh reading as the base
    // for the next check. If it returns 1.2, the film must pass 1.7 after the unknown link.
    const goesOnAfter = async (time: number) => {
      await expect.poll(async () => (await at()).currentTime).toBeGreaterThan(time);
      return (await at()).currentTime;
    };

    const left = await goesOnAfter(1);
    await sendLink(page, 'x://nobody');
    await goesOnAfter(left + 0.5);

    // The address is encoded here and again inside the link, so it is still encoded once after the
    // link's query has been read. The requested delay of 2000 leaves time to see the curtain and
    // press keys while the feed is loading.
    const feed = encodeURIComponent(new URL('/feeds/programmes.json?delay=2000', page.url()).href);
    await sendLink(page, `x://open?feed_locator=${encodeURIComponent(feed)}&position=2`);
    await page.getByTestId('curtain').waitFor();
    await expect.poll(at).toMatchObject({ paused: true });
    // Neither key may start the film again behind the curtain.
    for (const key of ['Enter', 'Escape']) await page.keyboard.press(key);
    expect(await at()).toMatchObject({ paused: true });
    await page.getByText('Posy the hedgehog brings the post.').waitFor();
    expect(await film.count()).toBe(0);
  },
);

test('the link that launched the app opens only after the gate of the home screen has been passed', async () => {
  const page = await openApp({ platform: 'android', query: { link: LINK_TO_SHOWS } });
  // delays the start until the test plugins are installed
  await page.route(/\/vetto\//, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.abort();
  });
  // The route takes effect with this reload. The test tools appear while the held requests still
  // delay the start, and the gate has to be installed within that second.
  await page.reload();
  await page.waitForFunction(() => window.testTools);
  await page.evaluate((changes) => window.testTools.installTestPlugins(changes), { Home: guardedBy('gate') });

  const gate = page.getByText('I am a grown-up');
  await gate.waitFor();
  // Back must not count as passing the gate. The gate that asks again may briefly stand beside the
  // old one, hence last() below.
  await page.keyboard.press('Escape');
  await page.waitForTimeout(500); // the gate asks again
  await gate.last().tap();
  await expectRoute(page, SHOWS);
});

async function openHome(changes: Record<string, Partial<RiverRecord>> = {}): Promise<Page> {
  const page = await openApp({ platform: 'android' });
  await page.getByText('Bramble Lane').first().waitFor();
  await page.evaluate((own) => window.testTools.installTestPlugins(own), changes);
  // Later steps call window.appNavigation with ?., which would silently do nothing if it were not
  // there yet.
  await page.waitForFunction(() => window.appNavigation);
  return page;
}

/** Returns a function that taps at the text's present position, even if the text is gone, and then waits. */
async function tapperOf(page: Page, text: string) {
  // The position is measured once. A box at 16, 300 gives taps at 26, 305, slightly inside the
  // text.
  const { x = 0, y = 0 } = (await page.getByText(text).first().boundingBox()) ?? {};
  return async (pause: number) => {
    await page.touchscreen.tap(x + 10, y + 5);
    await page.waitForTimeout(pause);
  };
}

const sendLink = (page: Page, url: string) =>
  page.evaluate((link) => window.posedDevice?.openLink(link), url);

/**
 * Polling succeeds at the first match. To show that a route does not change, a test has to wait
 * before it calls this.
 */
const expectRoute = (page: Page, route: string) =>
  expect
    .poll(() => page.evaluate(() => window.appNavigation?.get().currentRoute), { timeout: 5000 })
    .toBe(route);
