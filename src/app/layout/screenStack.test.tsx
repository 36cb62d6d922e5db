/*
 * Walks through navigation steps with bare elements, since `keepScreens` reads nothing of a screen
 * but its key. Each walk feeds the returned list into the next step, as Transitioner does with its
 * state.
 */
import { View } from 'react-native';
import { expect, test } from 'vitest';
import type { StackAction } from '../../core/navigation/types';
import { keepScreens } from './screenStack';

test('screens are kept while the user can go back to them', () => {
  const walk = (...steps: readonly (readonly [StackAction, string])[]) => {
    let kept: ReturnType<typeof keepScreens> = [];
    let current = <View key="home" />;
    for (const [action, key] of steps) {
      const next = <View key={key} />;
      kept = keepScreens(kept, current, next, action);
      current = next;
    }
    return kept.map(({ key }) => key);
  };

  expect(walk(['PUSH', 'a'], ['PUSH', 'b'])).toEqual(['home', 'a']);
  expect(walk(['PUSH', 'a'], ['PUSH', 'b'], ['POP', 'a'])).toEqual(['home']);
  expect(walk(['PUSH', 'a'], ['PUSH', 'b'], ['POP', 'home'])).toEqual([]);
  expect(walk(['PUSH', 'a'], ['REPLACE', 'b'])).toEqual([]);
  // Leaving the hook screen adds nothing, so only `home` lies below `a`.
  expect(walk(['PUSH', '/hooks/gate'], ['PUSH', 'a'])).toEqual(['home']);
  expect(walk(['PUSH', 'a'], ['PUSH', 'b'], ['PUSH', 'c'], ['PUSH', 'd'])).toEqual(['a', 'b', 'c']);
  // The limit of three has already dropped `home`, so the search finds no match and the list is
  // emptied.
  expect(walk(['PUSH', 'a'], ['PUSH', 'b'], ['PUSH', 'c'], ['PUSH', 'd'], ['POP', 'home'])).toEqual([]);
});

test('an Apple TV keeps a screen that was replaced through the menu', () => {
  const [home, shows] = [<View key="home" />, <View key="shows" />];
  const kept = keepScreens([], home, shows, 'REPLACE', true);
  expect(kept).toEqual([home]);
  // `home` leaves the list when it is shown again, so no key occurs twice in Transitioner.
  expect(keepScreens(kept, shows, home, 'REPLACE', true)).toEqual([shows]);
});
