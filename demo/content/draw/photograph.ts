/*
 * Turns SVG drawings into JPEG or PNG files by taking screenshots of them in Chromium.
 * `withPhotographer` owns the browser and lends its caller a function that photographs a list of
 * drawings in one format. The browser closes as soon as the caller's work settles, even if it
 * fails, so the work must await its photographs.
 */
import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { findBrowser } from '../../../scripts/install.mjs';

export interface Drawing {
  readonly name: string;
  readonly svg: string;
}

export interface Format {
  readonly width: number;
  readonly height: number;
  readonly directory: string;
  readonly type: 'jpg' | 'png';
}

export type Photograph = (drawings: readonly Drawing[], format: Format) => Promise<void>;

/** Opens a browser that turns drawings into picture files. */
export async function withPhotographer(work: (photograph: Photograph) => Promise<void>): Promise<void> {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    await work((drawings, format) => photograph(browser, drawings, format));
  } finally {
    await browser.close();
  }
}

async function photograph(browser: Browser, drawings: readonly Drawing[], format: Format): Promise<void> {
  const { width, height, directory, type } = format;
  const page = await browser.newPage({ viewport: { width, height } });
  for (const { name, svg } of drawings) {
    const path = `${directory}/${name}.${type}`;
    // A name may contain a slash, so the directory is derived from the full path. `recursive` also
    // accepts one that already exists.
    await mkdir(dirname(path), { recursive: true });
    await page.setContent(`<style>body{margin:0}svg{display:block;width:100vw;height:100vh}</style>${svg}`);
    // `omitBackground` keeps the PNG transparent around the drawing. JPEG has no transparency.
    if (type === 'png') await page.screenshot({ path, omitBackground: true });
    else await page.screenshot({ path, type: 'jpeg', quality: 78 });
  }
  await page.close();
}
