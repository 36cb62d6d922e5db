import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { type Device, openApp, showScreen } from './page';

const FAILURE = 'There has been an error loading this screen.';
const devices: readonly Device[] = [
  { platform: 'ios', kind: 'phone' },
  { platform: 'samsung_tv', kind: 'television' },
];

const setNetwork = (page: Page, type: 'none' | 'wifi') =>
  page.evaluate((network) => window.posedDevice?.setNetwork(network), type);

/** The network goes for a moment and is back. */
async function blink(page: Page): Promise<void> {
  await setNetwork(page, 'none');
  await setNetwork(page, 'wifi');
}

/** Starts with addresses that answer nothing until told to; gives how often one of them was asked for. */
async function openWithout(pattern: RegExp, device: Device) {
  let isDown = true;
  const asked: string[] = [];
  const answer = (route: Route) => {
    asked.push(route.request().url());
    return isDown ? route.abort() : route.continue();
  };
  const page = await openApp({ ...device, prepare: (opening) => opening.route(pattern, answer) });
  const mend = () => {
    isDown = false;
  };
  return { page, mend, timesAsked: (part: string) => asked.filter((url) => url.includes(part)).length };
}

test.each(devices)(
  'feeds that failed come by themselves on a $kind once the network is back',
  async (device) => {
    const { page, mend, timesAsked } = await openWithout(/:\d+\/(jw|feeds)\//, device);
    await page.getByText(FAILURE).waitFor();
    const before = timesAsked('highlights');
    await blink(page);
    await expect.poll(() => timesAsked('highlights')).toBe(before + 1);
    await page.getByText(FAILURE).waitFor();

    mend();
    await blink(page);
    await page.getByText('Muddy Boots').first().waitFor();
    expect(await page.getByText(FAILURE).count()).toBe(0);
    if (device.kind !== 'television') return;
    await page.keyboard.press('Enter'); // the focus has left the menu for the first row
    await page.getByText('Muddy Boots').first().waitFor({ state: 'hidden' });
  },
);

test.each(devices)('so do pictures on a $kind, which are not asked for over and over', async (device) => {
  const { page, mend, timesAsked } = await openWithout(/:\d+\/pictures\//, device);
  await page.getByText('Muddy Boots').first().waitFor();
  const pictures = page.locator('img[src*="/pictures/"]');
  await expect.poll(() => pictures.count()).toBe(0);
  await blink(page);
  let asked = 0;
  const isQuiet = () => {
    const before = asked;
    asked = timesAsked('/pictures/');
    return asked === before;
  };
  await expect.poll(isQuiet, { interval: 700 }).toBe(true);

  mend();
  await blink(page);
  await expect
    .poll(() => pictures.first().evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
});

test('so does a login page', async () => {
  const { page, mend, timesAsked } = await openWithout(/\/pages\//, devices[0]!);
  await showScreen(page, 'Explore');
  await page.getByText('Members only').tap();
  await expect.poll(() => timesAsked('/pages/')).toBeGreaterThan(1); // by the app, then by the frame
  await expect.poll(() => page.frames().some((frame) => frame.url().startsWith('chrome-error:'))).toBe(true);
  mend();
  await blink(page);
  await page.frameLocator('iframe').getByPlaceholder('Your name').waitFor();
});

test('also one whose failure is heard of only after the network is back', async () => {
  const { page, mend } = await openWithout(/\/pages\//, devices[0]!);
  let askedByFrame: Route | undefined;
  await page.route(/\/pages\//, async (route) => {
    if (route.request().isNavigationRequest()) askedByFrame = route;
    else await route.fallback();
  });
  await showScreen(page, 'Explore');
  await page.getByText('Members only').tap();
  await expect.poll(() => askedByFrame).toBeDefined();
  mend();
  await blink(page);
  await askedByFrame?.abort();
  await page.frameLocator('iframe').getByPlaceholder('Your name').waitFor();
});

test('a start that has lost its own scripts begins anew once they and the page can be had', async () => {
  const { page, mend } = await openWithout(/assets\/app-/, devices[0]!);
  let errorPages = 0;
  await page.route(/\?platform/, (route) => {
    errorPages += 1;
    return route.fulfill({ status: 502, body: 'Bad gateway' });
  });
  await expect.poll(() => errorPages).toBeGreaterThan(1);
  expect(await page.locator('#root').innerHTML()).toBe('');
  await page.unroute(/\?platform/);
  mend();
  await page.getByText('Muddy Boots').first().waitFor();
});

test('a phone tells when its network goes and when it is back, also after a start without one', async () => {
  const page = await openApp();
  const bar = page.getByTestId('connection-bar');
  await page.getByText('Muddy Boots').first().waitFor();
  expect(await bar.count()).toBe(0);
  // the browser's own network, which would have to bring code that is still to come
  await page.context().setOffline(true);
  await bar.getByText('No internet connection').waitFor({ timeout: 4000 });
  await page.context().setOffline(false);
  await bar.getByText('You are back online').waitFor();

  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { value: false, configurable: true }),
  );
  await page.reload();
  await page.getByTestId('nav_bar').waitFor();
  expect(await bar.count()).toBe(0);
  await setNetwork(page, 'wifi');
  await bar.getByText('You are back online').waitFor();
});

/** Opens a device on which a late script fails while `isLost` says so; counts the page's loads. */
async function openWithoutScript(
  name: string,
  isLost: (isImport: boolean, loads: number) => boolean,
  { status, ...device }: Device & { readonly status?: number } = {},
) {
  const counted = { loads: 0, failures: 0 };
  const answer = (route: Route) => {
    if (!isLost(route.request().resourceType() === 'script', counted.loads)) return route.continue();
    counted.failures += 1;
    return status ? route.fulfill({ status }) : route.abort();
  };
  const page = await openApp({
    ...device,
    prepare: (opening) => opening.on('load', () => counted.loads++).route(`**/assets/${name}-*`, answer),
  });
  await expect.poll(() => counted.failures).toBeGreaterThan(0);
  return { page, counted };
}

test.each([
  ['that the browser keeps to as failed', undefined],
  ['that a new deployment has removed', 404],
])('for a script %s the page is loaded anew once, until the script loads', async (_, status) => {
  let isBack = false;
  const isLost = (isImport: boolean) => !isBack && (isImport || status === 404);
  const { page, counted } = await openWithoutScript('MobileSearchScreen', isLost, { status });
  await page.waitForTimeout(1000);
  expect(counted.loads).toBe(1);

  await showScreen(page, 'Search');
  await expect.poll(() => counted.loads).toBe(2);

  await showScreen(page, 'Search');
  await page.waitForTimeout(5000);
  expect(counted.loads).toBe(2);

  isBack = true;
  await page.reload();
  await expect.poll(() => page.evaluate(() => sessionStorage.length)).toBe(0);
});

test('a television loads the page anew until the script that draws its first screen comes', async () => {
  const isLost = (isImport: boolean, loads: number) => isImport && loads < 3;
  const { page } = await openWithoutScript('TelevisionLayout', isLost, devices[1]);
  await page.getByText('Muddy Boots').first().waitFor();
});

test('a script that the network does not bring is waited for, on the same page', async () => {
  let isDown = true;
  const { page, counted } = await openWithoutScript('MobileSearchScreen', () => isDown);
  await showScreen(page, 'Search');
  await page.waitForTimeout(3000);
  isDown = false;
  await page.getByTestId('search_text_area').waitFor();
  expect(counted.loads).toBe(1);
});
