/*
 * Measures the drawn cells of the "Cell settings" screen to check their layout, and taps a heart
 * to check that cells of one entry stay in step. Cells are found by their position among all
 * pictures or titles on the page, so adding or moving a row there shifts the indices used here.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, openDrawer } from './page';

const TITLE = 'The Sleepy Star';

test('each cell style puts the title and the picture where it is configured to', async () => {
  const page = await openCellSettings();

  // Indices among the pictures only. Titles are counted separately: the picture at 5 belongs to
  // the title at 6.
  const [above, behind, beside, formerKeys] = [1, 3, 5, 7];
  const pictures = page.locator('img[src*="moon-boat-1"]');
  // Once the picture with the highest index exists, those before it exist too.
  await pictures.nth(formerKeys).waitFor({ state: 'attached' });
  const titles = page.getByText(TITLE);

  const aboveBox = await boxOf(pictures.nth(above));
  // Vertical positions grow downwards, so this places the title under the picture.
  expect((await boxOf(titles.nth(1))).top).toBeGreaterThanOrEqual(aboveBox.bottom);

  const behindBox = await boxOf(pictures.nth(behind));
  const over = await boxOf(titles.nth(3));
  expect(over.top).toBeGreaterThan(behindBox.top);
  expect(over.bottom).toBeLessThan(behindBox.bottom);

  const besideBox = await boxOf(pictures.nth(beside));
  expect(besideBox.right - besideBox.left).toBe(142);
  // The gap is exact: a picture from 20 to 162 needs its title to start at 178.
  expect((await boxOf(titles.nth(6))).left).toBe(besideBox.right + 16);

  const former = await titles.last().evaluate((text) => {
    const { fontFamily, fontSize } = getComputedStyle(text);
    return { fontFamily, fontSize };
  });
  expect(former).toEqual({ fontFamily: 'Comfortaa-Bold', fontSize: '20px' });
});

test('a tap on a heart changes the hearts in all cells of the same entry', async () => {
  const page = await openCellSettings();
  const buttons = (title: string) => page.getByTestId(`local_storage_favourites_action_${title}`);
  // Waits for a third cell of the entry, so that the comparison covers several cells.
  await buttons(TITLE).nth(2).waitFor();

  /** The heart icons that the entry's cells show, without repetitions. */
  const heartsOf = async (title: string) => {
    const icons = await buttons(title)
      .locator('img')
      .evaluateAll((images) => images.map((image) => image.getAttribute('src')));
    // A single remaining icon means that all cells of the entry agree.
    return [...new Set(icons)];
  };
  const empty = await heartsOf(TITLE);
  expect(empty).toHaveLength(1);

  await buttons(TITLE).first().tap();
  // Holds only when no cell shows the empty heart any more; one cell that lags behind keeps the
  // poll running.
  await expect.poll(() => heartsOf(TITLE)).not.toContain(empty[0]);
  expect(await heartsOf(TITLE)).toHaveLength(1);
  expect(await heartsOf('The Wobbly Parcel')).toEqual(empty);
});

async function openCellSettings(): Promise<Page> {
  const page = await openApp();
  await page.setViewportSize({ width: 390, height: 2400 }); // rows render only when visible
  await openDrawer(page);
  await page.getByText('Explore', { exact: true }).tap();
  await page.getByText('Cell settings', { exact: true }).tap();
  await page.getByText('A page that talks').waitFor({ state: 'hidden' }); // the transition has ended
  return page;
}

const boxOf = (element: Locator) =>
  element.evaluate((node) => {
    // Copies the numbers into a plain object, which can be passed from the page to the test.
    const { top, right, bottom, left } = node.getBoundingClientRect();
    return { top, right, bottom, left };
  });
