/*
 * Checks screens of layouts with version "v1" on a phone and on a television: feeds whose entries
 * are feeds, the top menu, web pages opened by entries, and a home screen without components. The
 * tests open a screen, replace single answers of the server by routes, and move on by taps or, on
 * the television, by keys. A route has to be in place before the app asks for the address, so it
 * is set before the step that opens the screen concerned.
 */
import { expect, test } from 'vitest';
import type { LayoutDocument } from '../../src/core/types/configuration';
import { type Device, openApp, openDrawer, openScreen, pushScreen } from './page';

const phone: Device = { layoutVersion: 'v1' };
const television: Device = { layoutVersion: 'v1', platform: 'android_tv', kind: 'television' };

test('the title of a feed of feeds is shown only above its own screen, and a row with a target plays films', async () => {
  const page = await openScreen('Explore', phone);
  // Screens that are covered can remain in the document, so only visible titles count. The whole
  // list is compared, which also fails if two titles are visible at once. allTextContents does not
  // wait, hence the polling.
  const titles = () => page.getByTestId('nav_bar_title').locator('visible=true').allTextContents();
  // Takes the last visible match, since a name may occur more than once on a screen.
  const open = (name: string) => page.getByText(name).locator('visible=true').last().tap();
  const goBack = () => page.getByTestId('nav_bar_left_icon').locator('visible=true').tap();

  await open('Bedtime');
  await expect.poll(titles).toEqual(['World of Bedtime']);
  await open('Moon Boat');
  await expect.poll(titles).toEqual(['Moon Boat']);
  await open('The Sleepy Star');
  await page.locator('video').waitFor();
  // The film is closed through the navigator, so the steps back below begin at the screen that
  // started it.
  await page.evaluate(() => window.appNavigation?.get().closeVideoModal());

  await goBack();
  // On the way back each screen has to show its own title again, in reverse order.
  await expect.poll(titles).toEqual(['World of Bedtime']);
  await goBack();
  await expect.poll(titles).toEqual(['Explore']);
});

test("a television's menu names the picked screen's feed, and that screen is shown even if the feed is empty", async () => {
  const page = await openScreen('Explore', television);
  // The feed has a title but no entries, so the menu can still name it although there is nothing
  // to list.
  await page.route('**/feeds/world/Friends.json', (route) =>
    route.fulfill({ json: { title: 'World of Friends', entry: [] } }),
  );
  const header = page.getByTestId('top_menu_bar');
  await pushScreen(page, 'Worlds');
  await header.getByText('World of Bedtime').waitFor();
  // The menu begins at Bedtime; one step down and Enter pick Friends, whose feed was emptied
  // above.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await header.getByText('World of Friends').waitFor();

  // The rows must be drawn before the keys are pressed, or the keys would not lead to the film.
  await page.getByText('Bramble Lane').waitFor();
  await page.getByText('The Sleepy Star').waitFor();
  for (const key of ['ArrowRight', 'ArrowDown', 'Enter']) await page.keyboard.press(key);
  await page.locator('video').waitFor();
  // This is the id of "The Sleepy Star", which proves that the keys reached that film and not a
  // neighbour.
  expect(await page.evaluate(() => window.appNavigation?.get().screenData?.id)).toBe('moon-boat-1');
  await page.keyboard.press('Escape');
  // Closing the film must bring back the picked screen, not the first one of the menu.
  await header.getByText('World of Friends').waitFor();
});

test.each([phone, television])(
  'a screen shows that its feed of feeds has failed, until the network returns: %j',
  async (device) => {
    const page = await openScreen('Explore', device);
    await page.route('**/feeds/world/**', (route) => route.abort());
    const world = page.getByText('Bedtime').locator('visible=true');
    await world.waitFor();
    // Compares by identity, which works because test.each passes on the same object. The
    // television has the entry selected already and needs only Enter.
    if (device === television) await page.keyboard.press('Enter');
    else await world.tap();
    await page.getByText('There has been an error loading this screen.').waitFor();

    // The feeds must be reachable before the network is reported as back, since that report is
    // what makes the app load again.
    await page.unroute('**/feeds/world/**');
    await page.evaluate(() => {
      // The device was online all the time, so it has to go offline first for "wifi" to be a
      // change.
      window.posedDevice?.setNetwork('none');
      window.posedDevice?.setNetwork('wifi');
    });
    await page.getByText('Moon Boat').locator('visible=true').waitFor();
  },
);

test("a web page that an entry opens has its screen's address, not that of a link in the entry's feed", async () => {
  const page = await openScreen('Explore', phone);
  const addressOf = (name: string) => new URL(`/pages/${name}.html`, page.url()).href;
  // The feed offers the page "tips" while the screen's own setting names "play-corner", so the
  // page that appears shows which address was used.
  const link = { id: 'tips', type: { value: 'link' }, link: { href: addressOf('tips') } };
  await page.route('**/feeds/world/Bedtime.json', (route) => route.fulfill({ json: { entry: [link] } }));
  const webPage = { type: 'webview_screen_lm', general: { custom_url: addressOf('play-corner') } };
  await page.evaluate((Tab) => window.testTools.installTestPlugins({ Tab }), webPage);

  await page.getByText('Bedtime').locator('visible=true').tap();
  // This text is on the page "play-corner". Had the link of the feed been followed, the frame
  // would show the other page.
  await page.frameLocator('iframe').getByText('Watch a programme').waitFor();
});

test('a home screen that is published without a list of components is empty, and its menu works', async () => {
  const page = await openApp({
    ...phone,
    // The layout is requested while the app starts, so it has to be changed before the page opens.
    prepare: (opening) =>
      opening.route('**/layouts/layout.json', async (route) => {
        const layout: LayoutDocument = await (await route.fetch()).json();
        // JSON leaves out members that are undefined, so the home screen arrives without the
        // field, not with an empty list.
        const screens = layout.screens?.map((screen) =>
          screen.home ? { ...screen, ui_components: undefined } : screen,
        );
        await route.fulfill({ json: { ...layout, screens } });
      }),
  });
  await openDrawer(page);
  await page.getByTestId('side_menu').getByText('Shows', { exact: true }).tap();
  await page.getByText('Moon Boat').waitFor();
});
