/*
 * Checks that values stored through the app's test tools keep their types after a reload, that
 * keychain items are encrypted in the browser's database, and that the panel around the app
 * reports its events and controls its network and device. The first test writes and reads through
 * the tools, then uses readKeychain to look at the database behind them. The second works the
 * panel's controls and looks for their effect inside the framed app.
 */
import { expect, test } from 'vitest';
import { openApp } from './page';

test('stored values keep their types after a restart, and secrets are stored encrypted', async () => {
  const page = await openApp();
  // The title '12' would come back as the number 12 if strings were stored bare and parsed as JSON
  // on reading; the nested null and the fraction must survive as well.
  const value = { seconds: 12.5, title: '12', watched: [true, null] };
  await page.evaluate(async (progress) => {
    const { localStorage } = window.testTools;
    await localStorage.setItem('progress', progress, 'test');
    await localStorage.setKeychainItem('token', 'a very secret text', 'test');
  }, value);
  await page.reload();

  const stored = await page.evaluate(async () => {
    const { localStorage } = window.testTools;
    return [
      await localStorage.getItem('progress', 'test'),
      await localStorage.getKeychainItem('token', 'test'),
    ];
  });
  expect(stored).toEqual([value, 'a very secret text']);
  expect(await page.evaluate(readKeychain)).toEqual({ holdsPlainText: false, isKeyReadable: false });
});

test('the host panel lists the events of the app, and changes its network and device', async () => {
  const page = await openApp();
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/');
  await page.getByTestId('reports-event').getByText('lumenoReady').waitFor();

  await page.getByTestId('choose-network').selectOption('none');
  const app = page.frameLocator('[data-testid=device-screen]');
  await app.getByText('No internet connection').waitFor();

  await page.getByTestId('choose-platform').selectOption('android');
  await page.getByTestId('choose-device').selectOption('tablet');
  // innerWidth is read inside the frame, so it gives the width of the chosen device and not the
  // 1280 of the outer page.
  await expect
    .poll(() => app.locator('html').evaluate(() => `${innerWidth} ${location.search}`))
    .toBe('820 ?platform=android&language=en-US');
});

/**
 * Playwright sends this function to the page as source text, so it can use only browser globals
 * and what it declares itself. That is why the helper is nested.
 */
async function readKeychain() {
  const all = (store: string) =>
    new Promise<unknown[]>((resolve) => {
      const opening = indexedDB.open('keychain');
      opening.onsuccess = () => {
        const reading = opening.result.transaction(store).objectStore(store).getAll();
        reading.onsuccess = () => resolve(reading.result);
      };
    });
  const [item] = (await all('items')) as { content: ArrayBuffer }[];
  const [key] = (await all('keys')) as CryptoKey[];
  // With empty stores the decoded text would be '' and pass as encrypted, but isKeyReadable would
  // be undefined instead of false, and the test would still fail.
  return {
    holdsPlainText: new TextDecoder().decode(item?.content).includes('secret'),
    isKeyReadable: key?.extractable,
  };
}
