/*
 * Scrolls and swipes through a screen of 25 rows, and checks when rows are loaded, dropped,
 * restored and reloaded; a last test follows an entry's id into the next feed address. Rows far
 * out of sight are absent from the page, so the tests count headings to learn what is loaded and
 * poll while they scroll.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, openScreen, swipe } from './page';

const LONG = 'Twenty-five rows';
const ROWS = Array.from({ length: 25 }, (_, index) => index + 1);
const FAILING_ROW = 3;

test.each([
  { platform: 'ios', kind: 'phone' },
  { platform: 'android', kind: 'tablet' },
] as const)('a $kind loads a long screen row by row and leaves out a failing row', async (device) => {
  const page = await openScreen(LONG, device);
  await heading(page, 4).waitFor();
  expect(await heading(page, 25).count()).toBe(0);

  const shown = new Set<string>();
  await page.mouse.move(200, 400);
  const scroll = async () => {
    await page.mouse.wheel(0, 400);
    // Titles leave the page again as the screen scrolls, so they are collected over all polls.
    for (const title of await page.getByText(/^Row \d+$/).allTextContents()) shown.add(title);
    return [...shown];
  };
  // waits for each row separately, because the time for all rows depends on the machine
  for (const row of ROWS) if (row !== FAILING_ROW) await expect.poll(scroll).toContain(`Row ${row}`);
  // A set keeps the order of insertion, so this also checks that the rows appeared from top to
  // bottom, with row 3 left out.
  expect([...shown]).toEqual(ROWS.filter((row) => row !== FAILING_ROW).map((row) => `Row ${row}`));
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
  expect(await heading(page, 1).count()).toBe(0);
});

test('a row keeps its scroll position while it is out of sight', async () => {
  const page = await openScreen(LONG);
  await heading(page, 4).waitFor();
  const first = page.getByText('The Sleepy Star').first();
  const y = (await first.boundingBox())?.y ?? 0;
  await swipe(page, [350, y], [50, y]);
  let left = await first.boundingBox();
  const hasComeToRest = async () => {
    const former = left;
    left = await first.boundingBox();
    // The row rests when two looks in succession find the same x, left of the edge. Without a box,
    // x becomes NaN, which is not below 0, and the polling goes on.
    return Number(left?.x) < 0 && left?.x === former?.x;
  };
  await expect.poll(hasComeToRest, { interval: 200 }).toBe(true);

  await page.mouse.move(200, 400);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 400);
      return heading(page, 1).count();
    })
    .toBe(0);
  await page.mouse.wheel(0, -10_000);
  await heading(page, 1).waitFor();
  await expect.poll(() => first.boundingBox()).toEqual(left);
});

test('pulling the screen down reloads a row once, and then the screen moves back', async () => {
  const page = await openScreen(LONG);
  await heading(page, 4).waitFor();
  const atRest = await heading(page, 1).boundingBox();
  const requests: string[] = [];
  // Listens only after the first load, whose requests would otherwise be counted as reloads.
  page.on('request', (request) => requests.push(new URL(request.url()).pathname));

  await swipe(page, [200, 200], [200, 500]);
  await expect.poll(() => requests).toContain('/feeds/row/1.json');
  await expect.poll(() => heading(page, 1).boundingBox()).toEqual(atRest);
  expect(requests.filter((path) => path === '/feeds/row/1.json')).toHaveLength(1);
});

test('the id of the tapped entry is filled into the feed addresses of the screen that opens', async () => {
  const page = await openApp({ platform: 'android' });
  // The wait starts before the tap, or a quick request could be missed.
  const episodes = page.waitForRequest('**/feeds/series/bramble-lane.json');
  await page.getByText('Bramble Lane').first().tap();
  await episodes;
  await page.getByText('Episodes').waitFor();
});

const heading = (page: Page, row: number) => page.getByText(`Row ${row}`, { exact: true });
