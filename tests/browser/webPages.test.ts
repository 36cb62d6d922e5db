/*
 * Checks the screens that show web pages in a frame: their bar, messages between page and app, the
 * history behind Back, downloads, focus by remote control, and what pages of other servers may do.
 * Most tests open the screen "Web page" by openWebPage or openScreen, act inside the frame through
 * inPage, and read the result from the frame, the app's bar, the navigator's current route or the
 * events of the posed device. Some hold requests back in an array and answer them later, which
 * fixes the order of events. Settings changed by installTestPlugins replace a screen's whole
 * "general" object, so a test must repeat each setting that it needs.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { screenId } from '../../src/config/ids';
import { publishedApp } from '../../src/config/settings';
import { openApp, openScreen, pageElsewhere, pushScreen } from './page';

/**
 * Has no address of its own, so the page must get its address from the entry that is tapped.
 */
const LANDSCAPE = { general: { screen_orientation: 'landscapeLeft' } };

test('a web page has a bar with back and forward buttons, exchanges messages with the app, and can close itself', async () => {
  const page = await openWebPage();
  const title = page.getByTestId('page-title-text');
  await expect.poll(() => title.textContent()).toBe('Play corner');

  // The page asks the app for its platform and version, and the text below appears only after the
  // answer has come back.
  await inPage(page, 'What am I shown on?').click();
  await inPage(page, `ios, version ${publishedApp.version}`).waitFor();

  await inPage(page, 'Tips for grown-ups').click();
  await expect.poll(() => title.textContent()).toBe('Tips for grown-ups');
  await page.getByTestId('back-button').tap();
  await expect.poll(() => title.textContent()).toBe('Play corner');
  await page.getByTestId('forward-button').tap();
  await expect.poll(() => title.textContent()).toBe('Tips for grown-ups');
  // While the frame has an earlier page, Escape goes back within the frame and leaves the screen
  // open.
  await page.keyboard.press('Escape');
  await expect.poll(() => title.textContent()).toBe('Play corner');

  await inPage(page, 'Write to us').click();
  // The posed device records the address that the app wants to open, so the test can read it back.
  await expect.poll(() => addressesOpened(page)).toEqual(['mailto:hello@pebblo.example']);

  // The second click arrives while the screen is closing. It must not close the screen below as
  // well, so the entry on that screen has to be visible afterwards.
  await inPage(page, 'Back to the app').dblclick();
  await page.getByText('A page that talks').waitFor();
});

test('a web page can be reloaded before it has arrived', async () => {
  const page = await openScreen('Explore');
  // Requests collected here stay unanswered until the test continues them, which keeps the page
  // loading.
  const waiting: Route[] = [];
  await page.route('**/pages/**', (route) => void waiting.push(route));
  await page.getByText('A page that talks').tap();
  await expect.poll(() => waiting.length).toBe(1);
  await page.getByTestId('menu-button').tap();
  await page.getByText('Reload').tap();
  await expect.poll(() => waiting.length).toBe(2);
  // Only the second request is answered, so the page that appears must come from the reload.
  await waiting[1]?.continue();
  await inPage(page, 'Back to the app').waitFor();
});

test.each([
  { name: 'with the attribute "download"', attribute: 'download' },
  { name: 'that its server sends as an attachment', disposition: 'attachment' },
  { name: 'that browsers do not show', type: 'application/zip' },
])('a web page stays as it is after a link to a file $name', async (file) => {
  // Each case changes one trait, and the defaults describe an ordinary page shown in place. The
  // first case is thus a download only because of its attribute.
  const { attribute = '', disposition = 'inline', type = 'text/html' } = file;
  const page = await openWebPage();
  const headers = { 'content-type': type, 'content-disposition': disposition };
  await page.route('**/songs', (route) => route.fulfill({ headers, body: 'la la la' }));
  // Adds an input and the link in front of an existing link. The link is relative to the server,
  // so it stays on the server of the app.
  await inPage(page, 'Tips for grown-ups').evaluate((tips, name) => {
    tips.insertAdjacentHTML('beforebegin', `<input><a href="/songs" ${name}>Songs to keep</a>`);
  }, attribute);
  const field = page.frameLocator('iframe').locator('input');
  // The typed text is a probe: if the page were loaded again, the field would be empty.
  await field.fill('Ann');

  // The second round shows that the link still works after a download.
  for (let count = 0; count < 2; count++) {
    // Listening must begin before the click, or a quick download would be missed. The promise is
    // therefore awaited only later.
    const download = page.waitForEvent('download');
    await inPage(page, 'Songs to keep').click();
    expect((await download).url()).toContain('/songs');
    await expect.poll(() => page.getByTestId('page-title-text').textContent()).toBe('Play corner');
    expect(await field.inputValue()).toBe('Ann');
  }
  // An ordinary link and a single step back must still work, so the downloads may not have left
  // extra steps in the history.
  await inPage(page, 'Tips for grown-ups').click();
  await inPage(page, 'Watch together').waitFor();
  await page.keyboard.press('Escape');
  await inPage(page, 'Play corner').waitFor();
});

test('a file whose server was out of reach is downloaded once', async () => {
  const page = await openWebPage();
  let failures = 3; // the app asks twice, then the frame
  await page.route('**/songs', (route) => {
    // The counter goes 2, 1, 0 for the three requests that fail and reaches -1 at the fourth,
    // which is answered.
    failures -= 1;
    return failures < 0 ? route.fulfill({ contentType: 'application/zip', body: 'la la' }) : route.abort();
  });
  await inPage(page, 'Tips for grown-ups').evaluate((link: HTMLAnchorElement) => {
    link.href = '/songs';
  });
  let downloads = 0;
  page.on('download', () => {
    downloads += 1;
  });
  await inPage(page, 'Tips for grown-ups').click();
  // The failed attempts take time, so the polling gets a longer limit than usual.
  await expect.poll(() => downloads, { timeout: 10_000 }).toBe(1);
  // Polling stops at the first download, so a further second is needed to notice another one.
  await page.waitForTimeout(1000);
  expect(downloads).toBe(1);
});

// Every lead opens the same next page without a click; they differ in whether a script or a
// header-like tag does it, and in whether the page has finished loading by then.
test.each([
  { when: 'while it loads', lead: '<script>location.href = "colouring.html"</script>' },
  {
    when: 'a moment later',
    lead: '<script>setTimeout(() => location.assign("colouring.html"), 500)</script>',
  },
  { when: 'by a refresh', lead: '<meta http-equiv="refresh" content="0;url=colouring.html">' },
])('Back skips a web page that has opened the next page by itself $when', async ({ lead }) => {
  const page = await openWebPage();
  await serve(page, '**/tips.html', lead);
  await inPage(page, 'Tips for grown-ups').click();
  await expect.poll(() => page.getByTestId('page-title-text').textContent()).toBe('Colouring page');
  // Stopping at the skipped page would only lead forward again, so one step back must reach the
  // page before it.
  await page.keyboard.press('Escape');
  await inPage(page, 'Play corner').waitFor();
  // "Play corner" is the first page of the frame, so a further step back closes the screen.
  await page.keyboard.press('Escape');
  await page.getByText('A page that talks').waitFor();
});

test("Back skips another server's login that has led on by itself", async () => {
  const page = await openWebPage();
  const login = pageElsewhere(page);
  // leadTo looks for the text "Play corner" in the frame, so it works a second time only because
  // the other server's page contains that text too.
  await leadTo(page, login);
  await expect.poll(() => page.frames().map((frame) => frame.url())).toContain(login.href);
  await leadTo(page, new URL('/pages/colouring.html', page.url()));
  await expect.poll(() => page.getByTestId('page-title-text').textContent()).toBe('Colouring page');
  // Neither of the two earlier pages was left by a click, so a single step back passes over both
  // and closes the screen.
  await page.keyboard.press('Escape');
  await page.getByText('A page that talks').waitFor();
});

test("Back leads to another server's page that a link has opened", async () => {
  const page = await openWebPage();
  const quiz = pageElsewhere(page);
  const link = inPage(page, 'Tips for grown-ups');
  // The link now points to the other server. Unlike the login above, that page is opened by a
  // click, which makes it a place to return to, although it moves on by itself afterwards.
  await link.evaluate((tips, address) => tips.setAttribute('href', address), quiz.href);
  await link.click();
  // The contents of the frame are not enough to tell the pages apart, so the addresses of the
  // frames are compared.
  const addresses = () => page.frames().map((frame) => frame.url());
  await expect.poll(addresses).toContain(quiz.href);
  await leadTo(page, new URL('/pages/colouring.html', page.url()));
  await expect.poll(() => page.getByTestId('page-title-text').textContent()).toBe('Colouring page');
  await page.keyboard.press('Escape');
  await expect.poll(addresses).toContain(quiz.href);
});

test('Back leads to a web page in which only a frame was used', async () => {
  const page = await openWebPage();
  // The button sits in an inner frame and only sends a message to its parent, which then opens the
  // next page. The outer page itself receives no click.
  const vote = `<h1>Who sings best?</h1>
    <iframe srcdoc="<button onclick=parent.postMessage(0)>Pip</button>"></iframe>
    <script>onmessage = () => location.assign('colouring.html')</script>`;
  await serve(page, '**/tips.html', vote);
  await inPage(page, 'Tips for grown-ups').click();
  // The first frame belongs to the app, the second to the page inside it.
  await page.frameLocator('iframe').frameLocator('iframe').getByText('Pip').click();
  await expect.poll(() => page.getByTestId('page-title-text').textContent()).toBe('Colouring page');
  await page.keyboard.press('Escape');
  // A click in the inner frame counts as use of the page, so Back has to stop here and not skip
  // it.
  await inPage(page, 'Who sings best?').waitFor();
});

test.each([
  { platform: 'ios', kind: 'phone' },
  { platform: 'lg_tv', kind: 'television' },
] as const)('Back leads to the place that was left in a long web page on $platform', async (device) => {
  // like many pages, this one removes a placeholder before a script fills it
  const list = `<a href="/">Home</a><ol><li style="height: 5000px"></ol><script>
    const list = document.querySelector('ol');
    setTimeout(() => list.replaceChildren(), 300);
    setTimeout(() => { list.innerHTML = '<li><a href="tips.html">Song</a>'.repeat(99); }, 600);
  </script>`;
  const page = await openScreen('Web page', {
    ...device,
    // The page must be replaced before the app starts, since openScreen leads straight to it.
    prepare: (app) => serve(app, '**/play-corner.html', list),
  });
  const songs = page.frameLocator('iframe').getByText('Song');
  // The function runs in the window of the frame that holds the song, so this is the scroll
  // position of the web page and not of the app.
  const top = () => songs.first().evaluate(() => scrollY);
  // the first song on the screen is cut off
  await songs.nth(50).evaluate((song) => scrollTo(0, scrollY + song.getBoundingClientRect().top + 5));
  // After 300 ms the list is empty and the page too short for this position; the songs return at
  // 600 ms. A position that is restored only once, early on, would therefore be lost.
  const left = await top();
  // This song has to be on the screen already, because a click first scrolls to a hidden element
  // and would change the place that is left.
  await songs.nth(70).click();
  await inPage(page, 'Watch together').waitFor();
  await page.keyboard.press('Escape');
  await expect.poll(top).toBe(left);
  // Only televisions show a focus that has to be checked as well.
  if (device.kind === 'phone') return;
  const highlight = page.frameLocator('iframe').locator(':focus');
  // The first song was scrolled to 5 pixels above the edge. The focus must go to a link that
  // starts within the screen, so its top is above 0.
  await expect.poll(() => highlight.evaluate((link) => link.getBoundingClientRect().top)).toBeGreaterThan(0);
});

test("Back leads from a form's answer to the form while the answer's pictures load", async () => {
  const page = await openWebPage();
  // The handler never answers, so the picture keeps loading and the answer page does not finish
  // while the test runs.
  await page.route('**/sticker', () => undefined);
  await serve(page, '**/answer', '<p>Thank you<img src="/sticker">');
  // Replaces the link by a form that posts, so the next page is the result of a form and not of a
  // link.
  await inPage(page, 'Tips for grown-ups').evaluate((tips) => {
    tips.outerHTML = '<form method="post" action="/answer"><button>Send</button></form>';
  });
  await inPage(page, 'Send').click();
  await inPage(page, 'Thank you').waitFor();
  // Going back must not wait until the page has loaded completely.
  await page.keyboard.press('Escape');
  await inPage(page, 'Play corner').waitFor();
});

test("an endpoint's headers are sent for a web page, for the page of a link, and after Back", async () => {
  const addEndpoint = async (route: Route) => {
    const response = await route.fetch();
    const { endpoints } = await response.json();
    const context_obj = [{ key: 'version_name', type: 'bearerHeader' }];
    // The key is the address of the folder, so the rule applies to the pages below it. The version
    // is to be sent as a bearer token.
    endpoints[new URL('/pages/', route.request().url()).href] = {
      method: 'get',
      context_keys: [],
      context_obj,
    };
    // Status and headers of the real response are kept, while the body is replaced by the extended
    // endpoints.
    await route.fulfill({ response, json: { endpoints } });
  };
  const page = await openScreen('Explore', {
    prepare: (app) => app.route('**/endpoints.json', addEndpoint),
  });
  const custom_url = new URL('/pages/play-corner.html', page.url()).href;
  const general = { custom_url, use_pipes_endpoint: true, hide_webview_nav_bar: false };
  await page.evaluate(
    (own) => window.testTools.installTestPlugins({ 'Web page': { general: own } }),
    general,
  );
  const tokens: (string | undefined)[] = [];
  page.on('request', (request) => {
    // Only requests for pages are noted, and a missing header is kept as undefined so that it
    // fails the comparison.
    if (request.url().includes('/pages/')) tokens.push(request.headers().authorization);
  });

  await page.getByText('A page that talks').tap();
  await inPage(page, 'Tips for grown-ups').click();
  await inPage(page, 'Watch together').waitFor();
  await page.keyboard.press('Escape');
  await inPage(page, 'Play corner').waitFor();
  // Three requests are expected: the first page, the page of the link, and the first page again
  // after Back. The comparison checks their number too.
  expect(tokens).toEqual(Array(3).fill(`Bearer ${publishedApp.version}`));
});

test('a web page that loads behind another screen is requested once, and reports its title', async () => {
  const body = '<title>Stickers</title><p>Pick a sticker<img src="/sticker">';
  const requests: Route[] = [];
  const page = await openScreen('Explore', {
    // Holds back both the page and its picture, so the test decides when each of them arrives.
    prepare: (app) => app.route(/play-corner\.html|\/sticker/, (route) => void requests.push(route)),
  });
  await page.getByText('A page that talks').tap();
  await page.getByText('A page that talks').waitFor({ state: 'hidden' }); // no other screen opens before

  // The first round covers the screen while the page itself is loading, the second while its
  // picture is. Round 1 answers requests[0], round 2 requests[1].
  for (const count of [1, 2]) {
    await expect.poll(() => requests.length).toBe(count);
    await pushScreen(page, 'Account');
    // The page must really be covered before its answer is sent, or the test would not check
    // loading in the background.
    await page.getByTestId('close-button').waitFor({ state: 'hidden' });
    await requests[count - 1]?.fulfill({ contentType: 'text/html', body });
    await page.waitForTimeout(500);
    await page.keyboard.press('Escape');
    await inPage(page, 'Pick a sticker').waitFor();
  }
  await expect.poll(() => page.getByTestId('page-title-text').textContent()).toBe('Stickers');
  // A page that was loaded again when its screen was covered or uncovered would appear here twice.
  const paths = requests.map((route) => new URL(route.request().url()).pathname);
  expect(paths).toEqual(['/pages/play-corner.html', '/sticker']);
});

test('a second click in a web page that is closing does not open another screen', async () => {
  const page = await openWebPage();
  const watch = inPage(page, 'Watch a programme');
  // Both clicks come from a script in the page, so the second follows after 250 ms whatever the
  // test is doing.
  await watch.evaluate((button: HTMLElement) => {
    button.click();
    setTimeout(() => button.click(), 250);
  });
  // Outlasts the second click and leaves time for a second screen to appear.
  await page.waitForTimeout(800);
  const route = await page.evaluate(() => window.appNavigation?.get().currentRoute);
  // Splitting at an id that occurs once gives two parts; if the screen had been opened twice,
  // there would be three.
  expect(route?.split(screenId('Show'))).toHaveLength(2);
  await page.getByText('Pip the mouse sails out every night.').waitFor();
});

test('a page of another server, reached from a web page of the app, cannot control the app', async () => {
  const page = await openWebPage();
  const elsewhere = pageElsewhere(page);
  await leadTo(page, elsewhere);
  await expect.poll(() => page.getByTestId('page-address-text').textContent()).toBe(elsewhere.href);

  // The frame is picked by its exact address, so the script below runs in the foreign page and not
  // in the app.
  const frame = page.frames().find((each) => each.url() === elsewhere.href);
  // Sends the message with which a page asks to be closed, and reports whether the page has been
  // given the app's bridge.
  const hasBridge = await frame?.evaluate(() => {
    parent.postMessage(JSON.stringify({ type: 'CLOSE_WEBVIEW' }), '*');
    return 'appBridge' in window;
  });
  // If the frame were not found the value would be undefined, which also fails this check.
  expect(hasBridge).toBe(false);
  // An unwanted reaction needs time to show, as the message is delivered later.
  await page.waitForTimeout(300);
  expect(await page.evaluate(() => window.appNavigation?.get().currentRoute)).toContain(screenId('Web page'));
});

test('a web page that has moved to another server has a close button only while the nav bar is hidden', async () => {
  const page = await openScreen('Explore');
  const custom_url = new URL('/pages/play-corner.html', page.url()).href;
  // Can be called again while the page is open, which changes the running screen. The address is
  // repeated because it belongs to the same "general" object as the switch.
  const hideAppBar = (hide_app_nav_bar: boolean) =>
    page.evaluate((general) => window.testTools.installTestPlugins({ 'Web page': { general } }), {
      custom_url,
      hide_app_nav_bar,
    });
  const cross = page.getByTestId('webview_close_button');

  await hideAppBar(true);
  await page.getByText('A page that talks').tap();
  await inPage(page, 'Play corner').waitFor();
  // The app bar is hidden, but the page is still on the app's own server, so there must be no
  // button yet.
  expect(await cross.count()).toBe(0);
  await leadTo(page, pageElsewhere(page));
  await cross.waitFor();
  // With the bar visible again there is another way out, so the extra button has to go.
  await hideAppBar(false);
  await cross.waitFor({ state: 'detached' });
  await page.getByTestId('nav_bar_left_icon').last().tap();
  await page.getByText('A page that talks').waitFor();
});

test('a web page sets the orientation of the device only while it is shown', async () => {
  const page = await openScreen('Explore');
  await page.evaluate((change) => window.testTools.installTestPlugins({ 'Web page': change }), LANDSCAPE);
  await page.getByText('A page that talks').tap();
  // The device records each request for an orientation, and the last one is in force.
  await expect.poll(() => orientations(page).then((asked) => asked.at(-1))).toBe('landscapeLeft');
  await page.keyboard.press('Escape');
  // Closing the page must lead to a new request, or the screen below would stay in landscape.
  await expect.poll(() => orientations(page).then((asked) => asked.at(-1))).toBe('portrait');
});

test('a screen behind a web page opens only when the page allows it, not when the page is closed', async () => {
  const page = await openScreen('Explore');
  const guarded = page.getByText('A page lets visitors through');
  const promise = inPage(page, 'We promise');

  // Both ways of closing have to leave the guarded screen shut and the list usable, since the next
  // round taps the same entry.
  for (const refuse of [
    () => page.keyboard.press('Escape'),
    () => page.getByTestId('webview_close_button').tap(),
  ]) {
    await guarded.tap();
    await promise.waitFor();
    await refuse();
    await promise.waitFor({ state: 'detached' });
    expect(await page.evaluate(() => window.appNavigation?.get().currentRoute)).toContain(
      screenId('Explore'),
    );
    // isVisible does not wait, so the list must already be there when the page has gone.
    expect(await guarded.isVisible()).toBe(true);
  }
  await guarded.tap();
  await promise.click();
  await expect
    .poll(() => page.evaluate(() => window.appNavigation?.get().currentRoute))
    .toContain(screenId('House rules first'));
});

test('a film starts after the web page before it, and an entry that the page opens is shown above the docked film', async () => {
  const page = await openScreen('Explore');
  const custom_url = new URL('/pages/play-corner.html', page.url()).href;
  // The web page becomes a hook of the player through its screen id, so it is shown before any
  // film starts.
  const hook = { identifier: 'webview_screen_lm', screen_id: screenId('House rules'), weight: 1 };
  await page.evaluate((changes) => window.testTools.installTestPlugins(changes), {
    Player: { hooks: { preload_plugins: [hook] } },
    'House rules': { general: { custom_url } },
  });
  // a film without an id must wait, too
  const film = { type: { value: 'video' }, content: { src: '/clips/stroll.mp4', type: 'video/mp4' } };
  await page.evaluate((entry) => window.appNavigation?.get().push(entry), film);

  const watch = inPage(page, 'Watch a programme');
  await watch.waitFor();
  // The film may not load behind the page, so there must be no video element at all.
  expect(await page.locator('video').count()).toBe(0);
  // The click both ends the wait of the film and opens an entry. The small player's button below
  // shows that the film has started and was docked for that entry.
  await watch.click();
  await page.getByText('Pip the mouse sails out every night.').waitFor();
  await page.getByTestId('player-close_mini').waitFor();
});

test('a device that cannot show web pages closes their screens at once', async () => {
  const page = await openApp({ platform: 'tvos', kind: 'television' });
  await page.getByText('Bramble Lane').first().waitFor();
  await page.evaluate(() => window.testTools.installTestPlugins());
  // The navigator is published by a plugin's hook when it runs, which is some time after the
  // plugins were installed.
  await page.waitForFunction(() => window.appNavigation);
  const route = () => page.evaluate(() => window.appNavigation?.get().currentRoute);
  const home = await route();
  // Covers a page that is opened directly and one that guards another screen. Without a page
  // nobody can agree to the rules, so the guarded screen must not open either.
  for (const name of ['Web page', 'House rules first']) {
    await pushScreen(page, name);
    // The pause gives the screen time to close again before the route is compared.
    await page.waitForTimeout(1000);
    expect(await route()).toBe(home);
  }
});

test('the remote control moves the focus through a web page, to its bar, and back into the page', async () => {
  const page = await openScreen('Web page', { platform: 'lg_tv', kind: 'television' });
  // Presses the keys and then waits for the expected element. The selector ":focus" is looked up
  // inside the web page, other selectors in the app around it. An empty text matches any element.
  const pressTo = async (keys: readonly string[], selector: string, text = '') => {
    for (const key of keys) await page.keyboard.press(key);
    const root = selector === ':focus' ? page.frameLocator('iframe[title="Web page"]') : page;
    await root.locator(selector, { hasText: text }).waitFor();
  };
  const selected = (testID: string) => `[data-testid="${testID}"][aria-selected=true]`;

  await pressTo([], ':focus', 'Watch a programme');
  // the first link loads the script that handles links, the second link is handled at once
  for (let count = 0; count < 2; count++) {
    // A link that nothing handles must not take the focus away from the page.
    await page.evaluate(() => window.posedDevice?.openLink('x://nobody'));
    await page.waitForTimeout(500);
  }
  await pressTo(['ArrowDown'], ':focus', 'What am I shown on?');
  await pressTo(['Enter'], ':focus', `lg_tv, version ${publishedApp.version}`);
  // The first ArrowUp returns to the top link, the second leaves the page for the bar, and
  // ArrowRight moves on to the forward button.
  await pressTo(['ArrowUp', 'ArrowUp', 'ArrowRight'], selected('forward-button-b2b'));
  await pressTo(['ArrowDown'], ':focus', 'Watch a programme');

  await pressTo(['ArrowDown', 'ArrowDown', 'Enter'], '[data-testid=page-title-text]', 'Tips for grown-ups');
  // After Back the focus must be inside the page again, at its first link.
  await pressTo(['Escape'], ':focus', 'Watch a programme');
});

test.each([
  ['a link that begins above the top of the page', 'position: absolute; top: -2px'],
  ['a link that is higher than the screen', 'position: fixed; inset: -9px 0'],
])('the remote control opens %s', async (_, style) => {
  const page = await openScreen('Web page', {
    platform: 'lg_tv',
    kind: 'television',
    // The style puts the upper edge of the link outside the window, by 2 pixels in one case and by
    // 9 in the other, where the lower edge is outside too.
    prepare: (app) => serve(app, '**/play-corner.html', `<a href="tips.html" style="${style}">Tips</a>`),
  });
  // The link must get the focus although it is not completely on the screen.
  await page.frameLocator('iframe').locator(':focus').waitFor();
  await page.keyboard.press('Enter');
  await inPage(page, 'Watch together').waitFor();
});

test('a link in a web page opens once, however often the remote control is pressed', async () => {
  const page = await openScreen('Web page', { platform: 'lg_tv', kind: 'television' });
  const focused = (text: string) =>
    page.frameLocator('iframe').locator(':focus', { hasText: text }).waitFor();
  const waiting: Route[] = [];
  // The next page is held back, so the link stays on the screen and can be pressed again.
  await page.route('**/pages/tips.html', (route) => void waiting.push(route));
  await focused('Watch a programme');
  for (const key of ['ArrowDown', 'ArrowDown']) await page.keyboard.press(key);
  await focused('Tips for grown-ups');

  for (let count = 0; count < 3; count++) {
    await page.keyboard.press('Enter');
    await expect.poll(() => waiting.length).toBe(1);
    // A request that is sent twice needs a moment to arrive, and the next press must come while
    // the first is still waiting.
    await page.waitForTimeout(200);
  }
  // Polling ends at the first match, so the number is checked again after the last pause.
  expect(waiting).toHaveLength(1);
  await waiting[0]?.continue();
  await inPage(page, 'Watch together').waitFor();
});

test.each([
  { platform: 'ios', kind: 'phone' },
  { platform: 'lg_tv', kind: 'television' },
] as const)(
  'a page of another server, opened by a link on $platform, cannot control the app and can be closed',
  async (device) => {
    const page = await openScreen('Explore', device);
    const { href } = pageElsewhere(page);
    // URLSearchParams escapes the address, which would otherwise break the link that contains it.
    const present = new URLSearchParams({ link_url: href, screen_id: screenId('House rules') });
    await page.evaluate((url) => window.posedDevice?.openLink(url), `pebblo://present?${present}`);
    await inPage(page, 'Play corner').waitFor();
    await page
      .frames()
      .find((frame) => frame.url() === href)
      ?.evaluate(() => {
        // One message would open a telephone number, the other would close the page. The app must
        // ignore both because of where they come from.
        const message = { type: 'OPEN_URL_SCHEME', payload: { url: 'tel:123' } };
        for (const { type, payload } of [message, { type: 'CLOSE_WEBVIEW', payload: null }])
          parent.postMessage(JSON.stringify({ type, payload }), '*');
      });
    await page.waitForTimeout(300);
    expect(await addressesOpened(page)).toEqual([]);
    expect(await inPage(page, 'Play corner').isVisible()).toBe(true);

    // The user must still be able to leave: by the button on a phone, and by Enter on a
    // television, without moving the focus first.
    if (device.kind === 'phone') await page.getByTestId('webview_close_button').tap();
    else await page.keyboard.press('Enter');
    await page.locator('iframe[title="Web page"]').waitFor({ state: 'detached' });
    expect(await page.evaluate(() => window.appNavigation?.get().currentRoute)).toContain(
      screenId('Explore'),
    );
  },
);

test.each(['ios', 'android'] as const)(
  'a web page without a bar of its own reaches the lower edge of an %s phone with a side menu',
  async (platform) => {
    const page = await openScreen('Explore', { platform });
    const custom_url = new URL('/pages/play-corner.html', page.url()).href;
    const general = { custom_url, hide_webview_nav_bar: true };
    await page.evaluate((own) => window.testTools.installTestPlugins(own), { 'Web page': { general } });
    await pushScreen(page, 'Web page');
    await inPage(page, 'Play corner').waitFor();
    // Without a box both values are 0, so the comparison fails with a clear number and not with an
    // exception.
    const { y = 0, height = 0 } = (await page.locator('iframe').boundingBox()) ?? {};
    // A frame that starts at 60 and is 740 high reaches the edge of a window of 800; space kept
    // for a missing bar would make the sum smaller.
    expect(y + height).toBe(page.viewportSize()?.height);
  },
);

/**
 * Waits for a text inside the frame, so the page can be used as soon as the function returns.
 */
async function openWebPage(): Promise<Page> {
  const page = await openScreen('Explore');
  await page.getByText('A page that talks').tap();
  await inPage(page, 'Back to the app').waitFor();
  return page;
}

/** Answers all requests for an address with a web page. */
const serve = (page: Page, address: string, body: string) =>
  page.route(address, (route) => route.fulfill({ contentType: 'text/html', body }));

/** Makes the page itself open the address, without a tap. */
const leadTo = (page: Page, { href }: URL) =>
  inPage(page, 'Play corner').evaluate((_, address) => void setTimeout(() => location.assign(address)), href);

/**
 * Searches only the frame titled "Web page", also after it has moved to another address. The text
 * may be part of a longer one, and the first match is used.
 */
const inPage = (page: Page, text: string) =>
  page.frameLocator('iframe[title="Web page"]').getByText(text).first();

/**
 * Returns the data of the reported events with this name in the order of the reports, so the last
 * item is the newest. A page without a posed device gives an empty list.
 */
const events = (page: Page, name: string) =>
  page.evaluate(
    (wanted) =>
      window.posedDevice?.reports
        .filter((report) => report.kind === 'event' && report.name === wanted)
        .map(({ data }) => data as Record<string, unknown>) ?? [],
    name,
  );
const addressesOpened = async (page: Page) => (await events(page, 'openURL')).map(({ url }) => url);
const orientations = async (page: Page) =>
  (await events(page, 'allowedOrientationsForScreen')).map(({ orientation }) => orientation);
