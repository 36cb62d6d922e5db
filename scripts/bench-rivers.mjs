// How fast a long screen appears and scrolls: node scripts/bench-rivers.mjs [CPU slow-down, 4 unless given]
import { chromium } from 'playwright-core';
import { build, preview } from 'vite';

const slowDown = Number(process.argv[2] ?? 4);
const RUNS = 5;
/**
 * At 60 frames a second a frame takes about 16.7 ms and a skipped one doubles the gap, so 25 ms
 * lies halfway between.
 */
const LATE = 25; // milliseconds between two frames

await build({ logLevel: 'error' });
const server = await preview({ preview: { port: 0 }, logLevel: 'error' });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });

const results = [];
for (let run = 0; run < RUNS; run += 1) results.push(await measure());
const names = Object.keys(results[0]);
console.log(`Medians of ${RUNS} runs, CPU slowed down ${slowDown} times`);
console.table(Object.fromEntries(names.map((name) => [name, median(results.map((result) => result[name]))])));

await browser.close();
await server.close();

async function measure() {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  // The route, the script and the slow-down must be set before goto, or the page would start
  // without them.
  await page.route('**/layouts/layout.json', opensOnLongScreen);
  await page.addInitScript(silenceConsole);
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowDown });

  await page.goto(`${server.resolvedUrls.local[0]}?platform=android`);
  await page.getByText('Row 1', { exact: true }).waitFor();
  // In the page, performance.now() counts from the start of the navigation, so this is the time
  // since then.
  const firstRow = await page.evaluate(() => performance.now());
  await page.getByText('Row 5', { exact: true }).waitFor();
  // Lets remaining work of the start finish, so that it doesn't count as slow scrolling.
  await page.waitForTimeout(2000);

  // The function is sent to the page as text, so it can use its argument and the browser's
  // globals, but nothing else of this script.
  const sideways = await page.evaluate(scrollAndTime, { label: 'The Sleepy Star', side: 'Left', step: 20 });
  const first = await page.evaluate(scrollAndTime, { label: 'Row 1', side: 'Top', step: 20 });
  // Goes back over the 240 × 20 = 4800 pixels of the pass before, at most, so these rows have been
  // on the screen already.
  const back = await page.evaluate(scrollAndTime, { label: 'Row 1', side: 'Top', step: -20 });
  const elements = await page.evaluate(() => document.querySelectorAll('*').length);
  await context.close();
  return {
    'first row, ms after start': firstRow,
    ...named('sideways', sideways),
    ...named('down, rows being drawn', first),
    ...named('up again', back),
    'elements in the page': elements,
  };
}

/** The driver reads every record of the console, which no viewer's device does. */
function silenceConsole() {
  for (const level of ['log', 'debug', 'info', 'warn']) console[level] = () => undefined;
}

/** Makes the screen of twenty-five rows the home screen. */
async function opensOnLongScreen(route) {
  const layout = await (await route.fetch()).json();
  // Sets the flag on each screen, so that the layout's usual home screen gives it up.
  const screens = layout.screens.map((screen) => ({ ...screen, home: screen.name === 'Twenty-five rows' }));
  await route.fulfill({ json: { ...layout, screens } });
}

/** In the page: scrolls what holds the text by a step a frame, and gives the time between frames. */
async function scrollAndTime({ label, side, step }) {
  const extent = side === 'Top' ? 'Height' : 'Width';
  const texts = [...document.querySelectorAll('div')].filter((element) => element.textContent === label);
  // Outer elements come before the inner ones they hold, so the last match has no further match
  // inside it. The climb goes from there to the nearest element that has more content than room
  // and doesn't let it overflow visibly. The one pixel allows for rounding.
  let scroller = texts.at(-1);
  while (
    scroller[`scroll${extent}`] <= scroller[`client${extent}`] + 1 ||
    getComputedStyle(scroller)[`overflow${side === 'Top' ? 'Y' : 'X'}`] === 'visible'
  ) {
    scroller = scroller.parentElement;
  }
  const gaps = [];
  // requestAnimationFrame gets the promise's resolve function as its callback, so the promise
  // yields the frame's timestamp.
  let previous = await new Promise(requestAnimationFrame);
  for (let frame = 0; frame < 240; frame += 1) {
    scroller[`scroll${side}`] += step;
    const now = await new Promise(requestAnimationFrame);
    gaps.push(now - previous);
    previous = now;
  }
  return gaps;
}

function named(name, gaps) {
  return {
    [`${name}: median frame, ms`]: median(gaps),
    [`${name}: longest frame, ms`]: Math.max(...gaps),
    [`${name}: late frames of ${gaps.length}`]: gaps.filter((gap) => gap > LATE).length,
  };
}

function median(values) {
  const sorted = values.toSorted((left, right) => left - right);
  // For 240 gaps this takes index 120, the upper of the two in the middle, and rounds to tenths:
  // 16.68 becomes 16.7.
  return Math.round(sorted[Math.floor(sorted.length / 2)] * 10) / 10;
}
