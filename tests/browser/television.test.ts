/*
 * Drives the television app with key presses in a real browser and checks which cell or menu item
 * is highlighted. The assertions go through `focused`, which finds the visible selected element,
 * and mostly poll, because the highlight moves some time after a key press. Tests that need
 * another layout or feed intercept the requests. They hand the routes to `openApp` as `prepare`
 * when the first load must already meet them, or install them afterwards and reload the page.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import type { LayoutDocument, UIComponentRecord } from '../../src/core/types/configuration';
import { openApp } from './page';

const PLATFORMS = ['android_tv', 'tvos', 'samsung_tv', 'lg_tv', 'web'] as const;

/**
 * A selected element that is not visible does not count, so a count of 0 means that nothing on the
 * shown screen is highlighted.
 */
const focused = (page: Page) => page.locator('[aria-selected=true]:visible');
/**
 * Returns a polling assertion instead of a text, so the caller must add a matcher and await it.
 */
const focusedText = (page: Page) => expect.poll(() => focused(page).textContent());

/**
 * Sends the keys one after the other but does not wait for the highlight to move, so callers
 * follow it with a polling check.
 */
async function press(page: Page, ...keys: readonly string[]): Promise<void> {
  for (const key of keys) await page.keyboard.press(key);
}

/** Records the names of the events that the app sends to its host, in `window.events`. */
const recordEvents = (page: Page) =>
  page.evaluate(() => {
    // The listener and `window.events` share this one array, so events that arrive after the call
    // show up in later reads.
    const events: unknown[] = [];
    addEventListener('lumenoEvent', (event) => events.push((event as CustomEvent).detail.name));
    // `Object.assign` returns the window, and `&& undefined` keeps `evaluate` from sending that
    // whole object back to the test.
    return Object.assign(window, { events }) && undefined;
  });

test.each(PLATFORMS)('the arrow keys, Enter and Back move through the app (%s)', async (platform) => {
  const page = await openApp({ platform, kind: 'television' });
  await focusedText(page).toContain('Muddy Boots');
  // The highlight on the first cell says nothing about the programmes further down, so the test
  // waits for one of them before it presses Down.
  await page.getByText('The Sleepy Star').first().waitFor();
  await press(page, 'ArrowRight', 'ArrowDown', 'ArrowRight');
  await focusedText(page).toContain('The Wobbly Parcel');
  await press(page, 'ArrowUp');
  await focusedText(page).toContain('The Flat Cake');
  await press(page, 'ArrowDown');
  await focusedText(page).toContain('The Wobbly Parcel');

  await press(page, 'Enter');
  await page.locator('video').waitFor();
  await press(page, 'Escape');
  await focusedText(page).toContain('The Wobbly Parcel');

  // The first Up goes from the second row to The Flat Cake, the second Up to the menu, and Right
  // with Enter opens the next menu item. The Flat Cake is thereby the last focused cell of the
  // home screen, which the check after Back relies on.
  await press(page, 'ArrowUp', 'ArrowUp', 'ArrowRight', 'Enter');
  await focusedText(page).toContain('Moon Boat');
  await press(page, 'Escape');
  // an Apple TV returns to the last focused cell, other televisions to the first cell
  await focusedText(page).toContain(platform === 'tvos' ? 'The Flat Cake' : 'Muddy Boots');
  // Recording starts after the earlier Back presses, so the event found below must come from the
  // Back that follows.
  await recordEvents(page);
  await press(page, 'Escape');
  await expect
    .poll(() => page.evaluate(() => (window as unknown as { events: unknown[] }).events))
    .toContain('moveAppToBackground');
});

test('OK and Down do nothing while the first screen loads, and then its first programme is highlighted', async () => {
  const held: Route[] = [];
  // The handler neither continues nor answers the route, so the request stays pending until the
  // test continues it. `void` drops the number that `push` returns.
  const hold = (route: Route) => void held.push(route);
  const prepare = (opening: Page) => opening.route(/highlights/, hold);
  const page = await openApp({ platform: 'lg_tv', kind: 'television', prepare });
  await page.getByText('Age groups').waitFor();
  // The keys must arrive while the feed is pending, so the test first makes sure that exactly one
  // request is held.
  await expect.poll(() => held.length).toBe(1);
  await press(page, 'Enter', 'ArrowDown', 'Enter');
  // Reads the count once, without polling, because a highlight that appears later would be
  // correct.
  expect(await focused(page).count()).toBe(0);
  await held[0]?.continue();
  await focusedText(page).toContain('Muddy Boots');
});

test("the first programme of a late layout's rows is highlighted, and the menu only while these rows have failed", async () => {
  // The route handlers read this object when a request arrives, so the test can change their
  // answers while the page is open.
  const late = { arrives: () => {}, hasFailingRows: true };
  // The callback of a promise runs at once, so `late.arrives` is already the real resolver when
  // the test calls it.
  const arrival = new Promise<void>((resolve) => {
    late.arrives = resolve;
  });
  const prepare = async (page: Page) => {
    await page.route('**/late.json*', (route) =>
      late.hasFailingRows
        ? route.abort()
        : route.fulfill({ json: { entry: [{ id: 'new', title: 'New Film', type: { value: 'video' } }] } }),
    );
    await page.route('**/layouts/layout.json', async (route) => {
      const layout: LayoutDocument = await (await route.fetch()).json();
      // Resolves the feed against the address of the layout request, so both come from the same
      // server.
      const data = { source: new URL('/feeds/late.json', route.request().url()).href };
      const screens = layout.screens?.map((screen) =>
        screen.home
          ? { ...screen, ui_components: [{ ...screen.ui_components?.[0], id: 'late', data }] }
          : screen,
      );
      // Holds back the finished answer until the test calls `late.arrives`, so the app has to
      // start without this layout.
      await arrival;
      await route.fulfill({ json: { ...layout, screens } });
    });
  };
  const page = await openApp({ platform: 'samsung_tv', kind: 'television', prepare });
  await focusedText(page).toContain('Muddy Boots');
  late.arrives();
  await page.getByText('There has been an error').waitFor();
  await focusedText(page).toBe('Home');

  // The flag must change before the network does, because a request sent on reconnection would
  // otherwise be aborted again.
  late.hasFailingRows = false;
  for (const type of ['none', 'wifi'] as const) {
    await page.evaluate((network) => window.posedDevice?.setNetwork(network), type);
  }
  await focusedText(page).toContain('New Film');
});

test('a row moves to its anchor point although the rows above it fail or have an unknown type', async () => {
  const page = await openApp({ platform: 'samsung_tv', kind: 'television' });
  // The page has already loaded its layout here, so this route takes effect with the reload below.
  await page.route('**/layouts/layout.json', async (route) => {
    const layout: LayoutDocument = await (await route.fetch()).json();
    const screens = layout.screens?.map((screen) =>
      screen.home ? { ...screen, ui_components: withOddRows(screen.ui_components ?? []) } : screen,
    );
    await route.fulfill({ json: { ...layout, screens } });
  });
  await page.reload();
  // The rows `first` and `last` show the same feed, so two visible copies mean that the row below
  // the odd ones has loaded too.
  await expect.poll(() => page.getByText('Muddy Boots').filter({ visible: true }).count()).toBe(2);
  await press(page, 'ArrowDown');
  // One Down has to pass the failing and the unknown row and land in `last`, whose anchor point is
  // 400. Polling gives the row time to arrive there.
  await expect.poll(async () => Math.round((await focused(page).boundingBox())?.y ?? 0)).toBe(400);
});

test('rows without programmes do not keep the rows below them from appearing', async () => {
  const nothing = '/feeds/nothing.json';
  const prepare = async (page: Page) => {
    await page.route(`**${nothing}`, (route) => route.fulfill({ json: { entry: [] } }));
    await page.route('**/layouts/layout.json', async (route) => {
      const layout: LayoutDocument = await (await route.fetch()).json();
      const screens = layout.screens?.map((screen) => {
        // Takes the first and the third row. A screen that is not the home screen, or has fewer
        // than three rows, is returned unchanged.
        const [first, , last] = screen.ui_components ?? [];
        if (!screen.home || !first || !last) return screen;
        const styles = { ...first.styles, component_padding_top: 30, component_anchor_point_y: 400 };
        const data = { source: new URL(nothing, route.request().url()).href };
        // The 16 copies share the empty feed but get the ids "0" to "15", so that no two rows have
        // the same id.
        const empty = Array.from({ length: 16 }, (_, index) => ({ ...first, id: `${index}`, styles, data }));
        // Puts six empty rows above the first real row and ten between it and the last one, 18
        // rows in all.
        const ui_components = [...empty.slice(0, 6), { ...first, styles }, ...empty.slice(6), last];
        return { ...screen, ui_components };
      });
      await route.fulfill({ json: { ...layout, screens } });
    });
  };
  const page = await openApp({ platform: 'android_tv', kind: 'television', prepare });
  const top = () => expect.poll(async () => Math.round((await focused(page).boundingBox())?.y ?? 0));
  await focusedText(page).toContain('Muddy Boots');
  // The anchor point of 400 plus the top padding of 30 puts the cell at 430, so the six empty rows
  // above must take up no room.
  await top().toBe(430);
  await page.getByText('The Sleepy Star').first().waitFor();
  await press(page, 'ArrowDown');
  await focusedText(page).toContain('The Sleepy Star');
  await press(page, 'ArrowUp');
  await focusedText(page).toContain('Muddy Boots');
  await top().toBe(430);
});

test('the menu is highlighted while no row of the screen has a programme', async () => {
  // The feed route reads this variable at each request, so a new value reaches the app with its
  // next refresh.
  let entry: readonly object[] = [];
  const prepare = async (page: Page) => {
    await page.route('**/filling.json*', (route) => route.fulfill({ json: { entry } }));
    await page.route('**/layouts/layout.json', async (route) => {
      const layout: LayoutDocument = await (await route.fetch()).json();
      const data = { source: new URL('/feeds/filling.json', route.request().url()).href };
      const rules = { enable_data_refreshing: true, refreshing_interval: 5 };
      const screens = layout.screens?.map((screen) =>
        screen.home
          ? { ...screen, ui_components: [{ ...screen.ui_components?.[0], id: 'filling', data, rules }] }
          : screen,
      );
      await route.fulfill({ json: { ...layout, screens } });
    });
  };
  const page = await openApp({ platform: 'lg_tv', kind: 'television', prepare });
  await focusedText(page).toBe('Home');
  entry = [{ id: 'new', title: 'New Film', type: { value: 'video' } }];
  await focusedText(page).toContain('New Film');
  entry = [];
  await focusedText(page).toBe('Home');
  // Moving on to Shows proves that the menu item really takes the keys and is not just drawn as
  // highlighted.
  await press(page, 'ArrowRight');
  await focusedText(page).toBe('Shows');
});

test('a television that cannot load the published layout shows the built-in screens and menu', async () => {
  const page = await openApp({ platform: 'android_tv', kind: 'television' });
  await page.route('**/layouts/**', (route) => route.abort());
  await page.reload();
  await focusedText(page).toContain('Muddy Boots');
  await press(page, 'ArrowUp', 'ArrowRight', 'Enter');
  await focusedText(page).toContain('Moon Boat');
});

/**
 * Builds four rows from the first one and drops the others: the row itself, a copy whose feed
 * cannot be reached, a copy of an unknown type, and a copy with an anchor point at 400. The copies
 * need ids of their own.
 */
function withOddRows([first]: readonly UIComponentRecord[]): readonly UIComponentRecord[] {
  if (!first) throw new Error('The home screen has no rows');
  return [
    first,
    { ...first, id: 'failing', data: { source: 'http://localhost:1/nothing.json' } },
    { ...first, id: 'unknown', component_type: 'nobody-knows' },
    { ...first, id: 'last', styles: { ...first.styles, component_anchor_point_y: 400 } },
  ];
}

test('an Arabic television starts its rows at the right, and a cell stays highlighted while a key is held', async () => {
  const page = await openApp({ platform: 'lg_tv', kind: 'television', query: { language: 'ar-EG' } });
  await focusedText(page).toContain('Muddy Boots');
  // Measures the gaps between the highlighted cell and both sides of a screen 1920 wide. A cell at
  // x 1500 with width 330 gives left 1500 and right 90. Without a cell the right gap is 1920,
  // which fails the check below.
  const edges = async () => {
    const { x = 0, width = 0 } = (await focused(page).boundingBox()) ?? {};
    return { left: Math.round(x), right: Math.round(1920 - x - width) };
  };
  const { right: padding } = await edges();
  expect(padding).toBeLessThan(200);

  for (let count = 0; count < 4; count += 1) {
    // Pressing a key down again without releasing it counts as a repeat, as on a held remote
    // control. The count is read at once after each repeat, so even a short loss of the highlight
    // can fail the test.
    await page.keyboard.down('ArrowLeft');
    expect(await focused(page).count()).toBe(1);
  }
  await page.keyboard.up('ArrowLeft');
  // the last cell, at the left end of the row
  await expect.poll(async () => (await edges()).left).toBe(padding);
  await press(page, 'ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowRight');
  await focusedText(page).toContain('Muddy Boots');
});
