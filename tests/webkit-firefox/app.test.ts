import { describe, expect, test } from 'vitest';
import { openFirefox, openWebKit } from './browsers';
import { openApp } from './page';

describe.each([
  ['WebKit', openWebKit],
  ['Firefox', openFirefox],
])('in %s', (_name, openBrowser) => {
  test('a film plays, and then the next film starts by itself', async () => {
    const page = await openApp(openBrowser);
    await page.press('The Sleepy Star');
    const time = () => page.run(() => document.querySelector('video')?.currentTime);
    await expect.poll(time).toBeGreaterThan(1);

    await page.run(() => {
      // the countdown to the next film begins 16 seconds before the end
      const film = document.querySelector('video')!;
      film.currentTime = film.duration - 20;
    });
    await expect.poll(time).toBeGreaterThan(100);
    await expect.poll(time).toBeLessThan(50);
    await expect.poll(time).toBeGreaterThan(1);
  });

  test('in Arabic a row begins with its first programme', async () => {
    const page = await openApp(openBrowser, { language: 'ar' });
    await page.find('Sunny Savanna'); // the last programme, which the row adds after the visible ones
    const fromRight = await page.run(
      async (title) => {
        await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)));
        return innerWidth - title.getBoundingClientRect().right;
      },
      await page.find('Moon Boat'),
    );
    expect(fromRight).toBeGreaterThan(0);
  });

  test("the browser's Back button leads from a programme to the home screen", async () => {
    const page = await openApp(openBrowser);
    await page.press('Bramble Lane');
    const text = () => page.run(() => document.body.textContent);
    const summary = 'Posy the hedgehog brings the post.';
    await expect.poll(text).toContain(summary);

    await page.pressBack();
    await expect.poll(text).not.toContain(summary);
    expect(await text()).toContain('Your friends');
  });
});
