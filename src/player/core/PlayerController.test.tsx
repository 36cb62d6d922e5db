/*
 * Mounts `PlayerController` with a minimal player and drives it by sending events through the
 * shared `playerManager`, as a real plugin's callbacks would. The stubbed navigator shows whether
 * the film was closed or left, and the `commands` mocks show which entry's player was called. Fake
 * timers step through the delay between an error and the closing. Because `playerManager` outlives
 * a test, each test unmounts what it has rendered.
 */
import { act, render } from '@testing-library/react';
import { useImperativeHandle } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { beforeEach, expect, it, vi } from 'vitest';
import { NavigationContext, type NavigationSource } from '../../core/navigation/NavigationContext';
import { appStore } from '../../core/store/appStore';
import { ThemeManager } from '../../core/theme/ThemeManager';
import type { PipesEntry } from '../../core/types/feed';
import { PlayerController } from './PlayerController';
import { playerManager } from './playerManager';
import type { PlayerPluginProps } from './types';

/**
 * The saved position is a string, as feeds may deliver it, and the controller has to turn it into
 * a number.
 */
const otter: PipesEntry = { id: 'otter', type: { value: 'video' }, extensions: { resumeTime: '120' } };
const seal: PipesEntry = { id: 'seal', type: { value: 'video' } };

const navigator = {
  screenKey: 'film',
  videoModalState: { playNextItem: null },
  closeVideoModal: vi.fn(),
  goBack: vi.fn(),
  showNavBar: vi.fn(),
  hideNavBar: vi.fn(),
};
/**
 * The same navigator object is returned each time, so a test can change `screenKey` without a
 * render.
 */
const source = { get: () => navigator, subscribe: () => () => undefined } as unknown as NavigationSource;
const store = createStore(() => ({ plugins: [], rivers: {}, contentTypes: {}, appData: {} }));
appStore.set(store as never);

const commands = { seeking: vi.fn(), pause: vi.fn(), onVideoError: vi.fn() };
/** Records each command together with the id of the entry that it plays. */
function Player({ ref, entry }: PlayerPluginProps) {
  // A changed entry id gives a new handle, so the recorded id is that of the entry now playing.
  useImperativeHandle(
    ref,
    () => ({
      seeking: (time) => commands.seeking(entry.id, time),
      pause: () => commands.pause(entry.id),
      onVideoError: commands.onVideoError,
    }),
    [entry.id],
  );
  return null;
}

/**
 * `isModal` decides how the film closes: true uses `closeVideoModal`, false leaves the screen
 * through `goBack`.
 */
const screenOf = (item: PipesEntry, isModal = true) => (
  <Provider store={store}>
    <NavigationContext value={source}>
      <ThemeManager plugins={[]}>
        <PlayerController isModal={isModal} item={item} Player={Player} style={{ width: 320, height: 180 }} />
      </ThemeManager>
    </NavigationContext>
  </Provider>
);
const open = (item: PipesEntry) => render(screenOf(item));
/**
 * Wrapped in `act`, so that the state changes an event causes are rendered before the next
 * expectation.
 */
const send = (...event: Parameters<typeof playerManager.invokeHandler>) =>
  act(() => void playerManager.invokeHandler(...event));

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});

it('playback continues at the saved position after the entry has loaded', () => {
  const { unmount } = open(otter);
  send('load');
  expect(commands.seeking).toHaveBeenCalledWith('otter', 120);
  unmount();
});

// The entry has no `content`, so the player gets a source whose `uri` is null.
it('an entry without a video address causes no error in the controller', () => {
  const { unmount } = open(otter);
  expect(commands.onVideoError).not.toHaveBeenCalled();
  unmount();
});

it('the player closes 800 ms after an error, but not a second time if the viewer has already closed it', () => {
  const { unmount } = open(seal);
  send('error', new Error('gone'));
  // One millisecond short of the delay, nothing may have closed yet.
  vi.advanceTimersByTime(799);
  expect(navigator.closeVideoModal).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(navigator.closeVideoModal).toHaveBeenCalledTimes(1);

  // The second error starts a new timer, and 'close' closes at once and cancels it. The total is
  // therefore 2, not 3.
  send('error', new Error('gone'));
  send('close');
  vi.runAllTimers();
  expect(navigator.closeVideoModal).toHaveBeenCalledTimes(2);
  unmount();
});

it('an error of the previous entry does not close the next entry', () => {
  const { rerender, unmount } = open(otter);
  send('error', new Error('gone'));
  // The same controller gets another entry, which must cancel the timer of the failed one.
  rerender(screenOf(seal));
  vi.runAllTimers();
  expect(navigator.closeVideoModal).not.toHaveBeenCalled();
  unmount();
});

it('a film that fails on its own screen leads back once, also if the viewer has pressed Back by then', () => {
  const { unmount } = render(screenOf(seal, false));
  send('error', new Error('gone'));
  vi.advanceTimersByTime(800);
  expect(navigator.goBack).toHaveBeenCalledTimes(1);

  // This timer still fires, but by then the film's screen is no longer the current one, so going
  // back again would leave the wrong screen.
  send('error', new Error('gone'));
  navigator.screenKey = 'list'; // the film's screen is still sliding away
  vi.runAllTimers();
  expect(navigator.goBack).toHaveBeenCalledTimes(1);
  unmount();
});

// The two controllers overlap here, as they do when the next film opens before the previous screen
// has gone.
it('a player that unmounts late gives the nav bar back, but neither seeks, pauses nor unregisters the next player', () => {
  const first = render(screenOf(otter, false));
  const second = open(seal);
  // Only the otter has a saved position, so any seek here would come from the first controller,
  // which no longer owns the player.
  send('load');
  expect(commands.seeking).not.toHaveBeenCalled();

  first.unmount();
  expect(navigator.showNavBar).toHaveBeenCalled();
  expect(commands.pause).not.toHaveBeenCalled();
  expect(playerManager.isRegistered()).toBe(true);

  // The second controller does own the player, so its unmounting pauses and unregisters it.
  second.unmount();
  expect(commands.pause).toHaveBeenCalledWith('seal');
  expect(playerManager.isRegistered()).toBe(false);
});
