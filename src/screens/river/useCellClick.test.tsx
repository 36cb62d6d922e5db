/*
 * Checks which entry a cell tap opens and when it opens none. Each case renders the hook inside a
 * stub navigator with an optional tap action, calls the returned handler once and then reads the
 * shared mocks `push` and `customAction`, which are cleared before each test.
 */
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { CellTapContext } from '../../core/contexts/CellTapContext';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { observable } from '../../core/utils/observable';
import { useCellClick } from './useCellClick';

const push = vi.fn();
const customAction = vi.fn();
const navigation = observable({
  currentRoute: '/river/home',
  push,
  routeBelowNext: () => '/river/home',
} as unknown as Navigator);

const own = { id: 'own', type: { value: 'video' } };
const other = { id: 'other', type: { value: 'video' } };
const component = { id: 'list', component_type: 'list-lm' };

beforeEach(() => vi.clearAllMocks());

/**
 * Without `action` the context holds undefined, which is no function, so the handler takes the
 * path to `push`. The cell itself has the entry `own` at index 2.
 */
function tap(tapped: unknown, options: object = {}, action?: unknown) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation}>
      <CellTapContext value={action}>{children}</CellTapContext>
    </NavigationContext>
  );
  const input = { component: { ...component, ...options }, item: own, index: 2 };
  renderHook(() => useCellClick(input), { wrapper }).result.current(tapped);
}

// The touch event has neither `id` nor `type`, so the handler falls back to `own`.
it.each([
  ["the cell's own entry for a touch event", { nativeEvent: {} }, {}, own],
  ['another entry that is passed to the handler', other, {}, other],
  [
    "the target screen in the component's data",
    undefined,
    { data: { target: 'T' } },
    { ...own, screen_type: 'T' },
  ],
])('a tap opens %s', (_, tapped, options, opened) => {
  tap(tapped, options);
  // Comparing the whole list of calls also proves that `push` ran only once. Its second argument
  // is the object with `onRouteKnown`.
  expect(push.mock.calls).toEqual([[opened, expect.anything()]]);
});

it("a screen's own tap action runs instead of the navigation", () => {
  tap(other, {}, customAction);
  expect(customAction.mock.calls).toEqual([[other, 2]]);
  expect(push).not.toHaveBeenCalled();
});

it('a tap does nothing if the cells are not selectable', () => {
  tap(other, { rules: { component_cells_selectable: false } }, customAction);
  expect(customAction).not.toHaveBeenCalled();
  expect(push).not.toHaveBeenCalled();
});
