/*
 * Checks how rows and grids of cells react to swiping, turning the device and scrolling to the
 * end. The tests measure drawn boxes or count requests, and poll because the app settles only some
 * time after the gesture.
 */
import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, openScreen, swipe } from './page';

test('a swiped row stops at the edge of a cell', async () => {
  const page = await openScreen('Components');
  await page.getByText('Pip the mouse sails out every night.').waitFor();
  const cell = page.getByTestId('moon-boat').first();
  const first = await boxOf(cell);
  // The distance between the left edges of two neighbours, so it includes the gap between cells.
  const step = (await boxOf(page.getByTestId('bramble-lane').first())).x - first.x;

  const middle = first.y + first.height / 2;
  await swipe(page, [350, middle], [350 - first.width * 0.8, middle]);
  // a quick swipe may move the row by more than one cell
  const passed = async () => (first.x - (await boxOf(cell)).x) / step;
  await expect.poll(async () => Math.round(await passed())).toBeGreaterThan(0);
  // The distance from the nearest whole number of cells: 2.98 cells give -0.02, which is still too
  // far, as the poll accepts less than 0.005.
  const fromRest = async () => (await passed()) - Math.round(await passed());
  await expect.poll(fromRest).toBeCloseTo(0, 2);
});

test('the cells of a grid grow to fill the width when the tablet is turned', async () => {
  const page = await openScreen('Group of fifty', { kind: 'tablet' });
  const cell = page.locator('[data-testid]', { hasText: 'First Flakes' }).first();
  await cell.waitFor();
  const upright = await boxOf(cell);

  await page.setViewportSize({ width: 1180, height: 820 });
  await expect.poll(async () => (await boxOf(cell)).width).toBeGreaterThan(upright.width * 1.4);
});

test('a row requests a failing page of its feed once each time its end is reached', async () => {
  const page = await openApp({ platform: 'android' });
  const asked: string[] = [];
  // Only the second page fails; the first one still fills the row.
  await page.route(/latest.*page=2/, (route) => {
    asked.push(route.request().url());
    return route.fulfill({ status: 500 });
  });
  const row = await page
    .getByText('The Sleepy Star')
    .first()
    .evaluateHandle((title) => {
      let view = title as HTMLElement;
      // Climbs from the title to the nearest ancestor that scrolls sideways, which is the row
      // itself.
      while (view.parentElement && getComputedStyle(view).overflowX !== 'auto') view = view.parentElement;
      view.style.scrollSnapType = 'none'; // the row must stay where the test scrolls to
      return view;
    });
  const scrollTo = (offset: number) =>
    row.evaluate((view, left) => {
      view.scrollLeft = left;
    }, offset);
  const drawsStart = () => row.evaluate(({ textContent }) => textContent?.includes('The Sleepy Star'));
  // The largest offset that the row can scroll to.
  const end = await row.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth);

  await scrollTo(end);
  await expect.poll(() => asked.length).toBe(1);
  // The first cell is no longer drawn, so the row has really rendered its end.
  await expect.poll(drawsStart).toBe(false);
  // Small movements near the end must not repeat the failed request. The pauses give the row time
  // to react to each one.
  for (const offset of [end - 20, end - 10, end]) {
    await scrollTo(offset);
    await page.waitForTimeout(50);
  }
  expect(asked).toHaveLength(1);
  // Going back to the start and returning counts as reaching the end anew, so a second request is
  // due.
  await scrollTo(0);
  await expect.poll(drawsStart).toBe(true);
  await scrollTo(end);
  await expect.poll(() => asked.length).toBe(2);
});

async function boxOf(locator: Locator) {
  const box = await locator.boundingBox();
  if (!box) throw new Error('It is not drawn');
  return box;
}
