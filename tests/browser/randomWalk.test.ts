/*
 * Walks through the app with random taps, swipes, turns, Back presses and network changes, and
 * checks that a way on remains. `takeStep` draws from the seeded generator and returns a
 * description, which is collected in `taken` and printed when a check fails. `describeScreen`
 * judges the page for both checks: during the walk anything touchable will do, while at the end
 * repeated Back presses must reach the home screen.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { screenId } from '../../src/config/ids';
import { openApp, swipe } from './page';

/** The same seed repeats the same steps. `WALK=7,300` runs 300 steps with seed 7. */
const [seed = 1, steps = 40] = process.env.WALK?.split(',').map(Number) ?? [];
const STEPS_BETWEEN_LOOKS = 15;
const HOME = screenId('Home');

test('a child that touches anything never gets stuck', { timeout: 60_000 + steps * 2000 }, async () => {
  const page = await openApp({ platform: seed % 2 ? 'ios' : 'android' });
  await page.getByText('New today').waitFor();
  const random = randomNumbers(seed);
  const taken: string[] = [];

  for (let step = 1; step <= steps; step++) {
    taken.push(await takeStep(page, random));
    await page.waitForTimeout(random() * 300);
    if (step % STEPS_BETWEEN_LOOKS === 0) await expectWayOn(page, taken);
  }

  // A step may have left the phone without a network, so it is restored before the way home is
  // tested.
  await setNetwork(page, 'wifi');
  await expect
    .poll(
      async () => {
        const screen = await page.evaluate(describeScreen, HOME);
        // Back is pressed only after a look that did not find the home screen. The value from
        // before the press is returned, so success takes another look.
        if (screen !== 'home') await page.evaluate(() => window.posedDevice?.pressBack());
        return screen;
      },
      { interval: 600, timeout: 20_000, message: taken.join('\n') },
    )
    .toBe('home');
});

type Random = () => number;

/** Does something random to the phone, such as a tap or a turn, and returns a description of it. */
async function takeStep(page: Page, random: Random): Promise<string> {
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const point = () => [Math.floor(random() * width), Math.floor(random() * height)] as const;
  const kind = random();
  // Drawn even for steps that need no point. Adding or moving a draw changes the rest of the walk
  // for a given seed.
  const [x, y] = point();

  // The limits add up: 60 % taps, 10 % taps near the top, 5 % double taps, 13 % swipes, 6 % Back,
  // 3 % turns and 3 % network changes.
  if (kind < 0.6) {
    await page.touchscreen.tap(x, y);
    return `tap ${x},${y}`;
  }
  if (kind < 0.7) {
    await page.touchscreen.tap(x, 70);
    return `tap ${x},70`;
  }
  if (kind < 0.75) {
    await page.touchscreen.tap(x, y);
    await page.touchscreen.tap(x, y);
    return `tap twice ${x},${y}`;
  }
  if (kind < 0.88) {
    const end = point();
    await swipe(page, [x, y], end);
    return `swipe ${x},${y} to ${end}`;
  }
  if (kind < 0.94) {
    await page.evaluate(() => window.posedDevice?.pressBack());
    return 'back';
  }
  if (kind < 0.97) {
    await page.setViewportSize({ width: height, height: width });
    return 'turn';
  }
  const network = random() < 0.4 ? 'none' : 'wifi';
  await setNetwork(page, network);
  return `network: ${network}`;
}

const setNetwork = (page: Page, type: 'wifi' | 'none') =>
  page.evaluate((network) => window.posedDevice?.setNetwork(network), type);

/** Expects a screen without an error on which something can be touched. */
const expectWayOn = (page: Page, taken: readonly string[]) =>
  expect
    .poll(() => page.evaluate(describeScreen, HOME), { timeout: 12_000, message: taken.join('\n') })
    .toMatch(/home|sound/);

/** Runs in the page. */
function describeScreen(homeId: string): 'home' | 'sound' | 'error screen' | 'no way on' {
  const isSeen = (element: Element) => {
    const { left, right, top, bottom } = element.getBoundingClientRect();
    const [x, y] = [(left + right) / 2, (top + bottom) / 2];
    // The topmost element at the centre must be this one or lie inside it. A covered button does
    // not count, nor one whose centre is outside the window, where elementFromPoint returns null.
    return right > left && bottom > top && element.contains(document.elementFromPoint(x, y));
  };
  const sees = (selector: string) => [...document.querySelectorAll(selector)].some(isSeen);

  if ([...document.querySelectorAll('div')].some(({ innerHTML }) => innerHTML === 'Something went wrong')) {
    return 'error screen';
  }
  if (!sees('[tabindex="0"], button, input, video, iframe')) return 'no way on';
  return sees(`[data-testid="${homeId}"]`) ? 'home' : 'sound';
}

/** Returns a generator of random numbers from 0 to 1 (mulberry32). */
function randomNumbers(state: number): Random {
  let a = state;
  return () => {
    a = (a + 0x6d2b79f5) | 0;
    let t = Math.imul(a ^ (a >>> 15), 1 | a);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    // The shift makes the number unsigned and the division by 2 to the power of 32 keeps it below
    // 1, so a point never reaches the full width or height.
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}
