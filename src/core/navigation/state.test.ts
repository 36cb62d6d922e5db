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
  it.each([
    ['a push after a step back', [push('/a'), push('/b'), back(), push('/c')], ['PUSH /a', 'PUSH /c'], '/c'],
    ['a replace drops the history', [push('/a'), push('/b'), replace('/c')], ['REPLACE /c'], '/c'],
    ['back passes over hooks', [push('/a'), push(HOOK), push('/b'), back()], ['POP /a'], '/a'],
    [
      'back to the first screen',
      [push('/a'), push('/b'), push('/c'), back({ route: '/x' })],
      ['POP /a'],
      '/a',
    ],
    ['nothing but a hook lies behind', [push(HOOK), push('/b'), back()], [], '/b'],
    [
      'back passes over a screen that is gone',
      [push('/a'), push('/b'), push('/c'), forget((route) => route === '/b'), back()],
      ['POP /a'],
      '/a',
    ],
    ['nothing lies behind', [push('/a'), back()], ['PUSH /a'], '/a'],
  ])('%s', (_, steps, stack, pathname) => {
    const state = reduce(steps);
    expect(state.stack.map(({ action, route }) => `${action} ${route}`)).toEqual(stack);
    expect(state.location.pathname).toBe(pathname);
  });

  it('gives each opening a key of its own, and finds it again on the way back', () => {
    const first = reduce([push('/a'), push('/b')]);
    const home = reduce([back()], first);
    const again = reduce([push('/b')], home);
    expect(again.location.pathname).toBe(first.location.pathname);
    expect(again.location.key).not.toBe(first.location.key);
    expect(reduce([back()], again).location.key).toBe(home.location.key);
  });

  it('keeps its records where nothing changes', () => {
    const state = reduce([push('/a', { id: 1 }), actions.setNavBarTitle('A')]);
    expect(reduce([back(), actions.setNavBarTitle('A'), actions.setVideoModalMaximized()], state)).toBe(
      state,
    );
    expect(reduce([actions.setNavBarTitle('B')], state).location).toBe(state.location);
  });
});

describe('the video modal', () => {
  const video = { id: 1, title: 'from the feed' };

  it('keeps the record of the entry that is playing, and opens maximised unless told otherwise', () => {
    const enriched = { ...video, title: 'from a hook' };
    const open = [actions.setVideoModalOpen(video), actions.setVideoModalItem(enriched)];

    const again = reduce([...open, actions.setVideoModalOpen(video, { mode: 'MINIMIZED' })]).videoModal;
    expect(again).toMatchObject({ item: enriched, mode: 'MINIMIZED', visible: true });
    const other = reduce([...open, actions.setVideoModalOpen({ id: 2 })]).videoModal;
    expect(other).toMatchObject({ item: { id: 2 }, mode: 'MAXIMIZED' });
  });

  it('forgets everything when it closes', () => {
    const steps = [actions.setVideoModalOpen(video), actions.setPlayNextItem({ id: 2 })];
    expect(reduce([...steps, actions.setVideoModalClose()]).videoModal).toEqual(initialState.videoModal);
  });
});

describe('the active river', () => {
  const rivers = {
    home: { id: 'home', home: true },
    a: { id: 'a', navigations: [] },
    p: { id: 'p' },
  };

  it.each([
    ['/', 'home'],
    ['/river/a/playable/p', 'a'],
    ['/river/p', 'home'],
    ['/hooks/constructor', 'home'],
  ])('%s is served by %s', (pathname, id) => {
    expect(activeRiverSelector({ rivers, pathname })?.id).toBe(id);
  });
});
