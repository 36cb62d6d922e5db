/*
 * Renders the hook modal with a real store and navigator, and plays a film whose screen has a gate
 * as its hook. `play` fills the store, opens a bottom sheet and mounts `Player`, which starts the
 * hooks. The tests then press the gate, use the back key or navigate, and read the outcome from
 * the calls of `ended`. Timers are fake, because the sheet comes back only after a delay.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { createNavigator } from '../navigation/createNavigator';
import { handlePresentNavigation } from '../navigation/deepLinks';
import { NavigationContext } from '../navigation/NavigationContext';
import { useVettoHooksForEntry } from '../navigation/useVettoHooksForEntry';
import { connection } from '../network/connection';
import { exportPlugin } from '../plugins/registry';
import { merge } from '../store/appData';
import { loadAppContextData } from '../store/context';
import type { EntryHookHandlers } from './runEntryHooks';
import type { HookPluginModule, HookScreenProps } from './types';
import { VettoHookModalContext } from './VettoHookModalContext';
import { VettoHooksModal } from './VettoHooksModal';

const entry = { id: 1, type: { value: 'video' } };
const ended = vi.fn();
/**
 * There is no error handler, so a failing hook would leave no call in `ended`.
 */
const handlers: EntryHookHandlers = {
  handleHookComplete: ({ payload }) => ended('complete', payload.id),
  handleHookCancel: ({ payload }) => ended('cancel', payload.id),
};

function Gate({ callback }: HookScreenProps) {
  const openPage = () => ended('opens a page');
  // The empty payload leaves the entry unchanged, which is why "complete" still reports id 1.
  // `openPage` runs only after the answer has been handled.
  const pass = () => callback({ success: true, payload: {}, callback: openPage });
  return <Text onPress={pass}>Ask a grown-up</Text>;
}

/**
 * The hook runner and the modal must share one provider, or the modal would never see the screen.
 */
const Player = VettoHookModalContext.withProvider(() => {
  useVettoHooksForEntry(entry, handlers);
  return <VettoHooksModal />;
});

const shows = { id: 'shows', screen_type: 'shows' };

/**
 * Adds one gate hook for each weight, so `[1, 2]` shows the same gate twice in a row.
 */
function play(module?: HookPluginModule, weights = [1]) {
  const store = createVettoStore({});
  store.dispatch(merge({ layoutVersion: 'v2' }));
  loadAppContextData((action) => store.dispatch(action), {
    plugins: [exportPlugin('Gate', { Component: Gate, ...module }, 'general', 'gate')],
    rivers: {
      screens: [
        { id: 'shows' },
        {
          id: 'player',
          type: 'player',
          styles: { use_video_modal: true },
          hooks: { preload_plugins: weights.map((weight) => ({ identifier: 'gate', weight })) },
        },
      ],
    },
    contentTypes: { video: { screen_id: 'player' } },
  });
  const navigation = createNavigator(() => ({}));
  // Opened before rendering, so that the hook finds a visible sheet to close.
  navigation.get().openModalBottomSheet({ ModalBottomSheetContent: () => null });
  render(
    <NavigationContext value={navigation}>
      <Player />
    </NavigationContext>,
  );
  return navigation;
}

beforeEach(() => {
  connection.set({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} });
  vi.useFakeTimers();
  ended.mockReset();
});
afterEach(() => {
  // Unmounting comes first, so that effects clear their timers while the fake clock is still in
  // place.
  cleanup();
  vi.useRealTimers();
});

it('the hook is shown before the entry plays, and an open bottom sheet is closed until then', () => {
  const navigation = play();
  expect(navigation.get().modalState?.visible).toBe(false);
  expect(ended).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText('Ask a grown-up'));
  // The handler for "complete" is registered before the one that calls the hook's callback, hence
  // this order.
  expect(ended.mock.calls).toEqual([['complete', 1], ['opens a page']]);
  // Matches the 300 ms that the modal waits before it opens the saved sheet again.
  act(() => vi.advanceTimersByTime(300));
  expect(navigation.get().modalState?.visible).toBe(true);
});

it('the back key cancels the hook', () => {
  play();
  fireEvent.keyDown(document, { key: 'Escape' });
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(ended.mock.calls).toEqual([['cancel', 1]]);
});

// With `presentFullScreen: false` nothing covers the new screen, so the hook keeps waiting and no
// handler is called.
it.each([
  { name: 'covers the app is cancelled', module: {}, calls: [['cancel', 1]] },
  { name: 'is not visible continues', module: { presentFullScreen: false }, calls: [] },
])('when another screen opens, a hook that $name', ({ module, calls }) => {
  const navigation = play(module);
  act(() => navigation.get().push(shows));
  expect(navigation.get().currentRoute).toContain('shows');
  expect(ended.mock.calls).toEqual(calls);
});

it('a screen that a hook opens with its answer cancels the next hook, and a link to the waiting film does not', () => {
  const navigation = play({}, [1, 2]);
  // The link opens a film, and the modal does not give way to films, so the gate stays.
  act(() => handlePresentNavigation({ data: entry, getNavigator: navigation.get, pushScreen: true }));
  expect(navigation.get().videoModalState.visible).toBe(true);
  expect(ended).not.toHaveBeenCalled();

  act(() => vi.advanceTimersByTime(200));
  // The first call of `ended` comes from the first gate's callback, which is sent with "success"
  // before the second gate starts. The push is therefore noticed while the first gate is still
  // covering, and the second is cancelled as soon as it appears.
  ended.mockImplementationOnce(() => navigation.get().push(shows));
  fireEvent.click(screen.getByText('Ask a grown-up'));
  expect(ended.mock.calls).toEqual([['opens a page'], ['cancel', 1]]);
});
