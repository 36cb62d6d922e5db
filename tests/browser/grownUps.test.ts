/*
 * Tests the multiplication question in front of the grown-ups' corner, what can be done behind it,
 * and several screens that share their space with a docked film. The helper answer reads the
 * question from the screen and works out the product. On phones type taps its digits, and on
 * televisions select walks to them with the arrow keys. enterCorner joins these for tests that
 * need the corner itself, while expectAboveFilm compares positions until the layout has settled.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { type Device, openApp, openDrawer, openScreen, pushScreen } from './page';

/**
 * The place in the list plus one is the value of the word: 'three' stands at 2 and counts as 3.
 */
const WORDS = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine'];

test('only the right answer opens the grown-ups’ corner, online and offline', async () => {
  const page = await openScreen('Explore');
  const corner = page.getByText('You know your tables!');
  const entry = page.getByText('Grown-ups only');

  await entry.tap();
  await type(
    page,
    (await answer(page)).replace(/^./, (digit) => (digit === '9' ? '8' : '9')),
  );
  await page.getByText('Not quite').waitFor();

  // the child leaves while the app is still checking the answer
  await type(page, await answer(page));
  await page.keyboard.press('Escape');
  await question(page).waitFor({ state: 'detached' });
  // An answer that is still being checked would open the corner after the question has closed. The
  // pause lets such a late result arrive before the corner is looked for.
  await page.waitForTimeout(1200);
  expect(await corner.count()).toBe(0);

  await page.evaluate(() => window.posedDevice?.setNetwork('none'));
  await entry.tap();
  await type(page, await answer(page));
  await page.getByText('We count what is watched').waitFor();
});

test('on a small phone, a docked film covers no key of the gate', async () => {
  const page = await openScreen('Explore', { platform: 'android' });
  await page.setViewportSize({ width: 360, height: 640 });
  await page.evaluate(() => window.posedDevice?.openLink('pebblo://open?type=series&id=moon-boat'));
  await page.getByText('Whale Song').last().tap();
  await page.locator('video').waitFor();
  await page.keyboard.press('Escape');
  await page.getByTestId('player-close_mini').waitFor();
  await pushScreen(page, 'Grown-ups only');
  await question(page).waitFor();
  const lastKey = page.getByRole('button', { name: '0', exact: true });
  // The pointer has to be over the gate for the wheel to scroll it. The last key is measured at
  // the end of the scrolling range, where a film could still cover it.
  await lastKey.hover();
  await page.mouse.wheel(0, 1000);
  await expectAboveFilm(lastKey);
});

test('on a phone in landscape, a docked film covers neither the end of the menu nor the end of web pages and of the login', async () => {
  const page = await openScreen('Streams', { platform: 'android' });
  await page.setViewportSize({ width: 844, height: 390 });
  await page.getByText('Three Minutes').tap();
  await page.locator('video').waitFor();
  await page.evaluate(() => window.appNavigation?.get().minimiseVideoModal());
  await page.getByTestId('player-close_mini').waitFor();

  await openDrawer(page);
  await page.getByLabel('Shows').hover();
  await page.mouse.wheel(0, 1000);
  await expectAboveFilm(page.getByLabel('Explore'));
  await page.keyboard.press('Escape');

  const webPage = page.locator('iframe');
  await pushScreen(page, 'House rules first');
  await expectAboveFilm(webPage);
  await page.keyboard.press('Escape');
  // The login is shown in an iframe too. Without this wait, the same locator could still find the
  // web page that is closing, and the check of the login would prove nothing.
  await webPage.waitFor({ state: 'detached' });
  await pushScreen(page, 'Log in');
  await expectAboveFilm(webPage);
});

test('the account button takes a width in percent, a free screen opens without a login, and the gate opens even if its sizes are empty', async () => {
  const page = await openScreen('Account', { publisher: 'other' });
  // A button without a box counts as 0 wide and fails the check below.
  const { width = 0 } = (await page.getByTestId('button_1').boundingBox()) ?? {};
  expect(width).toBeGreaterThan(150);

  // no item for members leads to this screen, so it needs no login
  await pushScreen(page, 'Members only');
  await page.getByText('Members only').waitFor();

  await page.waitForTimeout(500); // the app ignores requests while a screen opens
  await pushScreen(page, 'Grown-ups only');
  await type(page, await answer(page));
  await page.getByText('You know your tables!').waitFor();
});

test('a plugin is switched off after a confirmation, and stays off after a restart', async () => {
  const page = await openScreen('Explore');
  await enterCorner(page);
  await page.getByText('We count what is watched').tap();
  // The first round is cancelled and must leave the plugin on. The next tap depends on this, as it
  // looks for the same text again.
  await page.getByRole('button', { name: 'Cancel' }).tap();
  await page.getByText('We count what is watched').tap();
  await page.getByRole('button', { name: 'Yes' }).tap();
  await page.getByText('Nothing is counted').waitFor();

  await page.reload();
  await page.getByText('Your friends').waitFor();
  // Reports of the start could still be on their way when the first text appears, so the list is
  // read a little later.
  await page.waitForTimeout(500);
  expect(
    await page.evaluate(() => window.posedDevice?.reports.filter(({ kind }) => kind === 'analytics')),
  ).toEqual([]);
});

test('the bottom sheet of an episode adds a favourite, shares the episode, and closes when a link opens another screen', async () => {
  const page = await openApp({ query: { link: 'pebblo://open?type=series&id=moon-boat' } });
  await page.getByTestId('moon-boat-2').locator('img').last().tap();
  const sheet = page.getByTestId('bottom_sheet');
  await sheet.getByText('Who is humming under the boat?').waitFor();

  await sheet.getByText('Add to Favorites').tap();
  // The changed label shows that the sheet has taken in the new state, and it stays open for the
  // next action.
  await sheet.getByText('Remove from favorites').waitFor();
  await sheet.getByText('Share').tap();
  const shared = page.getByTestId('host-dialog');
  await expect.poll(() => shared.textContent()).toMatch(/“Whale Song” with us!\s*http/);
  await shared.getByRole('button', { name: 'Cancel' }).tap();

  // The link comes while the sheet is still open, so the sheet has to close without a tap of its
  // own.
  await page.evaluate(() => window.posedDevice?.openLink('pebblo://open?type=series&id=bramble-lane'));
  await sheet.waitFor({ state: 'detached' });
  await page.getByText('Muddy Boots').last().waitFor();
});

test('the answer can be typed with a remote control', async () => {
  const page = await openQuestion({ platform: 'android_tv', kind: 'television' });
  for (const digit of await answer(page)) await select(page, digit);
  await page.getByText('You know your tables!').waitFor();
  await expect.poll(() => focused(page)).toContain('The Sleepy Star');
});

test('the number keys run from left to right on an Arabic television, too', async () => {
  const page = await openQuestion({
    platform: 'android_tv',
    kind: 'television',
    query: { language: 'ar-EG' },
  });
  // A key without a box gives NaN, and any comparison with it fails, so a missing key cannot pass
  // as being in order.
  const left = async (digit: string) =>
    (await page.getByRole('button', { name: digit, exact: true }).boundingBox())?.x ?? Number.NaN;
  expect(await left('1')).toBeLessThan(await left('2'));
  await page.keyboard.press('ArrowRight');
  await expect.poll(() => focused(page)).toBe('2');
});

/** Opens the grown-ups' screen on a television, and waits until its first number key has the focus. */
async function openQuestion(device: Device): Promise<Page> {
  const page = await openScreen('Explore', device);
  await pushScreen(page, 'Grown-ups only');
  // select works out its way from the number key that has the focus, so callers need the highlight
  // on the keys before they start.
  await expect.poll(() => focused(page)).toBe('1');
  return page;
}

async function enterCorner(page: Page): Promise<void> {
  await page.getByText('Grown-ups only').tap();
  await type(page, await answer(page));
  await page.getByText('You know your tables!').waitFor();
}

const expectAboveFilm = (element: Locator) =>
  expect
    .poll(async () => {
      const film = await element.page().locator('video').boundingBox();
      const box = await element.boundingBox();
      // The element's lower edge may touch the film's upper edge but not pass it: 300 plus a
      // height of 60 needs a film at 360 or lower. While one of the boxes is missing, the result
      // is not true and the poll goes on.
      return box && film && box.y + box.height <= film.y;
    })
    .toBe(true);

const question = (page: Page) => page.getByTestId('parent_lock_challenge');

async function answer(page: Page): Promise<string> {
  // Takes the first and the third word and skips the one between them. A text that starts with
  // 'six times seven' gives 'six' and 'seven', and so '42'.
  const [first = '', , second = ''] = (await question(page).textContent())?.split(' ') ?? [];
  return String((WORDS.indexOf(first) + 1) * (WORDS.indexOf(second) + 1));
}

async function type(page: Page, digits: string): Promise<void> {
  // The names are matched exactly and the digits tapped one after another, since their order makes
  // up the answer.
  for (const digit of digits) await page.getByRole('button', { name: digit, exact: true }).tap();
}

const focused = async (page: Page) =>
  (await page.locator('[aria-selected=true]:visible').allTextContents()).join(' | ');

/** Moves the focus to the digit's row, then to the digit, and presses it. */
async function select(page: Page, digit: string): Promise<void> {
  // The keys 1 to 9 fill three rows of three at the places 0 to 8, and 0 stands alone in a fourth
  // row at place 9.
  const position = digit === '0' ? 9 : Number(digit) - 1;
  const now = await focused(page);
  const from = now === '0' ? 9 : Number(now) - 1;
  // From '1' to '8' the places are 0 and 7, so the way is two rows down. From '0' to '5' it is two
  // rows up, given as -2.
  const rows = Math.floor(position / 3) - Math.floor(from / 3);
  for (let step = 0; step < Math.abs(rows); step += 1)
    await page.keyboard.press(rows > 0 ? 'ArrowDown' : 'ArrowUp');
  // Within a row the digits grow from left to right, so comparing them tells the direction. The
  // row has to be right first, or the search could run along a row that lacks the digit. Single
  // digits compare as text just as they do as numbers.
  while ((await focused(page)) !== digit)
    await page.keyboard.press((await focused(page)) < digit ? 'ArrowRight' : 'ArrowLeft');
  await page.keyboard.press('Enter');
}
