import { chromium } from 'playwright-core';
import { build, preview } from 'vite';
import { installBrowser } from './install.mjs';

/** Builds the app as it is shipped, serves it beside the demo's content, and hands its address and a browser on. */
export async function withProductionBuild(use, { alsoBuild = [] } = {}) {
  for (const options of [{}, ...alsoBuild]) await build({ logLevel: 'error', ...options });
  const server = await preview({ preview: { port: 0 }, logLevel: 'error' });
  const browser = await chromium.launch({ executablePath: installBrowser() });
  try {
    return await use({ browser, address: server.resolvedUrls.local[0] });
  } finally {
    await browser.close();
    await server.close();
  }
}

const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true };

/** A phone with a browser of its own that keeps compiled scripts, which the private windows of `newContext` never do. */
export function newPhone() {
  return chromium.launchPersistentContext('', { ...PHONE, executablePath: installBrowser() });
}

/** Opens a page on a phone that is new, unless an earlier page's context is given. */
export async function openPhone(browser, { context, slowDown = 1 } = {}) {
  const phone = context ?? (await browser.newContext(PHONE));
  const page = await phone.newPage();
  const devTools = await phone.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  return { page, devTools, context: phone };
}
