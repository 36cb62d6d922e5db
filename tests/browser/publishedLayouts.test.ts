/*
 * Checks how configured screens look and behave on phones and televisions, above all sizes,
 * scrolling and the movement of the focus. Many tests open an ordinary screen and then swap in one
 * of their own with `openInstead`, which installs the layout and navigates to it. Others alter
 * JSON answers on their way to the app, in `prepare` if the change must be there from the start.
 * Television tests move with `press`, which waits until the focused element contains the expected
 * text before the next key is sent.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { cellStyle, component, prefixed, type ScreenOptions, screen } from '../../src/config/build';
import { feed, playlist } from '../../src/config/feeds';
import { cellStyleId, screenId } from '../../src/config/ids';
import { servicesOrigin } from '../../src/config/settings';
import { grid, row } from '../../src/config/television/components';
import type { PipesEntry, PipesFeed } from '../../src/core/types/feed';
import { openApp, openDrawer, openScreen, swipe } from './page';

const television = { platform: 'android_tv', kind: 'television' } as const;

/** Replaces a screen of the layout with a screen made for the test, and opens it. */
async function openInstead(page: Page, name: string, options: ScreenOptions): Promise<void> {
  const origin = new URL(page.url()).origin;
  // The built screen contains addresses with the services' origin. Replacing them in the JSON text
  // catches them at any depth, and the result is plain data that can be passed into the page.
  const changes = JSON.parse(
    JSON.stringify({ [name]: screen(name, options) }).replaceAll(servicesOrigin, origin),
  );
  await page.evaluate((own) => window.testTools.installTestPlugins(own), changes);
  // The navigation comes after the installation, so that the id already leads to the test's own
  // screen.
  await page.evaluate((id) => window.appNavigation?.get().replace({ screen_type: id }), screenId(name));
  // until the transition has ended, the screen before is still visible, and has the same components
  await expect.poll(() => page.getByTestId(screenId(name)).locator('visible=true').count()).toBe(1);
}

/**
 * If several visible elements are selected, the last one in the document counts as focused.
 */
const focused = (page: Page) => page.locator('[aria-selected=true]:visible').last();

/**
 * The next key may only be sent when the focus has arrived, or it would start from the wrong cell.
 * The text is compared by containment, so `Film 1` also matches `Film 12`; tests avoid confusion
 * by moving in known steps.
 */
async function press(page: Page, key: string, reached: string): Promise<void> {
  await page.keyboard.press(key);
  await expect.poll(() => focused(page).textContent()).toContain(reached);
}

test('a television gives cells a readable size if the layout names none, and reads the text "false" as the value false', async () => {
  const page = await openScreen('Left empty', television);
  await expect.poll(() => focused(page).textContent()).toContain('Moon Boat');
  const picture = focused(page).locator('img').first();
  expect((await picture.boundingBox())?.width).toBeLessThanOrEqual(400);
  await page.getByText('An empty group').waitFor();

  await press(page, 'ArrowDown', 'Muddy Boots');
  await page.keyboard.press('Enter');
  await page.waitForTimeout(1000); // a film would open within this time
  // The highlight can only move along the row if Enter has opened nothing.
  await press(page, 'ArrowRight', 'The Flat Cake');
});

test.each([{ platform: 'ios', kind: 'phone' }, television] as const)(
  'the content of cells without a cell style is no wider than the cells on a $kind',
  async (device) => {
    const page = await openScreen('Explore', device);
    const data = playlist('programmes');
    const styles = { component_columns: 5, horizontal_list_cell_width: 150 };
    await openInstead(page, 'Explore', {
      components: [component('grid-lm', { data, styles }), component('horizontal_list_lm', { data, styles })],
    });
    const cells = page.getByTestId('bramble-lane').locator('visible=true');
    // One cell for this entry is in the grid and one in the list. Measuring before both are there
    // could leave one of them out.
    await expect.poll(() => cells.count()).toBe(2);
    // `scrollWidth` includes content that sticks out, `clientWidth` is the room inside: content of
    // 154 pixels in a cell of 150 gives an excess of 4. The larger excess of the two cells
    // decides.
    const excess = await cells.evaluateAll((all) => all.map((cell) => cell.scrollWidth - cell.clientWidth));
    expect(Math.max(...excess)).toBeLessThanOrEqual(1); // widths are rounded
  },
);

test.each(['start', 'end'])(
  'a card that fills the screen always stops at the same place, with the alignment "%s"',
  async (alignment) => {
    const page = await openScreen('Explore');
    const styles = {
      component_padding_left: 16,
      component_padding_right: 16,
      component_gutter_horizontal: 12,
      horizontal_list_scaled_switch: true,
      horizontal_list_cells_per_view: 1,
      horizontal_list_next_offset: 0,
      horizontal_list_snap_switch: true,
      horizontal_list_snap_to_alignment: alignment,
    };
    await openInstead(page, 'Explore', {
      components: [component('horizontal_list_lm', { data: playlist('programmes'), styles })],
    });
    const card = page.getByTestId('bramble-lane').locator('visible=true');
    const places = await card.evaluate((second) => {
      const { left } = second.getBoundingClientRect();
      let row = second;
      // Climbs from the card to the nearest ancestor that scrolls sideways.
      while (getComputedStyle(row).overflowX !== 'auto') row = row.parentElement!;
      // Aims 30 and 10 pixels short of the point where the card meets the left edge of the page,
      // and 10 pixels past it. In a list that starts unscrolled and does not snap, the card would
      // end at 30, 10 and -10. Snapping has to bring it to one place, so the set of places has a
      // single member.
      return [-30, -10, 10].map((distance) => {
        row.scrollLeft = left + distance;
        return second.getBoundingClientRect().left;
      });
    });
    expect(new Set(places).size).toBe(1);
  },
);

test('the Tab key brings a card of which only the edge was visible wholly onto the screen', async () => {
  const page = await openScreen('Explore', { kind: 'television' });
  const styles = {
    component_padding_left: 24,
    component_padding_right: 24,
    horizontal_list_scaled_switch: true,
    horizontal_list_cells_per_view: 1,
    horizontal_list_next_offset: 40,
    horizontal_list_snap_switch: true,
  };
  await openInstead(page, 'Explore', {
    components: [component('horizontal_list_lm', { data: playlist('programmes'), styles })],
  });
  const card = page.getByTestId('bramble-lane').locator('visible=true');
  const left = () => card.evaluate((second) => second.getBoundingClientRect().left);
  // Makes sure of the starting point: the card is still at the far right, so its final place is
  // the result of moving the focus.
  expect(await left()).toBeGreaterThan(1800);
  // The number of elements that take the focus before the card is not fixed, so Tab is pressed
  // until the focus is inside it.
  while (!(await card.evaluate((second) => second.contains(document.activeElement))))
    await page.keyboard.press('Tab');
  // 24 is the left padding of the list, so the card has come to rest where the first card of the
  // list would begin.
  await expect.poll(left).toBe(24);
});

test('screens open whatever characters their ids contain, and Back leaves the app from such a home screen', async () => {
  // These ids contain what is easily damaged in an address: an umlaut, spaces, a bare percent
  // sign, a slash, an ampersand, and the text `%20`, which turns into a space if it is decoded
  // once too often.
  const ids = { Home: 'für 100% Kinder', Shows: 'kids/a%20b', Tabs: 'Alte & neue', Tab: 'ein/Fach' };
  // Applied to every JSON answer, so the screens and the references to them change together.
  // `Tabs` is replaced before `Tab`, because a shorter id that is the beginning of a longer one
  // would otherwise spoil it.
  const rename = (text: string) =>
    Object.entries(ids).reduce((renamed, [name, id]) => renamed.replaceAll(screenId(name), id), text);
  const page = await openApp({
    platform: 'android',
    prepare: (opening) =>
      opening.route(/\.json/, async (route) => {
        const response = await route.fetch();
        await route.fulfill({ response, body: rename(await response.text()) });
      }),
  });
  const home = page.getByText('Your friends');
  await home.waitFor();
  await openDrawer(page);
  await page.getByLabel('Shows').tap();
  await home.waitFor({ state: 'detached' });
  const film = page.getByText('Rocket Rabbit').locator('visible=true');
  await film.waitFor();

  // Encoded twice: `Alte & neue` becomes `Alte%20%26%20neue` and then `Alte%2520%2526%2520neue`,
  // so that after one decoding the id is still encoded.
  const link = `x://present?screen_id=${encodeURIComponent(encodeURIComponent(ids.Tabs))}`;
  await page.evaluate((url) => window.posedDevice?.openLink(url), link);
  await film.waitFor({ state: 'detached' });
  await page.getByText('Adventure', { exact: true }).first().tap();
  await film.waitFor();

  await page.keyboard.press('Escape');
  await home.waitFor();
  await page.keyboard.press('Escape');
  // Leaving the app is visible here only as a report to the posed device, so the test looks for
  // its name among the reports.
  const events = () => page.evaluate(() => window.posedDevice?.reports.map(({ name }) => name));
  await expect.poll(events).toContain('moveAppToBackground');
});

test("long texts do not overflow a phone's cells and menu", async () => {
  const title = 'The longest story of a mouse, a boat and a moon that anybody has ever heard';
  const page = await openScreen('Explore', {
    prepare: async (opening) => {
      await opening.route('**/layouts/layout.json', async (route) => {
        const layout = await (await route.fetch()).text();
        // The replacement works on the text, so it relies on JSON without spaces after the colons.
        // If it did not match, the menu row looked up below by the long title would not be found.
        await route.fulfill({ body: layout.replaceAll('"title":"Tips"', `"title":"${title}"`) });
      });
      await changeEntries(opening, (entry) => ({ ...entry, title, summary: title }));
    },
  });
  const data = feed('programmes.json');
  await openInstead(page, 'Explore', {
    components: [component('horizontal_list_lm', { data, cell: 'Behind' })],
  });
  const cell = page.getByTestId('moon-boat').locator('visible=true');
  // Measures the parent of the text, as this is the box that the text must not overflow.
  const row = page.getByTestId('side_menu').getByText(title).locator('..');
  for (const place of [cell, row]) {
    const excess = await place.evaluate((box) => box.scrollWidth - box.clientWidth);
    expect(excess).toBeLessThanOrEqual(1); // widths are rounded
  }
});

test('a docked film stays visible if the layout leaves its height empty', async () => {
  const page = await openScreen('Streams');
  const styles = { use_video_modal: true, minimised_height: '' };
  await page.evaluate((own) => window.testTools.installTestPlugins(own), { Player: { styles } });
  await page.getByText('Three Minutes').first().tap();
  await page.getByTestId('player-controls').waitFor();
  await page.keyboard.press('Escape');
  // Playwright taps only an element that has a size and is not covered, so this line fails if the
  // docked film has collapsed.
  await page.getByTestId('player-pause_mini').tap();
  await expect.poll(() => page.locator('video').evaluate((film: HTMLVideoElement) => film.paused)).toBe(true);
});

test('a grid is no wider than its place, and an overlay lies exactly on the picture', async () => {
  const name = 'Behind';
  const assets = {
    image_overlay: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>',
    image_padding_left: 30,
    image_padding_right: 10,
  };
  const page = await openScreen('Explore', {
    prepare: (opening) =>
      opening.route('**/cell_styles.json', async (route) => {
        const published = await (await route.fetch()).json();
        const style = cellStyle('cell_3_mobile', { assets });
        // Adds the test's style to the published ones, so that the other cells of the app keep
        // theirs.
        await route.fulfill({ json: { ...published, [cellStyleId(name)]: style } });
      }),
  });
  const data = feed('programmes.json');
  const styles = { component_columns: 2, component_padding_left: 5, component_padding_right: 5 };
  const children = [component('grid-lm', { cell: name, styles })];
  const group = { group_padding_left: 30, group_padding_right: 30 };
  await openInstead(page, 'Explore', {
    styles: { screen_padding_left: 40, screen_padding_right: 20 },
    components: [component('group-lm', { data, styles: group, ui_components: children })],
  });
  const boxOf = (id: string, image: number) =>
    page.getByTestId(id).locator('visible=true').locator('img').nth(image).boundingBox();

  // The left edge adds up from the outside in: 40 for the screen, 30 for the group, 5 for the grid
  // and 30 for the picture make 105.
  await expect.poll(async () => (await boxOf('moon-boat', 0))?.x).toBe(40 + 30 + 5 + 30);
  const last = await boxOf('bramble-lane', 0);
  // The right edge is counted back from the page's width of 390: less 20 for the screen, 30 for
  // the group, 5 for the grid and 10 for the picture, it must be at 325. Without a box the sum is
  // NaN, which does not pass.
  expect(Number(last?.x) + Number(last?.width)).toBe(390 - 20 - 30 - 5 - 10);
  // The second `img` of the cell is the overlay, and it must have the same position and size as
  // the first.
  expect(await boxOf('bramble-lane', 1)).toEqual(last);
});

test("the cells in one row of a television's grid are equally high", async () => {
  const page = await openScreen('Explore', {
    ...television,
    // Only one of the two cells loses its summary, so by their content alone they would differ in
    // height.
    prepare: (opening) =>
      changeEntries(opening, (entry) => (entry.id === 'moon-boat' ? { ...entry, summary: '' } : entry)),
  });
  const data = feed('programmes.json');
  await openInstead(page, 'Explore', { components: [component('grid-lm', { data, cell: 'Film' })] });
  const heightOf = async (id: string) => (await page.getByTestId(id).boundingBox())?.height;
  expect(await heightOf('moon-boat')).toBe(await heightOf('bramble-lane'));
});

/**
 * The route has to exist before the app requests the feed, so the callers set it up in `prepare`.
 * If the feed has no `entry`, the optional call gives undefined, which JSON leaves out.
 */
const changeEntries = (page: Page, change: (entry: PipesEntry) => PipesEntry) =>
  page.route('**/feeds/programmes.json', async (route) => {
    const published: PipesFeed = await (await route.fetch()).json();
    await route.fulfill({ json: { ...published, entry: published.entry?.map(change) } });
  });

test('two buttons of fixed width fit into the cell of a television', async () => {
  const button = { button_enabled: true, display_mode: 'fixed' };
  const styles = {
    tv_buttons_container_buttons_enabled: true,
    ...prefixed('tv_buttons_button_1', button),
    ...prefixed('tv_buttons_button_2', button),
  };
  const page = await openScreen('Explore', {
    ...television,
    prepare: (opening) =>
      opening.route('**/cell_styles.json', async (route) => {
        const published = await (await route.fetch()).json();
        await route.fulfill({ json: { ...published, buttons: cellStyle('cell_1_tv', { styles }) } });
      }),
  });
  // Refers to the style added above by its key, `buttons`.
  const looks = { cell_plugin_configuration_id: 'buttons' };
  await openInstead(page, 'Explore', { components: [row(playlist('programmes'), { styles: looks })] });
  const cell = await page.getByTestId('moon-boat').boundingBox();
  const last = await page.getByTestId('tv_buttons_button_2').first().boundingBox();
  // Compares the right edges. A missing box makes its side NaN, and a comparison with NaN fails.
  expect(Number(last?.x) + Number(last?.width)).toBeLessThanOrEqual(Number(cell?.x) + Number(cell?.width));
});

test('a television row that loads anew at each visit keeps the highlight, even if its feed became shorter', async () => {
  // The route below reads this at each request, so a new value takes effect when the row loads the
  // next time.
  let count = 30;
  const page = await openScreen('Explore', television);
  await page.route('**/feeds/row/1.json', async (route) => {
    const published: PipesFeed = await (await route.fetch()).json();
    // The films are renamed by their position, so the text of the focused cell tells where in the
    // row the highlight is.
    const entry = published.entry
      ?.slice(0, count)
      .map((film, index) => ({ ...film, title: `Film ${index}` }));
    await route.fulfill({ json: { ...published, entry } });
  });
  // Makes the row request its feed again when the screen is shown again; `visitFilm` waits for
  // exactly that request.
  const rules = { clear_cache_on_reload: true };
  await openInstead(page, 'Explore', {
    components: [row(playlist('programmes')), row(feed('row/1.json'), { rules })],
  });
  await page.getByText('Film 0').waitFor();
  await press(page, 'ArrowDown', 'Film 0');
  for (let film = 1; film <= 12; film += 1) await press(page, 'ArrowRight', `Film ${film}`);

  const visitFilm = async () => {
    await page.keyboard.press('Enter');
    await page.locator('video').waitFor();
    // Set up before Escape, because closing the film is what makes the row load, and a quick
    // response could otherwise be missed.
    const reload = page.waitForResponse('**/feeds/row/1.json');
    await page.keyboard.press('Escape');
    await reload;
  };
  await visitFilm();
  // The highlight was on `Film 12` before the visit. Had it been reset to the start of the row,
  // one step to the left could not reach `Film 11`.
  await press(page, 'ArrowLeft', 'Film 11');
  count = 3;
  await visitFilm();
  // The highlight was on `Film 11`, which the feed of three no longer has, so it must move to the
  // last film left, the one with index 2.
  await expect.poll(() => focused(page).textContent()).toContain('Film 2');
  await press(page, 'ArrowLeft', 'Film 1');
  // The row had been scrolled far along for the later films. A place right of the left edge shows
  // that it has scrolled back with the highlight.
  await expect.poll(async () => (await focused(page).boundingBox())?.x).toBeGreaterThan(0);
});

test('a television shows the first row below the search bar, and on a screen without a menu below the top edge', async () => {
  const page = await openScreen('Explore', television);
  const topOf = async (shown: Locator) => (await shown.boundingBox())?.y;

  await openInstead(page, 'Search', {
    type: 'lm_search_screen',
    general: { fallback: screenId('Everything to watch') },
  });
  const bar = await page.getByTestId('search-bar').boundingBox();
  const heading = page.getByText('Everything to watch');
  // The bar's top plus its height is its lower edge, and the heading must begin below that.
  await expect.poll(() => topOf(heading)).toBeGreaterThan(Number(bar?.y) + Number(bar?.height));

  await openInstead(page, 'Explore', {
    general: { allow_screen_plugin_presentation: true },
    components: [row(playlist('programmes'))],
  });
  await expect.poll(() => topOf(focused(page))).toBeGreaterThan(100);
});

test('both login buttons can be reached with a remote control', async () => {
  const page = await openScreen('Explore', television);
  const styles = { button_1_login_type: 'login_flow', button_2_login_enabled: true };
  await openInstead(page, 'Explore', {
    components: [component('lumeno-user-account-ui-component', { styles })],
  });
  await expect.poll(() => focused(page).textContent()).toContain('Login 1');
  await press(page, 'ArrowDown', 'Login 2');
  await press(page, 'ArrowUp', 'Login 1');
});

test('the remote control reaches every favourite, and the focused cell stays visible', async () => {
  const favourites = Array.from({ length: 30 }, (_, index) => ({
    id: `film-${index}`,
    title: `Film ${index}`,
  }));
  const page = await openScreen('Hearts', {
    ...television,
    stored: { 'local_favourites/favourites': favourites },
  });
  await expect.poll(() => focused(page).textContent()).toContain('Film 0');
  // Each step down skips four films, from 0 to 4 and on to 28, which with 30 films is the start of
  // the last row.
  for (const film of [4, 8, 12, 16, 20, 24, 28]) await press(page, 'ArrowDown', `Film ${film}`);
  await expect.poll(() => bottomOfFocus(page)).toBeLessThan(1080);
});

test('the focused element stays visible on a screen with tabs below tall components', async () => {
  const page = await openScreen('Explore', television);
  await openInstead(page, 'Explore', {
    type: 'lumeno-tabs',
    data: feed('tabs.json'),
    components: [grid(playlist('programmes')), row(playlist('programmes')), row(playlist('programmes'))],
  });
  await page.getByText('Bedtime').waitFor();
  await page.getByText('Sunny Savanna').first().waitFor();
  // The edge is checked after each step, because a focus that is out of sight halfway could be
  // visible again at the end.
  for (let step = 0; step < 7; step += 1) {
    await page.keyboard.press('ArrowDown');
    await expect.poll(() => bottomOfFocus(page)).toBeLessThanOrEqual(1080);
  }
});

/**
 * Gives NaN if the focused element has no box. No comparison with NaN is true, so the polls go on
 * waiting instead of passing.
 */
const bottomOfFocus = async (page: Page) => {
  const box = await focused(page).boundingBox();
  return box ? box.y + box.height : Number.NaN;
};

test('a grid below a picture and tabs loads further pages of its feed only when the screen is scrolled', async () => {
  const page = await openScreen('Explore');
  const pages: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('latest')) pages.push(request.url());
  });
  const looks = { cell_plugin_configuration_id: cellStyleId('Show') };
  await openInstead(page, 'Tab', {
    components: [grid(playlist('latest'), { component_columns: 1, ...looks })],
  });
  // `openInstead` has installed the screen `Tab` but also opened it on its own. The grid is to be
  // tested below a picture and tabs, so the screen that has them is opened now.
  await page.evaluate(
    (id) => window.appNavigation?.get().replace({ screen_type: id }),
    screenId('Tabs below a hero'),
  );
  await page.getByText('The Sleepy Star').first().waitFor();
  // The requests up to here are the expected first load. The array is emptied in place, since the
  // listener keeps adding to the same one.
  pages.length = 0;
  await page.waitForTimeout(1000); // long enough to load several pages
  expect(pages).toEqual([]);

  // The wheel acts on what lies under the mouse, so the mouse is moved over the content first.
  await page.mouse.move(200, 600);
  // scrolls again and again, because cells that render during the scrolling move the end of the grid down
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 3000);
      return pages.length;
    })
    .toBeGreaterThan(0);
});

test('a pull to refresh ends although a component is unknown to this build and another one fails', async () => {
  const page = await openScreen('Explore');
  const data = playlist('programmes');
  // Two of the three components cannot show their data. The working list comes last and gives the
  // test a cell to measure.
  await openInstead(page, 'Explore', {
    rules: { pull_to_refresh_enabled: true },
    components: ['nobody-knows', 'broken', 'horizontal_list_lm'].map((type) => component(type, { data })),
  });
  const cell = page.getByTestId('moon-boat').locator('visible=true').first();
  await cell.waitFor();
  const top = async () => (await cell.boundingBox())?.y;
  const atRest = await top();
  // Set up before the swipe, so that the response to the refresh cannot slip by.
  const reload = page.waitForResponse('**/jw/playlists/programmes*');
  await swipe(page, [200, 300], [200, 650]);
  await reload;
  // The swipe pulls the content down; the cell is back at its first height only when the refresh
  // has ended.
  await expect.poll(top).toBe(atRest);
});
