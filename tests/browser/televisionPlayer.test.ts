/*
 * Plays streams in the television player and steers them with the arrow keys, Enter, Back and the
 * media keys of a Samsung remote control. `openStreams` opens the screen, and `play` pushes a feed
 * entry onto the app's navigation and returns once the video's time has moved past zero. The
 * checks read the video element itself for time, pause and subtitles, and the selected element for
 * the focus. Tests wait for the focus on the controls before they press Enter or an arrow, because
 * the first such key only reveals hidden controls.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { PluginConfigurationRecord } from '../../src/core/types/configuration';
import { type Device, openScreen } from './page';

/**
 * In milliseconds. The waits for the controls to disappear add 3000 to it, which gives them 8
 * seconds in all.
 */
const HUD_TIME = 5000;
/** In milliseconds. The player ignores a second press on pause within this time. */
const DOUBLE_PRESS = 500;

/** The codes of the media keys on a Samsung television. */
const CODES = { MediaPlayPause: 10252, MediaRewind: 412, MediaFastForward: 417 } as const;

type Television = 'android_tv' | 'samsung_tv';

test.each(['android_tv', 'samsung_tv'] as const)(
  'the first key only shows the hidden controls, which then pause, skip and change the subtitles (%s)',
  async (platform) => {
    const page = await openStreams(platform);
    await play(page, 'stream-tracks');
    await expectFocus(page, 'player-controls-list--togglePlayPause');
    // `focused` gives undefined when no visible element is selected, which here means that the
    // controls have gone.
    await expect.poll(() => focused(page), { timeout: HUD_TIME + 3000 }).toBeUndefined();
    await press(page, 'Enter');
    await expectFocus(page, 'player-controls-list--togglePlayPause');
    expect(await isPaused(page)).toBe(false);

    // The film ends up paused although Enter is pressed twice, because the second press falls
    // within `DOUBLE_PRESS` and is ignored.
    await press(page, 'Enter', 'Enter');
    await expect.poll(() => isPaused(page)).toBe(true);
    const before = await videoTime(page);
    // Right leads from the pause button to the button that skips forward, and two presses of 10
    // seconds each make 20. The film is paused, so its time does not drift, and a precision of 0
    // allows less than half a second of difference.
    await press(page, 'ArrowRight', 'Enter', 'Enter');
    await expect.poll(() => videoTime(page)).toBeCloseTo(before + 20, 0);

    for (const title of ['English', 'Español']) {
      // The first pass starts on the skip button and the second on the pause button. Two presses
      // suit both, because the audio button ends the row and a further Right stays there.
      await press(page, 'ArrowRight', 'ArrowRight');
      await expectFocus(page, 'player-controls-audio');
      await press(page, 'Enter');
      await expectFocus(page, 'Off');
      await press(page, 'ArrowDown');
      // The menu opens on Off in both passes, even after English was chosen, so English is one
      // step down and Español two.
      if (title === 'Español') await press(page, 'ArrowDown');
      await press(page, 'Enter', 'Escape');
      // Closing the menu also makes the film play on, although it was paused before the first
      // pass.
      await expect.poll(() => isPaused(page)).toBe(false);
      await expect.poll(() => shownSubtitles(page)).toEqual([title]);
      // Leaves the focus on the pause button, where the next pass begins.
      await press(page, 'ArrowUp');
      await expectFocus(page, 'player-controls-list--togglePlayPause');
    }

    await press(page, 'Escape');
    await page.locator('video').waitFor({ state: 'detached' });
    // `play` opens the film without moving the focus among the cells, so Back leads to the cell
    // that had it before, not to the cell of stream-tracks.
    await expectFocus(page, 'stream-long');
  },
);

test("the remote control's own keys pause, play and skip, but not behind the language menu; a live programme can't be skipped", async () => {
  const page = await openStreams('samsung_tv', { prepare: poseSamsungKeys });
  await play(page, 'stream-tracks');
  await expectFocus(page, 'player-controls-list--togglePlayPause');
  await expect.poll(() => focused(page), { timeout: HUD_TIME + 3000 }).toBeUndefined();
  // A media key acts at once even while the controls are hidden, unlike Enter, and it shows them
  // as well.
  await page.keyboard.press('MediaPlayPause');
  await expect.poll(() => isPaused(page)).toBe(true);
  await expectFocus(page, 'player-controls-list--togglePlayPause');
  const before = await videoTime(page);
  // Two skips forward and one back come to 10 + 10 - 10 = 10 seconds.
  await pressMediaKeys(page, 'MediaFastForward', 'MediaFastForward', 'MediaRewind');
  await expect.poll(() => videoTime(page)).toBeCloseTo(before + 10, 0);

  await press(page, 'ArrowRight', 'ArrowRight', 'Enter');
  await expectFocus(page, 'Off');
  await pressMediaKeys(page, 'MediaFastForward', 'MediaPlayPause');
  await press(page, 'Escape');
  await expect.poll(() => isPaused(page)).toBe(false);
  // The film stood at `before` + 10, and one more skip would have put it at `before` + 20 or
  // later. The limit of 15 leaves 5 seconds for the playing since the menu closed.
  expect(await videoTime(page)).toBeLessThan(before + 15);
  await press(page, 'Escape');

  await play(page, 'channel-one');
  await expectFocus(page, 'player-controls-list--togglePlayPause');
  await pressMediaKeys(page, 'MediaPlayPause');
  await expect.poll(() => isPaused(page)).toBe(true);
  const paused = await videoTime(page);
  await pressMediaKeys(page, 'MediaRewind', 'MediaFastForward');
  // Without this pause the next press could fall within `DOUBLE_PRESS` of the first one and be
  // ignored.
  await page.waitForTimeout(DOUBLE_PRESS);
  await pressMediaKeys(page, 'MediaPlayPause');
  await expect.poll(() => isPaused(page)).toBe(false);
  expect(await videoTime(page)).toBeGreaterThanOrEqual(paused);
});

test('the second of two quick presses on a film does not pause the film, and a spinner shows while the film stalls', async () => {
  const page = await openStreams('android_tv');
  const arriving = page.getByTestId('player-arriving');
  // The observer must be running before Enter opens the film, so this promise is awaited after the
  // key press. Awaiting it here would wait for controls that nothing has opened yet.
  const secondPress = page.evaluate(pressOnArrival);
  await press(page, 'Enter');
  await secondPress;
  await arriving.waitFor({ state: 'detached' });
  await expect.poll(() => videoTime(page)).toBeGreaterThan(0);
  expect(await isPaused(page)).toBe(false);

  const spinner = page.getByTestId('PlayerWrapper-BufferAnimationComponent');
  // The spinner of the film's own start must be gone first, or the last wait could find that one
  // instead of the one caused by the stall.
  await spinner.waitFor({ state: 'detached' });
  await stall(page);
  await spinner.waitFor();
});

test("a song's picture does not cover the controls, and a live programme can only be paused and continued", async () => {
  const page = await openStreams('samsung_tv');
  await play(page, 'song-rain');
  await expectFocus(page, 'player-controls-list--togglePlayPause');
  await page.getByTestId('player-arriving').waitFor({ state: 'detached' });
  // Asks the browser which element is topmost 40 pixels inside the button's corner. A picture
  // lying over the button would be returned instead, and the button does not contain it.
  const isOnTop = await page.getByTestId('player-controls-list--togglePlayPause').evaluate((button) => {
    const { x, y } = button.getBoundingClientRect();
    return button.contains(document.elementFromPoint(x + 40, y + 40));
  });
  expect(isOnTop).toBe(true);
  await press(page, 'Escape');

  await play(page, 'channel-one');
  await expectFocus(page, 'player-controls-list--togglePlayPause');
  // The focused pause button is the one control counted, so there are no buttons for skipping.
  expect(await page.getByTestId(/^player-controls-list--/).count()).toBe(1);
});

test('near the end of a film the next programme gets the focus and can be played; Back then leads to the cell of the first film', async () => {
  const page = await openStreams('android_tv');
  await play(page, 'stream-long', 'next/moon-boat-1');
  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    // Lies past the 150 seconds that `play` sets as `overlay_timestamp`, so the offer of the next
    // programme is due at once.
    video.currentTime = 185;
  });
  await expectFocus(page, 'play-next-overlay');
  await press(page, 'Enter');
  await page.getByText('Whale Song').waitFor();
  await expectFocus(page, 'player-controls-list--togglePlayPause');
  await press(page, 'Escape');
  await expectFocus(page, 'stream-long');
});

test('without a spinner colour there is still a spinner, a large title is shown whole, and without a countdown the next film follows at once', async () => {
  const page = await openStreams('samsung_tv', { publisher: 'other', prepare: removeCountdown });
  await play(page, 'stream-long', 'next/moon-boat-1');
  await press(page, 'ArrowUp');
  const title = page.getByText('Three Minutes').locator('visible=true').last();
  // Text that is cut off has a scroll height larger than its box, so a difference of 0 or less
  // means that the whole title is shown.
  expect(await title.evaluate((text) => text.scrollHeight - text.clientHeight)).toBeLessThanOrEqual(0);

  await stall(page);
  const spinner = page.getByTestId('PlayerWrapper-BufferAnimationComponent').locator('circle').last();
  expect(await spinner.evaluate((circle) => getComputedStyle(circle).stroke)).not.toBe('none');

  // `stall` has put fixed properties on the element that hide the browser's own. They must be
  // deleted before the time is set, because the fixed `currentTime` is not writable.
  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    Reflect.deleteProperty(video, 'currentTime'); // the film no longer stalls
    Reflect.deleteProperty(video, 'readyState');
    video.currentTime = 150;
  });
  await page.getByText('Whale Song').waitFor();
});

/** Makes the film say that it waits for data, and that its time stands still. */
const stall = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => {
    // Reads the real time before the property is replaced. The properties are configurable so that
    // a test can delete them again, and the event comes last so that its listeners already see the
    // posed values.
    const { currentTime, HAVE_CURRENT_DATA } = video;
    Object.defineProperty(video, 'currentTime', { value: currentTime, configurable: true });
    Object.defineProperty(video, 'readyState', { value: HAVE_CURRENT_DATA, configurable: true });
    video.dispatchEvent(new Event('waiting'));
  });

/**
 * Replaces the whole configuration of the one plugin with a duration of 0 and passes the other
 * records on unchanged.
 */
const removeCountdown = (page: Page) =>
  page.route('**/plugin_configurations.json', async (route) => {
    const published: PluginConfigurationRecord[] = await (await route.fetch()).json();
    const json = published.map((record) =>
      record.plugin.identifier === 'LumenoPlayNextOverlay'
        ? { ...record, configuration_json: { overlay_duration: 0 } }
        : record,
    );
    await route.fulfill({ json });
  });

/**
 * The options are spread last and can therefore override the platform and the kind. Waiting for
 * the first cell makes sure that the screen is ready for keys.
 */
async function openStreams(platform: Television, options?: Device): Promise<Page> {
  const page = await openScreen('Streams', { platform, kind: 'television', ...options });
  await expectFocus(page, 'stream-long');
  return page;
}

/**
 * Looks up the entry by its id in the streams feed and opens a copy of it directly, without
 * choosing its cell. An unknown id makes the call fail. With `nextFeed`, such as
 * "next/moon-boat-1", the copy also names /feeds/next/moon-boat-1.json as the feed of the next
 * programme.
 */
async function play(page: Page, id: string, nextFeed?: string): Promise<void> {
  await page.evaluate(
    async ([wanted, next]) => {
      const { entry } = await (await fetch('/feeds/streams.json')).json();
      const found = entry.find((item: { id: string }) => item.id === wanted);
      // offers the next film long before the end, so that a slow machine has time to open it
      const extensions = next && {
        play_next_feed_url: `${location.origin}/feeds/${next}.json`,
        overlay_timestamp: 150,
      };
      window.appNavigation?.get().push({ ...found, extensions: { ...found.extensions, ...extensions } });
    },
    [id, nextFeed],
  );
  await expect.poll(() => videoTime(page), { timeout: 15_000 }).toBeGreaterThan(0);
}

async function press(page: Page, ...keys: readonly string[]): Promise<void> {
  for (const key of keys) await page.keyboard.press(key);
}

/** Poses as a Samsung television with the keys of `CODES`, which sends only keys that the app has asked for. */
const poseSamsungKeys = (page: Page) =>
  page.addInitScript((codes: Readonly<Record<string, number>>) => {
    // The codes of the keys that the app has registered, which `keepKey` looks up at each key
    // press.
    const asked = new Set<number>();
    const registerKey = (name: string) => {
      const code = codes[name];
      if (!code) throw new Error(`This television has no key ${name}`);
      asked.add(code);
    };
    Object.assign(window, { tizen: { tvinputdevice: { registerKey } } });
    const keepKey = (event: KeyboardEvent) => {
      // Stops a key that is in `CODES` but not registered: 10252 gets through only after
      // `registerKey('MediaPlayPause')`. Other keys, such as the arrows, always pass.
      if (Object.values(codes).includes(event.keyCode) && !asked.has(event.keyCode)) {
        event.stopImmediatePropagation();
      }
    };
    // A capturing listener on the window runs before listeners on the document, so a stopped key
    // does not reach them.
    addEventListener('keydown', keepKey, { capture: true });
  }, CODES);

async function pressMediaKeys(page: Page, ...keys: readonly (keyof typeof CODES)[]): Promise<void> {
  for (const key of keys) {
    // The event carries just the key code and no key name, so the app has to recognise it by the
    // code it registered.
    await page.evaluate(
      (keyCode) => document.dispatchEvent(new KeyboardEvent('keydown', { keyCode, bubbles: true })),
      CODES[key],
    );
  }
}

/** Runs in the page, because the moment is short: presses Enter just after a film's controls appear. */
const pressOnArrival = () =>
  new Promise<void>((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector('[data-testid="player-arriving"]')) return;
      // Later changes in the page must not lead to a second press.
      observer.disconnect();
      // The delay of 100 milliseconds is well within `DOUBLE_PRESS`, so the press counts as the
      // second of two quick ones.
      setTimeout(() => {
        document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
        resolve();
      }, 100);
    });
    observer.observe(document, { childList: true, subtree: true });
  });

/** Returns the test id or the text of the focused element. */
const focused = (page: Page): Promise<string | undefined> =>
  page
    .locator('[aria-selected=true]:visible')
    .evaluateAll(([element]) => element?.getAttribute('data-testid') ?? element?.textContent ?? undefined);

const expectFocus = (page: Page, name: string) => expect.poll(() => focused(page)).toBe(name);

/**
 * Gives 0 while there is no video, so waiting for a time above 0 also waits for the element.
 */
const videoTime = (page: Page) => page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);
/**
 * Gives undefined without a video, which matches neither true nor false in the checks.
 */
const isPaused = (page: Page) => page.evaluate(() => document.querySelector('video')?.paused);

/**
 * A track counts when it is showing and has cues loaded, so a chosen language whose subtitles have
 * not arrived is left out.
 */
const shownSubtitles = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) =>
    Array.from(video.textTracks)
      .filter(({ mode, cues }) => mode === 'showing' && cues?.length)
      .map(({ label }) => label),
  );
