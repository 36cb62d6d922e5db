// Compares the app's speed with that of the same screens written by hand (bench/by-hand), both as production builds:
// npm run bench -- [times the CPU is slowed down, "1,4"] [runs, 5] [parts: start, rows, taps]
// Playwright attaches a debugger, which slows the start of both pages. It slows a page more if a large script throws or
// calls `fetch` on its first run: the browser then parses the script again to find the line numbers of the stack.
import { resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { newPhone, openPhone, withProductionBuild } from '../scripts/production.mjs';

const [slowDowns = '1,4', runs = 5, ...chosen] = process.argv.slice(2);
const LATE_FRAME = 25;
/** In milliseconds. After the first screen, the app loads scripts for later screens and stores pictures. */
const SETTLING = 6000;
/** Browsers store compiled scripts at the second visit, so the third visit is the first to use them. */
const WARM_VISIT = 3;

const parts = { start: measureStart, rows: measureRows, taps: measureTaps };
const byHand = {
  root: 'bench/by-hand',
  base: '/by-hand/',
  configFile: resolve('vite.config.mts'),
  build: { outDir: resolve('.cache/production/by-hand'), emptyOutDir: true },
};

await withProductionBuild(
  async ({ browser, address }) => {
    for (const slowDown of slowDowns.split(',').map(Number)) {
      const pages = { app: `${address}?platform=android`, byHand: `${address}by-hand/?` };
      const results = { app: [], byHand: [] };
      for (let run = 0; run < runs; run += 1) {
        for (const [name, url] of Object.entries(pages)) {
          const result = {};
          for (const [part, measure] of Object.entries(parts)) {
            if (chosen.length > 0 && !chosen.includes(part)) continue;
            Object.assign(result, await measure({ browser, url, slowDown, isApp: name === 'app' }));
          }
          results[name].push(result);
        }
      }
      console.log(`\nCPU slowed down ${slowDown} times, medians of ${runs}`);
      console.table(compare(results));
    }
  },
  { alsoBuild: [byHand] },
);

async function measureStart({ browser, url, slowDown }) {
  const cold = await openHome(browser, { url, slowDown });
  const scripts = await cold.page.evaluate(scriptsBefore, cold.firstRow);
  const bodies = await Promise.all(scripts.map(async (script) => (await fetch(script)).arrayBuffer()));
  await cold.context.close();

  const context = await newPhone();
  for (let visit = 1; visit < WARM_VISIT; visit += 1) {
    const { page } = await openHome(browser, { url, context });
    await page.waitForTimeout(SETTLING);
    await page.close();
  }
  const warm = await openHome(browser, { url, slowDown, context });
  await context.close();
  return {
    'cold start to the first row, ms': cold.firstRow,
    'warm start, ms': warm.firstRow,
    'home screen drawn, ms': cold.drawn,
    'scripts before the first row, gzip kB': sum(bodies.map((body) => gzipSync(body).length)) / 1000,
  };
}

async function measureRows({ browser, url, slowDown, isApp }) {
  const { page, devTools, context } = await openPhone(browser, { slowDown });
  if (isApp) await page.route('**/layouts/layout.json', opensOnLongScreen);
  await page.addInitScript(silenceConsole);
  await devTools.send('Performance.enable');
  await page.goto(`${url}&rows`);
  await page.getByText('Row 1', { exact: true }).waitFor();

  const before = await workOf(devTools);
  const gaps = await page.evaluate(scrollThrough, 'Row 25');
  const work = (await workOf(devTools)) - before;
  const elements = await page.evaluate(() => document.querySelectorAll('*').length);
  await context.close();
  return {
    '25 rows drawn, work of the page, ms': work,
    'elements after scrolling 25 rows': elements,
    'late frames of 100 while scrolling': (100 * gaps.filter((gap) => gap > LATE_FRAME).length) / gaps.length,
  };
}

async function measureTaps({ browser, url, slowDown }) {
  const { page, context } = await openHome(browser, { url, slowDown });
  await page.waitForTimeout(SETTLING);
  await page.evaluate(timeFromTap, 'A Letter for Nobody');
  await page.getByText('Bramble Lane', { exact: true }).first().tap();
  const details = await page.evaluate(() => window.timed);
  await page.close();

  const again = await openHome(browser, { url, slowDown, context });
  await again.page.waitForTimeout(SETTLING);
  await again.page.evaluate(timeFromTap);
  await again.page.getByText('The Sleepy Star', { exact: true }).first().tap();
  const film = await again.page.evaluate(() => window.timed);
  await context.close();
  return { 'tap to a details screen, ms': details, "tap to a film's first frame, ms": film };
}

/** Opens the home screen, and returns the times when its first row and its last visible row appeared. */
async function openHome(browser, { url, ...options }) {
  const phone = await openPhone(browser, options);
  await phone.page.addInitScript(silenceConsole);
  await phone.page.addInitScript(markTexts, { firstRow: 'New today', drawn: 'Picked for you' });
  await phone.page.goto(url);
  const marks = await phone.page.waitForFunction(() => window.marks?.drawn && window.marks, null, {
    timeout: 60_000,
  });
  return { ...phone, ...(await marks.jsonValue()) };
}

async function workOf(devTools) {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return 1000 * metrics.find(({ name }) => name === 'TaskDuration').value;
}

/** Replaces the published layout: the screen of twenty-five rows becomes the home screen. */
async function opensOnLongScreen(route) {
  const layout = await (await route.fetch()).json();
  const screens = layout.screens.map((screen) => ({ ...screen, home: screen.name === 'Twenty-five rows' }));
  await route.fulfill({ json: { ...layout, screens } });
}

// The functions below run in the page.

/** Playwright reads every console message, which takes time. On a viewer's device nobody reads them. */
function silenceConsole() {
  for (const level of ['log', 'debug', 'info', 'warn']) console[level] = () => undefined;
}

/** Records when each text first appears. Checks once a frame, because reading `innerText` forces a layout. */
function markTexts(texts) {
  window.marks = {};
  let isLooking = false;
  const observer = new MutationObserver(() => {
    if (isLooking) return;
    isLooking = true;
    requestAnimationFrame(look);
  });
  observer.observe(document, { childList: true, subtree: true, characterData: true, attributes: true });

  function look() {
    isLooking = false;
    for (const [name, text] of Object.entries(texts)) {
      // biome-ignore lint/performance/useDomNodeTextContent: `textContent` includes hidden rows
      if (!(name in window.marks) && document.body?.innerText.includes(text)) {
        window.marks[name] = performance.now();
      }
    }
    if (Object.keys(texts).every((name) => name in window.marks)) observer.disconnect();
  }
}

function scriptsBefore(time) {
  return performance
    .getEntriesByType('resource')
    .filter(({ name, responseEnd }) => /\.js($|\?)/.test(name) && responseEnd < time)
    .map(({ name }) => name);
}

/** Scrolls the page's longest list until the text appears, and returns the times between frames. */
async function scrollThrough(lastText) {
  const lists = [...document.querySelectorAll('div')].filter(
    (element) => getComputedStyle(element).overflowY === 'auto',
  );
  const list = lists.sort((left, right) => right.scrollHeight - left.scrollHeight)[0];
  const gaps = [];
  let previous = await new Promise(requestAnimationFrame);
  while (!document.body.textContent.includes(lastText) && gaps.length < 5000) {
    list.scrollTop += 40;
    const now = await new Promise(requestAnimationFrame);
    gaps.push(now - previous);
    previous = now;
  }
  return gaps;
}

/** Measures the time from a tap until the text appears or, without a text, until a film's first frame. */
function timeFromTap(text) {
  window.timed = new Promise((resolve) => {
    let tapped;
    addEventListener('touchend', () => (tapped ??= performance.now()), { capture: true });
    const done = () => resolve(performance.now() - tapped);
    const watched = new Set();
    new MutationObserver((_, observer) => {
      if (!text) {
        for (const video of document.querySelectorAll('video')) {
          if (!watched.has(video)) video.requestVideoFrameCallback(done);
          watched.add(video);
        }
      } else if (document.body.textContent.includes(text)) {
        observer.disconnect();
        requestAnimationFrame(done);
      }
    }).observe(document, { childList: true, subtree: true, characterData: true });
  });
}

function compare({ app, byHand: hand }) {
  const rows = Object.keys(app[0]).map((name) => {
    const [ours, theirs] = [app, hand].map((results) => median(results.map((result) => result[name])));
    return [name, { app: round(ours), 'by hand': round(theirs), 'app ÷ by hand': round(ours / theirs) }];
  });
  return Object.fromEntries(rows);
}

function sum(values) {
  return values.reduce((total, value) => total + value, 0);
}

function median(values) {
  return values.toSorted((left, right) => left - right)[Math.floor(values.length / 2)];
}

function round(value) {
  return Number(value.toPrecision(value < 100 ? 2 : 4));
}
