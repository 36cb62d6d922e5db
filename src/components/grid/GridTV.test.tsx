/*
 * Runs the television grid with a real store, theme and focus manager, and checks how it reacts
 * when its feed shrinks while it is scrolled. The tests share one helper that renders the grid,
 * waits for the first focus and hands back the controls. They watch two things: the calls that
 * scroll the river, and which cells are rendered.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import { noop } from 'es-toolkit';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { Focusable, FocusLayer } from '../../core/focus/Focusable';
import { focusManager } from '../../core/focus/focusManager';
import type { FocusNode } from '../../core/focus/focusNode';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { ThemeManager } from '../../core/theme/ThemeManager';
import { GridTV } from './GridTV';

/**
 * Four columns make cell 4 the first of the second row, and with three rows per screen a page has
 * 12 cells.
 */
const component = { id: 'grid', component_type: 'grid-lm', styles: { component_columns: 4 } };
const navigation = { get: () => ({}) as Navigator, subscribe: () => () => undefined };
/**
 * Draws nothing, so the tests find a cell by the test id that TelevisionCell puts on its view.
 */
const CellRenderer = Object.assign(() => null, { hasFocusableInside: () => false });

afterEach(cleanup);

/**
 * Shows a grid with these entries and an element below it. Returns the function that scrolls the river, and
 * functions that change the entries and that move the focus to the element below.
 */
async function open(ids: readonly string[]) {
  const below = createRef<FocusNode>();
  const store = createVettoStore({});
  const scrollRiverByOffset = vi.fn();
  const gridOf = (shown: readonly string[]) => (
    <Provider store={store}>
      <ThemeManager plugins={[]}>
        <NavigationContext value={navigation}>
          <FocusLayer>
            <GridTV
              component={component}
              componentIndex={0}
              CellRenderer={CellRenderer}
              vettoPipesData={{ data: { entry: shown.map((id) => ({ id })) } }}
              scrollRiverByOffset={scrollRiverByOffset}
              onLoadFinished={noop}
              loadNextData={noop}
            />
            <Focusable ref={below} />
          </FocusLayer>
        </NavigationContext>
      </ThemeManager>
    </Provider>
  );
  const { rerender } = render(gridOf(ids));
  // The focus does not have to be there right after the render, and the moves in the tests start
  // from the focused cell.
  await waitFor(() => expect(focusManager.getFocused()).toBeTruthy());
  return {
    scrollRiverByOffset,
    // Renders the same tree with the same store, so the grid keeps its page and focused row and
    // only its entries change.
    change: (next: readonly string[]) => rerender(gridOf(next)),
    leave: () => act(() => focusManager.setFocus(below)),
  };
}

test('the river follows the focus when the only cell of the last row is removed', async () => {
  const { scrollRiverByOffset, change } = await open(['a', 'b', 'c', 'd', 'e']);
  expect(scrollRiverByOffset).not.toHaveBeenCalled();

  act(() => focusManager.move('down'));
  // The offset depends on measured layout, so only the index is checked exactly: one row down from
  // cell 0 is cell 4.
  expect(scrollRiverByOffset).toHaveBeenLastCalledWith(expect.anything(), true, 'grid', 4);
  change(['a', 'b', 'c', 'd']);
  // Removing cell 4 puts the focus on cell 3. No key was pressed, so the river scrolls only
  // because the row changed from 1 to 0.
  await waitFor(() => expect(scrollRiverByOffset).toHaveBeenLastCalledWith(0, true, 'grid', 3));
});

test('a grid that was scrolled far down shows its cells when its feed becomes much shorter', async () => {
  const { scrollRiverByOffset, change } = await open(Array.from({ length: 60 }, (_, index) => `${index}`));
  // Nine moves down from cell 0 end at cell 9 * 4 = 36. Each move is awaited, because the grid
  // renders further cells in a transition after the focus has moved.
  for (let row = 1; row < 10; row += 1) await act(async () => focusManager.move('down'));
  expect(scrollRiverByOffset).toHaveBeenLastCalledWith(expect.anything(), true, 'grid', 36);
  change(['0', '1', '2']);
  // Cell 36 lies on page 3, but three entries fill only page 0. The page must drop to 0 for the
  // remaining cells to be rendered, and the focus lands on the last of them.
  await waitFor(() => expect(scrollRiverByOffset).toHaveBeenLastCalledWith(0, true, 'grid', 2));
});

test('a grid without the focus shows its first cells when its feed becomes shorter and then longer again', async () => {
  const ids = Array.from({ length: 60 }, (_, index) => `${index}`);
  const { change, leave } = await open(ids);
  for (let row = 1; row < 10; row += 1) await act(async () => focusManager.move('down'));
  // On page 3 the rendered range starts at (3 - 1) * 12 = 24, so cell 0 is not rendered.
  expect(screen.queryByTestId('0')).toBeNull();
  // With the focus outside the grid, the page has to be lowered by the shorter feed itself and not
  // by a newly focused cell.
  leave();
  change(['0', '1', '2']);
  // The page stays 0 when the long feed returns, so the range is 0 to 36 and includes the first
  // cell.
  change(ids);
  screen.getByTestId('0');
});
