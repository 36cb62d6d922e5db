import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { screenId } from '../../src/config/ids';
import { openApp, openScreen, showScreen } from './page';

const SONG = 'The Rain Song';

/** As an earlier version of the app has left it: in clear, and long expired. */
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

test('a screen for members opens once somebody has logged in, and from then on', async () => {
  const page = await openScreen('Explore');
  await openMembersOnly(page);
  await loginPage(page).getByPlaceholder('Your name').waitFor();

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
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Ann');

  await page.reload();
  await showScreen(page, 'Explore');
  await openMembersOnly(page);
  await page.getByText(SONG).waitFor();
});

test('an expired login is renewed by one request', async () => {
  const page = await openScreen('Explore', { stored: expired() });
  const renewals: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('login-refresh')) renewals.push(request.postData() ?? '');
  });
  await openMembersOnly(page);
  await page.getByText(SONG).waitFor();
  expect(renewals).toEqual(['{"refresh_token":"again"}']);
});

test('a login that is refused is over, one that gets no answer is not', async () => {
  const refused = await openScreen('Explore', { stored: expired('?status=401') });
  await openMembersOnly(refused);
  await loginPage(refused).getByPlaceholder('Your name').waitFor();
  expect(await storedToken(refused)).toBeUndefined();

  const unanswered = await openScreen('Explore', { stored: expired('?empty=1') });
  await openMembersOnly(unanswered);
  await loginPage(unanswered).getByPlaceholder('Your name').waitFor();
  expect(await storedToken(unanswered)).toBe('old');
});

test('a service that is silent keeps nobody waiting long, and the login stays', async () => {
  const page = await openScreen('Explore', { stored: expired('?delay=30000') });
  await openMembersOnly(page);
  await page.getByTestId('opening').waitFor();
  await loginPage(page).getByPlaceholder('Your name').waitFor();
  expect(await page.getByTestId('opening').count()).toBe(0);
  expect(await storedToken(page)).toBe('old');
});

test.each([
  { name: 'a silent service', network: 'wifi' },
  { name: 'no network', network: 'none' },
] as const)('$name keeps nobody from logging out', async ({ network }) => {
  const page = await openScreen('Account', { stored: expired('?delay=30000') });
  const logout = page.getByTestId('button_logout');
  await logout.waitFor();
  await page.evaluate((type) => window.posedDevice?.setNetwork(type), network);
  await logout.tap();
  await page.getByTestId('button_1').waitFor({ timeout: 5000 });
  expect(await storedToken(page)).toBeUndefined();
});

test('the account names the user; what is for members comes and goes with the login', async () => {
  const page = await openScreen('Account');
  await page.getByTestId('button_1').tap();
  await logIn(page);
  await page.getByText('Ann').waitFor();
  await page.getByText(SONG).waitFor();

  await page.getByTestId('button_logout').tap();
  await page.getByTestId('button_1').waitFor();
  await page.getByText(SONG).waitFor({ state: 'detached' });
});

test('the second of two quick taps on Close opens nothing below', async () => {
  const page = await openScreen('Explore', { isQuick: true });
  const route = () => page.evaluate(() => window.appNavigation?.get().currentRoute);
  const explore = await route();
  await openMembersOnly(page);
  const close = page.getByRole('button', { name: 'Close' });
  await close.click({ trial: true }); // it has slid into its place
  const { x = 0, y = 0 } = (await close.boundingBox()) ?? {};
  await page.touchscreen.tap(x + 10, y + 10);
  await page.touchscreen.tap(x + 10, y + 10);
  await expect.poll(route).toBe(explore);
  await page.waitForTimeout(500);
  expect(await route()).toBe(explore);
});

test('whoever taps on after logging out finds a login page that works', async () => {
  const page = await openScreen('Account');
  await page.getByTestId('button_1').tap();
  await logIn(page);
  await page.getByTestId('button_logout').tap();
  await page.getByTestId('button_1').tap();
  await loginPage(page).getByPlaceholder('Your name').waitFor();
});

test('on a television the remote control is enough', async () => {
  const page = await openScreen('Account', { platform: 'android_tv', kind: 'television' });
  await page.getByTestId('button_1').waitFor();
  await page.keyboard.press('Enter');
  await loginPage(page).locator('input:focus').waitFor();

  await loginPage(page)
    .locator('body')
    .evaluate(() => parent.postMessage('{}', '*'));
  await page.getByText('Something went wrong').waitFor();
  await page.keyboard.press('Enter');
  await loginPage(page).locator('input:focus').waitFor();

  await page.keyboard.type('Ann');
  await page.keyboard.press('Enter');
  await page.getByTestId('button_logout').waitFor();
  await page.evaluate(() => window.posedDevice?.setNetwork('none'));
  await page.keyboard.press('Enter');
  await page.getByTestId('button_1').waitFor();
});

test('a television without web pages says so, and stays where it was', async () => {
  const page = await openApp({ platform: 'tvos', kind: 'television' });
  const home = page.getByText('Your friends');
  await home.waitFor();
  await page.evaluate(() => window.testTools.installTestPlugins());
  await page.waitForFunction(() => window.appNavigation);
  await page.evaluate((id) => window.appNavigation?.get().push({ screen_type: id }), screenId('Account'));
  await home.waitFor({ state: 'hidden' }); // keys count once the screen has come
  await page.locator('[aria-selected=true]', { hasText: 'Log in' }).waitFor();
  await page.waitForTimeout(250); // a press right after another opens nothing more
  await page.keyboard.press('Enter');
  await page.getByText('Logging in needs a web page').waitFor();
  await page.keyboard.press('Enter');
  await page.getByText('Logging in needs a web page').waitFor({ state: 'detached' });
  await page.locator('[aria-selected=true]', { hasText: 'Log in' }).waitFor();
});

const storedToken = (page: Page) =>
  page.evaluate(() => window.testTools.localStorage.getItem('token', 'lumeno-login-flow'));
