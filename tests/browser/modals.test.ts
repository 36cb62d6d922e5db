/*
 * Opens screens as modals, behind gates and above other screens, and checks that closing one
 * leaves the others in place. Tests first override the records of named screens through the test
 * plugins, then tap the buttons that open them. The current route serves as evidence: it contains
 * the ids of the open screens, so a screen that closed wrongly is missing from it. Visible
 * elements show whether the modal itself is open.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { mixedTabsLayout } from '../../demo/published/mixedTabsLayout';
import { idOf, screenId } from '../../src/config/ids';
import type { RiverRecord } from '../../src/core/types/configuration';
import { openScreen, pushScreen } from './page';

const asModal = { transition_type: 'modal' };
const behindGate = { hooks: { preload_plugins: [{ identifier: 'gate', weight: 1 }] } };

test('a screen behind a gate opens after its gate, although a tab or the nav bar is to open it as a modal', async () => {
  const page = await openScreen('Explore', { platform: 'android' });
  const link = `x://present?rivers_configuration_id=${mixedTabsLayout.id}`;
  await page.evaluate((url) => window.posedDevice?.openLink(url), link);
  const tab = page.getByRole('tab', { name: 'Tips' });
  await tab.waitFor();
  await change(page, { Tips: behindGate, Search: { ...behindGate, general: asModal } });

  const gate = page.getByText('I am a grown-up');
  // Each button goes through two rounds: Back at the gate must leave the screen unopened, and
  // passing the gate must open it. The second button is tapped on top of the screen that the first
  // one opened.
  for (const [button, name] of [
    [tab, 'Tips'],
    [searchButton(page), 'Search'],
  ] as const) {
    await button.tap();
    await gate.waitFor();
    await page.keyboard.press('Escape');
    // The old gate must be gone before the next round, or its tap could hit that one instead of
    // the new gate.
    await gate.waitFor({ state: 'detached' });
    expect(await route(page)).not.toContain(screenId(name));

    await button.tap();
    await gate.tap();
    await expect.poll(() => route(page)).toContain(screenId(name));
  }
});

test('a web page in a modal shows its own address above another web page, and each page closes only itself', async () => {
  const page = await openScreen('Explore');
  const custom_url = new URL('/pages/house-rules.html', page.url()).href;
  const general = { ...asModal, custom_url, hide_webview_nav_bar: false };
  await change(page, { Search: { type: 'webview_screen_lm', general } });
  await page.getByText('A page that talks').tap();
  // Both pages are in iframes, so each locator is tied to its own container: the screen's id for
  // the page below, the dialog for the page above.
  const below = page.getByTestId(screenId('Web page')).frameLocator('iframe').getByText('Back to the app');
  await below.waitFor();

  const modal = page.getByRole('dialog');
  const above = modal.frameLocator('iframe').getByText('We promise');
  await searchButton(page).tap();
  await above.waitFor();
  await modal.getByTestId('close-button').tap();
  await modal.waitFor({ state: 'detached' });
  expect(await route(page)).toContain(screenId('Web page'));

  await searchButton(page).tap();
  await above.waitFor();
  // The modal covers this button, so a real tap could not reach it. Calling click() in the frame
  // lets the lower page ask to close while the other is on top.
  await below.evaluate((button: HTMLElement) => button.click());
  await expect.poll(() => route(page)).not.toContain(screenId('Web page'));
  // Only the lower page has left the route; the modal stays until its own text is clicked.
  expect(await above.isVisible()).toBe(true);
  await above.click();
  await modal.waitFor({ state: 'detached' });
  expect(await route(page)).toContain(screenId('Explore'));
});

// Each row gives a name for the title, changes to the Search screen, and the steps that finish it.
// An empty change leaves the screen as the layout has it.
test.each<[string, Partial<RiverRecord>, (modal: ReturnType<Page['getByRole']>) => Promise<void>]>([
  ['the arrow of a search', {}, (modal) => modal.getByTestId('back-button').tap()],
  [
    'a login',
    { type: 'lumeno-login-flow' },
    async (modal) => {
      await modal.frameLocator('iframe').getByPlaceholder('Your name').fill('Ann');
      await modal.frameLocator('iframe').getByRole('button').tap();
    },
  ],
])('%s in a modal closes the modal and keeps the screen below', async (_, screen, finish) => {
  const page = await openScreen('Explore');
  const login_endpoint = new URL('/pages/login.html', page.url()).href;
  await change(page, { Search: { ...screen, general: { ...asModal, login_endpoint } } });
  // Shows is put on top of Explore so that there is a screen to lose: if finishing closed one
  // screen too many, Shows would be missing from the route.
  await pushScreen(page, 'Shows');
  // The push must be complete before the search button is looked up, since the lookup takes the
  // last visible one.
  await expect.poll(() => route(page)).toContain(screenId('Shows'));

  const modal = page.getByRole('dialog');
  await searchButton(page).tap();
  await finish(modal);
  await modal.waitFor({ state: 'detached' });
  expect(await route(page)).toContain(screenId('Shows'));
});

/**
 * Opening a screen has already installed the plugins without changes; this installs them again
 * with overrides, keyed by screen name. The object is sent to the browser, so it must hold plain
 * data.
 */
const change = (page: Page, changes: Record<string, Partial<RiverRecord>>) =>
  page.evaluate((own) => window.testTools.installTestPlugins(own), changes);

/**
 * Screens below keep their own nav bars in the page, so the same button can exist several times.
 * The last visible one is taken.
 */
const searchButton = (page: Page) =>
  page.getByTestId(idOf('navigation', 'Every screen/button/Search')).locator('visible=true').last();

const route = (page: Page) => page.evaluate(() => window.appNavigation?.get().currentRoute);
