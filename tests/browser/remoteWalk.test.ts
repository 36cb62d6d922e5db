import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Pose } from '../../demo/frame/poses';
import { televisionConfiguration } from '../../src/config/television/configuration';
import { openApp, showScreen } from './page';

/** Longer walks, other televisions and other ways find more: WALK_KEYS=200 WALK_SEED=7 WALK_TV=tvos. */
const { WALK_KEYS = '7', WALK_SEED = '1', WALK_TV = 'android_tv', WALK_SCREEN } = process.env;
const KEYS = ['ArrowDown', 'ArrowDown', 'ArrowUp', 'ArrowLeft', 'ArrowRight', 'ArrowRight', 'Enter', 'Enter'];
const MOST_SCREENS_DEEP = 15;

/** Films, and what stands in front of other screens, are opened by those. */
const OPENED_BY_OTHERS = ['LumenoPlayerPlugin', 'video-preload', 'parent-lock-lm', 'lumeno-login-flow'];
const screens = (televisionConfiguration.layout.screens ?? [])
  .filter(({ type }) => !OPENED_BY_OTHERS.includes(String(type)))
  .filter(({ name }) => !WALK_SCREEN || name === WALK_SCREEN);

test('wherever the remote control leads, something has the focus and Back leads home', async () => {
  const page = await openApp({ platform: WALK_TV as Pose['platform'], kind: 'television' });
  await showScreen(page, 'Shows');
  const random = randomNumbers(Number(WALK_SEED));
  for (const { id, name } of screens) {
    const way = [name];
    await page.evaluate((screen_type) => window.appNavigation?.get().push({ screen_type }), id);
    await expectFocus(page, way);
    for (let count = 0; count < Number(WALK_KEYS); count += 1) {
      const key = KEYS[Math.floor(random() * KEYS.length)] ?? 'Enter';
      way.push(key);
      await page.keyboard.press(key);
      await expectFocus(page, way);
    }
    for (let count = 0; !(await isAtHome(page)); count += 1) {
      if (count > MOST_SCREENS_DEEP) throw new Error(`no way back from ${way.join(' ')}`);
      await page.keyboard.press('Escape');
      way.push('Escape');
      await expectFocus(page, way);
    }
  }
}, 600_000);

/** Every button that has the focus says so; a film may play without any, until a key is pressed. */
async function expectFocus(page: Page, way: readonly unknown[]): Promise<void> {
  const find = () => {
    const isSeen = (element: Element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      const [middleX, middleY] = [x + width / 2, y + height / 2];
      return width > 0 && middleX > 0 && middleY > 0 && middleX < innerWidth && middleY < innerHeight;
    };
    return [...document.querySelectorAll('[aria-selected=true], video')].some(isSeen);
  };
  await page.waitForFunction(find, undefined, { timeout: 8000 }).catch(() => {
    throw new Error(`nothing has the focus after ${way.join(' ')}`);
  });
}

const isAtHome = (page: Page) =>
  page.evaluate(() => {
    const navigator = window.appNavigation?.get();
    return navigator?.activeRiver?.home === true && !navigator.canGoBack();
  });

/** The same numbers between 0 and 1 for the same seed. */
function randomNumbers(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}
