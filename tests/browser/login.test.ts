/*
 * Checks logging in, renewing an expired login and logging out, on phones and televisions. The
 * login form runs in an iframe and reports to the app by postMessage, so the tests act inside the
 * frame through loginPage and logIn and look for the result in the app around it. Expired logins
 * are placed in storage before the app opens, with a query in the refresh address that makes the
 * service refuse, stay empty or answer late. storedToken then shows whether the login was kept,
 * which the screen alone does not tell.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { openApp, openScreen, pageElsewhere, pushScreen, showScreen } from './page';

const SONG = 'The Rain Song';

/** An expired login in unencrypted storage, where earlier versions of the app kept it. */
const expired = (refreshQuery = '') => ({
  'lumeno-login-flow/data': { access_token: 'old', refresh_token: 'again' },
  'lumeno-login-flow/token': 'old',
  'lumeno-login-flow/refresh_date_unix_timestamp': 1,
  'lumeno-login-flow/refresh_url': `${inject('address')}services/login-refresh${refreshQuery}`,
});

const loginPage = (page: Page) => page.frameLocator('iframe');

async function logIn(page: Page): Promise<void> {
  await loginPage(page).getByPlaceholder('Your name').fill('Ann');
  await loginPage(page).getByRole('button').tap();
}

async function openMembersOnly(page: Page): Promise<void> {
  await page.getByText('Members only').scrollIntoViewIfNeeded();
  await page.getByText('Members only').tap();
}

test('a screen for members opens after a login, and after a restart without another login', async () => {
  const page = await openScreen('Explore');
  await openMembersOnly(page);
  await loginPage(page).getByPlaceholder('Your name').waitFor();

  // Both texts are valid JSON but hold no login. Each must lead to an error that can be dismissed,
  // after which the form is still usable.
  for (const message of ['{}', 'null']) {
    await loginPage(page)
      .locator('body')
      .evaluate((_, text) => parent.postMessage(text, '*'), message);
    await page.getByText('Something went wrong').waitFor();
    await page.getByRole('button', { name: 'OK' }).tap();
  }
  expect(await page.getByText(SONG).count()).toBe(0);

  await logIn(page);
  await page.getByText(SONG).waitFor();
  // The name must not be readable in the browser's plain storage, although the login has to last
  // beyond the reload below.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Ann');

  await page.reload();
  await showScreen(page, 'Explore');
  await openMembersOnly(page);
  await page.getByText(SONG).waitFor();
});

test.each(['form', 'redirect'])('a login that goes on at another server by a %s stays there', async (way) => {
  const page = await openScreen('Explore');
  const { href } = pageElsewhere(page);
  let requests = 0;
  await page.route('**/pages/login.html', (route) => {
    requests += 1;
    // after a form has led elsewhere, the app's own server may fail
    if (way === 'form' && requests > 1) return route.abort();
    return way === 'form'
      ? route.fulfill({
          contentType: 'text/html',
          body: `<form method="post" action="${href}"><button>Go on</button>`,
        })
      : route.fulfill({ status: 302, headers: { location: href } });
  });
  await openMembersOnly(page);
  if (way === 'form') await loginPage(page).getByText('Go on').tap();
  await loginPage(page).getByText('Play corner').first().waitFor();
  // The count is taken once the other server's page is visible. Any further request for the login
  // page would mean that the app took the move elsewhere for a failure and loaded its own page
  // again.
  const before = requests;
  await page.waitForTimeout(4000); // a failed page would load again
  expect(requests).toBe(before);
  expect(await loginPage(page).getByText('Play corner').first().isVisible()).toBe(true);
});

test('an expired login is renewed with a single request', async () => {
  const page = await openScreen('Explore', { stored: expired() });
  const renewals: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('login-refresh')) renewals.push(request.postData() ?? '');
  });
  await openMembersOnly(page);
  await page.getByText(SONG).waitFor();
  // Comparing the whole list checks the number of requests as well as the body: two parts of the
  // app renewing at the same time would give two entries.
  expect(renewals).toEqual(['{"refresh_token":"again"}']);
});

test('an expired login is deleted if the service refuses to renew it, but kept if the response is empty', async () => {
  const refused = await openScreen('Explore', { stored: expired('?status=401') });
  await openMembersOnly(refused);
  await loginPage(refused).getByPlaceholder('Your name').waitFor();
  // Both halves of this test end at the login form, so only the stored token tells them apart. A
  // 401 means the login is worthless; an empty response says nothing about it, so 'old' has to
  // stay.
  expect(await storedToken(refused)).toBeUndefined();

  const unanswered = await openScreen('Explore', { stored: expired('?empty=1') });
  await openMembersOnly(unanswered);
  await loginPage(unanswered).getByPlaceholder('Your name').waitFor();
  expect(await storedToken(unanswered)).toBe('old');
});

test('the login page opens soon if the service does not respond, and the expired login is kept', async () => {
  const page = await openScreen('Explore', { stored: expired('?delay=30000') });
  await openMembersOnly(page);
  // The spinner bridges the time in which the app waits for the service. It must give way to the
  // form long before the 30 seconds asked for in the refresh address are over.
  await page.getByTestId('opening').waitFor();
  await loginPage(page).getByPlaceholder('Your name').waitFor();
  expect(await page.getByTestId('opening').count()).toBe(0);
  expect(await storedToken(page)).toBe('old');
});

test.each([
  { name: 'if the login service does not respond', network: 'wifi' },
  { name: 'without a network', network: 'none' },
] as const)('a user can log out $name', async ({ network }) => {
  const page = await openScreen('Account', { stored: expired('?delay=30000') });
  const logout = page.getByTestId('button_logout');
  await logout.waitFor();
  await page.evaluate((type) => window.posedDevice?.setNetwork(type), network);
  await logout.tap();
  // The login button is back within 5 seconds, although the service would take 30. Logging out
  // therefore cannot depend on an answer, and the token has to be deleted on the device itself.
  await page.getByTestId('button_1').waitFor({ timeout: 5000 });
  expect(await storedToken(page)).toBeUndefined();
});

test('the account screen shows the name and the members’ songs only while the user is logged in', async () => {
  const page = await openScreen('Account');
  await page.getByTestId('button_1').tap();
  await logIn(page);
  await page.getByText('Ann').waitFor();
  await page.getByText(SONG).waitFor();

  await page.getByTestId('button_logout').tap();
  await page.getByTestId('button_1').waitFor();
  // The songs have to leave the screen that is already open, not just be absent the next time it
  // is opened.
  await page.getByText(SONG).waitFor({ state: 'detached' });
});

test('the second of two quick taps on Close does not reach the screen below', async () => {
  const page = await openScreen('Explore', { isQuick: true });
  const route = () => page.evaluate(() => window.appNavigation?.get().currentRoute);
  const explore = await route();
  await openMembersOnly(page);
  const close = page.getByRole('button', { name: 'Close' });
  await close.click({ trial: true }); // waits until the button has stopped moving
  // The place is measured once, so the second tap follows at the same point without looking for
  // the button, which may be closing by then.
  const { x = 0, y = 0 } = (await close.boundingBox()) ?? {};
  await page.touchscreen.tap(x + 10, y + 10);
  await page.touchscreen.tap(x + 10, y + 10);
  await expect.poll(route).toBe(explore);
  // The poll above ends at the first match. The pause shows whether the second tap opens something
  // afterwards.
  await page.waitForTimeout(500);
  expect(await route()).toBe(explore);
});

test('the login page works when it is opened right after logging out', async () => {
  const page = await openScreen('Account');
  await page.getByTestId('button_1').tap();
  await logIn(page);
  await page.getByTestId('button_logout').tap();
  await page.getByTestId('button_1').tap();
  await loginPage(page).getByPlaceholder('Your name').waitFor();
});

test('a television user can log in and out with the remote control alone', async () => {
  const page = await openScreen('Account', { platform: 'android_tv', kind: 'television' });
  await page.getByTestId('button_1').waitFor();
  await page.keyboard.press('Enter');
  // The test uses no touch, so the focus must move into the form by itself. Otherwise the typed
  // name would go nowhere.
  await loginPage(page).locator('input:focus').waitFor();

  // Causes the error message from within the frame. Closing it with Enter has to return the focus
  // to the input, since the remote control has no other way to get there.
  await loginPage(page)
    .locator('body')
    .evaluate(() => parent.postMessage('{}', '*'));
  await page.getByText('Something went wrong').waitFor();
  await page.keyboard.press('Enter');
  await loginPage(page).locator('input:focus').waitFor();

  await page.keyboard.type('Ann');
  await page.keyboard.press('Enter');
  await page.getByTestId('button_logout').waitFor();
  // Enter is pressed without moving the focus first, so the logout button must already have it.
  // With the network gone, this also covers logging out offline.
  await page.evaluate(() => window.posedDevice?.setNetwork('none'));
  await page.keyboard.press('Enter');
  await page.getByTestId('button_1').waitFor();
});

test('a television that cannot show web pages explains that it cannot log in, and stays on the same screen', async () => {
  const page = await openApp({ platform: 'tvos', kind: 'television' });
  const home = page.getByText('Your friends');
  await home.waitFor();
  await page.evaluate(() => window.testTools.installTestPlugins());
  await page.waitForFunction(() => window.appNavigation);
  await pushScreen(page, 'Account');
  await home.waitFor({ state: 'hidden' }); // only then the account screen accepts keys
  await page.locator('[aria-selected=true]', { hasText: 'Log in' }).waitFor();
  await page.waitForTimeout(250); // the app ignores presses that follow too quickly
  await page.keyboard.press('Enter');
  await page.getByText('Logging in needs a web page').waitFor();
  await page.keyboard.press('Enter');
  await page.getByText('Logging in needs a web page').waitFor({ state: 'detached' });
  // The login button has to be selected again after the message closes, so that the remote control
  // still has a starting point.
  await page.locator('[aria-selected=true]', { hasText: 'Log in' }).waitFor();
});

/**
 * Reads through the app's own storage tools, so the result is the value as the app sees it. The
 * tests expect undefined once the login has been deleted.
 */
const storedToken = (page: Page) =>
  page.evaluate(() => window.testTools.localStorage.getItem('token', 'lumeno-login-flow'));
