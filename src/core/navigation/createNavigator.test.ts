import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { host } from '../../host/host';
import { connection } from '../network/connection';
import { exportPlugin } from '../plugins/registry';
import type { HookPluginModule, HookScreenData } from '../screenHooks/types';
import { appStore } from '../store/appStore';
import type { StoreState } from '../store/types';
import { hookIn } from './covers';
import { createNavigator } from './createNavigator';
import { handlePresentNavigation } from './deepLinks';
import type { Surroundings } from './navigate';

vi.mock('../utils/platform', async (original) => ({
  ...(await original<typeof import('../utils/platform')>()),
  isTV: () => false,
}));

const guardedBy = (identifier: string) => ({ preload_plugins: [{ identifier, weight: 1 }] });
const rivers = {
  home: { id: 'home', type: 'general_content', home: true },
  shows: { id: 'shows', type: 'general_content' },
  downloads: { id: 'downloads', type: 'general_content', home_offline: true },
  player: { id: 'player', type: 'LumenoPlayerPlugin', plugin_type: 'player' },
  modalPlayer: { id: 'modalPlayer', plugin_type: 'player', styles: { use_video_modal: 'true' } },
  grownUps: { id: 'grownUps', type: 'general_content', hooks: guardedBy('gate') },
  account: { id: 'account', type: 'general_content', hooks: guardedBy('login') },
  slow: { id: 'slow', type: 'general_content', hooks: guardedBy('check') },
  asks: {
    id: 'asks',
    type: 'general_content',
    hooks: { preload_plugins: [{ identifier: 'gate', weight: 1, screen_id: 'question' }] },
  },
  question: { id: 'question', general: { transition_type: 'modal' } },
};
const gate: HookPluginModule = { Component: () => null, worksOffline: true };
/** A hook without a screen, which answers after a quarter of a second. */
const check: HookPluginModule = {
  run: (payload, callback) => setTimeout(() => callback({ success: true, payload }), 250),
};
const login: HookPluginModule = { Component: () => null };

const film = { id: 'film', type: { value: 'video' } };
const clip = { id: 'clip', type: { value: 'clip' } };

let surroundings: Surroundings;
let navigator: ReturnType<ReturnType<typeof createNavigator>['get']>;
let source: ReturnType<typeof createNavigator>;

beforeEach(() => {
  vi.useFakeTimers();
  const state: Partial<StoreState> = {
    rivers,
    contentTypes: { video: { screen_id: 'player' }, clip: { screen_id: 'modalPlayer' } },
    plugins: [
      exportPlugin('Gate', gate, 'general', 'gate'),
      exportPlugin('Login', login, 'login', 'login'),
      exportPlugin('Check', check, 'general', 'check'),
    ],
    appData: { layoutVersion: 'v2' },
  };
  appStore.set({ getState: () => state } as never);
  surroundings = {};
  setOnline(true);
  source = createNavigator(() => surroundings);
  navigator = source.get();
});

afterEach(() => vi.useRealTimers());

const setOnline = (isOnline: boolean | null) =>
  connection.set(
    isOnline === null
      ? null
      : { type: 'wifi', isConnected: isOnline, isInternetReachable: isOnline, details: {} },
  );
const settle = () => vi.advanceTimersByTime(200);
const route = () => source.get().currentRoute;

function open(...items: object[]) {
  for (const item of items) {
    source.get().push(item);
    settle();
  }
}

function startAt(river: object) {
  source.get().replace(river);
  settle();
}

const answerHook = (success: boolean) =>
  (source.get().screenData as unknown as HookScreenData).callback({ success });

describe('opening an item', () => {
  beforeEach(() => startAt(rivers.home));

  it('opens its screen once when the item is tapped twice', () => {
    navigator.push(film);
    vi.advanceTimersByTime(100);
    navigator.push(film);
    settle();
    expect(route()).toBe('/river/home/playable/player');
    expect(source.get().screenData).toEqual({ ...film, targetScreen: rivers.player });
  });

  it('opens the item even if a deep link goes back and home just before', () => {
    open(film);
    navigator.goBack();
    navigator.goHome();
    navigator.push(rivers.downloads);
    settle();
    expect(route()).toBe('/river/home/river/downloads');
  });

  it('plays in the video modal if the screen is configured for it, and docks the modal when another screen opens', () => {
    open(clip);
    expect(route()).toBe('/river/home');
    expect(source.get().videoModalState).toMatchObject({ visible: true, mode: 'MAXIMIZED', item: clip });
    open(rivers.downloads);
    expect(source.get().videoModalState.mode).toBe('MINIMIZED');
  });

  it('opens an external link outside the app', () => {
    const openURL = vi.spyOn(host.linking, 'openURL').mockResolvedValue(undefined);
    open({ id: 1, link: { href: 'https://a.b' }, extensions: { open_external_url: 'true' } });
    expect(openURL).toHaveBeenCalledWith('https://a.b');
    expect(route()).toBe('/river/home');
  });

  it('changes nothing when no screen shows the item, or when its screen is already open', () => {
    open({ id: 1, screen_type: '', type: { value: 'constructor' } });
    open({ title: 'Nothing else' });
    startAt(rivers.home);
    expect(route()).toBe('/river/home');
    expect(source.get().canGoBack()).toBe(false);
  });

  it('shows the offline alert if the item needs a network, and opens the item when the user tries again', () => {
    let retry = () => {};
    surroundings = { canNavigate: () => false, showOfflineAlert: (again) => (retry = again) };
    const onRouteKnown = vi.fn();
    navigator.push(film, { onRouteKnown });
    settle();
    expect(route()).toBe('/river/home');
    expect(onRouteKnown).not.toHaveBeenCalled();

    surroundings = {};
    retry();
    settle();
    expect(route()).toBe('/river/home/playable/player');
    expect(onRouteKnown.mock.calls).toEqual([['/river/home']]);
  });
});

describe('a screen behind a hook', () => {
  beforeEach(() => startAt(rivers.downloads));

  it('opens after its gate, and going back skips the gate', () => {
    open(rivers.grownUps);
    expect(route()).toBe('/hooks/gate');
    answerHook(true);
    expect(route()).toBe('/river/downloads/river/grownUps');
    navigator.goBack();
    expect(route()).toBe('/river/downloads');
  });

  it('does not open when the gate is cancelled, and the user returns to the previous screen', () => {
    open(rivers.grownUps);
    answerHook(false);
    expect(route()).toBe('/river/downloads');
  });

  it('does not leave the user on the screen of a hook below its gate when the gate is cancelled', () => {
    open(rivers.grownUps, rivers.asks);
    navigator.dismissModal();
    expect(route()).toBe('/river/downloads');
  });

  it('still shows its gate while the device is offline, but no login', () => {
    setOnline(false);
    open(rivers.grownUps);
    expect(route()).toBe('/hooks/gate');
    answerHook(true);
    open(rivers.account);
    expect(route()).toBe('/river/downloads/river/grownUps/river/account');
    expect(source.get().screenData).toBe(rivers.account);
  });
});

describe('interrupting a navigation', () => {
  const backKey = () => source.get().uncover('back') || source.get().goBack();
  const tap = (item: object) => () => source.get().push(item);
  const link = (item: object) => () =>
    handlePresentNavigation({ data: item, getNavigator: source.get, pushScreen: true });
  const home = '/river/home';
  const shows = `${home}/river/shows`;
  const player = `${shows}/playable/player`;

  /** Every case starts on "shows", opened from "home", and ends when all hooks have answered. */
  it.each<[string, string, ...(readonly [number, () => unknown])[]]>([
    ['quick taps open the first item', player, [0, tap(film)], [140, tap(rivers.grownUps)], [280, tap(film)]],
    ['the back key undoes a tap', shows, [0, tap(film)], [100, backKey]],
    ['a tap works after the back key', player, [0, tap(rivers.downloads)], [50, backKey], [100, tap(film)]],
    [
      'a second tap lets the hook finish',
      `${shows}/river/slow`,
      [0, tap(rivers.slow)],
      [210, tap(rivers.slow)],
    ],
    ['another tap cancels a running hook', player, [0, tap(rivers.slow)], [210, tap(film)]],
    ['the back key cancels a running hook', shows, [0, tap(rivers.slow)], [100, backKey]],
    ['going back cancels a running hook', home, [0, tap(rivers.slow)], [100, () => navigator.goBack()]],
    ['a tab cancels a running hook', '/river/shows', [0, tap(rivers.slow)], [100, () => openShown()]],
    [
      'a modal cancels a running hook',
      shows,
      [0, tap(rivers.slow)],
      [100, () => openRiver(rivers.downloads)],
    ],
    [
      'a link cancels a running hook',
      `${shows}/river/downloads`,
      [0, tap(rivers.slow)],
      [50, link(rivers.downloads)],
    ],
    ['a link replaces an earlier link', player, [0, link(rivers.slow)], [200, link(film)]],
    ['a link closes a gate', player, [0, tap(rivers.grownUps)], [300, link(film)]],
    ['a link closes a gate in a modal', player, [0, tap(rivers.asks)], [300, link(film)]],
    ['a cancelled gate leads back', shows, [0, tap(rivers.grownUps)], [300, () => answerHook(false)]],
    ['the back key closes a gate in a modal', shows, [0, tap(rivers.asks)], [300, backKey]],
  ])('%s', (_, expected, ...steps) => {
    startAt(rivers.home);
    open(rivers.shows);
    let now = 0;
    for (const [time, step] of steps) {
      vi.advanceTimersByTime(time - now);
      now = time;
      step();
    }
    vi.advanceTimersByTime(1000);
    expect(route()).toBe(expected);
    expect(hookIn(source.get().modalState)).toBeUndefined();
    expect(source.get().openingRoute).toBeUndefined();
  });

  const openRiver = (river: object) => source.get().openModal({ item: river });
  const openShown = () => source.get().replace(rivers.shows);
});

describe('menus and modals above the screen', () => {
  beforeEach(() => startAt(rivers.home));
  const openSheet = () => navigator.openModalBottomSheet({ ModalBottomSheetContent: () => null });
  const openRiver = () => navigator.openModal({ item: rivers.downloads });
  const isCovered = () => source.get().modalState?.visible;

  it.each([
    ['a river in a modal closes when a screen opens', openRiver, film, false],
    ['a river in a modal closes when a film opens', openRiver, clip, false],
    ['a river in a modal closes when a gate opens', openRiver, rivers.grownUps, false],
    ['a bottom sheet stays open when a screen opens', openSheet, film, true],
  ])('%s', (_, cover, item, expected) => {
    cover();
    open(item);
    expect(isCovered()).toBe(expected);
  });

  it.each([
    ['a new screen', () => open(rivers.shows)],
    ['a film', () => open(clip)],
    ['a docked film that is made larger', () => navigator.maximiseVideoModal()],
    ['a deep link', () => handlePresentNavigation({ data: rivers.shows, getNavigator: source.get })],
    ['a deep link to the current screen', () => handlePresentNavigation({ getNavigator: source.get })],
  ])('an open menu closes for %s', (_, interrupt) => {
    const close = vi.fn();
    const leave = navigator.addCover(close);
    interrupt();
    expect(close).toHaveBeenCalled();
    leave();
    close.mockClear();
    interrupt();
    expect(close).not.toHaveBeenCalled();
  });

  it('a bottom sheet and the video modal close when a deep link arrives', () => {
    open(clip);
    openSheet();
    handlePresentNavigation({ data: rivers.downloads, getNavigator: source.get });
    expect(isCovered()).toBe(false);
    expect(source.get().videoModalState.visible).toBe(false);
  });

  it('a docked film that goes on with the next film leaves gates and modals open', () => {
    const next = { ...clip, id: 'next' };
    open(clip, rivers.grownUps);
    navigator.replace(next, { mode: 'MINIMIZED' });
    expect(route()).toBe('/hooks/gate');
    answerHook(true);
    expect(route()).toBe('/river/home/river/grownUps');

    openRiver();
    navigator.replace(clip, { mode: 'MINIMIZED' });
    expect(isCovered()).toBe(true);
    expect(source.get().videoModalState).toMatchObject({ mode: 'MINIMIZED', item: clip });
  });

  it('a link to the docked film shows this film full screen, with the address that its hook has signed', () => {
    const signed = { ...clip, content: { src: 'signed' } };
    const linked = { ...clip, extensions: { initial_player_state: 'fullscreen' } };
    const link = (data: object) =>
      handlePresentNavigation({ data, getNavigator: source.get, pushScreen: true });
    open(clip);
    navigator.setVideoModalItem(signed);
    navigator.minimiseVideoModal();
    link(linked);
    expect(source.get().videoModalState).toMatchObject({ mode: 'FULLSCREEN', item: signed });
    link({ ...linked, id: 'other' });
    expect(source.get().videoModalState).toMatchObject({ mode: 'FULLSCREEN', item: { id: 'other' } });
  });
});

it('going back from a screen that was opened from a hook skips the hook', () => {
  startAt(rivers.home);
  open(rivers.grownUps, rivers.downloads);
  expect(route()).toBe('/river/home/river/downloads');
  expect(source.get().canGoBack()).toBe(true);
  navigator.goBack();
  expect(route()).toBe('/river/home');
});

it('going back shows the nav bar to the screen below, but not to the screen that slides away', () => {
  startAt(rivers.home);
  open(rivers.shows);
  navigator.hideNavBar();
  const seen: [string, boolean][] = [];
  source.subscribe(() => seen.push([route(), source.get().isNavBarVisible]));
  navigator.goBack();
  expect(seen.at(-1)).toEqual(['/river/home', true]);
  expect(seen).not.toContainEqual(['/river/home/river/shows', true]);
});

describe('going home', () => {
  it.each([
    [false, true, '/river/downloads'],
    [false, false, '/river/home'],
    [null, true, '/river/home'],
  ])('online: %s, offline-aware: %s, opens %s', (online, offlineAware, expected) => {
    setOnline(online);
    navigator.goHome(offlineAware);
    settle();
    expect(route()).toBe(expected);
  });

  it('shows the gate of the home screen again after the user has cancelled it', () => {
    const home = { ...rivers.home, hooks: guardedBy('gate') };
    const state = { ...appStore.getState(), rivers: { ...rivers, home } };
    appStore.set({ getState: () => state } as never);
    navigator.goHome();
    settle();
    answerHook(false);
    settle();
    answerHook(true);
    expect(route()).toBe('/river/home');
  });

  it('happens when the user goes back and there is no previous screen', () => {
    startAt(rivers.downloads);
    navigator.hideNavBar();
    const before = source.get();
    navigator.goBack(false);
    expect(source.get()).toBe(before);
    navigator.goBack();
    settle();
    expect(route()).toBe('/river/home');
  });
});

it("a modal uses the caller's options, except for the functions that close it", () => {
  const onDismiss = vi.fn();
  navigator.openModal({ item: film, options: { animationType: 'fade', onDismiss } });
  const { options } = source.get().modalState ?? {};
  expect(options?.animationType).toBe('fade');

  options?.onRequestClose?.({} as never);
  expect(source.get().modalState).toMatchObject({ visible: false, screen: film });
  options?.onDismiss?.();
  expect(source.get().modalState).toBeNull();
  expect(onDismiss).not.toHaveBeenCalled();
});

describe('a screen whose feeds load before it opens', () => {
  beforeEach(() => {
    surroundings = { prepareScreen: vi.fn(() => new Promise<void>((resolve) => setTimeout(resolve, 50))) };
  });

  it('loads its feeds after its hooks have finished, and then opens', async () => {
    navigator.push(rivers.slow);
    expect(surroundings.prepareScreen).not.toHaveBeenCalled();
    vi.advanceTimersByTime(250);
    expect(surroundings.prepareScreen).toHaveBeenCalledOnce();
    expect(source.get().currentRoute).not.toContain('slow');
    await vi.advanceTimersByTimeAsync(50);
    expect(source.get().currentRoute).toContain('slow');
  });

  it('does not open if another screen is opened while the feeds load', async () => {
    navigator.replace(rivers.shows);
    navigator.replace(rivers.downloads);
    await vi.advanceTimersByTimeAsync(50);
    expect(source.get().currentRoute).toContain('downloads');
    expect(source.get().canGoBack()).toBe(false);
  });
});
