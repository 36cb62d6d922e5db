import { chromium } from 'playwright-core';
import { build, preview } from 'vite';
import { installBrowser } from './install.mjs';

/** Not `dist`, which holds the app that is published. */
const outDir = '.cache/production';

/** Builds the app for production, serves it with the demo, and calls `use` with its address and a browser. */
export async function withProductionBuild(use, { alsoBuild = [] } = {}) {
  const builds = [{ build: { outDir } }, ...alsoBuild];
  for (const options of builds) await build({ mode: 'demo', logLevel: 'error', ...options });
  const server = await preview({ build: { outDir }, preview: { port: 0 }, logLevel: 'error' });
  const browser = await chromium.launch({ executablePath: installBrowser() });
  try {
    return await use({ browser, address: server.resolvedUrls.local[0] });
  } finally {
    await browser.close();
    await server.close();
  }
}

const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true };

/** Opens a phone's browser that stores compiled scripts. The private windows of `newContext` do not. */
export function newPhone() {
  return chromium.launchPersistentContext('', { ...PHONE, executablePath: installBrowser() });
}

/** Opens a page on a new phone, or on an earlier page's phone if its `context` is given. */
export async function openPhone(browser, { context, slowDown = 1 } = {}) {
  const phone = context ?? (await browser.newContext(PHONE));
  const page = await phone.newPage();
  const devTools = await phone.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  return { page, devTools, context: phone };
}
