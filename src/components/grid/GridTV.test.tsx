import { act, render, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { FocusLayer } from '../../core/focus/Focusable';
import { focusManager } from '../../core/focus/focusManager';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { ThemeManager } from '../../core/theme/ThemeManager';
import { GridTV } from './GridTV';

const component = { id: 'grid', component_type: 'grid-lm', styles: { component_columns: 4 } };
const navigation = { get: () => ({}) as Navigator, subscribe: () => () => undefined };
const CellRenderer = Object.assign(() => null, { hasFocusableInside: () => false });

test('the river follows the focus when the only cell of the last row is removed', async () => {
  const store = createVettoStore({});
  const scrollRiverByOffset = vi.fn();
  const gridOf = (...ids: readonly string[]) => (
    <Provider store={store}>
      <ThemeManager plugins={[]}>
        <NavigationContext value={navigation}>
          <FocusLayer>
            <GridTV
              component={component}
              componentIndex={0}
              CellRenderer={CellRenderer}
              vettoPipesData={{ data: { entry: ids.map((id) => ({ id })) } }}
              scrollRiverByOffset={scrollRiverByOffset}
              onLoadFinished={() => undefined}
            />
          </FocusLayer>
        </NavigationContext>
      </ThemeManager>
    </Provider>
  );
  const { rerender } = render(gridOf('a', 'b', 'c', 'd', 'e'));
  await waitFor(() => expect(focusManager.getFocused()).toBeTruthy());
  expect(scrollRiverByOffset).not.toHaveBeenCalled();

  act(() => focusManager.move('down'));
  expect(scrollRiverByOffset).toHaveBeenLastCalledWith(expect.anything(), true, 'grid', 4);
  rerender(gridOf('a', 'b', 'c', 'd'));
  await waitFor(() => expect(scrollRiverByOffset).toHaveBeenLastCalledWith(0, true, 'grid', 3));
});
