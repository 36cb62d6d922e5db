import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, inject } from 'vitest';
import { DEVICES, type DeviceKind, type Pose } from '../../demo/frame/poses';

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
