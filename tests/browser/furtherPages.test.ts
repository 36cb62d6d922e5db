/*
 * Checks how television rows, grids and groups load the further pages of a feed, and what they
 * keep when the feed is published anew. openWithFilms answers the feed's requests itself and
 * returns an object that the tests change to publish other titles, sizes or failures.
 * visitAnotherScreen then leaves the screen and comes back, which is the occasion for a reload. As
 * a title carries its edition, page and place, the text on the screen tells which answer it came
 * from.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { type ComponentDraft, component, screen } from '../../src/config/build';
import { feed } from '../../src/config/feeds';
import { servicesOrigin } from '../../src/config/settings';
import { grid, row } from '../../src/config/television/components';
import { type Device, openScreen, pushScreen } from './page';

const films = feed('films.json');
const television = { platform: 'android_tv', kind: 'television' } as const;

/**
 * Publishes this component as the only one of the screen that is open. Its feed has four pages, and the titles of
 * its films contain the number of their page. Changes of the returned feed are published at once.
 */
async function openWithFilms(shown: ComponentDraft, device?: Device, atFirst = {}) {
  const page = await openScreen('Explore', device);
  // The route below reads this object at each request, so a test that assigns to it changes the
  // next answer without a new route. atFirst overrides the defaults, but the title has to stay
  // 'Film', since opening waits for 'Film 1-0'.
  const published = { title: 'Film', perPage: 10, hasFurtherPages: true, ...atFirst };
  await page.route('**/feeds/films.json*', (route) => {
    const address = new URL(route.request().url());
    // The first request carries no page and counts as page 1. The later addresses come from the
    // answer's own next link.
    const number = Number(address.searchParams.get('page') ?? 1);
    if (number > 1 && !published.hasFurtherPages) return route.abort();
    const entry = Array.from({ length: published.perPage }, (_, index) => {
      // The seventh film of page 2 gets the id 2-6 and the title 'Film 2-6', because places count
      // from 0.
      const id = `${number}-${index}`;
      return { id, title: `${published.title} ${id}`, type: { value: 'video' } };
    });
    address.searchParams.set('page', `${number + 1}`);
    // The edition makes the further pages of 'New' differ in their address from those of 'Film',
    // so a page can be told from its namesake in an older edition.
    address.searchParams.set('edition', published.title);
    // Pages 1 to 3 link to the next one. On page 4 the link is undefined, drops out of the JSON,
    // and the feed ends.
    return route.fulfill({ json: { id: 'films', entry, next: number < 4 ? address.href : undefined } });
  });
  const screens = JSON.stringify({ Explore: screen('Explore', { components: [shown] }) });
  // Replacing in the serialised text reaches every address in the screen, however deeply it is
  // nested. The feed is then requested from the origin that serves the page.
  const changes = JSON.parse(screens.replaceAll(servicesOrigin, new URL(page.url()).origin));
  await page.evaluate((own) => window.testTools.installTestPlugins(own), changes);
  await page.getByText('Film 1-0').waitFor();
  return { page, published };
}

async function visitAnotherScreen(page: Page, shownTitle: string, titleAfter = shownTitle): Promise<void> {
  const film = page.getByText(shownTitle);
  await pushScreen(page, 'Shows');
  // The film has to be out of sight before going back. Otherwise the last wait could be met by the
  // old view before the visit has happened.
  await film.waitFor({ state: 'hidden' });
  await page.evaluate(() => window.appNavigation?.get().goBack());
  await page.getByText(titleAfter).waitFor();
}

test('a television row that loads anew at each visit keeps the highlight on a further page, and reloads at its start', async () => {
  const rules = { clear_cache_on_reload: 'true' };
  const { page, published } = await openWithFilms(row(films, { rules }), television);
  const press = async (key: string, title: string, index: number) => {
    await page.keyboard.press(key);
    const focused = page.locator('[aria-selected=true]:visible').last();
    // The highlight's place in the whole row, turned into page and place: index 16 gives page 2
    // and place 6, so '2-6'. This holds for pages of ten films, the default.
    const id = `${Math.floor(index / 10) + 1}-${index % 10}`;
    await expect.poll(() => focused.textContent()).toContain(`${title} ${id}`);
  };
  for (let index = 1; index <= 16; index += 1) await press('ArrowRight', 'Film', index);

  published.title = 'New';
  await visitAnotherScreen(page, 'Film 2-6');
  // The films around the highlight are still the old ones after the visit, down to 'Film 1-5'. One
  // more step towards the start brings the new edition, here as 'New 1-4'.
  for (let index = 15; index >= 5; index -= 1) await press('ArrowLeft', 'Film', index);
  await press('ArrowLeft', 'New', 4);
});

test('a television grid gets its failed page when the network returns, and keeps it and the highlight when it reloads', async () => {
  const shown = { ...grid(films), rules: { clear_cache_on_reload: true } };
  // Six films per page and a second page that fails, so the grid ends at 'Film 1-5' until the
  // network returns.
  const { page, published } = await openWithFilms(shown, television, { perPage: 6, hasFurtherPages: false });
  const focused = page.locator('[aria-selected=true]:visible').last();
  const press = async (key: string, title: string) => {
    await page.keyboard.press(key);
    await expect.poll(() => focused.textContent()).toContain(title);
  };
  await press('ArrowDown', 'Film 1-4');
  await press('ArrowRight', 'Film 1-5');

  published.hasFurtherPages = true;
  // The network has to go first, since the app can notice a return only after an absence. The
  // second page must then arrive without a key press.
  for (const type of ['none', 'wifi'] as const) {
    await page.evaluate((network) => window.posedDevice?.setNetwork(network), type);
  }
  await page.getByText('Film 2-0').waitFor();
  await press('ArrowRight', 'Film 2-0');

  published.title = 'New';
  // Unlike the row above, the grid shows the new edition at once. It must have loaded its second
  // page again as well, or the highlight would have no 'New 2-0' to stay on.
  await visitAnotherScreen(page, 'Film 2-0', 'New 2-0');
  await expect.poll(() => focused.textContent()).toContain('New 2-0');
});

const rail = component('horizontal_list_lm', { cell: 'Film', rules: { item_limit: 3 } });

test('further pages of a group appear below its short row, also after a visit to another screen, and stay while they are in view', async () => {
  const { page, published } = await openWithFilms(
    component('group-lm', {
      data: films,
      rules: { clear_cache_on_reload: true },
      ui_components: [rail, component('list-lm', { cell: 'Film' })],
    }),
  );
  const first = await page.getByText('Film 1-0').boundingBox();
  // The wheel acts on what lies under the pointer, so the pointer is put at the height of the row
  // before it scrolls sideways.
  await page.mouse.move(200, Number(first?.y));
  await page.mouse.wheel(800, 0);
  await page.getByText('Film 2-0').waitFor();

  published.title = 'New';
  // 'Film 1-3' is the fourth film and thus past the row's limit of three, so it belongs to the
  // list below.
  await visitAnotherScreen(page, 'Film 1-3', 'New 2-0');

  const wheelTo = (title: string, distance: number) =>
    expect
      .poll(async () => {
        // The wheel turns again at each poll, so the screen scrolls on until the title is there. A
        // negative distance scrolls up.
        await page.mouse.wheel(0, distance);
        return page.getByText(title).count();
      })
      .toBe(1);
  await wheelTo('New 2-9', 500);
  published.title = 'Newer';
  await visitAnotherScreen(page, 'New 2-9');
  await page.waitForTimeout(1000); // the feed would reload within this time
  expect(await page.getByText('New 2-9').count()).toBe(1);
  // Once the further pages are out of view, the edition published in the meantime may appear, from
  // its first film on.
  await wheelTo('Newer 1-0', -500);
});

test('a group that repeats its row shows the programmes that were added while another screen was open', async () => {
  const { page, published } = await openWithFilms(
    component('group-lm', {
      data: films,
      rules: { clear_cache_on_reload: true, repeat_pattern_type: 'all' },
      ui_components: [rail],
    }),
  );
  // One row with its limit of three would end at 'Film 1-2'. The tenth film shows that the row is
  // repeated for the rest of the feed.
  await page.getByText('Film 1-9').waitFor();
  // With 14 films the last title is 'New 1-13', a place that the earlier ten did not have, so it
  // can only come from the longer edition.
  Object.assign(published, { title: 'New', perPage: 14 });
  await visitAnotherScreen(page, 'Film 1-9', 'New 1-13');
});
