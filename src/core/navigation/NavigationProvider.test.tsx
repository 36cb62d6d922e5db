/*
 * Checks where the navigator ends up when a new layout drops the current or requested screen while
 * a film, a hook or a gate is in the way. `start` runs the real provider on a real store and
 * returns the live source with a `load` for further layouts. Each test loads a layout, ends
 * whatever was in the way, and then reads the route.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { connection } from '../network/connection';
import { exportPlugin } from '../plugins/registry';
import type { HookScreenData } from '../screenHooks/types';
import { loadAppContext } from '../store/context';
import type { NavigationSource } from './NavigationContext';
import { withNavigationProvider } from './NavigationProvider';
import { useNavigationSource } from './useNavigation';

const home = (id: string) => ({ id, type: 'river', home: true });
/**
 * The identifier must match a registered plugin, here the "gate" that `start` puts in the store.
 */
const guardedBy = (identifier: string) => ({ preload_plugins: [{ identifier, weight: 1 }] });

/** Starts the navigator on the home screen of a layout with these screens. */
async function start(...first: object[]) {
  const store = createVettoStore({
    initialState: {
      appData: { layoutVersion: 'v2' },
      plugins: [exportPlugin('Gate', { Component: () => null }, 'general', 'gate')],
    },
  });
  const load = (...screens: object[]) =>
    act(() => void store.dispatch(loadAppContext('rivers')({ screens })));
  let source = {} as NavigationSource;
  const App = withNavigationProvider({})(() => {
    source = useNavigationSource();
    return null;
  });
  load(...first);
  render(<App />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  // The provider opens the home screen by itself only once the app counts as launched, so the test
  // asks for it directly.
  await act(async () => source.get().goHome());
  return { source, load, route: () => source.get().currentRoute };
}

test('if a new layout lacks the current screen, its home screen opens once the film or hook above has ended', async () => {
  const { source, load, route } = await start(home('first'));
  expect(route()).toBe('/river/first');

  await act(async () => source.get().openVideoModal({ id: 'film' }));
  load(home('second'));
  // Going home at once would have docked the film, so the full-size mode shows that the provider
  // waited.
  expect(source.get().videoModalState.mode).toBe('MAXIMIZED');
  // Docking the film uncovers the screen, which makes the provider's effect run again and go home.
  await act(async () => source.get().minimiseVideoModal());
  expect(route()).toBe('/river/second');
  expect(source.get().videoModalState).toMatchObject({ visible: true, mode: 'MINIMIZED' });

  const callback = vi.fn();
  const login = { hookPlugin: { identifier: 'login' }, callback };
  await act(async () => source.get().openModal({ item: login, props: { screenType: 'hooks' } }));
  load(home('third'));
  // An untouched callback shows that the new layout did not cancel the hook.
  expect(callback).not.toHaveBeenCalled();
  await act(async () => source.get().dismissModal());
  expect(route()).toBe('/river/third');
});

test.each([
  {
    item: { id: 'grownUps', type: 'river' },
    title: 'opens the home screen in place of',
    expected: '/river/new',
  },
  { item: { id: 'player', type: 'playable' }, title: 'still plays a film on', expected: '/playable/player' },
])('a gate that is passed after a new layout has arrived $title a screen that is gone', async (given) => {
  connection.set({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} });
  const screen = { ...given.item, hooks: guardedBy('gate') };
  const { source, load, route } = await start(home('first'), screen);
  await act(async () => source.get().push({ screen_type: screen.id }));
  expect(route()).toBe('/hooks/gate');

  load(home('new'));
  // The gate's callback is called only after the layout has changed, so the push resumes for a
  // screen that the store no longer has.
  const { callback } = source.get().screenData as unknown as HookScreenData;
  await act(async () => callback({ success: true }));
  expect(route()).toContain(given.expected);
});
