// Measures how fast the remote control moves the highlight in the production build:
// npm run bench:television -- [times the CPU is slowed down, 4] [rows, "10,25"]
import { withProductionBuild } from '../scripts/production.mjs';

/**
 * Arguments from the command line are strings, so both are turned into numbers where they are
 * used.
 */
const [slowDown = 4, counts = '10,25'] = process.argv.slice(2);
/**
 * The two walks to the right press 60 + 60 = 120 times on the same page, so 200 cells keep the
 * highlight away from the end of the row.
 */
const CELLS = 200;

/**
 * `pause` is in milliseconds: 250 gives at most 4 keys a second, 33 about 30. The order matters,
 * since the walks share one page: "up" climbs the 9 rows that "down" has descended. Nine steps
 * down also need at least 10 rows.
 */
const walks = {
  'right, 4 keys a second': { key: 'ArrowRight', times: 60, pause: 250 },
  'right, held': { key: 'ArrowRight', times: 60, pause: 33 },
  'down, 2 keys a second': { key: 'ArrowDown', times: 9, pause: 500 },
  'up, held': { key: 'ArrowUp', times: 9, pause: 33 },
};

await withProductionBuild(async ({ browser, address }) => {
  for (const rows of counts.split(',').map(Number)) {
    const page = await openRows(browser, address, rows);
    const results = {};
    for (const [name, walk] of Object.entries(walks)) results[name] = await page.evaluate(pressAndTime, walk);
    console.log(`\n${rows} rows of ${CELLS} cells, CPU slowed down ${slowDown} times`);
    console.table(results);
    await page.context().close();
  }
});

/**
 * The routes and the init script must be in place before `goto`, or the page would load the
 * published layout and feeds.
 */
async function openRows(browser, address, rows) {
  const page = await browser.newPage({ viewport: { width: 1920, height: 1080 } });
  await page.route('**/layouts/layout.json', async (route) => {
    const layout = await (await route.fetch()).json();
    const screens = layout.screens.map((screen) => (screen.home ? withRows(screen, rows) : screen));
    await route.fulfill({ json: { ...layout, screens } });
  });
  await page.route('**/jw/playlists/**', async (route) => {
    const feed = await (await route.fetch()).json();
    // Repeats the feed's entries until there are 200. With 12 entries, cell 13 copies entry 1, but
    // has the id `cell-13`, so ids stay unique within a row.
    const entry = Array.from({ length: CELLS }, (_, index) => ({
      ...feed.entry[index % feed.entry.length],
      id: `cell-${index}`,
    }));
    await route.fulfill({ json: { ...feed, entry } });
  });
  // Playwright reads every console message, which takes time; on a viewer's television nobody reads them
  await page.addInitScript(() => {
    for (const level of ['log', 'debug', 'info', 'warn']) console[level] = () => undefined;
  });
  await page.goto(`${address}?platform=android_tv`);
  await page.waitForSelector('[aria-selected=true]');
  await page.waitForTimeout(6000);
  const devTools = await page.context().newCDPSession(page);
  // Slows the CPU only now, so loading and settling run at full speed and only the walks are
  // slowed.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: Number(slowDown) });
  return page;
}

/**
 * Repeats the screen's first `horizontal_list_lm` component under new ids. The screen must have
 * one, because its styles are read without a check.
 */
function withRows(screen, rows) {
  const row = screen.ui_components.find(({ component_type }) => component_type === 'horizontal_list_lm');
  const styles = { ...row.styles, horizontal_list_cell_width: 400 };
  return {
    ...screen,
    ui_components: Array.from({ length: rows }, (_, index) => ({ ...row, styles, id: `row-${index}` })),
  };
}

/** Runs in the page: presses a key repeatedly, and counts the frames until the highlight has moved. */
async function pressAndTime({ key, times, pause }) {
  // Looks the element up anew at each call, since a move is recognised by another element being
  // selected. Playwright sends the whole function to the page as source, so it cannot use this
  // module's constants.
  const focused = () => document.querySelector('[aria-selected=true]');
  const frame = () => new Promise(requestAnimationFrame);
  const scripts = [];
  const frames = [];
  const gaps = [];
  let lost = 0;
  let isWalking = true;
  // Runs beside the key presses and records the time between frames until `isWalking` turns false.
  const watch = (async () => {
    for (let last = await frame(); isWalking; ) {
      const now = await frame();
      gaps.push(now - last);
      last = now;
    }
  })();

  for (let press = 0; press < times; press += 1) {
    await new Promise((done) => setTimeout(done, pause));
    const before = focused();
    const start = performance.now();
    document.body.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
    // Lets microtasks that the key handlers have already queued run, so their work counts as
    // script time.
    await Promise.resolve();
    scripts.push(performance.now() - start);
    let count = 0;
    // Waits at least one frame, and gives up after 20. A key that moves nothing is therefore
    // recorded as 20 frames and counted as lost.
    do {
      await frame();
      count += 1;
    } while (focused() === before && count < 20);
    frames.push(count);
    if (focused() === before) lost += 1;
  }
  isWalking = false;
  await watch;

  return {
    'script, ms': Number(scripts.sort((a, b) => a - b)[Math.floor(times / 2)].toFixed(1)),
    'frames until it shows, most': Math.max(...frames),
    'keys lost': lost,
    'late frames': gaps.filter((gap) => gap > 25).length,
    'of frames': gaps.length,
  };
}
