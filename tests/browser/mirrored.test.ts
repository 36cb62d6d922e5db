/*
 * Checks the layout in Hebrew and Arabic by measuring where elements lie and how their text is
 * aligned. Each test opens its own page with a language in the query, brings up one part of the
 * app, and reads boxes or computed styles. Positions are in pixels from the left edge of the
 * screen, so a mirrored element has a large x. Where something moves or fades, the test polls
 * until it has settled.
 */
import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, openScreen, showScreen, swipe } from './page';

const SCREEN_WIDTH = 390;
const DRAWER_WIDTH = 270;

test('on a Hebrew phone rows start at the right and scroll to their last cell, and the drawer opens from the right edge', async () => {
  const page = await openApp({ query: { language: 'he' } });
  const cell = (title: string) => page.getByText(title, { exact: true }).first();
  await cell('Bramble Lane').waitFor();
  expect(await leftOf(cell('Moon Boat'))).toBeGreaterThan(await leftOf(cell('Bramble Lane')));

  const y = (await cell('Moon Boat').boundingBox())?.y ?? 0;
  // The finger moves right, from 60 to 360, to bring in cells hidden at the left. Eight swipes
  // cover up to 2400 pixels, and the pause lets each scroll come to rest.
  for (let swipes = 0; swipes < 8; swipes += 1) {
    await swipe(page, [60, y], [360, y]);
    await page.waitForTimeout(300);
  }
  const last = await cell('Sunny Savanna').boundingBox();
  // The same y shows that the cell belongs to the swiped row and that the page did not scroll up
  // or down meanwhile.
  expect(last?.y).toBe(y);
  expect(last?.x).toBeGreaterThan(0);

  const menu = page.getByTestId('nav_bar_left_icon');
  expect(await leftOf(menu)).toBeGreaterThan(SCREEN_WIDTH / 2);
  await menu.tap();
  const item = page.getByLabel('Shows');
  // The open drawer covers x 120 to 390, as 390 - 270 = 120. The tap at x 40 below therefore lands
  // outside it.
  await expect.poll(() => leftOf(item)).toBe(SCREEN_WIDTH - DRAWER_WIDTH);
  await page.touchscreen.tap(40, 600);
  await page.getByTestId('side_menu_backdrop').waitFor({ state: 'detached' });
  // The items stay in the page after closing. Their left edge is then at 390, just beyond the
  // right edge of the screen.
  expect(await leftOf(item)).toBe(SCREEN_WIDTH);
});

test("on an Arabic phone a web page's menu opens in its upper left corner", async () => {
  const page = await openApp({ query: { language: 'ar' } });
  await showScreen(page, 'Web page');
  await page.getByTestId('menu-button').tap();
  const rows = page.getByTestId('dismiss-touchable').locator('> div');
  // Full opacity means that the panel has finished appearing, so the single measurement after it
  // is reliable.
  await expect.poll(() => rows.evaluate((panel) => getComputedStyle(panel).opacity)).toBe('1');
  // The panel spans x 14 to 214. It stays at the left although the language runs from right to
  // left.
  expect(await rows.boundingBox()).toMatchObject({ x: 14, width: 200 });
});

test('on an Arabic phone the English title of a bottom sheet starts at the right, away from the cross', async () => {
  const page = await openApp({ query: { language: 'ar', link: 'x://open?type=series&id=moon-boat' } });
  await page
    .getByTestId(/^open-modal-bottom-sheet/)
    .first()
    .tap();
  const title = page.getByRole('dialog').getByText('The Sleepy Star');
  await title.waitFor();
  // A computed text-align of "start" is reported as "start", so this passes only if the alignment
  // is really "right".
  expect(await title.evaluate((text) => getComputedStyle(text).textAlign)).toBe('right');
});

test('on an Arabic phone a tapped tab moves to the middle of the tab bar', async () => {
  const page = await openScreen('Tabs', { query: { language: 'ar' } });
  const tab = page.getByRole('button', { name: 'Making', exact: true });
  await tab.tap();
  // The middle is 390 / 2 = 195. With 0 digits, toBeCloseTo accepts a difference of less than half
  // a pixel.
  await expect.poll(() => middleOf(tab)).toBeCloseTo(SCREEN_WIDTH / 2, 0);
});

test("on an Arabic phone the nav bar's English title and the search's English hint start at the right", async () => {
  const page = await openScreen('Shows', { query: { language: 'ar' } });
  const alignment = (id: string) =>
    page.getByTestId(id).evaluate((element) => getComputedStyle(element).textAlign);
  expect(await alignment('nav_bar_title')).toBe('right');
  await showScreen(page, 'Search');
  expect(await alignment('search_text_area')).toBe('right');
});

test("on an Arabic phone the player's English headings start at the right, like the rows below them", async () => {
  const page = await openScreen('Streams', { query: { language: 'ar' } });
  await page.getByText('Two Languages', { exact: true }).first().tap();
  await page.getByTestId('player-subtitle_on').tap();
  const heading = page.getByText('Audio', { exact: true });
  expect(await heading.evaluate((text) => getComputedStyle(text).textAlign)).toBe('right');
});

/**
 * A tab at x 150 with a width of 90 has its middle at 195. Without a box the result is NaN, which
 * fails the comparison, so the poll tries again.
 */
const middleOf = async (element: Locator) => {
  const { x, width } = (await element.boundingBox()) ?? { x: Number.NaN, width: 0 };
  return x + width / 2;
};
/**
 * NaN stands for a missing box because it fails the comparisons made here, whereas 0 would look
 * like a real edge.
 */
const leftOf = async (element: Locator) => (await element.boundingBox())?.x ?? Number.NaN;
