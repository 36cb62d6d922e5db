/*
 * Checks that feeds, pictures, login pages and scripts recover after the network or a server has
 * failed. openWithout and openWithoutScript open the app with Playwright routes that make chosen
 * requests fail and count them; the tests then restore the server, the network or both, and wait
 * for the content to return without a further tap. A device that reports a returning network and a
 * server that simply answers again are separate cases: blink produces the first, mend alone the
 * second. Load counts show whether the app reloaded the page or only repeated a request.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { type Device, openApp, pageElsewhere, pushScreen, showScreen } from './page';

const FAILURE = 'There has been an error loading this screen.';
/**
 * The order matters: tests for a single device take the phone as devices[0] and the television as
 * devices[1].
 */
const devices: readonly Device[] = [
  { platform: 'ios', kind: 'phone' },
  { platform: 'samsung_tv', kind: 'television' },
];

const setNetwork = (page: Page, type: 'none' | 'wifi') =>
  page.evaluate((network) => window.posedDevice?.setNetwork(network), type);

/** Takes the network away and gives it back at once. */
async function blink(page: Page): Promise<void> {
  await setNetwork(page, 'none');
  await setNetwork(page, 'wifi');
}

/** Opens the app while requests to some addresses fail, until `mend` is called. Counts these requests. */
async function openWithout(pattern: RegExp, device: Device) {
  let isDown = true;
  const asked: string[] = [];
  const answer = (route: Route) => {
    // Requests are recorded before the outcome is chosen, so timesAsked also counts those that
    // succeed after mend. Tests compare it with an earlier count for this reason.
    asked.push(route.request().url());
    return isDown ? route.abort() : route.continue();
  };
  const page = await openApp({ ...device, prepare: (opening) => opening.route(pattern, answer) });
  const mend = () => {
    isDown = false;
  };
  return { page, mend, timesAsked: (part: string) => asked.filter((url) => url.includes(part)).length };
}

test.each(devices)('failed feeds load again on a $kind when the network returns', async (device) => {
  const { page, mend, timesAsked } = await openWithout(/:\d+\/(jw|feeds)\//, device);
  await page.getByText(FAILURE).waitFor();
  const before = timesAsked('highlights');
  // The server still fails during this first blink. It shows that the returning network alone
  // causes a new request, and that the message is there again after another failure.
  await blink(page);
  await expect.poll(() => timesAsked('highlights')).toBeGreaterThan(before);
  await page.getByText(FAILURE).waitFor();

  mend();
  await blink(page);
  await page.getByText('Muddy Boots').first().waitFor();
  expect(await page.getByText(FAILURE).count()).toBe(0);
  if (device.kind !== 'television') return;
  await page.keyboard.press('Enter'); // opens a film: the focus has moved from the menu to the first row
  await page.getByText('Muddy Boots').first().waitFor({ state: 'hidden' });
});

test.each(devices)('a $kind shows its rows in order once an ill server responds again', async (device) => {
  const { page, mend, timesAsked } = await openWithout(/:\d+\/(jw|feeds)\//, device);
  // A handle stays bound to this one element, unlike a locator. If it is still connected after
  // another failed attempt, the message was not taken away and drawn anew, which would flicker.
  const failure = await page.getByText(FAILURE).elementHandle();
  const before = timesAsked('highlights');
  // Nothing reports a network change here, so the new request has to come from the app's own
  // repeated attempts.
  await expect.poll(() => timesAsked('highlights')).toBeGreaterThan(before);
  await page.waitForTimeout(500);
  expect(await failure?.evaluate((text) => text.isConnected)).toBe(true);

  // Playwright asks the route added last first, so this one delays the request and fallback() then
  // hands it to the route of openWithout.
  await page.route(/highlights/, async (route) => {
    await page.waitForTimeout(1000); // the first row's feed arrives last
    await route.fallback();
  });
  mend();
  await page.getByText('Your friends').waitFor();
  // The later row is visible now, so the first row must be too, even though its feed was the
  // slowest.
  expect(await page.getByText('Muddy Boots').first().isVisible()).toBe(true);
  if (device.kind === 'phone') return;
  await page.locator('[aria-selected=true]', { hasText: 'Muddy Boots' }).waitFor();
});

test('a television shows a spinner while it loads the screens of a screen picker, also again after an error', async () => {
  const page = await openApp({ platform: 'android_tv', kind: 'television' });
  const waiting: Route[] = [];
  let reaction: 'wait' | 'abort' | 'continue' = 'wait';
  // While the reaction is 'wait', the route is stored unanswered and the request hangs. Otherwise
  // the reaction names the method of the route that is called.
  const answer = (route: Route) => (reaction === 'wait' ? void waiting.push(route) : route[reaction]());
  const react = async (latest: typeof reaction) => {
    reaction = latest;
    // splice(0) empties the list before the routes are answered, so none is answered twice. After
    // react('abort'), held requests fail and later ones fail at once.
    await Promise.all(waiting.splice(0).map(answer));
  };
  await page.route(/feeds\/tabs\.json/, answer);
  const spinner = page.getByTestId('opening');

  await showScreen(page, 'Explore');
  await pushScreen(page, 'Worlds');
  await spinner.waitFor();
  await react('abort');
  await page.getByText(FAILURE).waitFor();
  expect(await spinner.count()).toBe(0);

  // The reaction changes before the network blinks, so the repeated request is held and the
  // spinner can be seen.
  await react('wait');
  await blink(page);
  await spinner.waitFor();
  expect(await page.getByText(FAILURE).count()).toBe(0);
  await react('continue');
  await page.locator('[aria-selected=true]', { hasText: 'Bedtime' }).waitFor();
  expect(await spinner.count()).toBe(0);
});

test.each(devices)('a $kind shows failed pictures once an ill server responds again', async (device) => {
  const { page, mend } = await openWithout(/:\d+\/pictures\//, device);
  await page.getByText('Muddy Boots').first().waitFor();
  const pictures = page.locator('img[src*="/pictures/"]');
  // Failed images are expected to be removed from the page, not left as broken ones. The locator
  // searches afresh each time, so it finds the images that are added later.
  await expect.poll(() => pictures.count()).toBe(0);
  mend();
  // naturalWidth stays 0 until a picture has been loaded and decoded, so a new img element alone
  // is not enough.
  await expect
    .poll(() => pictures.first().evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
});

test('a failed login page loads again once an ill server responds again', async () => {
  const { page, mend, timesAsked } = await openWithout(/\/pages\//, devices[0]!);
  await showScreen(page, 'Explore');
  await page.getByText('Members only').tap();
  await expect.poll(() => timesAsked('/pages/')).toBeGreaterThan(1); // by the app, then by the iframe
  // Chromium shows a failed frame under a chrome-error: address. Waiting for it makes sure that
  // the frame itself has failed before the server recovers.
  await expect.poll(() => page.frames().some((frame) => frame.url().startsWith('chrome-error:'))).toBe(true);
  mend();
  await page.frameLocator('iframe').getByPlaceholder('Your name').waitFor();
});

test('a login page loads again even if its failure is reported only after the network has returned', async () => {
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

test.each(['its own server', 'another server'])(
  'a login page returns if its form was sent to %s while no server responded',
  async (receiver) => {
    const page = await openApp();
    let isDown = false;
    // A form without an action posts to the address of its own page, which gives the case of the
    // same server.
    const action = receiver === 'another server' ? `action="${pageElsewhere(page).href}"` : '';
    const body = `<form method="post" ${action}><button>Go on</button></form>`;
    await page.route('**/pages/**', (route) =>
      isDown ? route.abort() : route.fulfill({ contentType: 'text/html', body }),
    );
    await showScreen(page, 'Explore');
    await page.getByText('Members only').tap();
    const send = page.frameLocator('iframe').getByText('Go on');
    await send.waitFor();
    isDown = true;
    await send.tap();
    // The form has to disappear before the server recovers; otherwise the last wait could be met
    // by the old button. Nothing is tapped after that, so the app has to bring the page back.
    await send.waitFor({ state: 'detached' });
    isDown = false;
    await send.waitFor();
  },
);

test('a page whose start scripts failed to load reloads once the server returns the page without an error', async () => {
  const { page, mend } = await openWithout(/assets\/app-/, devices[0]!);
  let errorPages = 0;
  // The page itself is already open, so this route sees only later requests for it. More than one
  // means that the app keeps asking while the answer is an error.
  await page.route(/\?platform/, (route) => {
    errorPages += 1;
    return route.fulfill({ status: 502, body: 'Bad gateway' });
  });
  await expect.poll(() => errorPages).toBeGreaterThan(1);
  // The empty root still exists, so the page was not replaced by the 'Bad gateway' answer. Had it
  // reloaded into that answer, its own scripts could no longer try again.
  expect(await page.locator('#root').innerHTML()).toBe('');
  await page.unroute(/\?platform/);
  mend();
  await page.getByText('Muddy Boots').first().waitFor();
});

test('a phone shows when it goes offline and when it is online again, also after an offline start', async () => {
  const page = await openApp();
  const bar = page.getByTestId('connection-bar');
  await page.getByText('Muddy Boots').first().waitFor();
  expect(await bar.count()).toBe(0);
  // Takes away the browser's own network. The message must show without a script that is not loaded yet.
  await page.context().setOffline(true);
  await bar.getByText('No internet connection').waitFor({ timeout: 4000 });
  await page.context().setOffline(false);
  await bar.getByText('You are back online').waitFor();

  // An init script runs in the new document before the app's scripts, so the app starts with
  // navigator.onLine false, while the real network still delivers the page.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { value: false, configurable: true }),
  );
  await page.reload();
  await page.getByTestId('nav_bar').waitFor();
  // An offline start shows no bar by itself. The message appears only when the device then reports
  // a network.
  expect(await bar.count()).toBe(0);
  await setNetwork(page, 'wifi');
  await bar.getByText('You are back online').waitFor();
});

/**
 * Opens the app while requests for one of its later scripts fail, for as long as `isLost` returns true.
 * Counts the page's loads and the failed requests.
 */
async function openWithoutScript(
  name: string,
  isLost: (isImport: boolean, loads: number) => boolean,
  { status, ...device }: Device & { readonly status?: number } = {},
) {
  const counted = { loads: 0, failures: 0 };
  const answer = (route: Route) => {
    // An import has the resource type 'script', while a fetch of the same file does not. This lets
    // a test fail the import alone, or decide by the number of loads so far.
    if (!isLost(route.request().resourceType() === 'script', counted.loads)) return route.continue();
    counted.failures += 1;
    return status ? route.fulfill({ status }) : route.abort();
  };
  const page = await openApp({
    ...device,
    prepare: (opening) => opening.on('load', () => counted.loads++).route(`**/assets/${name}-*`, answer),
  });
  // The tests begin only after a first failure, so the script is known to be lost when they open
  // its screen.
  await expect.poll(() => counted.failures).toBeGreaterThan(0);
  return { page, counted };
}

test.each([
  ['the browser remembers as failed', undefined],
  ['a new deployment has removed', 404],
])('a script that %s reloads the page once, and not again until the script has loaded', async (_, status) => {
  let isBack = false;
  // Without a status, only imports fail and a fetch still gets the file, as when the browser
  // repeats a remembered failure. With 404, every request for the file fails.
  const isLost = (isImport: boolean) => !isBack && (isImport || status === 404);
  const { page, counted } = await openWithoutScript('MobileSearchScreen', isLost, { status });
  await page.waitForTimeout(1000);
  // The early failure happened before anyone needed the script, so it must not reload the page.
  // Only opening the search does that, which brings the count to 2.
  expect(counted.loads).toBe(1);

  await showScreen(page, 'Search');
  await expect.poll(() => counted.loads).toBe(2);

  await showScreen(page, 'Search');
  // The script fails again after the reload. Five seconds without a third load show that the app
  // does not reload in a loop.
  await page.waitForTimeout(5000);
  expect(counted.loads).toBe(2);

  isBack = true;
  await page.reload();
  // Once the script has loaded, nothing may stay behind in sessionStorage.
  await expect.poll(() => page.evaluate(() => sessionStorage.length)).toBe(0);
});

test('a television reloads the page until the script of its first screen loads', async () => {
  // Imports fail until three loads have been counted. The first load and a single reload make two,
  // so the app has to reload more than once before the rows appear.
  const isLost = (isImport: boolean, loads: number) => isImport && loads < 3;
  const { page } = await openWithoutScript('TelevisionLayout', isLost, devices[1]);
  await page.getByText('Muddy Boots').first().waitFor();
});

test('a script that fails because of the network is requested again without reloading the page', async () => {
  let isDown = true;
  // Every request for the script fails here, not just the import, which marks the network as the
  // cause. The load count must therefore stay at 1.
  const { page, counted } = await openWithoutScript('MobileSearchScreen', () => isDown);
  await showScreen(page, 'Search');
  await page.waitForTimeout(3000);
  isDown = false;
  await page.getByTestId('search_text_area').waitFor();
  expect(counted.loads).toBe(1);
});

test('an error that names no script, as in Safari, reloads the page once, and only for a new version of the app', async () => {
  let loads = 0;
  const page = await openApp({ prepare: async (opening) => opening.on('load', () => loads++) });
  await page.getByText('Muddy Boots').first().waitFor();
  // Reports two import failures while a fetch of the page gets the given response, and returns the
  // total number of loads so far. Navigations still reach the real server, so a reload brings back
  // a working app. The route is removed at the end so that the next call starts without it.
  const loadsAfterFailures = async (response?: { status: number; body: string }) => {
    await page.route(/\?platform/, (route) =>
      response && route.request().resourceType() === 'fetch' ? route.fulfill(response) : route.continue(),
    );
    for (let time = 0; time < 2; time += 1) {
      await page.evaluate(() => {
        const payload = new TypeError('Importing a module script failed.');
        // Vite reports a failed import with this event and puts the error in payload. The message
        // contains no address, so the app cannot tell which script to ask for.
        dispatchEvent(Object.assign(new Event('vite:preloadError'), { payload }));
      });
    }
    await page.waitForTimeout(2000);
    await page.unroute(/\?platform/);
    return loads;
  };
  const body = '<script type="module" src="/assets/app-new.js"></script>';
  // The total stays at 1 while the page names the same scripts, and also for a 502 that names a
  // new one. The 200 with app-new.js raises it to 2, just once despite two events. The same
  // response later leaves it at 2, because the page has already been reloaded for it.
  expect(await loadsAfterFailures()).toBe(1);
  expect(await loadsAfterFailures({ status: 502, body })).toBe(1);
  expect(await loadsAfterFailures({ status: 200, body })).toBe(2);
  await page.getByText('Muddy Boots').first().waitFor();
  expect(await loadsAfterFailures({ status: 200, body })).toBe(2);
});
