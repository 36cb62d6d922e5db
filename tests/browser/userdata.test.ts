/*
 * Drives the app in a browser and checks what it remembers for a user (favourites and half-watched
 * videos) and how it behaves when the storage, the network or a screen fails. Each test opens its
 * own page through openHome, openSynced or openApp, acts through the helpers at the end, and
 * compares what the page shows with what is stored. The tested state lives in the page's local
 * storage or on the sync service, so a reload empties the memory but keeps that state. The app
 * reacts with a delay, which is why checks mostly poll or wait. A video must be playing before its
 * time is set.
 */
import type { Page, Route } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { openApp, openDrawer } from './page';

/**
 * The entry titled "The Sleepy Star" has this id. Lists use it as a test id and watch records
 * store it, while a heart is found by the title instead.
 */
const SLEEPY_STAR = 'moon-boat-1';

test('a tapped heart changes its picture, and the favourite is still listed after a restart', async () => {
  const page = await openHome();
  const heart = heartOf(page, 'The Sleepy Star');
  // The picture before the tap serves as the reference, so the test does not depend on the name of
  // an image file.
  const plain = await heart.locator('img').getAttribute('src');
  await heart.tap();
  await expect.poll(() => heart.locator('img').getAttribute('src')).not.toBe(plain);

  // The reload drops everything held in memory, so a favourite that is listed afterwards must have
  // been stored.
  await page.reload();
  await openFromMenu(page, 'Favourites');
  const favourite = page.getByTestId(SLEEPY_STAR);
  await favourite.waitFor();

  // This heart belongs to a stored favourite, so the tap removes it and the list must become empty
  // while it is on the screen.
  await heartOf(page, 'The Sleepy Star').tap();
  await page.getByText('No favourites yet').waitFor();
});

test('a favourite that is added or removed in one tab of the browser soon changes in the other tab', async () => {
  const first = await openHome();
  // Both tabs must belong to one browser context, because separate contexts do not share local
  // storage.
  const second = await first.context().newPage();
  await second.goto(first.url());
  const heart = heartOf(first, 'The Sleepy Star');
  const sameHeart = heartOf(second, 'The Sleepy Star').locator('img');
  const plain = await sameHeart.getAttribute('src');

  await heart.tap();
  await expect.poll(() => sameHeart.getAttribute('src')).not.toBe(plain);
  await openFromMenu(first, 'Favourites');
  await first.getByTestId(SLEEPY_STAR).waitFor();

  // The change now travels the other way: the second tab removes the favourite while the first tab
  // has the list open.
  await sameHeart.tap();
  await first.getByText('No favourites yet').waitFor();
  expect(await sameHeart.getAttribute('src')).toBe(plain);
});

test('damaged lists in the storage stop neither the start of the app nor a film', async () => {
  // The damage differs: an object in place of a list, and lists whose items are null or a number
  // instead of records.
  const page = await openHome({
    'local_favourites/favourites': {},
    'continue-watching/continue-watching': [null, 7],
    'offline-films': [null],
  });
  // Playing updates the watch list, and the tap below adds to the favourites, so both damaged
  // values have to survive a write as well as a read.
  await play(page);
  await closePlayer(page);
  await heartOf(page, 'The Sleepy Star').tap();
  await openFromMenu(page, 'Favourites');
  await page.getByTestId(SLEEPY_STAR).waitFor();
});

test('a half-watched video is listed under "Keep watching" and resumes where it stopped, until it is watched to the end', async () => {
  const page = await openHome();
  await play(page, 41);
  // Nothing but this film may be in the list, since toEqual compares the whole array.
  await expect.poll(() => watchedItems(page)).toEqual([{ id: SLEEPY_STAR, resumeTime: 41 }]);
  await closePlayer(page);
  await page.getByText('Keep watching').waitFor();

  await page.reload();
  await page.getByText('Keep watching').waitFor();
  // No start time is passed here, so a position of 41 seconds or more can only come from the
  // stored record.
  await play(page);
  expect(await videoTime(page)).toBeGreaterThanOrEqual(41);

  // Near the end of the film the record is removed, not updated to 111, so the stored list has to
  // become empty.
  await seek(page, 111);
  await expect.poll(() => watchedItems(page)).toEqual([]);
});

test('televisions list half-watched videos, and resume them', async () => {
  const page = await openApp({ platform: 'samsung_tv', kind: 'television' });
  // Runs before and after the reload, so both rounds reach the film by the same keys and differ
  // only in what has been stored in between.
  const openFirstOfSecondRow = async () => {
    // A key press acts on whatever is selected at that moment. The first row must have its
    // selection, and the second row must be drawn, before ArrowDown can lead to the film.
    await page.locator('[aria-selected=true]').getByText('Muddy Boots').waitFor();
    await page.getByText('The Sleepy Star').first().waitFor();
    await page.keyboard.press('ArrowDown');
    await page.locator('[aria-selected=true]').getByText('The Sleepy Star').waitFor();
    await page.keyboard.press('Enter');
    await expect.poll(() => videoTime(page)).toBeGreaterThan(0);
  };
  await openFirstOfSecondRow();
  await seek(page, 41);
  await expect.poll(() => watchedItems(page)).toEqual([{ id: SLEEPY_STAR, resumeTime: 41 }]);

  await page.keyboard.press('Escape');
  await page.locator('video').waitFor({ state: 'detached' });
  // The selection has to return to the film after the player has closed, or ArrowUp would start
  // from an unknown place.
  await page.locator('[aria-selected=true]').getByText('The Sleepy Star').waitFor();
  await page.keyboard.press('ArrowUp');
  await page.getByText('Keep watching').waitFor();

  await page.reload();
  await page.getByText('Keep watching').waitFor();
  await openFirstOfSecondRow();
  expect(await videoTime(page)).toBeGreaterThanOrEqual(41);
});

test('the app and its films work in a browser that blocks the local storage', async () => {
  // The getter throws as soon as the property is read, before any method of the storage is called,
  // which is how browsers refuse access.
  const refuse = () =>
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('refused', 'SecurityError');
      },
    });
  // An init script affects only later page loads, so it has to be added in prepare, before the app
  // is opened.
  const page = await openApp({ prepare: (opening) => opening.addInitScript(refuse) });
  await play(page);
});

test("with server sync each change sends one event, and other devices show the server's list", async () => {
  // The time in the name gives each run a list of its own, so events of earlier runs are not
  // counted. The injected address must end with a slash because the path is appended directly.
  const service = `${inject('address')}services/sync/family-${Date.now()}`;
  // Asks the service itself, not the app, and fetches anew on each call, which polling needs.
  const events = async () => (await (await fetch(`${service}/events`)).json()) as { type: string }[];

  const mine = await openSynced(service);
  await heartOf(mine, 'The Sleepy Star').tap();
  // An array in toMatchObject must have the same length, so a second event for the one tap would
  // fail, while further fields of the event are ignored. The expected userIdentifier is the value
  // stored under the token's key, not the one under the id's key.
  await expect
    .poll(events)
    .toMatchObject([
      { type: 'com.tessaline.favorites.added.v1', data: { userIdentifier: 'secret', entryId: SLEEPY_STAR } },
    ]);

  // openSynced stores an id and a token but no favourites, so the entry listed here has to come
  // from the service.
  const theirs = await openSynced(service);
  await openFromMenu(theirs, 'Favourites');
  await theirs.getByTestId(SLEEPY_STAR).waitFor();
  await heartOf(theirs, 'The Sleepy Star').tap();
  // The second last part of the type names the change: a type ending in "favorites.added.v1"
  // yields "added". The order of the events is checked too.
  await expect
    .poll(async () => (await events()).map(({ type }) => type.split('.').at(-2)))
    .toEqual(['added', 'removed']);
});

test('an offline app shows a message, offers to retry when a programme is tapped, and covers screens that need a network', async () => {
  const page = await openHome();
  await setOnline(page, false);
  await page.getByText('No internet connection').waitFor();

  const alert = page.getByText('Network Error');
  await page.getByText('Bramble Lane').first().tap();
  await alert.waitFor();
  await page.goBack();
  // The old message must be gone first, or the next wait for it would succeed at once.
  await alert.waitFor({ state: 'detached' });
  await page.waitForTimeout(250); // the app ignores a tap that follows another tap more quickly
  await page.getByText('Bramble Lane').first().tap();
  // This retry still happens offline and has to end in the same message. Only the retry after the
  // network has returned may open the show.
  await page.getByText('Retry', { exact: true }).tap();
  await alert.waitFor();
  await setOnline(page, true);
  await page.getByText('Retry', { exact: true }).tap();
  const show = page.getByText('Posy the hedgehog brings the post.');
  await show.waitFor();

  await page.keyboard.press('Escape');
  // The show must have closed before the network goes, so that the menu is opened from the home
  // screen.
  await show.waitFor({ state: 'detached' });
  await setOnline(page, false);
  await page.getByText('No internet connection').tap();
  await openFromMenu(page, 'Shows');
  await page.getByText('No network connection').waitFor();
  await setOnline(page, true);
  await page.getByText('RETRY').tap();
  await page.getByText('Captain Puddle').last().waitFor();
});

test('if a screen, the hook of a film or a bottom sheet fails, the button of the error screen leads home', async () => {
  const page = await openHome();
  // Screens are changed by name: "Shows" takes the type of the plugin that throws while rendering,
  // and "Player" gets that plugin as a hook that runs before a film.
  await page.evaluate(() =>
    window.testTools.installTestPlugins({
      Shows: { type: 'broken' },
      Player: { hooks: { preload_plugins: [{ identifier: 'broken', weight: 1 }] } },
    }),
  );
  const openSheet = () =>
    page.evaluate(() => {
      // The component is created inside the page because evaluate can pass only serialisable
      // values, and a function from the test is not one.
      const ModalBottomSheetContent = () => {
        throw new Error('This sheet cannot be drawn');
      };
      window.appNavigation?.get().openModalBottomSheet({ ModalBottomSheetContent });
    });

  // The rounds share one page, so each must end on a working home screen, from which the next one
  // starts.
  for (const fail of [
    () => openFromMenu(page, 'Shows'),
    () => page.getByText('The Sleepy Star').first().tap(),
    openSheet,
  ]) {
    await fail();
    await page.getByText('Go home').tap();
    await page.getByText('New today').waitFor();
    await page.waitForTimeout(500); // a failed layer that is still open would show the error again
    // count() does not wait, so it sees an error that returns only because of the pause before it.
    expect(await page.getByText('Something went wrong').count()).toBe(0);
  }
});

/**
 * The keys of stored are the full names in the local storage, such as "offline-films". Waiting for
 * "New today" ensures that the home screen is drawn before a test acts.
 */
async function openHome(stored: Readonly<Record<string, unknown>> = {}): Promise<Page> {
  const page = await openApp({ stored });
  await page.getByText('New today').waitFor();
  return page;
}

/** Opens the app for a logged-in user whose favourites are stored on a server. */
async function openSynced(service: string): Promise<Page> {
  // The configuration writes a storage key with a dot where the stored name has a slash: "user.id"
  // refers to the value kept as "user/id".
  const configuration_json = {
    enable_server_sync: true,
    remote_favourites_endpoint: `${service}/events`,
    user_identifier_storage_key: 'user.id',
    user_token_storage_key: 'user.token',
    synced_feed: { source: `${service}/feed` },
  };
  // Fetches the real list and puts one more plugin in front, so the other published configurations
  // stay in force.
  const addFavouritesConfiguration = async (route: Route) => {
    const published = await (await route.fetch()).json();
    const favourites = { plugin: { identifier: 'local_storage_favourites_action' }, configuration_json };
    await route.fulfill({ json: [favourites, ...published] });
  };
  const page = await openApp({
    stored: { 'user/id': 'family', 'user/token': 'secret' },
    // The route must exist before the app asks for its configurations during the start, hence
    // prepare.
    prepare: (opening) => opening.route('**/plugin_configurations.json', addFavouritesConfiguration),
  });
  await page.getByText('New today').waitFor();
  return page;
}

async function openFromMenu(page: Page, screen: string): Promise<void> {
  // the home screen must be shown first, or the last line would take it for closed before it has rendered
  await page.getByText('New today').waitFor();
  await openDrawer(page);
  // The search is limited to the menu and to the exact text, because the name of a screen can also
  // occur elsewhere on the page.
  await page.getByTestId('side_menu').getByText(screen, { exact: true }).tap();
  await page.getByText('New today').waitFor({ state: 'detached' });
}

/**
 * The test id ends with the title of the entry, not its id. If several hearts match, the last in
 * the document is taken.
 */
const heartOf = (page: Page, title: string) =>
  page.getByTestId(`local_storage_favourites_action_${title}`).last();

/**
 * Returns only once the film has really advanced, so a seek never meets a missing video. Without
 * from, the film stays where the app has started it.
 */
async function play(page: Page, from?: number): Promise<void> {
  await page.getByTestId(SLEEPY_STAR).first().tap();
  await expect.poll(() => videoTime(page)).toBeGreaterThan(0);
  if (from !== undefined) await seek(page, from);
}

/**
 * The function runs in the page and cannot see the variables of the test, so the time is handed
 * over as an argument.
 */
const seek = (page: Page, time: number) =>
  page.locator('video').evaluate((video: HTMLVideoElement, to) => {
    video.currentTime = to;
  }, time);

/**
 * Gives 0 when there is no video, so polling for a time above 0 also waits for the player to
 * appear.
 */
const videoTime = (page: Page): Promise<number> =>
  page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);

/**
 * On a phone Escape alone leaves the video in a small player, whose own button then removes it.
 * The television test needs only Escape.
 */
async function closePlayer(page: Page): Promise<void> {
  await page.keyboard.press('Escape');
  await page.getByTestId('player-close_mini').tap();
  await page.locator('video').waitFor({ state: 'detached' });
}

/**
 * Reads the raw storage of the page; a missing list counts as empty. Fractions are cut off, so a
 * stored 41.6 is reported as 41 while the film plays on.
 */
const watchedItems = (page: Page) =>
  page.evaluate(() => {
    const items = JSON.parse(localStorage.getItem('continue-watching/continue-watching') ?? '[]');
    return (items as { id: string; extensions: { resumeTime: number } }[]).map(({ id, extensions }) => ({
      id,
      resumeTime: Math.floor(extensions.resumeTime),
    }));
  });

/**
 * Changes only what the posed device reports about its network. In a page without such a device
 * the call does nothing.
 */
const setOnline = (page: Page, online: boolean) =>
  page.evaluate((isOnline) => window.posedDevice?.setNetwork(isOnline ? 'wifi' : 'none'), online);
