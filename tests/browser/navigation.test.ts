import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { RiverRecord } from '../../src/core/types/configuration';
import { openApp } from './page';

const PAIR = '[\\w-]+';
const home = new RegExp(`^/river/${PAIR}$`);

test('taps in quick succession open one player, on top of the screen they were made on', async () => {
  const page = await openHome({ Player: { styles: { use_video_modal: false } } });
  const film = page.getByText('The Sleepy Star').first();
  await Promise.all([film.tap({ force: true }), film.tap({ force: true })]);
  await expectRoute(page, new RegExp(`^/river/${PAIR}/playable/${PAIR}$`));

  await page.keyboard.press('Escape');
  await expectRoute(page, home);
});

test('a guarded screen opens after its gate; going back never lands on the gate', async () => {
  const page = await openHome({ Show: { hooks: { preload_plugins: [{ identifier: 'gate', weight: 1 }] } } });
  const show = page.getByText('Bramble Lane').first();
  const gate = page.getByText('I am a grown-up');

  await show.tap();
  await gate.waitFor();
  await page.keyboard.press('Escape');
  await expectRoute(page, home);

  await gate.waitFor({ state: 'detached' });
  await show.tap();
  await gate.tap();
  await expectRoute(page, new RegExp(`^/river/${PAIR}/river/${PAIR}$`));
  await page.keyboard.press('Escape');
  await expectRoute(page, home);
});

test('the back key on the home screen leaves the app to the host', async () => {
  const page = await openHome();
  await page.keyboard.press('Escape');
  const events = await page.evaluate(() =>
    window.posedDevice?.reports.filter(({ kind }) => kind === 'event').map(({ name }) => name),
  );
  expect(events?.at(-1)).toBe('moveAppToBackground');
});

async function openHome(changes: Readonly<Record<string, Partial<RiverRecord>>> = {}): Promise<Page> {
  const page = await openApp({ platform: 'android' });
  await page.getByText('Bramble Lane').first().waitFor();
  // as text, since Vitest rewrites the imports of functions
  await page.evaluate(
    `import('/tests/browser/testPlugins.tsx').then((m) => m.installTestPlugins(${JSON.stringify(changes)}))`,
  );
  await page.waitForFunction(() => window.appNavigation);
  return page;
}

const expectRoute = (page: Page, route: RegExp) =>
  expect.poll(() => page.evaluate(() => window.appNavigation?.get().currentRoute)).toMatch(route);
