import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp } from './page';

const LAYOUT = '**/layouts/layout.json';
const firstRow = (page: Page) => page.getByText('New today');

const reported = (page: Page, name: string) =>
  page.evaluate(
    (wanted) => window.posedDevice?.reports.filter((report) => report.name === wanted).length,
    name,
  );
const counters = (page: Page) =>
  page.evaluate(() =>
    ['total_session_number', 'total_sessions_for_current_version'].map((key) =>
      Number(localStorage.getItem(`lumeno/${key}`)),
    ),
  );

test('the app reports its launch once, counts its sessions and keeps the images it has', async () => {
  const page = await openApp();
  await firstRow(page).waitFor();
  expect(await reported(page, 'launch_app')).toBe(1);
  expect(await reported(page, 'lumenoReady')).toBe(1);
  expect(await counters(page)).toEqual([1, 1]);

  const logo = page.getByTestId('nav_bar_logo').locator('img');
  await logo.waitFor({ state: 'attached' });
  expect(await logo.getAttribute('src')).toContain('/offline-assets/');

  const downloads: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/pictures/icons/')) downloads.push(request.url());
  });
  await page.reload();
  await firstRow(page).waitFor();
  expect(await counters(page)).toEqual([2, 2]);
  expect(downloads).toEqual([]);
});

test('the published configuration takes the place of the built-in one, all or nothing', async () => {
  const page = await openApp();
  await firstRow(page).waitFor();

  await page.route(LAYOUT, async (route) => {
    const response = await route.fetch();
    await route.fulfill({
      response,
      body: (await response.text()).replaceAll('"Age groups"', '"For every age"'),
    });
  });
  await page.reload();
  await firstRow(page).waitFor();
  await page.getByTestId('nav_bar_left_icon').click();
  await page.getByText('For every age').waitFor();

  await page.route('**/styles/styles.json', (route) => route.fulfill({ status: 404 }));
  await page.reload();
  await firstRow(page).waitFor();
  await page.getByTestId('nav_bar_left_icon').click();
  await page.getByText('Age groups').waitFor();
});

test('without a network the app opens on its offline home', async () => {
  const page = await openApp();
  await firstRow(page).waitFor();
  await page.route(/:\d+\/(vetto|jw|feeds|services)\//, (route) => route.abort());
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await page.reload();
  await page.getByTestId('nav_bar_title').getByText('Downloads').waitFor();
});
