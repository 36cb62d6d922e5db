/*
 * Drives the app in a browser to check the steps that a welcome puts in front of a screen or a
 * film. A test opens its own page with openApp, publishes changed screens through install, and
 * then reaches the guarded screen, mostly through openGuarded, which pushes 'First visit' after
 * the changes are in place. The steps are plain data: the numbered screen_selector keys name the
 * screens in their order. Progress is read from the texts of the steps and from the buttons Next,
 * Back and Close, so most checks first wait for a text that proves where the app stands.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { screenId } from '../../src/config/ids';
import { openApp, pushScreen } from './page';

// Goes forward, back and forward again before it closes the welcome, so the order of the steps is
// checked in both directions. Close takes the place of Next on the last step.
test('the steps of a welcome are shown before the first visit to a screen, but not before the second', async () => {
  const page = await openApp();
  await openGuarded(page);
  await page.getByText('Hello, friend!').waitFor();
  await button(page, 'Next').tap();
  await page.getByText('Give it a heart').waitFor();
  await button(page, 'Back').tap();
  await page.getByText('Hello, friend!').waitFor();
  await button(page, 'Next').tap();
  await button(page, 'Next').tap();
  await page.getByText('Take it along').waitFor();
  await button(page, 'Close').tap();
  await page.getByText('First visit', { exact: true }).waitFor();

  // The second visit follows a reload, so what the app remembers of the first visit has to outlive
  // the page. The layout is installed again before the screen is pushed.
  await page.reload();
  await openGuarded(page);
  await page.getByText('First visit', { exact: true }).waitFor();
  // count() does not wait. The zero means something because the screen's own text has already
  // appeared on the line before; asked earlier, it would also be zero while nothing is shown yet.
  expect(await page.getByText('Hello, friend!').count()).toBe(0);
});

test('two quick presses on Next move on by only one step', async () => {
  const phone = await openApp({ isQuick: true });
  await openGuarded(phone);
  await button(phone, 'Next').click({ trial: true }); // waits until the button accepts taps
  // The place is measured once, before the first tap, so both taps hit the same point of the
  // screen, whatever stands there by then.
  const { x = 0, y = 0 } = (await button(phone, 'Next').boundingBox()) ?? {};
  // Raw touches at coordinates are sent without the checks that a locator's tap makes first. Those
  // checks would wait for the button to be ready again and so spread the two presses apart.
  for (let tap = 0; tap < 2; tap++) await phone.touchscreen.tap(x + 10, y + 10);
  await expectStep(phone, 'Give it a heart');

  const television = await openApp({ platform: 'android_tv', kind: 'television', isQuick: true });
  await openGuarded(television);
  // Enter goes to whatever has the highlight, so Next must have it before the keys are pressed.
  await television.locator('[aria-selected=true]', { hasText: 'Next' }).waitFor();
  await television.waitForTimeout(500); // waits until the step accepts keys
  for (let press = 0; press < 2; press++) await television.keyboard.press('Enter');
  await expectStep(television, 'Close');
});

test('a docked film does not cover the buttons of the steps, and a web page reaches down to these buttons', async () => {
  const page = await openApp();
  await page.getByText('The Sleepy Star').first().tap();
  await page.locator('video').waitFor();
  await page.keyboard.press('Escape');
  // The small player's close button proves that the film is docked. Without this wait, the film
  // could still be measured at its full size below.
  await page.getByTestId('player-close_mini').waitFor();
  const steps = {
    screen_selector_1: screenId('House rules'),
    screen_selector_2: screenId('Welcome: hearts'),
  };
  await openGuarded(page, { Welcome: { general: steps } });
  const webPage = await page.locator('iframe').boundingBox();
  const film = await page.locator('video').boundingBox();
  const next = await button(page, 'Next').boundingBox();
  // The distance from the lower edge of the web page to the upper edge of Next: with the page at
  // 100, 500 high, and Next at 640, it is 40. A missing box turns into NaN, which fails the
  // comparison.
  const gap = Number(next?.y) - Number(webPage?.y) - Number(webPage?.height);
  // A gap as high as the film would mean that the web page had also made room for the film,
  // although the buttons already stand above it.
  expect(gap).toBeLessThan(Number(film?.height));

  // A tap waits until the button itself would receive it at that point, so this also fails if the
  // film lies over the button.
  await button(page, 'Next').tap();
  await page.getByText('Give it a heart').waitFor();
  await button(page, 'Back').tap();
  await page.locator('iframe').waitFor();
});

test('a step with a question is passed only by answering it', async () => {
  const page = await openApp();
  // The first step is blocked by its screen_flow_blocker and its screen is turned into a gate. The
  // second step has no blocker, so reaching it shows that the first has been passed.
  await openGuarded(page, {
    Welcome: {
      general: {
        screen_selector_1: screenId('Welcome: stories'),
        screen_flow_blocker_1: true,
        screen_selector_2: screenId('Welcome: hearts'),
      },
    },
    'Welcome: stories': { type: 'gate' },
  });
  await page.getByText('I am a grown-up').waitFor();
  expect(await button(page, 'Next').isDisabled()).toBe(true);
  // The answer itself moves on to the next step; Next is not pressed here.
  await page.getByText('I am a grown-up').tap();
  await page.getByText('Give it a heart').waitFor();
});

test('a guarded step of a film’s welcome is shown only after its gate, and the steps do not open inside it', async () => {
  const page = await openApp();
  const question = page.getByText('I am a grown-up');
  const content = page.getByText('Hello, friend!');
  // The same plugin entry is used twice: in front of the player, where the steps should open, and
  // in front of the first step's own screen, where they should not open a second time.
  const welcome = { identifier: 'first-time-user-experience-screen', screen_id: screenId('Welcome') };
  await install(page, {
    Player: { hooks: { preload_plugins: [welcome] } },
    Welcome: {
      general: {
        screen_selector_1: screenId('Welcome: stories'),
        screen_selector_2: screenId('Welcome: hearts'),
      },
    },
    'Welcome: stories': { hooks: { preload_plugins: [welcome, { identifier: 'gate' }] } },
  });
  await page.getByText('The Sleepy Star').first().tap();
  await question.waitFor();
  expect(await content.count()).toBe(0);
  // Leaving the question must not count as an answer, so the guarded content has to stay away
  // after the question has gone.
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'detached' });
  expect(await content.count()).toBe(0);

  await button(page, 'Next').tap();
  await page.getByText('Give it a heart').waitFor();
  // Next led past the unanswered step. On the way back its question is there again, and the
  // content follows once it has been answered.
  await button(page, 'Back').tap();
  await question.tap();
  await content.waitFor();
  await button(page, 'Next').tap();
  await button(page, 'Close').tap();
  await page.locator('video').waitFor();
});

test('a programme that is chosen in a step opens, on phones and televisions', async () => {
  // With a single step the button reads Close from the start, which is what the television part
  // looks for below.
  const steps = { Welcome: { general: { screen_selector_1: screenId('Shows') } } };
  const phone = await openApp();
  await openGuarded(phone, steps);
  // The search is limited to the welcome's own element, so a programme of the same name on the
  // screen behind it cannot be tapped by mistake.
  await phone.getByTestId(screenId('Welcome')).getByText('Moon Boat').tap();
  await phone.getByText('Whale Song').waitFor();

  const television = await openApp({ platform: 'android_tv', kind: 'television' });
  await openGuarded(television, steps);
  await television.getByTestId(screenId('Welcome')).getByText('Moon Boat').waitFor();
  // The highlight starts on the button below the content, so one press upwards has to reach the
  // programme.
  await television.locator('[aria-selected=true]', { hasText: 'Close' }).waitFor();
  await television.keyboard.press('ArrowUp');
  await television.locator('[aria-selected=true]', { hasText: 'Moon Boat' }).waitFor();
  await television.keyboard.press('Enter');
  await television.getByText('Whale Song').waitFor();
});

// What lies below the opened programme depends on the steps that remain. From the only step it is
// the guarded screen itself; with a second step still to come, it is the home screen.
test.each([
  { name: 'the only step', further: {}, below: 'First visit' },
  {
    name: 'the first of two steps',
    further: { screen_selector_2: screenId('Welcome: hearts') },
    below: 'Home',
  },
])('a programme opens from a web page that is $name', async ({ further, below }) => {
  const page = await openApp();
  await openGuarded(page, { Welcome: { general: { screen_selector_1: screenId('Web page'), ...further } } });
  await page.frameLocator('iframe').getByText('Watch a programme').tap();
  await page.getByText('Whale Song').waitFor();
  const route = await page.evaluate(() => window.appNavigation?.get().currentRoute);
  // The route holds the ids of the screens from bottom to top, so the programme's screen has to
  // follow directly on the expected one.
  expect(route).toContain(`${screenId(below)}/river/${screenId('Show')}`);
});

test('a programme that the network refuses in a step does not change the programme behind the steps', async () => {
  const welcome = { identifier: 'first-time-user-experience-screen', screen_id: screenId('Welcome') };
  const page = await openApp();
  // The welcome guards the screen for programmes itself. Opening 'Bramble Lane' therefore shows
  // the steps first, and 'Moon Boat' is chosen while the other programme is waiting behind them.
  await install(page, {
    Show: { hooks: { preload_plugins: [welcome] } },
    Welcome: { general: { screen_selector_1: screenId('Shows') } },
  });
  await page.getByText('Bramble Lane').first().tap();
  const programme = page.getByTestId(screenId('Welcome')).getByText('Moon Boat');
  await programme.waitFor();
  // The network goes before the tap, so that the request for the chosen programme fails. It
  // returns before Close, so that the programme behind the steps is not held up as well.
  await page.evaluate(() => window.posedDevice?.setNetwork('none'));
  await programme.tap();
  await button(page, 'Cancel').tap();
  await page.evaluate(() => window.posedDevice?.setNetwork('wifi'));
  await button(page, 'Close').tap();
  await page.getByText('Posy the hedgehog brings the post.').waitFor();
});

test('a screen opens at once if its welcome has no steps', async () => {
  const page = await openApp();
  await openGuarded(page, { Welcome: { general: {} } });
  await page.getByText('First visit', { exact: true }).waitFor();
});

test('a welcome opened by a link shows its steps every time, and two quick clicks on Close close it once', async () => {
  const page = await openApp();
  await page.getByText('Bramble Lane').first().waitFor();
  for (const round of [1, 2]) {
    await page.evaluate(
      (url) => window.posedDevice?.openLink(url),
      `pebblo://open?screen_id=${screenId('Welcome')}`,
    );
    await page.getByText('Hello, friend!').waitFor();
    await button(page, 'Next').tap();
    await button(page, 'Next').tap();
    // Both clicks happen within one call in the page, with no pause between them. Two taps from
    // the test would leave the app time to remove the button.
    await button(page, 'Close').evaluate((close: HTMLElement) => {
      close.click();
      close.click();
    });
    await page.getByText('Take it along').waitFor({ state: 'detached' });
    await page.getByText('Bramble Lane').first().waitFor();
    const closings = await page.evaluate(
      () =>
        window.posedDevice?.reports.filter(({ name }) => name === 'First-Time-User-Experience: Close').length,
    );
    // The reports add up over both rounds: one closing after the first, two after the second. A
    // double click that counted twice would already give 2 in the first round.
    expect(closings).toBe(round);
  }
});

async function openGuarded(page: Page, changes: object = {}): Promise<void> {
  // The layout has to change before the push, because the push opens the screen together with the
  // plugins that stand in front of it.
  await install(page, changes);
  await pushScreen(page, 'First visit');
}

/** Waits until the app has started, and changes screens of the layout. */
async function install(page: Page, changes: object): Promise<void> {
  await page.getByText('Bramble Lane').first().waitFor();
  // The cast only quiets the type check, as the tests pass partial screens. They are handed over
  // as an argument, since the function runs in the page and cannot see variables of the test.
  await page.evaluate((screens) => window.testTools.installTestPlugins(screens as never), changes);
  await page.waitForFunction(() => window.appNavigation);
}

/** Expects the step to appear and to stay. */
async function expectStep(page: Page, text: string): Promise<void> {
  await page.getByText(text, { exact: true }).waitFor();
  // A second press that wrongly counted would take effect a little later. The pause gives it time,
  // and the count below then notices that the step has gone.
  await page.waitForTimeout(500);
  expect(await page.getByText(text, { exact: true }).count()).toBe(1);
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
