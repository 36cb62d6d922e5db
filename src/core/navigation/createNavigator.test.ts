import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { host } from '../../host/host';
import type { HookScreenData, ScreenHookModule } from '../hooks/types';
import { connection } from '../network/connection';
import { exportPlugin } from '../plugins/registry';
import { appStore } from '../store/appStore';
import type { StoreState } from '../store/types';
import { createNavigator } from './createNavigator';
import type { Surroundings } from './navigate';

vi.mock('../utils/platform', async (original) => ({
  ...(await original<typeof import('../utils/platform')>()),
  isTV: () => false,
}));

const guardedBy = (identifier: string) => ({ preload_plugins: [{ identifier, weight: 1 }] });
const rivers = {
  home: { id: 'home', type: 'general_content', home: true },
  downloads: { id: 'downloads', type: 'general_content', home_offline: true },
  player: { id: 'player', type: 'LumenoPlayerPlugin', plugin_type: 'player' },
  modalPlayer: { id: 'modalPlayer', plugin_type: 'player', styles: { use_video_modal: 'true' } },
  grownUps: { id: 'grownUps', type: 'general_content', hooks: guardedBy('gate') },
  account: { id: 'account', type: 'general_content', hooks: guardedBy('login') },
};
const gate: ScreenHookModule = { Component: () => null, worksOffline: true };
const login: ScreenHookModule = { Component: () => null };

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
    plugins: [exportPlugin('Gate', gate, 'general', 'gate'), exportPlugin('Login', login, 'login', 'login')],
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

  it('takes the route of its screen once, however often it is tapped', () => {
    navigator.push(film);
    vi.advanceTimersByTime(100);
    navigator.push(film);
    settle();
    expect(route()).toBe('/river/home/playable/player');
    expect(source.get().screenData).toEqual({ ...film, targetScreen: rivers.player });
  });

  it('runs the last of the calls that a deep link makes', () => {
    open(film);
    navigator.goBack();
    navigator.goHome();
    navigator.push(rivers.downloads);
    settle();
    expect(route()).toBe('/river/home/river/downloads');
  });

  it('uses the video modal where the screen asks for it, and docks it when another screen opens', () => {
    open(clip);
    expect(route()).toBe('/river/home');
    expect(source.get().videoModalState).toMatchObject({ visible: true, mode: 'MAXIMIZED', item: clip });
    open(rivers.downloads);
    expect(source.get().videoModalState.mode).toBe('MINIMIZED');
  });

  it('leaves external links to the system', () => {
    const openURL = vi.spyOn(host.linking, 'openURL').mockResolvedValue(undefined);
    open({ id: 1, link: { href: 'https://a.b' }, extensions: { open_external_url: 'true' } });
    expect(openURL).toHaveBeenCalledWith('https://a.b');
    expect(route()).toBe('/river/home');
  });

  it('stays where no screen shows the item, or the screen is already there', () => {
    open({ id: 1, screen_type: '', type: { value: 'constructor' } });
    startAt(rivers.home);
    expect(route()).toBe('/river/home');
    expect(source.get().canGoBack()).toBe(false);
  });

  it('asks the offline guard, and tries again when told to', () => {
    let retry = () => {};
    surroundings = { canNavigate: () => false, showOfflineAlert: (again) => (retry = again) };
    open(film);
    expect(route()).toBe('/river/home');

    surroundings = {};
    retry();
    settle();
    expect(route()).toBe('/river/home/playable/player');
  });
});

describe('a guarded screen', () => {
  beforeEach(() => startAt(rivers.downloads));

  it('opens after its gate, and going back passes over the gate', () => {
    open(rivers.grownUps);
    expect(route()).toBe('/hooks/gate');
    answerHook(true);
    expect(route()).toBe('/river/downloads/river/grownUps');
    navigator.goBack();
    expect(route()).toBe('/river/downloads');
  });

  it('stays shut when the gate is cancelled: the user is back where they came from', () => {
    open(rivers.grownUps);
    answerHook(false);
    expect(route()).toBe('/river/downloads');
  });

  it('keeps its gate while the device is offline, but asks for no login', () => {
    setOnline(false);
    open(rivers.grownUps);
    expect(route()).toBe('/hooks/gate');
    answerHook(true);
    open(rivers.account);
    expect(route()).toBe('/river/downloads/river/grownUps/river/account');
    expect(source.get().screenData).toBe(rivers.account);
  });
});

describe('going home', () => {
  it.each([
    [false, true, '/river/downloads'],
    [false, false, '/river/home'],
    [null, true, '/river/home'],
  ])('online: %s, offline-aware: %s', (online, offlineAware, expected) => {
    setOnline(online);
    navigator.goHome(offlineAware);
    settle();
    expect(route()).toBe(expected);
  });

  it('meets the gate of the home screen again after it was cancelled', () => {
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

  it('is where a step back leads when nothing lies behind', () => {
    startAt(rivers.downloads);
    navigator.goBack(false);
    expect(route()).toBe('/river/downloads');
    navigator.goBack();
    settle();
    expect(route()).toBe('/river/home');
  });
});

it('shows modals with the options of the caller, but closes them itself', () => {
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
