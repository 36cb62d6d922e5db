import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { barLogo, drawDiscs, drawIcons, logo } from './icons';
import { drawPictures, type Picture } from './pictures';

const PICTURES = 'demo/content/pictures';

/** Draws every picture of the demo content anew. */
export async function render(): Promise<void> {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const pictures = drawPictures();
  try {
    await photograph(browser, pictures, { width: 640, height: 360, folder: '', type: 'jpg' });
    await photograph(browser, pictures, { width: 240, height: 135, folder: 'small/', type: 'jpg' });
    for (const [folder, icons] of Object.entries(iconSets())) {
      await photograph(browser, icons, { width: 96, height: 96, folder, type: 'png' });
    }
    await photograph(browser, [logo], { width: 560, height: 160, folder: '', type: 'png' });
    await photograph(browser, [barLogo], { width: 576, height: 198, folder: '', type: 'png' });
  } finally {
    await browser.close();
  }
}

const iconSets = () => ({
  'icons/': drawIcons('#ffffff'),
  'icons/dark/': drawIcons('#2b2a3a'),
  'icons/blue/': drawIcons('#4777ff'),
  'icons/round/': drawDiscs('coloured'),
  'icons/soft/': drawDiscs('white'),
});

interface Format {
  readonly width: number;
  readonly height: number;
  readonly folder: string;
  readonly type: 'jpg' | 'png';
}

async function photograph(browser: Browser, drawings: readonly Picture[], format: Format): Promise<void> {
  const { width, height, folder, type } = format;
  const page = await browser.newPage({ viewport: { width, height } });
  for (const { name, svg } of drawings) {
    const path = `${PICTURES}/${folder}${name}.${type}`;
    await mkdir(dirname(path), { recursive: true });
    await page.setContent(`<style>body{margin:0}svg{display:block;width:100vw;height:100vh}</style>${svg}`);
    if (type === 'png') await page.screenshot({ path, omitBackground: true });
    else await page.screenshot({ path, type: 'jpeg', quality: 78 });
  }
  await page.close();
}
