/*
 * Starts the app with changed, late, broken or missing configuration documents and checks which
 * layout it shows. The tests answer the requests through routes: `publish` changes the layout, and
 * `heldBack` delays an answer until the test releases it. Several tests open the app once to fill
 * its storage, set the routes and reload, since localStorage, caches and routes outlive a reload
 * while the page's variables do not. The home screen's text 'New today' serves as the sign that a
 * start succeeded.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { mixedTabsLayout } from '../../demo/published/mixedTabsLayout';
import { idOf } from '../../src/config/ids';
import type { LayoutDocument } from '../../src/core/types/configuration';
import { openApp, pushScreen } from './page';

const LAYOUT = '**/layouts/layout.json';
const firstRow = (page: Page) => page.getByText('New today');

const reported = (page: Page, name: string) =>
  page.evaluate(
    (wanted) => window.posedDevice?.reports.filter((report) => report.name === wanted).length,
    name,
  );
/**
 * A counter that is not stored reads as 0, because Number(null) is 0.
 */
const counters = (page: Page) =>
  page.evaluate(() =>
    ['total_session_number', 'total_sessions_for_current_version'].map((key) =>
      Number(localStorage.getItem(`lumeno/${key}`)),
    ),
  );

/** Waits until the nav bar's pictures have loaded, and returns their paths. */
const barPictures = async (page: Page) => {
  const pictures = page.getByTestId('nav_bar').locator('img');
  await pictures.first().waitFor({ state: 'attached' });
  return pictures.evaluateAll((images: HTMLImageElement[]) =>
    Promise.all(
      images.map(async (image) => {
        // Waits for the picture and rejects if it cannot be loaded, so a broken picture fails the
        // test instead of being listed.
        await image.decode();
        return new URL(image.src).pathname;
      }),
    ),
  );
};
/** Opens the app, and waits until it has stored its pictures for later starts. */
async function openStoredApp(): Promise<Page> {
  const page = await openApp();
  await waitForStored(page);
  return page;
}
/**
 * The entry from an earlier start also satisfies this wait, so a test that needs a new one must
 * clear the storage first.
 */
const waitForStored = (page: Page) =>
  page.waitForFunction(() => localStorage.getItem('lumeno/APP_ASSETS_CACHE_DATA_KEY'));
/** Changes the published layout for all later starts. */
const publish = (page: Page, change: (layout: LayoutDocument) => object) =>
  page.route(LAYOUT, async (route) => route.fulfill({ json: change(await (await route.fetch()).json()) }));

test('the app reports its launch once and counts its sessions', async () => {
  const page = await openApp();
  await firstRow(page).waitFor();
  expect(await reported(page, 'launch_app')).toBe(1);
  expect(await reported(page, 'lumenoReady')).toBe(1);
  expect(await counters(page)).toEqual([1, 1]);

  await page.reload();
  await firstRow(page).waitFor();
  expect(await counters(page)).toEqual([2, 2]);
});

test("a layout's pictures are stored on the device, and downloaded again if the browser has deleted them", async () => {
  const page = await openApp();
  const menu_button = new URL('/pictures/icons/blue/menu.png', page.url()).href;
  // The nav bar gets this one picture and no items, so a single address decides whether pictures
  // are downloaded.
  await publish(page, ({ navigations = [], ...layout }) => ({
    ...layout,
    navigations: navigations.map((bar) =>
      bar.category === 'nav_bar' ? { ...bar, assets: { menu_button }, nav_items: [] } : bar,
    ),
  }));
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await waitForStored(page);

  const downloads: string[] = [];
  page.on('request', (request) => {
    if (request.url() === menu_button) downloads.push(request.url());
  });
  await page.reload();
  await firstRow(page).waitFor();
  // A picture from the store has a path with /offline-assets/, and its original address must not
  // be requested at all.
  expect(await barPictures(page)).toContainEqual(expect.stringContaining('/offline-assets/'));
  expect(downloads).toEqual([]);

  // Deletes the stored pictures, while the entry in localStorage stays, so the app still has a
  // record of a store that is gone.
  await page.evaluate(() => caches.delete('/offline-assets'));
  await page.reload();
  expect(await barPictures(page)).toContain('/pictures/icons/blue/menu.png');
  await expect
    .poll(() =>
      page.evaluate(async () => (await caches.open('/offline-assets')).keys().then((keys) => keys.length)),
    )
    .toBeGreaterThan(0);
});

// Each change takes away something the app cannot do without, and the home screen must appear all
// the same.
test.each<[string, (layout: LayoutDocument) => object]>([
  [
    'no home screen',
    ({ screens, ...layout }) => ({ ...layout, screens: screens?.filter(({ home }) => !home) }),
  ],
  ['no menus', (layout) => ({ ...layout, navigations: [] })],
  ['only null values', () => ({ screens: [null], id: null, navigations: null })],
])('a published layout with %s is ignored', async (_, change) => {
  const page = await openStoredApp();
  await publish(page, change);
  await page.reload();
  await firstRow(page).waitFor();
});

test('sections with the value null in a published layout are treated like missing sections', async () => {
  const page = await openStoredApp();
  const none = { rules: null, styles: null, general: null, localizations: null, hooks: null };
  await publish(page, ({ screens = [], navigations = [], ...layout }) => ({
    ...layout,
    navigations: [null, ...navigations.map((bar) => ({ ...bar, rules: null, localizations: null }))],
    screens: screens.map(({ ui_components = [], ...screen }) => ({
      ...screen,
      ...none,
      ui_components: [null, ...ui_components.map((component) => ({ ...component, ...none }))],
      home: screen.name === 'Age groups',
    })),
  }));
  await page.reload();
  // The published layout makes 'Age groups' the home screen, so this text shows that it was used
  // and not ignored.
  await page.getByText('Two and three').waitFor();
});

test('a layout that arrives late replaces the menu, and leads home if it lacks the current screen', async () => {
  const page = await openApp();
  await firstRow(page).waitFor();
  const { answered, answer } = heldBack();
  await page.route(LAYOUT, async (route) => {
    await answered;
    // Another layout is served under the address of the published one, without the screen that is
    // open when it arrives.
    const url = route.request().url().replace('layout.json', `${mixedTabsLayout.id}.json`);
    const layout: LayoutDocument = await (await route.fetch({ url })).json();
    await route.fulfill({
      json: { ...layout, screens: layout.screens?.filter(({ name }) => name !== 'Age groups') },
    });
  });
  await page.reload();
  await firstRow(page).waitFor();
  await page.getByTestId('nav_bar_left_icon').click();
  await page.getByText('Age groups').click();
  // The old home screen must be gone first, or the wait after the answer would end before the
  // layout has arrived.
  await firstRow(page).waitFor({ state: 'detached' });
  answer();
  await firstRow(page).waitFor();
  await page.getByRole('tab', { name: 'Shows' }).tap();
  await expect.poll(() => page.getByTestId('nav_bar_title').last().textContent()).toBe('Shows');
});

test('feeds that were refused or have moved are requested again when their documents arrive late', async () => {
  const { answered, answer } = heldBack();
  const page = await openApp({
    prepare: async (opening) => {
      await opening.route('**/endpoints.json', async (route) => {
        const { endpoints } = await (await route.fetch()).json();
        const playlists = Object.keys(endpoints).find((address) => address.endsWith('/playlists/')) ?? '';
        // Asks for a header x-key on playlist requests. The route below refuses playlists without
        // it, so they fail until this document arrives.
        endpoints[playlists].context_obj = [{ key: 'version_name', type: 'header', mapper: 'x-key' }];
        await answered;
        await route.fulfill({ json: { endpoints } });
      });
      await opening.route('**/jw/playlists/**', (route) =>
        route.request().headers()['x-key'] ? route.continue() : route.fulfill({ status: 401 }),
      );
      await opening.route(LAYOUT, async (route) => {
        // Moves a playlist to another address, whose songs must appear in the end.
        const layout = await (await route.fetch()).text();
        await route.fulfill({ body: layout.replaceAll('/playlists/latest', '/playlists/songs') });
      });
    },
  });
  await page.getByText('There has been an error loading this screen.').waitFor({ timeout: 30_000 });
  answer();
  await page.getByText('Your friends').waitFor();
  await page.getByText('The Rain Song').first().waitFor();
  expect(await firstRow(page).count()).toBe(0);
});

test('a layout that a link has chosen stays when the published layout arrives late', async () => {
  const { answered, answer } = heldBack();
  const page = await openApp({
    prepare: (opening) => opening.route(LAYOUT, (route) => answered.then(() => route.continue())),
  });
  await firstRow(page).waitFor({ timeout: 40_000 }); // the app has given up waiting for the layout
  const link = `x://present?rivers_configuration_id=${mixedTabsLayout.id}`;
  await page.evaluate((url) => window.posedDevice?.openLink(url), link);
  const tab = page.getByRole('tab', { name: 'Shows' });
  await tab.waitFor();
  // Released only after the link's layout is in use, so that the published one has something to
  // overwrite.
  answer();
  await waitForStored(page);
  await page.waitForTimeout(1000); // the published configuration is in use
  await tab.tap();
  await expect.poll(() => page.getByTestId('nav_bar_title').last().textContent()).toBe('Shows');
});

test('the nav bar, rows and tabs on open screens take the settings of a layout that arrives late', async () => {
  const page = await openApp();
  await firstRow(page).waitFor();
  const { answered, answer } = heldBack();
  await page.route(LAYOUT, async (route) => {
    await answered;
    // The reviver sees each value at any depth, inner ones first, and null too, hence the optional
    // chaining.
    const json = JSON.parse(await (await route.fetch()).text(), (_, value) => {
      if (value?.category === 'nav_bar') return { ...value, nav_items: value.nav_items.toReversed() };
      if (value?.component_type === 'horizontal_list_lm')
        return { ...value, styles: { ...value.styles, component_padding_left: 90 } };
      if (value?.type === 'lumeno-tabs')
        return { ...value, styles: { ...value.styles, display_mode: 'fixed', display_mode_tab_width: 180 } };
      return value;
    });
    await route.fulfill({ json });
  });
  await page.reload();
  await firstRow(page).waitFor();
  // Must follow the reload, which discards what was installed in the page.
  await page.evaluate(() => window.testTools.installTestPlugins());
  await page.waitForFunction(() => window.appNavigation);
  await pushScreen(page, 'Tabs');
  const underline = page.getByTestId('underline');
  await underline.waitFor();

  answer();
  // The Tabs screen is already open when the layout arrives: its tab must take the new width, 180.
  await expect.poll(async () => (await underline.boundingBox())?.width).toBe(180);
  await page.keyboard.press('Escape');
  await underline.waitFor({ state: 'detached' });
  const firstCell = page.getByTestId('moon-boat').locator('visible=true').first();
  // The row was on the screen below at that time, and its first cell must now start at the new
  // padding, 90.
  await expect.poll(async () => (await firstCell.boundingBox())?.x).toBe(90);
  await page.getByTestId(idOf('navigation', 'Every screen/button/Search')).locator('visible=true').tap();
  await page.getByTestId('search_text_area').waitFor();
});

test('the published configuration replaces the built-in configuration only if all its documents load', async () => {
  const page = await openApp();
  await firstRow(page).waitFor();

  // The new name in the menu tells the two configurations apart. The quotes limit the change to
  // whole strings in the JSON.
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

  // The layout still arrives with the new name, but the missing styles must keep all of it from
  // being used.
  await page.route('**/styles/styles.json', (route) => route.fulfill({ status: 404 }));
  await page.reload();
  await firstRow(page).waitFor();
  await page.getByTestId('nav_bar_left_icon').click();
  await page.getByText('Age groups').waitFor();
});

test('without a network the app opens its offline home screen', async () => {
  const page = await openStoredApp();
  // Only these folders fail: a request to :8080/feeds/row/1.json is aborted, while a script under
  // /assets/ still loads.
  await page.route(/:\d+\/(vetto|jw|feeds|services|pictures)\//, (route) => route.abort());
  // Runs before the page's own scripts on each load, so the app never sees the real value.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await page.reload();
  await page.getByTestId('nav_bar_title').getByText('Downloads').waitFor();
  expect(await barPictures(page)).not.toEqual([]);
});

test('a first start that is interrupted by a lost network continues when the network returns', async () => {
  const page = await openApp();
  let isLost = true;
  // Reads `isLost` at each request, so one assignment brings the network back without new routes
  // or a reload.
  const lose = (route: Route) => (isLost ? route.abort() : route.continue());
  await page.route('**/vetto/**', lose);
  // The built-in configuration is a separate request and must fail too, or the app could start
  // with it.
  await page.route('**/assets/builtInConfiguration*', lose);
  await page.reload();
  await page.waitForTimeout(3000);
  expect(await page.getByTestId('splash-loader').isVisible()).toBe(true);
  isLost = false;
  await firstRow(page).waitFor();
});

/** A promise for an answer of the server, and the function that sends the answer. */
function heldBack() {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    // The promise runs this function at once, so `answer` is already the real one when it is
    // returned. After the first call, later waits for `answered` end at once.
    answer = resolve;
  });
  return { answered, answer };
}
