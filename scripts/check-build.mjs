// Checks that the production build shows its home screen: the browser tests use another build.
import { openPhone, withProductionBuild } from './production.mjs';

/** In bytes. The first script requests the configuration and must stay small. Any view would be too large. */
const LARGEST_FIRST_SCRIPT = 40_000;

await withProductionBuild(async ({ browser, address }) => {
  const { page } = await openPhone(browser);
  const errors = [];
  page.on('pageerror', (error) => errors.push(error));

  // Delays the large scripts until the layout is requested. On a slow network both must download at the same
  // time, so this check fails if the request for the layout waits for the large scripts.
  const firstScript = page.waitForResponse(/\/assets\/first-/);
  const layoutAsked = page.waitForRequest('**/layouts/layout.json');
  await page.route(/\/assets\/(react|libraries|app)-/, (route) => layoutAsked.then(() => route.continue()));
  await page.goto(`${address}?platform=android`, { waitUntil: 'commit' });
  await layoutAsked;
  const { length } = await (await firstScript).body();
  if (length > LARGEST_FIRST_SCRIPT) throw new Error(`The first script has grown to ${length} bytes`);

  for (const text of ['Muddy Boots', 'New today', 'The Sleepy Star'])
    await page.getByText(text).first().waitFor();
  if (errors.length > 0) throw new AggregateError(errors, 'The home screen reported errors');
});
console.log('The production build shows its home screen');
