/*
 * Presses the browser's Back button in the running app and checks which layer each press closes.
 * The first two tests load another page before the app, so that Back has somewhere to lead once
 * the app has nothing left to close. The last test needs the opposite, a tab whose history starts
 * with the app.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp } from './page';

const SEARCH_PAGE = 'https://search.example/';

test('the browser’s Back button closes a film, then a show, and then leads to the page before the app', async () => {
  const page = await openApp({ prepare: openSearchPage });
  await openShow(page);
  await page.getByText('A Letter for Nobody').first().tap();
  await page.locator('video').waitFor();

  await page.goBack();
  await page.getByTestId('player-close_mini').waitFor();
  await summary(page).waitFor();
  await page.goBack();
  await summary(page).waitFor({ state: 'detached' });
  await page.goBack();
  await page.waitForURL(SEARCH_PAGE);
});

test('after a reload, the Back button also leads from the home screen to the page before the app', async () => {
  const page = await openApp({ prepare: openSearchPage });
  await openShow(page);
  await page.reload();
  await page.getByText('Bramble Lane').first().waitFor();
  await page.goBack();
  await page.waitForURL(SEARCH_PAGE);
});

test('without an earlier page, Back on the home screen changes nothing, and the next Back works', async () => {
  const opener = await openApp();
  // The wait starts before the tab is opened; otherwise its event could pass unnoticed.
  const opening = opener.context().waitForEvent('page');
  // A tab opened with `noopener` has a history of its own, which is why its length is 1 below.
  await opener.evaluate(() => void open(location.href, '_blank', 'noopener'));
  const page = await opening;
  await page.getByText('Your friends').waitFor();
  expect(await page.evaluate(() => history.length)).toBe(1);

  for (let touch = 0; touch < 9; touch++) await page.getByText('Your friends').tap();
  await page.goBack();
  await openShow(page);
  await page.goBack();
  await summary(page).waitFor({ state: 'detached' });
  // Nine taps, a Back and an opened show must not pile up entries, so fewer than five may remain.
  expect(await page.evaluate(() => history.length)).toBeLessThan(5);
});

async function openSearchPage(page: Page) {
  await page.route(SEARCH_PAGE, (route) => route.fulfill({ contentType: 'text/html', body: 'Search' }));
  await page.goto(SEARCH_PAGE);
}

const summary = (page: Page) => page.getByText('Posy the hedgehog brings the post.');

async function openShow(page: Page) {
  await page.getByText('Bramble Lane').first().tap();
  await summary(page).waitFor();
}
