import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Pose } from '../../demo/frame/poses';
import { televisionConfiguration } from '../../src/config/television/configuration';
import { openApp, pushScreen } from './page';

/** For longer or other walks, set for example WALK_KEYS=200 WALK_SEED=7 WALK_TV=tvos WALK_SCREEN=Hearts. */
const { WALK_KEYS = '7', WALK_SEED = '1', WALK_TV = 'android_tv', WALK_SCREEN } = process.env;
const KEYS = ['ArrowDown', 'ArrowDown', 'ArrowUp', 'ArrowLeft', 'ArrowRight', 'ArrowRight', 'Enter', 'Enter'];
const MOST_SCREENS_DEEP = 15;

/** Names and types of screens that only other screens open, such as a film. No walk starts there. */
const OPENED_BY_OTHERS = [
  'Show',
  'LumenoPlayerPlugin',
  'video-preload',
  'parent-lock-lm',
  'lumeno-login-flow',
];
const screens = (televisionConfiguration.layout.screens ?? [])
  .filter(({ name, type }) => !OPENED_BY_OTHERS.some((other) => other === name || other === type))
  .filter(({ name }) => !WALK_SCREEN || name === WALK_SCREEN);

test('after any keys of the remote control something has the focus, and Back leads to the home screen', async () => {
  const random = randomNumbers(Number(WALK_SEED));
  const faults: string[] = [];
  let page: Page | undefined;
  for (const { name } of screens) {
    page ??= await openTelevision();
    const way = [String(name)];
    const keys = Array.from({ length: Number(WALK_KEYS) }, () => KEYS[Math.floor(random() * KEYS.length)]);
    await pushScreen(page, String(name));
    try {
      await walk(page, keys as string[], way);
    } catch (error) {
      faults.push(`${way.join(' ')}: ${(error as Error).message.split('\n')[0]}`);
      await page.screenshot({ path: `.cache/walk-${faults.length}.png` });
      await page.close();
      page = undefined;
    }
  }
  expect(faults.join('\n')).toBe('');
}, 600_000);

async function openTelevision(): Promise<Page> {
  const page = await openApp({ platform: WALK_TV as Pose['platform'], kind: 'television' });
  await page.waitForFunction(hasFocus);
  await page.evaluate(() => window.testTools.installTestPlugins());
  await page.waitForFunction(() => window.appNavigation);
  return page;
}

/** Presses the keys, then Back until the home screen is reached. Adds all keys to `way`. */
async function walk(page: Page, keys: readonly string[], way: string[]): Promise<void> {
  const press = async (key: string) => {
    way.push(key);
    await page.keyboard.press(key);
    await page.waitForFunction(hasFocus, undefined, { timeout: 8000 });
  };
  await page.waitForFunction(hasFocus, undefined, { timeout: 8000 });
  for (const key of keys) await press(key);
  for (let count = 0; !(await isAtHome(page)); count += 1) {
    if (count > MOST_SCREENS_DEEP) throw new Error('There is no way home');
    await press('Escape');
  }
}

/**
 * Runs in the page: returns true if a focused button or a film is visible, or if a web page has the focus.
 * The iframe of such a web page is the active element, but does not match `:focus`.
 */
const hasFocus = () =>
  document.activeElement?.tagName === 'IFRAME' ||
  [...document.querySelectorAll('[aria-selected=true], video')].some((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const [middleX, middleY] = [x + width / 2, y + height / 2];
    return width > 0 && middleX > 0 && middleY > 0 && middleX < innerWidth && middleY < innerHeight;
  });

const isAtHome = (page: Page) =>
  page.evaluate(() => {
    const navigator = window.appNavigation?.get();
    return navigator?.activeRiver?.home === true && !navigator.canGoBack();
  });

/** Returns a generator of random numbers between 0 and 1. The same seed gives the same numbers. */
function randomNumbers(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}
