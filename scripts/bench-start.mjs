// Run by hand: the time from opening the page to the first row of the home screen, in a production build. The first
// start finds an empty browser, the second one what the first left there.
// node scripts/bench-start.mjs [times the CPU is slowed down, 4]
import { chromium } from 'playwright-core';
import { build, preview } from 'vite';

const slowDown = Number(process.argv[2] ?? 4);
const RUNS = 5;
const FIRST_ROW = 'New today';
/** What a start leaves for later is done by then. */
const SETTLED = 5000;

await build({ logLevel: 'error' });
const server = await preview({ preview: { port: 0 }, logLevel: 'error' });
const address = server.resolvedUrls.local[0];
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });

const starts = { cold: [], warm: [] };
for (let run = 0; run < RUNS; run++) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  // Both starts share a context: the cold one comes first and fills the cache and storage that the
  // warm one finds. The new context of the next run is empty again.
  for (const runs of Object.values(starts)) runs.push(await start(context));
  await context.close();
}

for (const [name, runs] of Object.entries(starts)) {
  console.log(`A ${name} start, medians of ${RUNS}, CPU slowed down ${slowDown} times, in milliseconds:`);
  // Each step gets a median of its own, so the printed steps need not add up to the printed first
  // row.
  for (const step of Object.keys(runs[0]))
    console.log(step.padEnd(28), Math.round(median(runs.map((run) => run[step]))));
}

await browser.close();
await server.close();

async function start(context) {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  await page.addInitScript((text) => {
    // Installed before the page's own scripts run, when there may be no body yet, so it observes
    // the document. The mark is set in the next animation frame, close to when the row is drawn,
    // and disconnecting keeps it to one.
    new MutationObserver((_, observer) => {
      if (!document.body?.textContent.includes(text)) return;
      requestAnimationFrame(() => performance.mark('first row'));
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true });
  }, FIRST_ROW);
  await page.goto(`${address}?platform=android`);
  await page.waitForFunction(() => performance.getEntriesByName('first row').length, null, {
    timeout: 60_000,
  });
  const figures = await page.evaluate(measure);
  // The figures are already taken; the wait lets a cold start store what the warm one will find.
  await page.waitForTimeout(SETTLED);
  await page.close();
  return figures;
}

/** Runs in the page. */
function measure() {
  const resources = performance.getEntriesByType('resource');
  // The 0 keeps an empty list from giving -Infinity.
  const end = (entries) => Math.max(0, ...entries.map((entry) => entry.responseEnd));
  const scripts = end(resources.filter(({ initiatorType }) => initiatorType === 'script'));
  const firstRow = performance.getEntriesByName('first row')[0].startTime;
  const requests = resources.filter(
    ({ initiatorType, startTime }) =>
      ['fetch', 'xmlhttprequest'].includes(initiatorType) && startTime < firstRow,
  );
  const configuration = requests.filter(({ name }) => name.includes('/vetto/'));
  const feeds = requests.filter(({ name }) => !name.includes('/vetto/'));
  // Without requests before the row, the time of the row itself is used.
  const firstRequest = Math.min(firstRow, ...requests.map(({ startTime }) => startTime));
  // The first four figures divide the time to the first row without gaps. With scripts loaded at
  // 300, a first request at 450, the configuration at 700 and the row at 1200, they are 300, 150,
  // 250 and 500, which add up to 1200.
  return {
    'scripts downloaded': scripts,
    'scripts run': firstRequest - scripts,
    'configuration loaded': end(configuration) - firstRequest,
    'feeds loaded and row drawn': firstRow - end(configuration),
    'requests before the row': requests.length,
    'feed requests': feeds.length,
    'first row': firstRow,
  };
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}
