/*
 * Drives the app in a browser through its drawer, bottom sheets, tabs and links, and judges it by
 * what a user would see. A test opens a page, acts with taps, drags or links, then waits for an
 * element, a box or a title to reach the expected state. Links go in through window.posedDevice,
 * and the reports collected there show what the app told its host. Fixed pauses stand where a test
 * needs an animation to be over, or still running.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { mixedTabsLayout } from '../../demo/published/mixedTabsLayout';
import { screenId } from '../../src/config/ids';
import { openApp, openDrawer, openScreen, swipe } from './page';

test('the drawer lies below the nav bar and closes when a screen is chosen; Back closes the drawer and keeps the screen', async () => {
  const page = await openHome();
  const drawer = page.getByTestId('side_menu_backdrop');

  await openDrawer(page);
  const bar = await page.getByTestId('nav_bar').boundingBox();
  // A missing nav bar makes the expected y null, which no measured box matches, so the check fails
  // instead of passing by accident.
  expect(await page.getByTestId('side_menu').boundingBox()).toMatchObject({ y: bar && bar.y + bar.height });
  await page.getByLabel('Shows').tap();
  await drawer.waitFor({ state: 'detached' });
  await expectTitle(page, 'Shows');

  await page.getByTestId('nav_bar_left_icon').tap();
  await drawer.waitFor();
  await page.waitForTimeout(600); // the drawer has stopped moving
  await page.keyboard.press('Escape');
  await drawer.waitFor({ state: 'detached' });
  await expectTitle(page, 'Shows');
});

test('a bottom sheet returns after a short drag and closes on a tap outside; a sheet opened while another closes stays', async () => {
  const page = await openHome();
  await page.evaluate(() => window.testTools.installTestPlugins());
  // openHome waits only for visible content, so the test itself waits for the navigation before it
  // opens a sheet.
  await page.waitForFunction(() => window.appNavigation);
  const openSheet = (title: string) => page.evaluate((text) => window.testTools.openTestSheet(text), title);
  await openSheet('Tonight');

  // Rounding lets the position after the drag be compared for equality with the position at rest.
  const top = async () => Math.round((await page.getByTestId('bottom_sheet_handle').boundingBox())?.y ?? 0);
  await expect.poll(top).toBeLessThan(600);
  await page.waitForTimeout(400);
  const atRest = await top();

  // The drag is measured from the resting place: with the handle at 500 the mouse goes from 530 to
  // 570, and the sheet must by then be below 520.
  await page.mouse.move(195, atRest + 30);
  await page.mouse.down();
  await page.mouse.move(195, atRest + 70, { steps: 8 });
  expect(await top()).toBeGreaterThan(atRest + 20);
  await page.waitForTimeout(200); // without this pause the drag would count as a flick
  // After the pause the mouse moves one more pixel, so the finger is slow at release and only the
  // short distance counts.
  await page.mouse.move(195, atRest + 71);
  await page.mouse.up();
  await expect.poll(top).toBe(atRest);

  await page.touchscreen.tap(195, 200);
  await page.waitForTimeout(150); // the first sheet is still fading out
  await openSheet('Tomorrow');
  // The pause outlasts the closing of the first sheet. Without it the next line would pass while
  // "Tomorrow" was merely still visible, even if that closing then took it away.
  await page.waitForTimeout(1000);
  await page.getByText('Tomorrow').waitFor();
  await page.touchscreen.tap(195, 200);
  await page.getByText('Tomorrow').waitFor({ state: 'detached' });
});

test("a phone's sheet without a limit is as high as the screen at most; a swipe down scrolls its content back and then closes it", async () => {
  const page = await openScreen('Explore', { publisher: 'other' });
  await page.evaluate(() => window.testTools.openTestSheet('Tonight', 1500));
  const edge = async (text: string) => Math.round((await page.getByText(text).boundingBox())?.y ?? 0);
  await expect.poll(() => edge('Tonight')).toBeLessThan(100);
  expect(await edge('Tonight')).toBeGreaterThan(0);
  await page.waitForTimeout(400); // the sheet has stopped moving

  // Each swipe moves the finger 700 pixels up. "Done" counts as scrolled into view once its top is
  // above 844, and as out of view again below that.
  await swipe(page, [195, 800], [195, 100]);
  await swipe(page, [195, 800], [195, 100]);
  await expect.poll(() => edge('Done')).toBeLessThan(844);
  await swipe(page, [195, 100], [195, 400]);
  await expect.poll(() => edge('Done')).toBeGreaterThan(844);
  const sheet = page.getByTestId('bottom_sheet');
  // The 300 pixels down were spent on scrolling the content, so the sheet must still be there.
  expect(await sheet.count()).toBe(1);

  // The poll repeats the swipe itself, because a swipe that begins with the content scrolled may
  // only bring it back to its start. A later one then closes the sheet.
  await expect
    .poll(async () => {
      await swipe(page, [195, 100], [195, 800]);
      return sheet.count();
    })
    .toBe(0);
});

test('a link switches to the layout with bottom tabs, where one tab opens a modal and one tab leaves the app', async () => {
  const page = await openHome();
  await sendLink(page, `x://present?rivers_configuration_id=${mixedTabsLayout.id}`);
  const tab = (name: string) => page.getByRole('tab', { name });

  await tab('Shows').tap();
  await expectTitle(page, 'Shows');
  await tab('Tips').tap();
  await page.getByTestId('modal_close').tap();
  // The modal must be gone before the next tap, or it could still cover the tabs.
  await page.getByTestId('modal_close').waitFor({ state: 'detached' });
  await tab('Colouring').tap();
  expect(await reports(page, 'event')).toContain('openURL');
  // "Tips" and "Colouring" were tapped after "Shows", but neither may become the selected tab.
  expect(await tab('Shows').getAttribute('aria-selected')).toBe('true');
});

test('links open entries at launch and while the app runs, and an unknown link changes nothing', async () => {
  const launch = { link: 'x://open?type=series&id=moon-boat' };
  const page = await openApp({ platform: 'android', query: launch });
  await page.getByText('Pip the mouse sails out every night.').waitFor();

  // The address is encoded twice: "/" becomes %2F and then %252F. Decoding the link's query once
  // therefore still leaves an encoded address.
  const feed = encodeURIComponent(encodeURIComponent(new URL('/feeds/programmes.json', page.url()).href));
  await sendLink(page, `x://open?feed_locator=${feed}&position=2`);
  await page.getByText('Posy the hedgehog brings the post.').waitFor();

  await sendLink(page, `x://present?screen_id=${screenId('Shows')}`);
  await expectTitle(page, 'Shows');

  await sendLink(page, 'x://nobody');
  const warnings = async () =>
    (await reports(page, 'log')).filter((message) => message.includes('x://nobody'));
  await expect.poll(warnings).toHaveLength(1);
  await expectTitle(page, 'Shows');
  // Counting again after the title check catches a second warning that came later than the first.
  expect(await warnings()).toHaveLength(1);
});

async function openHome(): Promise<Page> {
  const page = await openApp({ platform: 'android' });
  await page.getByText('Bramble Lane').first().waitFor();
  return page;
}

/**
 * Several screens can have a nav bar in the page at once, so this takes the last title in document
 * order. It polls because the title changes some time after the tap or link.
 */
const expectTitle = (page: Page, title: string) =>
  expect.poll(() => page.getByTestId('nav_bar_title').last().textContent()).toBe(title);

/**
 * Does not wait for the app to react, so callers wait for the outcome themselves.
 */
const sendLink = (page: Page, url: string) =>
  page.evaluate((link) => window.posedDevice?.openLink(link), url);

/**
 * Returns the names of the reports of one kind in the order they were made, or an empty list
 * without a posed device. The filter runs in the page, where the test's variables do not exist, so
 * the kind is passed as an argument.
 */
const reports = (page: Page, kind: string) =>
  page.evaluate(
    (wanted) =>
      (window.posedDevice?.reports ?? []).filter((report) => report.kind === wanted).map(({ name }) => name),
    kind,
  );
