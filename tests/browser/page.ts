import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject } from 'vitest';
import { DEVICES, type DeviceKind, type Pose } from '../../demo/frame/poses';
import { findBrowser } from '../../scripts/install.mjs';
import { screenId } from '../../src/config/ids';

export interface Device {
  readonly platform?: Pose['platform'];
  readonly kind?: DeviceKind;
  /** Further query parameters of the app's address. */
  readonly query?: Readonly<Record<string, string>>;
  /** Values that the device has stored at an earlier start, by "namespace/key". */
  readonly stored?: Readonly<Record<string, unknown>>;
  /** Starts the app with the documents of another publisher, who chooses other settings than the demo. */
  readonly publisher?: 'other';
  /** Starts the app as if its built-in layout had this version, with documents made for this version. */
  readonly layoutVersion?: 'v1';
  /** Prepares the page before the app starts, for example by replacing responses. */
  readonly prepare?: (page: Page) => Promise<unknown>;
  /**
   * Tests quick presses: the app sees the real times between them. Without this option the app sees a second
   * between any two presses, since it ignores a press that follows too quickly.
   */
  readonly isQuick?: boolean;
}

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: findBrowser() });
});

afterAll(() => browser.close());

/** Opens the app on a new device. */
export async function openApp({
  platform = 'ios',
  kind = 'phone',
  query = {},
  stored = {},
  publisher,
  layoutVersion,
  prepare,
  isQuick,
}: Device = {}): Promise<Page> {
  const { width, height } = DEVICES[kind];
  const hasTouch = kind !== 'television';
  const baseURL = inject('address');
  const items = Object.entries(stored).map(([name, value]) => ({ name, value: JSON.stringify(value) }));
  const context = await browser.newContext({
    baseURL,
    storageState: { cookies: [], origins: [{ origin: new URL(baseURL).origin, localStorage: items }] },
    viewport: { width, height },
    hasTouch,
  });
  const edition = publisher ?? layoutVersion;
  if (edition) await context.addCookies([{ name: 'posed-publisher', value: edition, url: baseURL }]);
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  if (!isQuick) await page.addInitScript(spacePresses);
  await prepare?.(page);
  const versionQuery = layoutVersion && { layoutVersion };
  await page.goto(`/?${new URLSearchParams({ platform, ...versionQuery, ...query })}`);
  return page;
}

/** Runs in the page: sets the timestamps of all presses a second apart, however fast the test is. */
function spacePresses(): void {
  let presses = 0;
  const space = (event: Event) => {
    presses += 1;
    Object.defineProperty(event, 'timeStamp', { value: 1000 * presses });
  };
  for (const type of ['click', 'keydown']) addEventListener(type, space, { capture: true });
}

/** Opens the app and shows a screen of the layout. */
export async function openScreen(name: string, device?: Device): Promise<Page> {
  const page = await openApp(device);
  await showScreen(page, name);
  return page;
}

/** Waits until the app has started, and shows a screen of the layout. */
export async function showScreen(page: Page, name: string): Promise<void> {
  await page.getByText('Bramble Lane').first().waitFor();
  await page.evaluate(() => window.testTools.installTestPlugins());
  await page.waitForFunction(() => window.appNavigation);
  await page.evaluate((id) => window.appNavigation?.get().replace({ screen_type: id }), screenId(name));
  await page.getByText('Your friends').waitFor({ state: 'detached' });
}

/** Opens a screen of the layout on top of the current one. */
export async function pushScreen(page: Page, name: string): Promise<void> {
  await page.evaluate((id) => window.appNavigation?.get().push({ screen_type: id }), screenId(name));
}

/** The address of the demo's play corner under another host name, which counts as another server. */
export function pageElsewhere(page: Page): URL {
  const address = new URL('/pages/play-corner.html', page.url());
  address.hostname = address.hostname === 'localhost' ? '127.0.0.1' : 'localhost';
  return address;
}

type Point = readonly [x: number, y: number];

/** Moves a finger across the page. */
export async function swipe(page: Page, [startX, startY]: Point, [endX, endY]: Point): Promise<void> {
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });

  await touch('touchStart', { x: startX, y: startY });
  for (const part of [0.25, 0.5, 0.75, 1]) {
    await touch('touchMove', { x: startX + (endX - startX) * part, y: startY + (endY - startY) * part });
  }
  await touch('touchEnd');
}

/** Opens the side menu of a phone or tablet. */
export async function openDrawer(page: Page): Promise<void> {
  await page.getByTestId('nav_bar_left_icon').tap();
  await expect.poll(() => page.getByTestId('side_menu').getAttribute('aria-hidden')).not.toBe('true');
}
