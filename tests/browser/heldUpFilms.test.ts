/*
 * Tests how the player behaves when a film stalls, is refused, or may not start by itself.
 * breakFilm lets the server send the beginning of a film and then fail. openBrokenFilm starts such
 * a film from the list, and removing the route later lets the server recover. The tests read the
 * player's buttons, the video element's own time and the events posted to analytics, so a wrong
 * display, a wrong position and a wrong count all show up.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openScreen } from './page';

test('a live programme waits for the internet, however long it is gone, and then goes on', async () => {
  const page = await openScreen('Streams');
  // Without a video the time is NaN, which meets no comparison, so the polls go on until there is
  // one.
  const time = () => page.evaluate(() => document.querySelector('video')?.currentTime ?? Number.NaN);
  await page.getByText('Live Now').first().tap();
  await expect.poll(time).toBeGreaterThan(1);
  await page.getByTestId('player-pause').waitFor();

  await page.route('**/clips/**', (route) => route.abort());
  // shows once all that was loaded has played, which takes longer than hls.js goes on trying
  await page.getByTestId('PlayerWrapper-BufferAnimationComponent').waitFor({ timeout: 30_000 });
  const stoppedAt = await time();
  await page.unroute('**/clips/**');
  // One second past the place where it stood needs newly loaded material, since all that was there
  // has been played.
  await expect.poll(time, { timeout: 30_000 }).toBeGreaterThan(stoppedAt + 1);
});

test('a film whose server fails in the middle waits, and then goes on where the viewer wants', async () => {
  const { page, film } = await openBrokenFilm(503);
  const time = () => film.evaluate(({ currentTime }: HTMLVideoElement) => currentTime);
  await page.getByTestId('player-pause').waitFor();
  await page.getByTestId('player-buffering').waitFor();
  const stoodAt = await time();
  // Pressed while the film is waiting. The jump has to be remembered and must show once the server
  // responds again.
  await page.getByTestId('player-forward').tap();
  await page.getByTestId('player-buffering').waitFor();

  await page.unroute('**/long.mp4');
  await page.getByTestId('player-pause').waitFor();
  // The film must resume ahead of where it stood: from 20 seconds on, a time from 29 to below 35
  // passes. A lost jump would stay below the range, and one made twice would go beyond it.
  expect(await time()).toBeGreaterThanOrEqual(stoodAt + 9);
  expect(await time()).toBeLessThan(stoodAt + 15);

  const waits = (await postedEvents(page)).filter((name) => name.startsWith('Player: Buffer'));
  const starts = waits.filter((name) => name === 'Player: Buffer Start');
  // Builds the expected list from the starts: two of them require Start, Complete, Start,
  // Complete. A wait that is reported twice or left open breaks this order.
  expect(waits).toEqual(starts.flatMap((start) => [start, 'Player: Buffer Complete']));
});

test('a film whose connection has broken shows that it waits, also after a pause, and does not count as started again', async () => {
  const { page, film } = await openBrokenFilm(503);
  await page.getByTestId('player-pause').waitFor();
  await page.getByTestId('player-buffering').waitFor();
  await setHidden(page, true);
  await expect.poll(() => film.evaluate(({ paused }: HTMLVideoElement) => paused)).toBe(true);
  await setHidden(page, false);
  // The film cannot play on after the return, as its server still fails. The player has to show
  // the wait again and not a film that seems to play.
  await page.getByTestId('player-buffering').waitFor();

  await page.unroute('**/long.mp4');
  await page.getByTestId('player-pause').waitFor();
  const posted = await postedEvents(page);
  const presses = posted.filter((name) => name === 'Player: Play' || name === 'Player: Pause');
  // The start, the move to the background and the return give these three events. Going on after
  // the server's recovery must not add a fourth.
  expect(presses).toEqual(['Player: Play', 'Player: Pause', 'Player: Play']);
});

test('a film that begins at its saved place shows that it waits until this part has arrived', async () => {
  // The promise never settles, so the requests after the first stay unanswered. The film can
  // neither go on nor fail, and remains in the state that is checked.
  const { page, film } = await openBrokenFilm(new Promise(() => undefined), { resumeTime: 120 });
  await expect.poll(() => film.evaluate(({ currentTime }: HTMLVideoElement) => currentTime)).toBe(120);
  await page.getByTestId('player-buffering').waitFor();
});

test('a film closes if its server refuses to send the rest', async () => {
  const { film } = await openBrokenFilm(403);
  await film.waitFor({ state: 'detached' });
});

test('a refused film also closes if its server forbids the app to read the refusal, but not at once', async () => {
  const page = await openScreen('Streams');
  // The allowed origin does not match the page's, so the browser keeps the answer and its status
  // from the app's scripts. The film also comes from another host, for which this rule applies;
  // the route matches it by its file name.
  await breakFilm(page, 403, { 'access-control-allow-origin': 'null' });
  await page.evaluate(() => {
    const content = { src: 'http://films.example/long.mp4', type: 'video/mp4' };
    window.appNavigation?.get().openVideoModal({ id: 'elsewhere', content });
  });
  await page.getByTestId('player-pause').waitFor();
  const film = page.locator('video');
  // to the app, a server that only fails for a moment looks the same
  await page.waitForTimeout(8000);
  expect(await film.count()).toBe(1);
  await film.waitFor({ state: 'detached', timeout: 30_000 });
});

test('forward, pressed before a film has loaded, does not move the next film', async () => {
  const page = await openScreen('Streams');
  await page.route('**/long.mp4', () => undefined); // never responds
  await page.getByText('Three Minutes').first().tap();
  await page.getByTestId('player-arriving').waitFor({ state: 'detached' });
  await page.getByTestId('player-forward').tap();
  await page.evaluate(() => {
    const content = { src: '/clips/stroll.mp4', type: 'video/mp4' };
    window.appNavigation?.get().openVideoModal({ id: 'next', content });
  });
  await page.getByTestId('player-pause').waitFor();
  const time = await page.locator('video').evaluate(({ currentTime }: HTMLVideoElement) => currentTime);
  // The jump belonged to the film before. If it were carried over, this film would start about as
  // far in as forward moves, and so past the limit.
  expect(time).toBeLessThan(9);
});

test('a film that may not start by itself shows its play button, and after a tap the next film starts by itself', async () => {
  // The script has to be in place before the app's own code runs, because it replaces methods that
  // the app calls on its video elements.
  const page = await openScreen('Streams', { prepare: (opening) => opening.addInitScript(forbidAutoplay) });
  await page.evaluate(async () => {
    const { entry } = await (await fetch('/feeds/streams.json')).json();
    const extensions = { play_next_feed_url: `${location.origin}/feeds/next/bramble-lane-3.json` };
    // The entry's own extensions are replaced as a whole, so the next film comes from the given
    // feed.
    window.appNavigation?.get().openVideoModal({ ...entry[0], extensions });
  });
  const film = page.locator('video');
  const goTo = (seconds: number) =>
    film.evaluate((video: HTMLVideoElement, time) => {
      video.currentTime = time;
    }, seconds);

  await page.getByTestId('player-play').tap();
  await page.getByTestId('player-pause').waitFor();
  await goTo(185);
  await page.getByText(/^Up next in/).waitFor();
  await goTo(199);
  const isNextPlaying = () =>
    film.evaluate(({ src, currentTime }: HTMLVideoElement) => src.endsWith('stroll.mp4') && currentTime > 0);
  await expect.poll(isNextPlaying).toBe(true);
});

test('the clock goes on after a seek, even if the browser does not report that the film plays again', async () => {
  const page = await openScreen('Streams');
  await page.getByText('Three Minutes').first().tap();
  await page.getByTestId('player-pause').waitFor();
  await page.getByTestId('player-arriving').waitFor({ state: 'detached' });
  await page.evaluate(() => {
    const hide = (event: Event) => event.stopImmediatePropagation();
    // Listeners that capture on the window come before those on the video, so stopping the event
    // there hides it from them. They are added after the film has started, so its first start is
    // reported as usual.
    for (const type of ['canplay', 'playing']) addEventListener(type, hide, { capture: true });
  });
  await page.getByTestId('player-forward').tap();
  await expect.poll(() => page.getByTestId('player-time').innerText()).toMatch(/^00:1[3-9]/);
});

/** Moves the app to the background, or back. */
const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate(
    (state) => {
      // Defines the state on the document itself, in front of the browser's own getter. It has to
      // be configurable, or the second call, which brings the app back, would throw. Setting it
      // fires nothing, so the event is sent by hand.
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isHidden ? 'hidden' : 'visible',
  );

/** The names of the events that the app has sent to analytics. */
const postedEvents = (page: Page) =>
  page.evaluate(() => window.posedDevice?.reports.map(({ name }) => name) ?? []);

/** Opens a film that breaks off. */
async function openBrokenFilm(status: number | Promise<number>, extensions = {}) {
  // Stored as an already watched film, with the id of the one tapped below, so that its
  // extensions, such as a resumeTime of 120, apply when it opens.
  const seen = { id: 'stream-long', extensions };
  const page = await openScreen('Streams', { stored: { 'continue-watching/continue-watching': [seen] } });
  // The route has to be set before the tap, or the film could load as a whole.
  await breakFilm(page, status);
  await page.getByText('Three Minutes').first().tap();
  const film = page.locator('video');
  await film.waitFor();
  return { page, film };
}

/** Lets the server send only the beginning of the film. All further requests get the status. */
async function breakFilm(page: Page, status: number | Promise<number>, ownHeaders = {}) {
  const content = await readFile('demo/content/clips/long.mp4');
  const end = 250_000;
  let isBroken = false;
  await page.route('**/long.mp4', async (route) => {
    // The status may be a promise. While it is pending, the request stays open, like a server that
    // does not respond.
    if (isBroken) return route.fulfill({ status: await status, headers: ownHeaders });
    isBroken = true;
    // The last byte in this header is included, so 250000 bytes are 'bytes 0-249999'. The full
    // length behind the slash tells the browser that more is to come.
    const range = `bytes 0-${end - 1}/${content.length}`;
    const headers = { ...ownHeaders, 'content-range': range, 'accept-ranges': 'bytes' };
    return route.fulfill({ status: 206, headers, contentType: 'video/mp4', body: content.subarray(0, end) });
  });
}

/**
 * Runs in the page. As in Safari on an iPhone, an element plays and loads nothing unless it was started or loaded
 * just after a tap.
 */
function forbidAutoplay(): void {
  // With 0 as the start, the first second of the page would count as just after a tap, and a film
  // could start by itself.
  let tappedAt = Number.NEGATIVE_INFINITY;
  const tap = () => {
    tappedAt = performance.now();
  };
  addEventListener('click', tap, { capture: true });
  const allowed = new WeakSet<HTMLMediaElement>();
  // The original methods are kept before they are replaced, since the new ones call them. All of
  // this has to stay inside the function, because the page receives just its text.
  const { load, play } = HTMLMediaElement.prototype;
  const isAllowed = (element: HTMLMediaElement) => {
    // After a tap at 5000 ms, a start at 5900 is allowed and one at 6000 is not. An element that
    // was allowed once stays so, even for a film it gets later.
    if (performance.now() - tappedAt < 1000) allowed.add(element);
    return allowed.has(element);
  };
  HTMLMediaElement.prototype.load = function () {
    // Called for its effect alone: loading just after a tap allows the element, too, so that it
    // may play later.
    isAllowed(this);
    load.call(this);
  };
  HTMLMediaElement.prototype.play = function () {
    if (isAllowed(this)) return play.call(this);
    this.preload = 'none';
    // Refuses as browsers do, with a rejected promise of this name, by which the app can tell a
    // forbidden start from a broken film.
    return Promise.reject(new DOMException('', 'NotAllowedError'));
  };
}
