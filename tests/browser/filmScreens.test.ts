/*
 * Checks which screen a film opens in and which film that screen's rows belong to. Each test can
 * publish a changed layout by intercepting the layout request, editing the real response and
 * passing it on. The screens get different heights for the docked film, so the height of the strip
 * tells which screen is in use. Other tests open films on further devices and through links, where
 * playback itself is the evidence.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { feedOfEntry } from '../../src/config/feeds';
import { screenId } from '../../src/config/ids';
import type { LayoutDocument, RiverRecord, UIComponentRecord } from '../../src/core/types/configuration';
import { type Device, openApp, openScreen, showScreen } from './page';

const FILM = 'moon-boat-1';
const television = { platform: 'samsung_tv', kind: 'television' } as const;

/** Publishes a layout in which films open their details, except those in the row "New today", which play at once. */
const publishDetails = (page: Page) =>
  page.route('**/layouts/layout.json', async (route) => {
    const layout: LayoutDocument = await (await route.fetch()).json();
    // Sends every entry of type `video` to the details screen, unless its row names another one.
    const video = { screen_id: screenId('Show') };
    const json = {
      ...layout,
      content_types: { ...layout.content_types, video },
      screens: layout.screens?.map(changeScreen),
    };
    await route.fulfill({ json });
  });

/**
 * Adds the strip height to the screens named in `STRIPS` and leaves the styles of others as they
 * were. Only rows whose source ends in `/latest` are made to name the player.
 */
const changeScreen = (screen: RiverRecord): RiverRecord => ({
  ...screen,
  styles: { ...screen.styles, ...STRIPS[screen.name ?? ''] },
  ui_components: screen.ui_components?.map((row) =>
    row.data?.source?.endsWith('/latest') ? namePlayer(row) : row,
  ),
});

/** The heights of the docked film. */
const STRIPS: Readonly<Record<string, object>> = {
  Player: { minimised_height: 101 },
  'Guarded player': { minimised_height: 102 },
  Show: { minimised_height: 33 },
};

/**
 * Names the player in nested components too, since a row can contain further components with data
 * of their own.
 */
const namePlayer = (row: UIComponentRecord): UIComponentRecord => ({
  ...row,
  data: { ...row.data, target: screenId('Player') },
  ui_components: row.ui_components?.map(namePlayer),
});

const time = (page: Page) => page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);
/** A player without a film closes before this time. */
const plays = (page: Page) => expect.poll(() => time(page)).toBeGreaterThan(2);
/**
 * Without a drawn video the height is not a number. This equals no expected height, so a poll
 * keeps waiting.
 */
const stripHeight = async (page: Page) =>
  Math.round((await page.locator('video').boundingBox())?.height ?? Number.NaN);

test('a row that names the player plays films whose type opens their details, and the films keep this screen', async () => {
  const page = await openApp({ prepare: publishDetails });
  await page.getByTestId(FILM).first().tap();
  await plays(page);
  await page.getByText('More to watch').waitFor();
  await page.keyboard.press('Escape');
  // A height of 101 belongs to `Player`; the details screen would give 33.
  await expect.poll(() => stripHeight(page)).toBe(101);

  // the hook before this film loads a record that names another screen
  await page.route('**/feeds/guarded.json', async (route) => {
    const feed = await (await route.fetch()).json();
    const names = { type: { value: 'video' }, screen_type: screenId('Show') };
    // Keeps only the first entry and makes it ask for the details screen, both by its type and by
    // name.
    await route.fulfill({ json: { ...feed, entry: [{ ...feed.entry[0], ...names }] } });
  });
  await showScreen(page, 'Streams');
  await page.getByText('The Secret Film').tap();
  await page.getByText('Signed, and playing.').waitFor();
  await plays(page);
  await page.keyboard.press('Escape');
  // A height of 102 shows that the film stayed in `Guarded player`, although the loaded record
  // names `Show`.
  await expect.poll(() => stripHeight(page)).toBe(102);
});

test.each<Device>([
  television,
  { publisher: 'other' },
  { layoutVersion: 'v1' },
  { ...television, layoutVersion: 'v1' },
])(
  'a row that names the player also plays such films outside the video modal, and they resume: %j',
  async (device) => {
    const page = await openApp({ ...device, prepare: publishDetails });
    const open = async () => {
      const film = page.getByTestId(FILM).first();
      await film.waitFor();
      // A television is operated by keys, so the film has to be selected before it can be opened.
      if (device.kind === 'television') await selectFilm(page);
      else await film.tap();
      await plays(page);
    };
    await open();
    await page.locator('video').evaluate((video: HTMLVideoElement) => {
      video.currentTime = 41;
    });
    // The position must have been stored before the player is left, or there would be nothing to
    // resume from.
    await expect
      .poll(() => page.evaluate(() => localStorage.getItem('continue-watching/continue-watching')))
      .toContain('"resumeTime":41');
    await page.keyboard.press('Escape');
    // Here the player disappears completely instead of being docked.
    await page.locator('video').waitFor({ state: 'detached' });
    await open();
    // `plays` is satisfied just after 2 seconds, so only this line tells a resumed film from one
    // that started again.
    expect(await time(page)).toBeGreaterThanOrEqual(41);
  },
);

/** Presses the film in the row "New today" with a remote control. */
async function selectFilm(page: Page): Promise<void> {
  const film = page.locator('[aria-selected=true]').getByText('The Sleepy Star');
  // Looks before it presses, so the selection does not move past the film. The interval of half a
  // second lets each key press take effect before the next look.
  const reachFilm = async () => {
    const isReached = await film.isVisible();
    if (!isReached) await page.keyboard.press('ArrowDown');
    return isReached;
  };
  await expect.poll(reachFilm, { interval: 500 }).toBe(true);
  await page.keyboard.press('Enter');
}

/** Publishes a layout in which the row below a film shows the next episode. */
const publishNextEpisode = (page: Page) =>
  page.route('**/layouts/layout.json', async (route) => {
    const layout: LayoutDocument = await (await route.fetch()).json();
    const data = feedOfEntry('next');
    // Replaces everything before `/feeds/` with the origin that served the layout, so the feed
    // comes from the same server as the app.
    const source = data.source?.replace(/^.*(?=\/feeds\/)/, new URL(route.request().url()).origin);
    // Only components that contain others get the feed; the rest stay unchanged.
    const withNext = (row: UIComponentRecord) =>
      row.ui_components ? { ...row, data: { ...data, source } } : row;
    const screens = layout.screens?.map((screen) =>
      screen.name === 'Player' ? { ...screen, ui_components: screen.ui_components?.map(withNext) } : screen,
    );
    await route.fulfill({ json: { ...layout, screens } });
  });

test('the row below a film belongs to this film after other entries were opened, after the next film and after a link', async () => {
  const page = await openScreen('Shows', { prepare: publishNextEpisode });
  // Screens that are covered can hold a cell with the same id, so only visible ones count.
  const shown = (id: string) => page.getByTestId(id).locator('visible=true').first();
  const leave = async (text: string) => {
    await page.keyboard.press('Escape');
    await page.getByText(text).waitFor({ state: 'detached' });
  };
  await shown('bramble-lane').tap();
  await shown('bramble-lane-1').tap();
  await plays(page);
  await page.keyboard.press('Escape');
  await leave('Episodes');
  await shown('moon-boat').tap();
  await page.getByText('Episodes').waitFor();
  await leave('Episodes');
  await page.getByTestId('player-docked').tap();
  // The docked film is `bramble-lane-1`, so its row must show `bramble-lane-2`, although the show
  // `moon-boat` was opened in between.
  await shown('bramble-lane-2').waitFor();

  await page.evaluate(async () => {
    const { entry }: { entry: object[] } = await (await fetch('/feeds/next/bramble-lane-1.json')).json();
    // Puts the next episode in place of the playing film; the row has to move on to
    // `bramble-lane-3`.
    window.appNavigation?.get().replace(entry[0] as object, { mode: 'MAXIMIZED' });
  });
  await shown('bramble-lane-3').waitFor();

  // Encoded twice, so that the address is still encoded after the link's query has been decoded
  // once.
  const feed = encodeURIComponent(encodeURIComponent(new URL('/feeds/latest.json', page.url()).href));
  const open = (link: string) => page.evaluate((url) => window.posedDevice?.openLink(url), link);
  await open(`x://open?feed_locator=${feed}&id=moon-boat-1&state=inline`);
  await shown('moon-boat-2').waitFor();
});

test('a link to the player plays its film, and leads home if it names none', async () => {
  const page = await openScreen('Shows', { prepare: publishDetails });
  const feed = encodeURIComponent(encodeURIComponent(new URL('/feeds/streams.json', page.url()).href));
  const open = (link: string) =>
    page.evaluate(
      (url) => window.posedDevice?.openLink(url),
      `pebblo://${link}&screen_id=${screenId('Player')}`,
    );
  const home = page.getByText('Your friends');

  await open(`open?feed_locator=${feed}&id=stream-short`);
  await plays(page);
  // Links that lead to no film: without a feed, with a feed but no entry, and with an entry that
  // the feed lacks.
  for (const link of [
    'open?',
    'present?',
    `present?data_source=${feed}`,
    `present?data_source=${feed}&entry_id=gone`,
  ]) {
    // Leaves the home screen first; otherwise its text could already be there before the link has
    // done anything.
    await showScreen(page, 'Shows');
    await open(link);
    await home.waitFor();
  }
});
