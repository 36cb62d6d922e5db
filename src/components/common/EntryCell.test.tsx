/*
 * Checks when `EntryCell` renders again and when a press reaches its handler. The renderer is a
 * mock that counts its calls, and the click hook is replaced, so no entry is really opened.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import type { UIComponentProps } from '../../screens/river/types';
import { EntryCell } from './EntryCell';

const onPress = vi.fn();
// Vitest moves this call above the imports. That works because `onPress` is read only when the
// hook runs.
vi.mock('../../screens/river/useCellClick', () => ({ useCellClick: () => onPress }));

const draw = vi.fn(({ state }) => <span>{state}</span>);
const CellRenderer = draw as unknown as UIComponentProps['CellRenderer'];
/**
 * Shared by all renders, since the cell compares these props by identity and a new object would
 * make it render again.
 */
const item = { id: 7 };
const component = { id: 'list', component_type: 'list-lm' };
const cellOf = (more: Partial<Parameters<typeof EntryCell>[0]> = {}) => (
  <EntryCell
    item={item}
    component={component}
    CellRenderer={CellRenderer}
    vettoPipesData={{ data: { title: 'Feed', entry: [item] } }}
    style={{ width: 100 }}
    {...more}
  />
);

afterEach(cleanup);

test('a new page of the feed does not render the existing cells again, but a new width does', () => {
  const { rerender } = render(cellOf());
  // The feed object is new, but its title is the same.
  rerender(cellOf({ vettoPipesData: { data: { title: 'Feed', entry: [item, { id: 8 }] } } }));
  expect(draw).toHaveBeenCalledTimes(1);
  rerender(cellOf({ style: { width: 120 } }));
  expect(draw).toHaveBeenCalledTimes(2);
});

test('a press on a cell opens its entry, unless the component makes its cells not selectable', () => {
  const { rerender } = render(cellOf());
  fireEvent.click(screen.getByTestId('7'));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(cellOf({ component: { ...component, rules: { component_cells_selectable: false } } }));
  fireEvent.click(screen.getByTestId('7'));
  // Still 1, the call from before the rule.
  expect(onPress).toHaveBeenCalledTimes(1);
});
