import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, inject } from 'vitest';
import { DEVICES, type DeviceKind, type Pose } from '../../demo/frame/poses';
import { screenId } from '../../src/config/ids';

interface Device {
  readonly platform?: Pose['platform'];
  readonly kind?: DeviceKind;
  /** Further parts of the app's address. */
  readonly query?: Readonly<Record<string, string>>;
}

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
});

afterAll(() => browser.close());

/** Opens the app on a new device: its storage is empty. */
export async function openApp({ platform = 'ios', kind = 'phone', query = {} }: Device = {}): Promise<Page> {
  const { width, height } = DEVICES[kind];
  const hasTouch = kind !== 'television';
  const context = await browser.newContext({
    baseURL: inject('address'),
    viewport: { width, height },
    hasTouch,
  });
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  await page.goto(`/?${new URLSearchParams({ platform, ...query })}`, { timeout: 90_000 });
  return page;
}

/** Opens the app at one screen of the layout. */
export async function openScreen(name: string, device?: Device): Promise<Page> {
  const page = await openApp(device);
  await page.getByText('Bramble Lane').first().waitFor();
  // as text, since Vitest rewrites the imports of functions
  await page.evaluate(`import('/tests/browser/testPlugins.tsx').then((m) => m.installTestPlugins())`);
  await page.waitForFunction(() => window.appNavigation);
  await page.evaluate((id) => window.appNavigation?.get().push({ screen_type: id }), screenId(name));
  await page.getByText('Your friends').waitFor({ state: 'detached' });
  return page;
}
