/*
 * Types into the search field and switches tabs, and checks what is shown, what is requested and
 * what remains after going back. A screen that has been left stays in the page while hidden, so
 * `shown` narrows a text to its first visible match; counting its matches then tells whether the
 * content is gone from view.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, openScreen, pushScreen } from './page';

test.each([
  { platform: 'ios', kind: 'phone' },
  { platform: 'android', kind: 'tablet' },
] as const)('a $kind keeps the search text and its results while a result is open', async (device) => {
  const page = await openScreen('Search', device);
  const field = page.getByTestId('search_text_area');
  const suggestions = shown(page, 'Everything to watch');
  const result = shown(page, 'Lost Moon Carrot');
  await suggestions.waitFor();

  await field.click();
  await page.keyboard.type('moo');
  await result.waitFor();
  expect(await suggestions.count()).toBe(0);

  await shown(page, 'Moon Boat').tap();
  await page.getByText('Episodes').waitFor();
  await page.keyboard.press('Escape');
  await result.waitFor();
  expect(await field.inputValue()).toBe('moo');

  // Three letters brought results, while two bring the suggestions back.
  await field.fill('mo');
  await suggestions.waitFor();
  await field.fill('nothing like it');
  await shown(page, 'Nothing found').waitFor();
  await page.getByTestId('clear-button').tap();
  await suggestions.waitFor();
  expect(await field.inputValue()).toBe('');
});

test("large letters leave room for the search bar's buttons", async () => {
  const page = await openScreen('Search', { publisher: 'other' });
  await page.getByTestId('search_text_area').fill('a long walk to the moon');
  const button = await page.getByTestId('clear-button').boundingBox();
  // The button's right edge must not pass 390: at x 340 a width of 50 just fits. A button without
  // a box gives NaN and fails.
  expect(Number(button?.x) + Number(button?.width)).toBeLessThanOrEqual(390);
});

test('the feed receives the search text unchanged, whatever characters it contains', async () => {
  const page = await openScreen('Search');
  for (const text of ['rock & roll', '50 %', 'שלום', 'cat 🐱']) {
    const search = page.waitForRequest('**/feeds/search.json?*');
    await page.getByTestId('search_text_area').fill(text);
    // The parameter is decoded before it is compared. An unescaped & would end it early, and "rock
    // & roll" would arrive as "rock ".
    expect(new URL((await search).url()).searchParams.get('q')).toBe(text);
  }
});

test('a tab keeps its feed while one of its programmes is open', async () => {
  const page = await openScreen('Tabs');
  await shown(page, 'Moon Boat').waitFor();
  await page.getByText('Adventure', { exact: true }).first().tap();
  await shown(page, 'Rocket Rabbit').waitFor();
  expect(await shown(page, 'Moon Boat').count()).toBe(0);

  const requests: string[] = [];
  // Listens only now that both tabs have loaded, so a genre feed in the list would mean that
  // opening the programme or going back loaded it again.
  page.on('request', (request) => requests.push(new URL(request.url()).pathname));
  await shown(page, 'Rocket Rabbit').tap();
  await page.getByText('Episodes').waitFor();
  await page.keyboard.press('Escape');
  await shown(page, 'Captain Puddle').waitFor();
  expect(requests.filter((path) => path.startsWith('/feeds/genre/'))).toEqual([]);
});

test('tabs below a picture stay visible at the top when the screen scrolls', async () => {
  const page = await openScreen('Tabs below a hero');
  const tab = page.getByTestId('underline');
  await shown(page, 'Moon Boat').waitFor();
  const before = await tab.boundingBox();
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 2000);
  // The tabs first move up with the page and must then stop: still visible, with y between 90 and
  // the former value.
  await expect.poll(async () => (await tab.boundingBox())?.y).toBeLessThan(before?.y ?? 0);
  expect(await tab.isVisible()).toBe(true);
  expect((await tab.boundingBox())?.y).toBeGreaterThan(90);
});

test('the remote control reaches the tabs and their content', async () => {
  const page = await openApp({ platform: 'samsung_tv', kind: 'television' });
  await page.getByText('Bramble Lane').first().waitFor();
  // The feed address is made absolute with the page's own address, as the port of the test server
  // is not fixed.
  const tabs = {
    type: 'lumeno-tabs',
    data: { source: new URL('/feeds/tabs.json', page.url()).href },
    ui_components: [],
  };
  await page.evaluate((screen) => window.testTools.installTestPlugins({ Shows: screen }), tabs);
  await page.waitForFunction(() => window.appNavigation);
  await pushScreen(page, 'Shows');
  await shown(page, 'Moon Boat').waitFor();

  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await press('ArrowRight', 'ArrowRight', 'Enter');
  await shown(page, 'Captain Puddle').waitFor();
  // Down enters the content and Up returns to the tabs; Left and Enter then open the tab before.
  await press('ArrowDown', 'ArrowUp', 'ArrowLeft', 'Enter');
  await shown(page, 'Snow Every Day').waitFor();
});

/** Finds a visible text. Screens that the user can go back to stay in the page, but are hidden. */
const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).locator('visible=true').first();
