/*
 * Checks which components render again when the navigator changes, using one reader for each of
 * the three hooks. Each render adds a line to `drawn`, and `splice(0)` empties that log, so every
 * expectation covers only the renders since the previous one.
 */
import { act, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { observable } from '../utils/observable';
import { NavigationContext } from './NavigationContext';
import type { Navigator } from './types';
import { useNavigation, useNavigationSource, useNavigationValue } from './useNavigation';

it('a component renders again only when a navigator member that it reads changes', () => {
  const source = observable({ currentRoute: '/', screenTitle: 'Home' } as Navigator);
  const drawn: string[] = [];
  const change = (members: Partial<Navigator>) => act(() => source.set({ ...source.get(), ...members }));

  function Title() {
    drawn.push(`title ${useNavigation().screenTitle}`);
    return null;
  }
  function Start() {
    drawn.push(`start ${useNavigationValue(({ currentRoute }) => currentRoute === '/')}`);
    return null;
  }
  function Handler() {
    drawn.push(`handler ${useNavigationSource().get().currentRoute}`);
    return null;
  }
  render(
    <NavigationContext value={source}>
      <Title />
      <Start />
      <Handler />
    </NavigationContext>,
  );
  expect(drawn.splice(0)).toEqual(['title Home', 'start true', 'handler /']);

  // `Start` goes from true to false here. The next change, to `/b`, leaves it false, so nothing
  // renders although the route differs. `Handler` reads the route without subscribing and is never
  // drawn again.
  change({ currentRoute: '/a' });
  expect(drawn.splice(0)).toEqual(['start false']);
  change({ currentRoute: '/b' });
  expect(drawn.splice(0)).toEqual([]);
  change({ screenTitle: 'B' });
  expect(drawn.splice(0)).toEqual(['title B']);
});
