/*
 * Checks which navigator calls openTab makes for a tab with the target 'home', pressed on four
 * different routes. The fake navigator records goBack and replace in order, so a wrong argument or
 * a second call fails the test.
 */
import { expect, test } from 'vitest';
import type { Navigator } from '../../../core/navigation/types';
import { openTab } from './openTab';

const river = { id: 'home' };

test.each([
  { from: '/river/home', canGoBack: false, calls: [['replace', river]] },
  { from: '/river/home/river/show', calls: [['goBack', false, false, false]] },
  { from: '/river/home/river/show/river/cast', calls: [['goBack', false, false, true]] },
  { from: '/river/other/river/show', calls: [['replace', river]] },
])('a tab pressed on $from makes the navigator calls $calls', ({ from, canGoBack = true, calls }) => {
  // An entry is the method's name followed by its arguments, such as ['goBack', false, false,
  // true].
  const made: unknown[][] = [];
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void made.push([name, ...args]);
  const navigator = {
    currentRoute: from,
    canGoBack: () => canGoBack,
    goBack: note('goBack'),
    replace: note('replace'),
  } as unknown as Navigator;

  openTab({ item: { id: 'tab', type: 'label', data: { target: 'home' } }, river, navigator });
  expect(made).toEqual(calls);
});
