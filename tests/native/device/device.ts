import { readFile } from 'node:fs/promises';
import { setTimeout as wait } from 'node:timers/promises';
import { type Browser, chromium } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, onTestFinished, vi } from 'vitest';
import { findBrowser } from '../../../scripts/install.mjs';
import { createAlerts } from './alerts';
import { createAnimations } from './animations';
import { createBlobs } from './blobs';
import { createEngine } from './engine';
import { describeModel, type System } from './models';
import { createModules, type Stored } from './modules';
import { createNetwork } from './network';
import { createPlayer } from './player';
import { openScreen } from './screen';
import { createViews, type NativeView, type ViewProps } from './views';
import { createWebPages } from './webPages';

interface DeviceOptions {
  /** Written with an underscore: "pt_BR". */
  readonly locale?: string;
  readonly isTablet?: boolean;
  /** The device's storage. To test a restart of the app, open a second device with the same object. */
  readonly stored?: Stored;
  /** The link that starts the app. */
  readonly initialLink?: string;
}

type Key = 'up' | 'down' | 'left' | 'right' | 'select' | 'back' | 'playPause' | 'rewind' | 'fastForward';

const PATIENCE = 20_000;
/**
 * In milliseconds. The app has finished its reaction when it has rendered nothing new for `REST`, or after
 * `LONGEST_ANSWER`, because a playing film always renders something new.
 */
const REST = 400;
const LONGEST_ANSWER = 1500;

const KEY_RELEASED = 1;

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: findBrowser() });
});

afterAll(() => browser.close());

/**
 * Starts the app's native bundle on a simulated phone or television. The device has React Native's native
 * modules, a screen that Chromium lays out, touches, keys and a network. The test fails if the app throws an
 * error.
 */
export async function openDevice(
  system: System,
  { locale = 'en_US', isTablet = false, stored = {}, initialLink }: DeviceOptions = {},
) {
  const { origin, pageScript } = inject('nativeDevice');
  const model = describeModel(system, locale, isTablet);
  const script = await readFile(`.cache/native/${model.isApple ? 'ios' : 'android'}.js`, 'utf8');
  const errors: string[] = [];
  const onError = (error: string) => void errors.push(error);

  const { inApp, emit, start, stop } = createEngine(onError);
  const views = createViews({
    inApp,
    onScrollTo: (...place) => screen.scrollOnceDrawn(...place),
    onReload: (view) => webPages.load(view),
  });
  const webPages = createWebPages(views, model);
  const animations = createAnimations({ views, emit, inApp });
  const screen = await openScreen({ browser, pageScript, model, views, animations });
  const blobs = createBlobs();
  const network = createNetwork({ model, origin, blobs, emit });
  const alerts = createAlerts();
  const others = {
    ...blobs.modules,
    ...alerts.modules,
    Networking: network.requests,
    RNCNetInfo: network.information,
    NativeAnimatedModule: animations.module, // its name on Android
    NativeAnimatedTurboModule: animations.module, // its name on iOS
    NativeDOMCxx: views.measures,
    NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => queueMicrotask(() => inApp(run)) },
  };
  const findModule = createModules({ model, stored, initialLink, onError, others });
  const player = createPlayer(views);

  async function close(): Promise<void> {
    player.stop();
    webPages.stop();
    stop();
    await screen.close();
  }
  onTestFinished(async () => {
    await close();
    expect(errors).toEqual([]);
  });
  start({ script, viewManager: views.manager, findModule });

  const isShown = (view: NativeView) => views.frameOf(view).isShown;
  const texts = () => views.find((view) => view.type === 'RCTText' && isShown(view)).map(textOf);
  const find = (name: string) => views.find((view) => isCalled(view, name) && isShown(view))[0];

  /** Touches a view as soon as it is shown, has stopped moving and is not covered. */
  async function tap(name: string): Promise<void> {
    let last: string | undefined;
    const findTarget = async () => {
      const view = find(name);
      if (!view) throw new Error(`"${name}" is not on the screen, but ${texts().join(', ')}`);
      const { middle } = views.frameOf(view);
      const before = last;
      last = String(middle);
      if (last !== before) throw new Error(`"${name}" moves on and on`);
      const target = await screen.viewAt(middle);
      if (!target || !(isWithin(target, view) || isWithin(view, target))) {
        throw new Error(`Something else lies on "${name}"`);
      }
      return { target, middle };
    };
    const { target, middle } = await vi.waitFor(findTarget, { timeout: PATIENCE, interval: 100 });
    await screen.touch(target, middle);
    await rest();
  }

  /** Waits until the app has finished its reaction to the last action. */
  async function rest(): Promise<void> {
    const start = Date.now();
    const isAnswering = () => Date.now() - Math.max(start, screen.lastDrawn()) < REST;
    do await wait(50);
    while (isAnswering() && Date.now() - start < LONGEST_ANSWER);
  }

  return {
    /** All views of the app. `views.send(field, 'topChange', { text: 'boat' })` types into a text field. */
    views,
    /** Finds a view on the screen by its text or `testID`, even if another view covers it. */
    find,
    texts,
    /** Returns the text of the view that the remote control has highlighted. */
    highlighted(): string | undefined {
      const view = views.find((candidate) => isSelected(candidate.props) && isShown(candidate))[0];
      return view && textOf(view);
    },
    film: player.film,
    webPages,
    /** The titles of all alerts since the start. */
    alerts: alerts.titles,
    /** Touches the view with this text or `testID`, as soon as it is shown. */
    tap,
    /** Presses a key of a remote control or an Android phone. Devices report a key when it is released. */
    async press(key: Key): Promise<void> {
      emit('onTvKeyDown', { key }); // the native app around the bundle reports keys, too
      if (key === 'back' && !model.isApple) emit('hardwareBackPress');
      else emit('onHWKeyEvent', { eventType: key === 'back' ? 'menu' : key, eventKeyAction: KEY_RELEASED });
      await rest();
    },
    /** Scrolls the longest list by a distance in points. */
    async scroll(distance: number): Promise<void> {
      const hiddenHeight = (view: NativeView) =>
        views.frameOf(view).contentHeight - views.frameOf(view).height;
      const lists = views.find((view) => /ScrollView$/.test(view.type) && isShown(view));
      const [list] = lists.sort((one, other) => hiddenHeight(other) - hiddenHeight(one));
      if (!list) throw new Error('No list is on the screen');
      screen.scrollTo(list, 0, views.frameOf(list).scrollY + distance);
      await rest();
    },
    /** Opens a link while the app is running. */
    async openLink(url: string): Promise<void> {
      emit('url', { url });
      emit('handleOpenUrl', { url }); // the native app around the bundle reports links, too
      await rest();
    },
    setOnline: network.setOnline,
    async screenshot(path: string): Promise<void> {
      await rest();
      await screen.screenshot(path);
    },
    /** Ends the app. At the end of the test this happens by itself. */
    close,
  };
}

const textOf = ({ props, children }: NativeView): string => props.text ?? children.map(textOf).join('');

const isWithin = (view: NativeView, outer: NativeView): boolean =>
  view.tag === outer.tag || outer.children.some((child) => isWithin(view, child));

const isCalled = (view: NativeView, name: string) =>
  view.props.testID === name || (view.type === 'RCTText' && textOf(view) === name);

const isSelected = ({ accessibilityState }: ViewProps) =>
  Boolean((accessibilityState as { selected?: boolean } | undefined)?.selected);
