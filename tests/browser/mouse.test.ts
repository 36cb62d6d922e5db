/*
 * Covers what a mouse and a keyboard do where touch is missing: dragging a scroll bar, selecting
 * text and moving the focus with Tab. The first test starts a browser of its own, because the
 * shared one hides scroll bars. The other two use the shared browser with a television, which
 * openApp opens without touch.
 */
import { chromium, type Locator } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { findBrowser } from '../../scripts/install.mjs';
import { openApp, showScreen } from './page';

test('a mouse scrolls a row by the bar below it, which touch screens do not have', async () => {
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    ignoreDefaultArgs: ['--hide-scrollbars'],
  });
  const open = async (hasTouch: boolean) => {
    const page = await browser.newPage({ viewport: { width: 1024, height: 1400 }, hasTouch });
    await page.goto(`${inject('address')}?platform=ios`);
    const row = page.locator('div:has(> div > [data-testid="moon-boat-1"])').first();
    await row.waitFor();
    // offsetHeight includes a horizontal scroll bar and clientHeight does not: 215 - 200 would
    // give a bar of 15.
    const barHeight = await row.evaluate((list: HTMLElement) => list.offsetHeight - list.clientHeight);
    return { page, row, barHeight };
  };
  expect((await open(true)).barHeight).toBe(0);

  const { page, row, barHeight } = await open(false);
  const { y = 0, height = 0 } = (await row.boundingBox()) ?? {};
  // The middle of the bar, measured up from the row's lower edge: with y 100, height 215 and a bar
  // of 15 it is 307.5.
  const bar = y + height - barHeight / 2;
  await page.mouse.move(100, bar);
  await page.mouse.down();
  await page.mouse.move(400, bar, { steps: 10 });
  await page.mouse.up();
  // The content is wider than the bar, so dragging the bar by 300 pixels scrolls the row by more
  // than 300.
  await expect.poll(() => row.evaluate(({ scrollLeft }) => scrollLeft)).toBeGreaterThan(300);
  await page.mouse.click(100, y + 100);
  await page.getByText('More to watch').waitFor();
  await browser.close();
});

test('dragging a mouse selects no titles, but selects the text in a field', async () => {
  const page = await openApp({ kind: 'television' });
  const selected = () => page.evaluate(() => getSelection()?.toString());
  await page.getByText('Your friends').hover({ position: { x: 2, y: 10 } });
  await page.mouse.down();
  await page.getByText('The Sleepy Star').first().hover();
  await page.mouse.up();
  expect(await selected()).toBe('');

  await showScreen(page, 'Search');
  const field = page.getByTestId('search_text_area');
  await field.fill('moon');
  // A double click selects the word. In Chromium the selection's text includes what is selected in
  // the focused field.
  await field.dblclick();
  expect(await selected()).toBe('moon');
});

test('the Tab key does not reach the screen behind the open menu, until the menu closes', async () => {
  const page = await openApp({ kind: 'television' });
  const film = page.getByTestId('moon-boat-1').first();
  await film.waitFor();
  const hasFocus = (element: Locator) => element.evaluate((node) => node.contains(document.activeElement));

  await page.getByTestId('nav_bar_left_icon').press('Enter');
  await expect.poll(() => film.evaluate((node) => node.closest('[inert]') !== null)).toBe(true);
  // The focus starts on a button of the nav bar, so as many presses as the bar has buttons are
  // enough to leave it. With three buttons and the focus on the first, the third press goes beyond
  // the bar.
  const barButtons = await page.getByTestId('nav_bar').locator('[tabindex="0"]').count();
  for (let press = 0; press < barButtons; press++) await page.keyboard.press('Tab');
  expect(await hasFocus(page.getByTestId('side_menu'))).toBe(true);

  await page.keyboard.press('Escape');
  // An inert element refuses focus, so the poll focuses the film again and again until the closed
  // menu lets it.
  await expect.poll(() => film.focus().then(() => hasFocus(film))).toBe(true);
});
