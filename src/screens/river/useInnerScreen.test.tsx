/*
 * Plays through the choices of a user in a small tab component whose screens may be guarded by a
 * hook. The hook never decides by itself: it records the title of the entry in `asked` and leaves
 * its callback in `answer`, so that a test can press tabs and publish configurations while a
 * decision is pending. `say` then answers the latest run, and `shown` reads which tab is visible
 * and on which screen.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { createNavigator } from '../../core/navigation/createNavigator';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import { connection } from '../../core/network/connection';
import { exportPlugin } from '../../core/plugins/registry';
import type { HookCallback } from '../../core/screenHooks/types';
import { appStore } from '../../core/store/appStore';
import { loadAppContext } from '../../core/store/context';
import { ThemeManager } from '../../core/theme/ThemeManager';
import type { RiverRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { useInnerScreen, withInnerHooks } from './useInnerScreen';

const asked = vi.fn();
/**
 * Each run of the hook overwrites this callback. A test that wants to answer an earlier run must
 * save it before the next one starts.
 */
let answer: HookCallback;
const gate = exportPlugin(
  'Gate',
  {
    run: (entry: PipesEntry, callback: HookCallback) => {
      asked(entry.title);
      answer = callback;
    },
  },
  'general',
  'gate',
);
const free: RiverRecord = { id: 'free' };
const guarded: RiverRecord = {
  id: 'guarded',
  hooks: { preload_plugins: [{ identifier: 'gate', weight: 1 }] },
};
const ENTRIES = {
  songs: { id: 1, title: 'songs', screen_type: 'free' },
  parents: { id: 2, title: 'parents', screen_type: 'guarded' },
  // names no screen and has no id
  extras: { title: 'extras' },
} satisfies Record<string, PipesEntry>;
type Name = keyof typeof ENTRIES;

/**
 * The target is `guarded`, so `extras`, which names no screen, is behind the gate as well. A press
 * on the active tab passes no `select`, which tells `open` that the entry is already shown.
 */
const Tabs = withInnerHooks(({ first }: { first: Name }) => {
  const [active, setActive] = useState(first);
  const { isAllowed, screenId, open } = useInnerScreen(ENTRIES[active], 'guarded');
  return (
    <>
      <Text testID="shown">{isAllowed ? `${active} on ${screenId}` : 'nothing'}</Text>
      {(Object.keys(ENTRIES) as Name[]).map((name) => (
        <Text
          key={name}
          onPress={() => open(ENTRIES[name], name === active ? undefined : () => setActive(name))}
        >
          {name}
        </Text>
      ))}
    </>
  );
});

function show(first: Name, screens: readonly RiverRecord[] = [free, guarded]) {
  const store = createVettoStore({ initialState: { plugins: [gate] } });
  publish(screens);
  render(
    <Provider store={store}>
      <NavigationContext value={createNavigator(() => ({}))}>
        <ThemeManager plugins={[]}>
          <Tabs first={first} />
        </ThemeManager>
      </NavigationContext>
    </Provider>,
  );
}
const publish = (screens: readonly RiverRecord[]) =>
  act(() => void appStore.dispatch(loadAppContext('rivers')({ screens })));
const press = (...names: Name[]) => {
  for (const name of names) fireEvent.click(screen.getByText(name));
};
const say = (success: boolean) => act(() => answer({ success }));
const shown = () => screen.getByTestId('shown').textContent;

beforeEach(() => {
  connection.set({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} });
  asked.mockReset();
});
afterEach(cleanup);

test('a chosen screen opens when its hooks allow it, and they are asked for every choice', () => {
  show('songs');
  expect(shown()).toBe('songs on free');
  // The second press makes a new choice with the same entry, screen and hooks. The asked screen
  // stays equal, so the running hook isn't started again.
  press('parents', 'parents');
  expect(asked).toHaveBeenCalledTimes(1);
  say(false);
  expect(shown()).toBe('songs on free');
  press('parents');
  say(true);
  expect(shown()).toBe('parents on guarded');

  // Neither press asks the gate: `parents` is shown and already allowed, and the screen of `songs`
  // has no hooks.
  press('parents', 'songs');
  expect(shown()).toBe('songs on free');
  press('extras');
  say(true);
  expect(shown()).toBe('extras on guarded');
  expect(asked.mock.calls.flat()).toEqual(['parents', 'parents', 'extras']);
});

test('the first screen stays empty after a refusal, until it is chosen', () => {
  show('parents');
  expect([shown(), asked.mock.calls.length]).toEqual(['nothing', 1]);
  // This refusal is kept as the answer for `parents`. The later refusal of `extras` only drops
  // that choice, so `parents` isn't asked again and the count stops at 2.
  say(false);
  press('extras');
  say(false);
  expect([shown(), asked.mock.calls.length]).toEqual(['nothing', 2]);
  press('parents');
  say(true);
  expect(shown()).toBe('parents on guarded');
});

test('an answer that comes after another choice opens nothing', () => {
  show('songs');
  // Pressing the shown tab, which is allowed, drops the pending choice of `parents`. The answer
  // that follows has nothing left to open.
  press('parents', 'songs');
  say(true);
  expect(shown()).toBe('songs on free');
  press('parents');
  const late = answer;
  // Both entries lead to `guarded`, but their ids differ, so the gate runs anew and `late` belongs
  // to a run that has ended.
  press('extras');
  act(() => late({ success: true }));
  expect(shown()).toBe('songs on free');
});

test('hooks that are published while their screen is shown or chosen are asked, too', () => {
  const later = { ...free, hooks: guarded.hooks };
  show('songs', [guarded]);
  publish([free, guarded]);
  expect(shown()).toBe('songs on free');
  // The shown screen gains a hook. It was allowed only because it had none, so it disappears until
  // the gate agrees.
  publish([later, guarded]);
  expect(shown()).toBe('nothing');
  say(true);
  expect(shown()).toBe('songs on free');

  // New objects with equal hooks, or with another name, don't void the answer, because only the
  // entry's id, the screen's id and the hooks are compared.
  publish([{ ...later }, { ...guarded, name: 'For parents' }]);
  expect(shown()).toBe('songs on free');
  press('parents');
  const early = answer;
  const twoGates = [1, 2].map((weight) => ({ identifier: 'gate', weight }));
  // The hooks change while the first run is pending, so they start over. The early answer no
  // longer counts, and both gates must agree before the tab opens.
  publish([later, { ...guarded, hooks: { preload_plugins: twoGates } }]);
  act(() => early({ success: true }));
  say(true);
  expect(shown()).toBe('songs on free');
  say(true);
  expect(shown()).toBe('parents on guarded');
});
