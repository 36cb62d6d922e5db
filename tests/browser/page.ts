import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject } from 'vitest';
import { DEVICES, type DeviceKind, type Pose } from '../../demo/frame/poses';
import { screenId } from '../../src/config/ids';

export interface Device {
  readonly platform?: Pose['platform'];
  readonly kind?: DeviceKind;
  /** Further parts of the app's address. */
  readonly query?: Readonly<Record<string, string>>;
  /** What the device keeps from an earlier start, by "namespace/key". */
  readonly stored?: Readonly<Record<string, unknown>>;
  /** What is to be there before the app starts. */
  readonly prepare?: (page: Page) => Promise<unknown>;
  /** Presses keep their own times. Otherwise none is the second of two quick ones, however fast the machine is. */
  readonly isQuick?: boolean;
}

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
});

afterAll(() => browser.close());

/** Opens the app on a new device. */
export async function openApp({
  platform = 'ios',
  kind = 'phone',
  query = {},
  stored = {},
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
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  if (!isQuick) await page.addInitScript(spacePresses);
  await prepare?.(page);
  await page.goto(`/?${new URLSearchParams({ platform, ...query })}`);
  return page;
}

/** In the page: as far as presses can tell, each comes a second after the one before. */
function spacePresses(): void {
  let presses = 0;
  const space = (event: Event) => {
    presses += 1;
    Object.defineProperty(event, 'timeStamp', { value: 1000 * presses });
  };
  for (const type of ['click', 'keydown']) addEventListener(type, space, { capture: true });
}

/** Opens the app at one screen of the layout. */
export async function openScreen(name: string, device?: Device): Promise<Page> {
  const page = await openApp(device);
  await showScreen(page, name);
  return page;
}

/** Leads an app that was opened, or loaded again, to one screen of the layout. */
export async function showScreen(page: Page, name: string): Promise<void> {
  await page.getByText('Bramble Lane').first().waitFor();
  await page.evaluate(() => window.testTools.installTestPlugins());
  await page.waitForFunction(() => window.appNavigation);
  await page.evaluate((id) => window.appNavigation?.get().replace({ screen_type: id }), screenId(name));
  await page.getByText('Your friends').waitFor({ state: 'detached' });
}

type Point = readonly [x: number, y: number];

/** Draws a finger across the page. */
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

/** Opens a phone's menu. */
export async function openDrawer(page: Page): Promise<void> {
  await page.getByTestId('nav_bar_left_icon').tap();
  await expect.poll(() => page.getByTestId('side_menu').getAttribute('aria-hidden')).not.toBe('true');
}
