/*
 * Runs lists of actions through the navigation reducer and checks the resulting history, location
 * and video modal, then checks which river supplies the menu for a route. Each list starts from
 * the initial state unless a test passes an earlier result, which lets it compare keys and object
 * identity between steps.
 */
import { describe, expect, it } from 'vitest';
import {
  actions,
  activeRiverSelector,
  initialState,
  type NavigationAction,
  navigationReducer,
} from './state';
import type { NavigationState } from './types';

const { push, replace, back, forget } = actions;
const HOOK = '/hooks/gate';

const reduce = (steps: readonly NavigationAction[], state: NavigationState = initialState) =>
  steps.reduce(navigationReducer, state);

describe('moving between screens', () => {
  // Each row gives the steps, the remaining stack and the path shown. An entry that is returned to
  // is marked "POP", and those above it are gone. With the unknown route "/x", going back leads to
  // the first screen. With only a hook below, the path stays "/b" although the stack ends up
  // empty.
  it.each([
    [
      'opening a screen after going back',
      [push('/a'), push('/b'), back(), push('/c')],
      ['PUSH /a', 'PUSH /c'],
      '/c',
    ],
    ['replacing a screen clears the history', [push('/a'), push('/b'), replace('/c')], ['REPLACE /c'], '/c'],
    ['going back skips hooks', [push('/a'), push(HOOK), push('/b'), back()], ['POP /a'], '/a'],
    [
      'going back to the first screen',
      [push('/a'), push('/b'), push('/c'), back({ route: '/x' })],
      ['POP /a'],
      '/a',
    ],
    ['going back when there is only a hook before the screen', [push(HOOK), push('/b'), back()], [], '/b'],
    [
      'going back skips a screen that no longer exists',
      [push('/a'), push('/b'), push('/c'), forget((route) => route === '/b'), back()],
      ['POP /a'],
      '/a',
    ],
    ['going back without a previous screen', [push('/a'), back()], ['PUSH /a'], '/a'],
  ])('%s', (_, steps, stack, pathname) => {
    const state = reduce(steps);
    expect(state.stack.map(({ action, route }) => `${action} ${route}`)).toEqual(stack);
    expect(state.location.pathname).toBe(pathname);
  });

  // The key, not the path, tells two openings of "/b" apart, so code that identifies a screen by
  // its path alone would confuse them.
  it('a screen gets a new key whenever it opens, and has the same key when the user comes back to it', () => {
    const first = reduce([push('/a'), push('/b')]);
    const home = reduce([back()], first);
    const again = reduce([push('/b')], home);
    expect(again.location.pathname).toBe(first.location.pathname);
    expect(again.location.key).not.toBe(first.location.key);
    expect(reduce([back()], again).location.key).toBe(home.location.key);
  });

  // `toBe` compares references, so a reducer that returned an equal copy would fail here. A new
  // title changes the state but must leave the location object untouched.
  it('an action that changes nothing returns the same records', () => {
    const state = reduce([push('/a', { id: 1 }), actions.setNavBarTitle('A')]);
    expect(reduce([back(), actions.setNavBarTitle('A'), actions.setVideoModalMaximized()], state)).toBe(
      state,
    );
    expect(reduce([actions.setNavBarTitle('B')], state).location).toBe(state.location);
  });
});

describe('the video modal', () => {
  const video = { id: 1, title: 'from the feed' };

  // Opening the same entry again changes only the mode: the enriched record and "/playable/p"
  // survive, and "/playable/q" is ignored. A different entry replaces the record and the route,
  // and the mode is back at its default.
  it('keeps the record and the screen of the entry that is playing, and opens maximised by default', () => {
    const enriched = { ...video, title: 'from a hook' };
    const open = [actions.setVideoModalOpen(video, '/playable/p'), actions.setVideoModalItem(enriched)];

    const again = reduce([
      ...open,
      actions.setVideoModalOpen(video, '/playable/q', { mode: 'MINIMIZED' }),
    ]).videoModal;
    expect(again).toMatchObject({ item: enriched, route: '/playable/p', mode: 'MINIMIZED', visible: true });
    const other = reduce([...open, actions.setVideoModalOpen({ id: 2 }, '/playable/q')]).videoModal;
    expect(other).toMatchObject({ item: { id: 2 }, route: '/playable/q', mode: 'MAXIMIZED' });
  });

  it('resets its state when it closes', () => {
    const steps = [actions.setVideoModalOpen(video, '/playable/p'), actions.setPlayNextItem({ id: 2 })];
    expect(reduce([...steps, actions.setVideoModalClose()]).videoModal).toEqual(initialState.videoModal);
  });
});

describe('the active river', () => {
  const rivers = {
    home: { id: 'home', home: true },
    a: { id: 'a', navigations: [] },
    p: { id: 'p' },
  };

  // The river "p" has no `navigations`, so the earlier screen "a" supplies the menu, or the home
  // river if there is none. An empty list, as in "a", is enough to count. The id "constructor"
  // must not match an inherited property.
  it.each([
    ['/', 'home'],
    ['/river/a/playable/p', 'a'],
    ['/river/p', 'home'],
    ['/hooks/constructor', 'home'],
  ])('the route %s has the menu of the river %s', (pathname, id) => {
    expect(activeRiverSelector({ rivers, pathname })?.id).toBe(id);
  });
});
