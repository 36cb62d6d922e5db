/*
 * Checks tabs and a television's screen picker when one of their screens stands behind a gate or a
 * login. withScreen and withMembersTab rewrite the demo's answers on their way to the page, and so
 * have to be passed as prepare. The tests then choose a tab, pass or leave what guards it, and
 * look at what is shown and requested. shown ignores hidden elements, because a screen may stay in
 * the page while another one covers it.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { screenId } from '../../src/config/ids';
import type { PipesFeed } from '../../src/core/types/feed';
import { openScreen, pushScreen } from './page';

/** Gives the entry with this title a screen of its own. It is an entry of the demo's tabs. */
const withScreen = (title: string, screen: string) => (page: Page) =>
  page.route('**/feeds/tabs.json', async (route) => {
    // The real feed is fetched and just the matching entry is changed, so the other tabs keep
    // their order and content.
    const published: PipesFeed = await (await route.fetch()).json();
    const entry = published.entry?.map((tab) =>
      tab.title === title ? { ...tab, screen_type: screenId(screen) } : tab,
    );
    await route.fulfill({ json: { ...published, entry } });
  });

/** Requests the demo's tabs with the login's token. The tab "Friends" needs a login, and members see it last. */
async function withMembersTab(page: Page): Promise<void> {
  await page.route('**/endpoints.json', async (route) => {
    const { endpoints } = await (await route.fetch()).json();
    const members = Object.keys(endpoints).find((address) => address.endsWith('members.json')) ?? '';
    // Gives the address of the tabs the same rule as that of the members' feed, so that the app
    // sends the login's token with it. The new key differs in the file name alone: members.json
    // becomes tabs.json.
    endpoints[members.replace('members', 'tabs')] = endpoints[members];
    await route.fulfill({ json: { endpoints } });
  });
  await page.route('**/feeds/tabs.json', async (route) => {
    const published: PipesFeed = await (await route.fetch()).json();
    // The token in the request tells members from guests, so the same address gives two different
    // lists.
    const isMember = Boolean(route.request().headers().authorization);
    const others = published.entry?.filter(({ title }) => title !== 'Friends') ?? [];
    const friends = {
      id: 'friends',
      title: isMember ? 'Hello, Ann' : 'Friends',
      screen_type: screenId('Members only'),
      extensions: { requires_authentication: true },
    };
    // With the tabs A, B and C, a guest gets A, Friends, B, C and a member A, B, C, Friends. The
    // title changes as well, so the chosen tab can be found again by neither its place nor its
    // title, but its id stays.
    const entry = isMember ? [...others, friends] : [...others.slice(0, 1), friends, ...others.slice(1)];
    await route.fulfill({ json: { ...published, entry } });
  });
}

const gate = { hooks: { preload_plugins: [{ identifier: 'gate', weight: 1 }] } };

const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).locator('visible=true').first();

test('a guarded tab is neither loaded nor shown before its gate has been passed, and a docked film plays on', async () => {
  const page = await openScreen('Explore', { prepare: withScreen('Bedtime', 'Shows') });
  // The gate is added to the screen that the tab 'Bedtime' was given above, not to the screen with
  // the tabs.
  await page.evaluate((own) => window.testTools.installTestPlugins(own), { Shows: gate });
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  const question = shown(page, 'I am a grown-up');
  const content = shown(page, 'Rocket Rabbit');
  await page.evaluate(async () => {
    // The first entry of the real feed is pushed to start a film, which is then docked before the
    // tabs open.
    const { entry }: { entry: object[] } = await (await fetch('/feeds/latest.json')).json();
    window.appNavigation?.get().push(entry[0] as object);
  });
  await page.locator('video').waitFor();
  await page.evaluate(() => window.appNavigation?.get().minimiseVideoModal());

  // Forgets what was loaded so far. The list checked below then holds just the requests made since
  // the tabs were opened.
  requests.length = 0;
  await pushScreen(page, 'Tabs');
  await question.waitFor();
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'detached' });
  expect(await content.count()).toBe(0);
  expect(await page.locator('video').count()).toBe(1);
  // A hidden screen could load its programmes behind the question without anyone seeing it, so the
  // requests are checked as well as the view.
  expect(requests.filter((url) => /programmes|genre/.test(url))).toEqual([]);

  await shown(page, 'Bedtime').tap();
  await question.tap();
  await content.tap();
  await shown(page, 'Episodes').waitFor();
  await page.keyboard.press('Escape');
  await shown(page, 'Episodes').waitFor({ state: 'detached' });
  await content.waitFor();
  // Coming back from a programme returns to a tab whose gate was passed, so it does not ask again.
  // Leaving for another tab and choosing this one once more does bring the question back, as the
  // steps below show.
  expect(await question.count()).toBe(0);

  await shown(page, 'Friends').tap();
  await shown(page, 'Snow Every Day').waitFor();
  await content.waitFor({ state: 'detached' });
  await shown(page, 'Bedtime').tap();
  await question.waitFor();
  // a link leads away from the gate
  await page.evaluate(() => window.posedDevice?.openLink('x://open?type=series&id=moon-boat'));
  await shown(page, 'Episodes').waitFor();
  await question.waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  // Going back leads to the tab that was open before the gate. The unanswered question must not
  // return with it.
  await shown(page, 'Snow Every Day').waitFor();
  expect(await question.count()).toBe(0);
});

test("a television's screen picker keeps the screen before until the gate of the next screen has been passed", async () => {
  const page = await openScreen('Explore', {
    platform: 'android_tv',
    kind: 'television',
    prepare: withScreen('Friends', 'Grown-ups only'),
  });
  const focused = page.locator('[aria-selected=true]:visible');
  const question = page.getByTestId('parent_lock_challenge');
  await pushScreen(page, 'Worlds');
  await shown(page, 'Moon Boat').waitFor();
  await expect.poll(() => focused.textContent()).toBe('Bedtime');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await question.waitFor();
  await expect.poll(() => focused.textContent()).toBe('1');
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'detached' });
  // The highlight returns to the entry that was chosen, while the content is still that of
  // 'Bedtime', because the gate was not passed.
  await expect.poll(() => focused.textContent()).toBe('Friends');
  expect(await shown(page, 'Moon Boat').isVisible()).toBe(true);
});

test.each([
  { kind: 'phone', platform: 'ios', screen: 'Tabs' },
  { kind: 'television', platform: 'samsung_tv', screen: 'Worlds' },
] as const)(
  'the screen that was chosen before a login opens on a $kind, although the list of screens loads again',
  async ({ screen, ...device }) => {
    const page = await openScreen('Explore', { ...device, prepare: withMembersTab });
    await pushScreen(page, screen);
    await shown(page, 'Moon Boat').waitFor();
    // The two kinds of device differ in how the entry is chosen. From the login on they take the
    // same way.
    if (device.kind === 'phone') {
      await shown(page, 'Friends').tap();
    } else {
      await page.locator('[aria-selected=true]', { hasText: 'Bedtime' }).waitFor();
      await page.keyboard.press('ArrowDown');
      await page.keyboard.press('Enter');
    }
    const login = page.frameLocator('iframe');
    await login.getByPlaceholder('Your name').fill('Ann');
    await login.getByRole('button').click();
    // The greeting exists only in the members' list, so it proves that the list has been loaded
    // again before the content of the chosen screen is checked.
    await shown(page, 'Hello, Ann').waitFor();
    await shown(page, 'The Rain Song').waitFor();
  },
);
