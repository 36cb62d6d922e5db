/*
 * Uses a Chromium page as the device's screen and keeps it in step with the app's views. A loop
 * takes the changed views, has the page draw and measure them, stores the frames in `views`, tells
 * the app about new layouts, and then runs the scrolling that was due. The scroll positions are
 * kept here, because every drawing rebuilds the page. Touches and scrolling do not pass through
 * the browser's input: they are sent to the app as events, with coordinates worked out from the
 * latest frames.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import type { Animations } from './animations';
import type { Model } from './models';
import type { Frame, Point } from './page';
import type { NativeView, Views } from './views';

/** The exports of page.ts. They exist only in the page. */
declare const devicePage: typeof import('./page');

interface Options {
  readonly browser: Browser;
  readonly pageScript: string;
  readonly model: Model;
  readonly views: Views;
  readonly animations: Animations;
}

const TOUCH_MS = 60;
const REDRAW_MS = 20;

/** Lets Chromium lay out the app's views, and reports their positions to the app. */
export async function openScreen({ browser, pageScript, model, views, animations }: Options) {
  const { width, height, insets, isRTL } = model;
  const page = await browser.newPage({ viewport: { width, height } });
  await page.addScriptTag({ content: pageScript });
  const scrolled: Record<number, Point> = {};
  let places: ReadonlyMap<number, Frame> = new Map();
  let lastDrawn = 0;
  /** Scrolling that the app has requested. It waits until the app's latest views are drawn. */
  let scrolls: (() => void)[] = [];
  let isOpen = true;
  const drawing = keepDrawing();

  async function keepDrawing(): Promise<void> {
    for (; isOpen; await wait(REDRAW_MS)) {
      const root = views.takeChanges();
      // Taken before the drawing starts, so that scrolling requested while the page draws waits
      // for the next round and its newer views.
      const due = scrolls;
      scrolls = [];
      if (root) await draw(root);
      for (const scroll of due) scroll();
    }
  }

  async function draw(root: readonly NativeView[]): Promise<void> {
    const scene = JSON.stringify({ views: root.map(withoutApp), insets, scrolled, isRTL });
    const before = places;
    places = new Map(await page.evaluate((given) => devicePage.draw(JSON.parse(given)), scene));
    views.place(places);
    // Set only when the frames are stored, so whoever sees a new time can also read the new
    // positions.
    lastDrawn = Date.now();
    // Runs after `views.place`, so that a layout handler that measures views already gets the new
    // frames.
    for (const [tag, frame] of places) tellLayout(views.get(tag), frame, before.get(tag));
  }

  /** Copies a view with its animated properties, but without `instance`, which cannot become JSON. */
  const withoutApp = ({ tag, type, props, children }: NativeView): NativeView => ({
    tag,
    type,
    props: { ...props, ...animations.propsOf(tag) },
    children: children.map(withoutApp),
  });

  function tellLayout(view: NativeView | undefined, frame: Frame, before: Frame | undefined): void {
    const { x, y, width, height } = frame;
    // A view without any size, such as a hidden one, gets no layout event.
    if (!view?.props.onLayout || !(width || height)) return;
    // On a view's first drawing `before` is undefined, so every side differs and the event is
    // sent.
    const hasMoved = (['x', 'y', 'width', 'height'] as const).some((side) => frame[side] !== before?.[side]);
    if (hasMoved) views.send(view, 'topLayout', { layout: { x, y, width, height } });
  }

  function scrollTo(view: NativeView, x: number, y: number): void {
    const { width, height, contentWidth, contentHeight } = views.frameOf(view);
    // Keeps the position within the content: 1000 points of content in a list of 400 scroll to 600
    // at most. Content smaller than its list gives a negative limit, which becomes 0.
    const left = Math.max(0, Math.min(x, contentWidth - width));
    const top = Math.max(0, Math.min(y, contentHeight - height));
    scrolled[view.tag] = [left, top];
    // The app has rendered nothing new, so without this the loop would not draw the new position.
    views.noteChange();
    const details = {
      contentOffset: { x: left, y: top },
      contentSize: { width: contentWidth, height: contentHeight },
      layoutMeasurement: { width, height },
    };
    views.send(view, 'topScroll', details);
    views.send(view, 'topMomentumScrollEnd', details);
  }

  return {
    lastDrawn: () => lastDrawn,
    /**
     * Returns the view that a finger would touch at a point. Undefined if the page still shows a view there
     * that the app has just removed.
     */
    async viewAt(point: Point): Promise<NativeView | undefined> {
      return views.get(await page.evaluate((given) => devicePage.viewAt(given), point));
    },
    async touch(view: NativeView, [pageX, pageY]: Point): Promise<void> {
      const { pageX: left, pageY: top } = views.frameOf(view);
      // `locationX` and `locationY` count from the view's own corner: a touch at 120 in a view
      // that starts at 100 is at 20.
      const position = { pageX, pageY, locationX: pageX - left, locationY: pageY - top };
      const finger = () => ({ ...position, identifier: 0, target: view.tag, timestamp: performance.now() });
      const down = finger();
      views.send(view, 'topTouchStart', { ...down, touches: [down], changedTouches: [down] });
      await wait(TOUCH_MS);
      const up = finger();
      // `touches` lists the fingers still on the screen, so it is empty now, while
      // `changedTouches` names the lifted one.
      views.send(view, 'topTouchEnd', { ...up, touches: [], changedTouches: [up] });
    },
    scrollTo,
    scrollOnceDrawn: (...place: Parameters<typeof scrollTo>) => void scrolls.push(() => scrollTo(...place)),
    screenshot: (path: string) => page.screenshot({ path }),
    async close(): Promise<void> {
      isOpen = false;
      // Lets the current round finish, since a drawing cannot complete in a closed page.
      await drawing;
      await page.close();
    },
  };
}
