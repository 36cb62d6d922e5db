// Opens the home screen of the production build, so that what is shipped is what was tested.
import { openPhone, withProductionBuild } from './production.mjs';

/** In bytes. The script that asks for the configuration takes along whatever it imports: one view is more than this. */
const LARGEST_FIRST_SCRIPT = 40_000;

await withProductionBuild(async ({ browser, address }) => {
  const { page } = await openPhone(browser);
  const errors = [];
  page.on('pageerror', (error) => errors.push(error));

  // on a slow network the configuration must travel beside the large scripts, not after them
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
