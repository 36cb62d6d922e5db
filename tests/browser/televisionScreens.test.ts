/*
 * Walks through the app's television screens (grids, groups, the column that picks a screen, a
 * show's page and the search) and checks focus and layout. The tests with several screens to reach
 * start with `openFromMenu`, which waits for the home screen, finds the menu item and opens it.
 * The `press` it returns joins a run of keys to the text that must then have the focus, and with
 * no keys it just waits. Positions are compared through `topOf`, with polling while the content
 * moves.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Pose } from '../../demo/frame/poses';
import { openApp } from './page';

const KEYS = { u: 'ArrowUp', d: 'ArrowDown', l: 'ArrowLeft', r: 'ArrowRight', e: 'Enter' } as const;

/**
 * Opens a screen from the menu. The returned function `press` presses keys, such as "rre" for right, right
 * and Enter, and waits until an element with the given text has the focus.
 */
async function openFromMenu(
  name: string,
  query?: Record<string, string>,
  platform: Pose['platform'] = 'android_tv',
) {
  const page = await openApp({ platform, kind: 'television', query });
  const press = async (keys: string, focused: string) => {
    for (const key of keys) await page.keyboard.press(KEYS[key as keyof typeof KEYS]);
    // An empty text is contained in every string, so passing '' skips the check of the focus.
    await expect.poll(() => focusedText(page)).toContain(focused);
  };
  await expect.poll(() => focusedText(page)).toContain('Muddy Boots');
  // With a query the app runs in another language here, so the label of the first menu item is not
  // checked.
  await press('u', query ? '' : 'Home');
  const label = { name, exact: true };
  // Accepts either role for the menu item, because the role is not the same in every menu.
  const item = page.getByRole('menuitem', label).or(page.getByRole('button', label));
  for (let step = 0; (await item.getAttribute('aria-selected')) !== 'true'; step += 1) {
    // Ends the search after ten moves, so a missing name gives a clear error and not an endless
    // loop.
    if (step > 9) throw new Error(`the menu has no ${name}`);
    // The one query in use selects Arabic, where the menu runs from right to left and the next
    // item is at the left.
    await page.keyboard.press(query ? 'ArrowLeft' : 'ArrowRight');
  }
  await page.keyboard.press('Enter');
  return { page, press };
}

/**
 * Joins the texts of the visible selected elements, since there can be more than one, and gives an
 * empty string when there is none.
 */
const focusedText = async (page: Page) =>
  (await page.locator('[aria-selected=true]:visible').allTextContents()).join(' | ');

/**
 * NaN is close to no number, so a poll goes on while the text has no box.
 */
const topOf = async (page: Page, text: string) =>
  (await page.getByText(text, { exact: true }).last().boundingBox())?.y ?? Number.NaN;

test('the focus moves through a grid to its short last row, and back to the menu', async () => {
  const { page, press } = await openFromMenu('Shows');
  await press('', 'Moon Boat');
  const firstRow = await topOf(page, 'Moon Boat');
  await press('rrrdd', 'Sunny Savanna');
  // The last row must have moved up to the height at which the first row stood.
  await expect.poll(() => topOf(page, 'Sunny Savanna')).toBeCloseTo(firstRow, 0);
  // Two Ups undo the two Downs, and the third leaves the grid for the menu.
  await press('uuu', 'Shows');
});

test('a grid loads the next page of its feed before the focus reaches the last row', async () => {
  const { page, press } = await openFromMenu('New');
  await press('', 'The Sleepy Star');
  // Each key is held for 40 milliseconds, so the 40 presses come fast and the grid has little time
  // to load further pages.
  for (let row = 0; row < 40; row += 1) await page.keyboard.press('ArrowDown', { delay: 40 });
  await expect.poll(async () => (await page.request.get('/feeds/latest.json?page=5')).ok()).toBe(true);
  const { entry } = await (await page.request.get('/feeds/latest.json?page=5')).json();
  // The focus can only stand on the last but one entry of page 5 if the pages before it were
  // loaded in time.
  await press('', entry.at(-2).title);
});

test("the focused group's header moves to the top, and the group above fades out", async () => {
  const { page, press } = await openFromMenu('Age groups');
  await press('', 'Under the Wave');
  const headerPlace = await topOf(page, 'Two and three');
  await press('d', 'Bramble Lane');
  await expect.poll(() => topOf(page, 'Four and five')).toBeCloseTo(headerPlace, 0);
  const opacity = () =>
    page.getByText('Two and three').evaluate((text) => {
      // Collects the opacity of the text and its ancestors and takes the lowest, because a faded
      // parent hides a text whose own opacity is still 1: values of 1, 0 and 1 give 0.
      const shown = [];
      for (let at: Element | null = text; at; at = at.parentElement)
        shown.push(+getComputedStyle(at).opacity);
      return Math.min(...shown);
    });
  await expect.poll(opacity).toBe(0);
  await press('u', 'Under the Wave');
  await expect.poll(opacity).toBe(1);
});

test.each([
  ['left to right', 'Worlds', undefined, 'r', 'l'],
  ['right to left', 'العوالم', { language: 'ar-EG' }, 'l', 'r'],
] as const)(
  'a column beside the content chooses between screens (%s)',
  async (_, name, query, into, back) => {
    const { page, press } = await openFromMenu(name, query);
    await press('', 'Bedtime');
    await press('dd', 'Adventure');
    // Moving the focus to another entry does not change the content yet; that takes Enter.
    expect(await page.getByText('Moon Boat').isVisible()).toBe(true);
    await press('e', 'Adventure');
    await page.getByText('Captain Puddle').waitFor();
    // Down is pressed before the move into the content, and still the way back leads to Adventure,
    // the chosen entry.
    await press(`d${into}`, 'Captain Puddle');
    await press(back, 'Adventure');
  },
);

test("a show's button adds the show to the favourites, and changes its label", async () => {
  const { page, press } = await openFromMenu('Shows');
  await press('', 'Moon Boat');
  await page.keyboard.press('Enter');
  await page.getByText('Add to Favorites').waitFor();
  // The first Enter opened the show, and this one presses its button, which has the focus without
  // an arrow key.
  await page.keyboard.press('Enter');
  await page.getByText('Remove from favorites').waitFor();
});

test.each(['tvos', 'lg_tv'] as const)(
  'a search finds a film, and its results are still there after the film was watched (%s)',
  async (platform) => {
    const { page, press } = await openFromMenu('Search', undefined, platform);
    await press('', 'Looking for something?');
    const bar = page.getByTestId('search-bar');
    // The bar keeps equal margins on a screen 1920 wide: 90 + 1740 + 90.
    expect(await bar.boundingBox()).toMatchObject({
      x: expect.closeTo(90),
      y: expect.closeTo(70),
      width: expect.closeTo(1740),
    });
    await press('e', 'Looking for something?');
    await page.keyboard.type('moons');
    await page.keyboard.press('Backspace');
    await press('', 'moon');
    await page.getByText('Lost Moon Carrot').waitFor();

    await press('d', 'Moon Boat');
    await press('re', '');
    await page.locator('video').waitFor();
    await page.keyboard.press('Escape');
    await press('', 'Lost Moon Carrot');
    await press('u', 'moon');
    await press('e', 'moon');
    // The first Back ends the typing and leaves the focus on the bar with its text; the second one
    // leaves the search for the home screen.
    await page.keyboard.press('Escape');
    await press('', 'moon');
    await page.keyboard.press('Escape');
    await press('', 'Muddy Boots');
  },
);

test('the screen picker still shows the picked genre after one of its programmes was open', async () => {
  const { page, press } = await openFromMenu('Worlds');
  await press('d', 'Bedtime');
  await press('de', 'Friends');
  await page.getByText('Bramble Lane').waitFor();
  await press('r', 'Bramble Lane');
  await page.keyboard.press('Enter');
  await page.getByText('Episodes').waitFor();
  await page.keyboard.press('Escape');
  // The show's page must be gone before the focus is read, so that its own elements do not count.
  await page.getByText('Episodes').waitFor({ state: 'detached' });
  // `toBe` asks for exactly one selected element, the cell that was opened. It belongs to the
  // picked genre, so that genre's content is still on the screen.
  await expect.poll(() => focusedText(page)).toBe('Bramble Lane');
});
