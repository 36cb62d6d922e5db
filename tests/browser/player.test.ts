/*
 * Drives the video player in one browser page that the tests share, checking its modes, controls,
 * tracks and the offer of the next film. A film is usually opened with `play`, which returns only
 * when the video runs and the controls take taps; `press` then brings hidden controls back before
 * it taps. Results are read from the video element, from `window.appNavigation` and from the
 * events reported to the posed device. Because the page is shared, a test that changes the
 * viewport, a route or the plugins restores them with `onTestFinished`, and a hook closes the film
 * after each test.
 */
import type { Locator, Page } from 'playwright-core';
import { afterEach, beforeAll, expect, onTestFinished, test } from 'vitest';
import { openScreen } from './page';

/** In milliseconds: long enough for the player to report its time more than once. */
const FEW_REPORTS = 600;

let page: Page;

beforeAll(async () => {
  const seen = { id: 'stream-resumed', extensions: { resumeTime: 120, progress: 0.6 } };
  page = await openScreen('Streams', { stored: { 'continue-watching/continue-watching': [seen] } });
  await page.getByText('Three Minutes').first().waitFor();
});

// Closes the film as a deep link does. If only the film were closed, a tap that follows at once would count
// as the second tap of the tap that opened it.
afterEach(() => page.evaluate(() => window.appNavigation?.get().uncover('link')));

test('a tapped film plays, gets smaller with each press on Back, and can be closed', async () => {
  await play('Three Minutes');
  await expectMode('MAXIMIZED');
  // The handle is kept so that `isVisible` later asks about this very element. Had the row been
  // rendered again, the handle would point to a detached element, which counts as not visible.
  const row = await page.waitForSelector('text=The Sleepy Star');
  expect(await postedEvents()).toContain('Player: Play');
  await page.keyboard.press('Tab');
  const reached = await page.evaluate(() => (document.activeElement as HTMLElement).dataset.testid);
  expect(reached, 'Tab must stay in the player').toMatch(/^player-/);

  await press('player-maximize');
  await expectMode('FULLSCREEN');
  expect(await row.isVisible()).toBe(false);
  // Escape does the work of Back, one step for each press: from FULLSCREEN to MAXIMIZED, then to
  // MINIMIZED.
  await page.keyboard.press('Escape');
  await expectMode('MAXIMIZED');
  expect(await row.isVisible(), 'the row below the film must not be rendered again').toBe(true);
  await page.keyboard.press('Escape');
  await expectMode('MINIMIZED');

  await press('player-close_mini');
  await page.locator('video').waitFor({ state: 'detached' });
});

test('the second of two quick taps on a film does not reach a control of the player', async () => {
  // Not awaited here, because the promise settles only when the controls appear, and they appear
  // only after the tap below. The observer has to be in place before that tap to catch their first
  // moment.
  const met = page.evaluate(
    () =>
      new Promise<string | undefined>((resolve) => {
        new MutationObserver((_, observer) => {
          const controls = document.querySelector('[data-testid="player-controls"]')?.getBoundingClientRect();
          if (!controls) return;
          observer.disconnect();
          const [x, y] = [controls.x + controls.width / 2, controls.y + controls.height / 2];
          // `elementFromPoint` tells which element a touch in the middle of the controls would
          // hit, so the layer `player-arriving` must lie on top as soon as the controls exist.
          const touched = document.elementFromPoint(x, y);
          resolve((touched as HTMLElement | null)?.dataset.testid);
        }).observe(document, { childList: true, subtree: true });
      }),
  );
  await play('Three Minutes');
  expect(await met).toBe('player-arriving');
});

test('the controls fade out, and a tap on a hidden control only shows the controls again', async () => {
  await play('Three Minutes');
  const pause = page.getByTestId('player-pause');
  await expect.poll(() => opacityAround(pause)).toBe(1);
  await expect.poll(() => opacityAround(pause), { timeout: 8000 }).toBe(0);
  await pause.tap({ force: true });
  expect(await page.locator('video').evaluate((video: HTMLVideoElement) => video.paused)).toBe(false);
  await expect.poll(() => opacityAround(pause)).toBe(1);
});

test('dragging the slider shows the new time at once and seeks on release; the film resumes at this time later', async () => {
  await play('Three Minutes');
  // Each `seeking` event adds one `x` to the attribute `data-seeks`: null means that there was no
  // seek, `x` that there was one, `xx` that there were two.
  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.addEventListener('seeking', () =>
      video.setAttribute('data-seeks', `${video.dataset.seeks ?? ''}x`),
    );
  });
  const seeks = () => page.locator('video').getAttribute('data-seeks');

  const line = await page.getByTestId('player-slider').boundingBox();
  if (!line) throw new Error('The slider is not drawn');
  const y = line.y + line.height / 2;
  // a tap on the slider's line, away from its thumb, does not seek
  await page.touchscreen.tap(line.x + line.width * 0.8, y);
  expect(await seeks()).toBeNull();
  await showControls(page.getByTestId('player-thumb'));
  const thumb = await page.getByTestId('player-thumb').boundingBox();
  if (!thumb) throw new Error('The thumb is not drawn');
  // Playwright's touchscreen can only tap, so the thumb is dragged with the mouse. The move is
  // split into steps to give the slider several events, as a real drag does.
  await page.mouse.move(thumb.x + thumb.width / 2, y);
  await page.mouse.down();
  await page.mouse.move(line.x + line.width * 0.5, y, { steps: 5 });
  // the film plays until the thumb is held, so the time can be some seconds later
  await expect.poll(() => page.getByTestId('player-time').innerText()).toMatch(/^01:(39|4\d)/);
  expect(await seeks()).toBeNull();

  await page.mouse.up();
  await expect.poll(seeks).toBe('x');
  // The earliest label accepted above is `01:39`, which is 99 seconds; a limit of 98 leaves room
  // for fractions and rounding.
  expect(await videoTime()).toBeGreaterThan(98);

  // Leaves the player time to report the new position before the film is closed. The second `play`
  // has to start from this position, and a film closed right after the seek might resume from an
  // older one.
  await page.waitForTimeout(FEW_REPORTS);
  await press('player-down');
  await press('player-close_mini');
  await page.locator('video').waitFor({ state: 'detached' });
  await play('Three Minutes');
  await expect.poll(videoTime).toBeGreaterThan(98);
});

test('the film shows the chosen subtitles', async () => {
  await play('Two Languages');
  await press('player-subtitle_on');
  await expectPaused(true);

  const languages = page.getByRole('radio');
  await expect.poll(() => languages.count()).toBe(5);
  await languages.last().tap();
  const chosen = await languages.last().innerText();
  // This Escape closes only the list of tracks, not the film: playback goes on and the mode is
  // still MAXIMIZED.
  await page.keyboard.press('Escape');
  await expectPaused(false);
  await expectMode('MAXIMIZED');

  // A track counts only if its mode is `showing` and it has cues. A chosen track whose text has
  // not loaded yet gives an empty list, so the poll goes on waiting.
  const showing = () =>
    page.locator('video').evaluate((video: HTMLVideoElement) =>
      Array.from(video.textTracks)
        .filter(({ mode, cues }) => mode === 'showing' && cues?.length)
        .map(({ label }) => label),
    );
  await expect.poll(showing).toEqual([chosen]);
});

test('the track in the language of the device is marked; of two tracks of one language, the second can be chosen', async () => {
  const playlist = '**/tracks/index.m3u8';
  // Rewrites the playlist on its way to the player. Every track gets the language `en-US`, so the
  // language no longer tells two tracks apart, and the device's `en` has to match a longer code.
  // The Spanish tracks get the name `Described` to be found by.
  await page.route(playlist, async (route) => {
    const published = await (await route.fetch()).text();
    // the language of the device is "en"
    const body = published.replace(/LANGUAGE="\w+"/g, 'LANGUAGE="en-US"').replaceAll('Español', 'Described');
    await route.fulfill({ body });
  });
  onTestFinished(() => page.unroute(playlist));
  await play('Two Languages');
  await press('player-subtitle_on');
  // Sound and subtitles are two groups in one list, so two radios are checked at once: the sound
  // comes first, the subtitles second.
  const marked = () => page.getByRole('radio', { checked: true }).allInnerTexts();
  await expect.poll(marked).toEqual(['English', 'Off']);

  // The wait starts before the tap, because a request sent earlier than `waitForRequest` would be
  // missed. The requested file shows which track is really loaded: `sound-es` is the second sound,
  // although its language now reads `en-US`.
  const sound = page.waitForRequest('**/tracks/sound-es.m3u8');
  await page.getByRole('radio', { name: 'Described' }).first().tap();
  await sound;
  const text = page.waitForRequest('**/tracks/text-es.m3u8');
  await page.getByRole('radio', { name: 'Described' }).last().tap();
  await text;
  await expect.poll(marked).toEqual(['Described', 'Described']);
});

test('a locked film ignores Back until two taps unlock it, but its controls work while it is docked', async () => {
  await play('Big at Once');
  await expectMode('FULLSCREEN');
  await press('player-lock');

  const badge = page.getByTestId('player-locked');
  await badge.waitFor();
  await page.keyboard.press('Escape');
  await expectMode('FULLSCREEN');
  // The locked film ignores Back, so the test docks it through the navigation state instead.
  await page.evaluate(() => window.appNavigation?.get().minimiseVideoModal());
  // A plain tap, without `force`, makes Playwright check that nothing covers the button. It would
  // fail if the lock still lay over the docked film.
  await page.getByTestId('player-pause_mini').tap();
  await expectPaused(true);
  await page.evaluate(() => window.appNavigation?.get().fullscreenVideoModal());

  await badge.tap({ force: true });
  await page.getByText('Tap again to unlock screen').waitFor();
  await badge.tap({ force: true });
  await badge.waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await expectMode('MAXIMIZED');
});

test('a phone in landscape shows a film full screen, and Back docks the film in two steps', async () => {
  const upright = page.viewportSize() ?? { width: 390, height: 844 };
  onTestFinished(() => page.setViewportSize(upright));
  await play('Three Minutes');
  await page.setViewportSize({ width: upright.height, height: upright.width });
  await expectMode('FULLSCREEN');
  await page.keyboard.press('Escape');
  await expectMode('MAXIMIZED');
  const area = await page.getByTestId('stream-long-player-container').boundingBox();
  // In landscape the maximized film also takes the whole height: an upright page of 390 by 844 is
  // 390 high once turned, and the container must be as high.
  expect(area?.height).toBeCloseTo(upright.width);
  await page.keyboard.press('Escape');
  await expectMode('MINIMIZED');
});

test('a locked film stays full screen when the phone is turned to landscape and back', async () => {
  const upright = page.viewportSize() ?? { width: 390, height: 844 };
  onTestFinished(() => page.setViewportSize(upright));
  await play('Big at Once');
  await press('player-lock');
  await page.getByTestId('player-locked').waitFor();

  const area = page.getByTestId('stream-fullscreen-player-container');
  const height = async () => (await area.boundingBox())?.height;
  await page.setViewportSize({ width: upright.height, height: upright.width });
  await expect.poll(height).toBe(upright.width);
  await page.setViewportSize(upright);
  await expect.poll(height).toBe(upright.height);
  // `expectMode` passes at the first match, so a change of mode that comes a little later would go
  // unnoticed without this pause.
  await page.waitForTimeout(FEW_REPORTS);
  await expectMode('FULLSCREEN');
});

test.each([false, true])(
  'a film that was locked in landscape stays full screen on the upright phone, with `disable_fullscreen` %s',
  async (disable_fullscreen) => {
    const upright = page.viewportSize() ?? { width: 390, height: 844 };
    const publish = (styles: Record<string, boolean>) =>
      page.evaluate(
        (changed) => window.testTools.installTestPlugins({ Player: { styles: changed } }),
        styles,
      );
    await publish({ use_video_modal: true, disable_fullscreen });
    // Registered before the film is opened, so that a failed expectation further down cannot leave
    // the landscape size or the changed styles to the tests that follow.
    onTestFinished(async () => {
      await page.setViewportSize(upright);
      await publish({ use_video_modal: true });
    });
    // Unlike `Big at Once`, this film opens maximized on an upright phone, so it is the lock taken
    // in landscape that has to keep it full screen.
    await play('Three Minutes');
    const area = page.getByTestId('stream-long-player-container');
    const height = async () => (await area.boundingBox())?.height;
    await page.setViewportSize({ width: upright.height, height: upright.width });
    await expect.poll(height).toBe(upright.width);
    await page.waitForTimeout(FEW_REPORTS); // a turned phone hides the controls for a moment
    await press('player-lock');
    await page.getByTestId('player-locked').waitFor();

    await page.setViewportSize(upright);
    await expect.poll(height).toBe(upright.height);
    await page.waitForTimeout(FEW_REPORTS);
    await expectMode('FULLSCREEN');
  },
);

test('a song shows its picture across the full width of the phone', async () => {
  await page.getByText('The Rain Song').first().tap();
  const picture = page.getByTestId('song-rain-player-container').locator('img[src*="captain-puddle"]');
  await expect.poll(async () => (await picture.boundingBox())?.width).toBe(page.viewportSize()?.width);
  await page.evaluate(() => window.appNavigation?.get().closeVideoModal());
});

test('a live programme has no time slider, and the player closes by itself if a stream is broken', async () => {
  await play('Live Now');
  await expect.poll(() => page.getByTestId('player-slider').count()).toBe(0);
  await page.keyboard.press('Escape');
  await press('player-close_mini');

  // Tapped directly, because `play` would wait for a playing time above 0, which a broken stream
  // does not reach.
  await page.getByText('The Broken Kite').first().tap();
  // Without this wait the next line could pass too early: `detached` is also true before the video
  // has been added.
  await page.locator('video').waitFor({ state: 'attached' });
  await page.locator('video').waitFor({ state: 'detached' });
  expect(await postedEvents()).toContain('Player: Error');

  // An entry that has an id and a type but no address for its film must end the same way: the
  // player appears and closes by itself.
  await page.evaluate(() =>
    window.appNavigation?.get().openVideoModal({ id: 'x', type: { value: 'video' } }),
  );
  await page.locator('video').waitFor({ state: 'attached' });
  await page.locator('video').waitFor({ state: 'detached' });
});

test('near its end a film offers the next film, also while it is docked; without a next film the controls stay', async () => {
  await openBefore('next/moon-boat-1');
  await goTo(185);
  // The pattern accepts 10 to 19, since the countdown runs on while the test waits for the text.
  await page.getByText(/^Up next in 1\d$/).waitFor();
  await page.getByTestId('play-next-minimise').tap();
  // Accepting the offer in the docked player must not enlarge it: the next film's title appears
  // there and the mode stays MINIMIZED.
  await page.getByTestId('player-play_next').tap();
  await expectMode('MINIMIZED');
  await page.getByTestId('player-docked').getByText('Whale Song').waitFor();

  await openBefore('nowhere');
  await goTo(185);
  // Gives the player time to notice the new position. Pressed at once, `player-down` could work
  // simply because the player had not yet reacted to the end being near.
  await page.waitForTimeout(FEW_REPORTS);
  await press('player-down');
  await expectMode('MINIMIZED');
});

test('over a full-screen film the offer of the next film lies below the clock', async () => {
  await openBefore('next/moon-boat-2');
  await press('player-maximize');
  await expectMode('FULLSCREEN');
  await goTo(185);
  const close = await page.getByTestId('play-next-close').boundingBox();
  expect(close?.y, 'the clock is 44 pixels high').toBeGreaterThan(44);
});

test('a guarded film gets a signed address before it plays; a removed film shows an error and leads back to the screen', async () => {
  await play('The Secret Film');
  expect(await page.locator('video').getAttribute('src')).toMatch(/stroll\.mp4\?signature=demo$/);
  await page.evaluate(() => window.appNavigation?.get().closeVideoModal());

  await page.getByText('The Lost Film').first().tap();
  await page.getByText('This film has gone').waitFor();
  // Counted once the message is there, so no sign of loading may be left beside the error.
  expect(await page.getByRole('progressbar').count()).toBe(0);
  await page.getByText('Code: 404').waitFor();
  await page.getByTestId('preload-ok').tap();
  await page.getByText('This film has gone').waitFor({ state: 'detached' });
  expect(await page.evaluate(() => window.appNavigation?.get().videoModalState.visible)).toBe(false);
});

/** Opens the long film. `feed` lists the film to play after it. */
async function openBefore(feed: string): Promise<void> {
  // Takes the first film of the `streams` feed but gives it the name of the next feed as its id.
  // The container's test id is built from that id, for example
  // `next/moon-boat-1-player-container`, so the wait below cannot match a film that was open
  // before. The film's own `extensions` are replaced as a whole, which leaves the next feed's
  // address as the only one.
  await page.evaluate(async (next) => {
    const { entry } = await (await fetch('/feeds/streams.json')).json();
    const extensions = { play_next_feed_url: `${location.origin}/feeds/${next}.json` };
    window.appNavigation?.get().openVideoModal({ ...entry[0], id: next, extensions });
  }, feed);
  await page.getByTestId(`${feed}-player-container`).waitFor();
  await untilControlsWork();
}

const goTo = (seconds: number) =>
  page.locator('video').evaluate((video: HTMLVideoElement, time) => {
    video.currentTime = time;
  }, seconds);

async function play(title: string): Promise<void> {
  await page.getByText(title, { exact: true }).first().tap();
  await untilControlsWork();
}

async function untilControlsWork(): Promise<void> {
  await expect.poll(() => videoTime(), { timeout: 15_000 }).toBeGreaterThan(0);
  await page.getByTestId('player-controls').waitFor();
  // The layer `player-arriving` catches taps, so a test that went on earlier would lose its first
  // tap. The controls are awaited before it, because `detached` would also be true if the layer
  // had not appeared yet.
  await page.getByTestId('player-arriving').waitFor({ state: 'detached' });
}

async function press(id: string): Promise<void> {
  const control = page.getByTestId(id);
  await showControls(control);
  // `force` skips Playwright's own checks, among them whether the element is still moving or
  // covered. `showControls` has already made sure that the control takes taps.
  await control.tap({ force: true });
}

/** Shows the controls if they are hidden: the first tap on a hidden control does nothing else. */
async function showControls(control: Locator): Promise<void> {
  // Looks at `pointer-events` and not at the opacity, because this decides whether a tap reaches
  // the control. The property is inherited, so the check also works when an ancestor sets it.
  const isHidden = () => control.evaluate((element) => getComputedStyle(element).pointerEvents === 'none');
  if (!(await isHidden())) return;
  await control.tap({ force: true });
  // Without this wait the tap that follows in `press` could still meet a hidden control and do
  // nothing but show it.
  await expect.poll(isHidden).toBe(false);
}

/**
 * Gives 0 while there is no video, so a poll for a greater time just goes on waiting.
 */
const videoTime = async (): Promise<number> =>
  page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);

const expectMode = (mode: string) =>
  expect.poll(() => page.evaluate(() => window.appNavigation?.get().videoModalState.mode)).toBe(mode);

/**
 * Without a video the value is undefined, which equals neither true nor false, so a missing video
 * cannot pass for a paused or a playing one.
 */
const expectPaused = (paused: boolean) =>
  expect.poll(() => page.evaluate(() => document.querySelector('video')?.paused)).toBe(paused);

const postedEvents = () =>
  page.evaluate(() =>
    window.posedDevice?.reports.filter(({ kind }) => kind === 'analytics').map(({ name }) => name),
  );

/** The lowest opacity of the element and its ancestors. */
const opacityAround = (locator: Locator): Promise<number> =>
  locator.evaluate((element) => {
    // Opacity is not inherited: a control with an opacity of 1 inside a container faded to 0 still
    // reports 1. The walk up to the root keeps the smallest value, which is 0 in this case.
    let least = 1;
    for (let node: Element | null = element; node; node = node.parentElement) {
      least = Math.min(least, Number(getComputedStyle(node).opacity));
    }
    return least;
  });
