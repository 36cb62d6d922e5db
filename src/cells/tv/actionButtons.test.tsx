import { act, cleanup, render } from '@testing-library/react';
import { createContext, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { TelevisionCell } from '../../components/common/TelevisionCell';
import { FocusLayer } from '../../core/focus/Focusable';
import { FocusableList } from '../../core/focus/FocusableList';
import { focusManager } from '../../core/focus/focusManager';
import type { Direction } from '../../core/focus/focusNode';
import type { PipesEntry } from '../../core/types/feed';
import type { ActionPluginContext } from '../../core/types/plugin';
import { ActionsContext, type ActionsContextValue } from '../engine/useActions';
import { MasterCell } from './cell1/MasterCell';

vi.mock('../../core/utils/platform', async (original) => ({
  ...(await original<typeof import('../../core/utils/platform')>()),
  isTV: () => true,
}));
afterEach(cleanup);

const films = ['star', 'whale'].map((id) => ({ id, title: id }));
const invoked = vi.fn();
const actionNamed = (name: string) => {
  const context = createContext<ActionPluginContext | undefined>({
    initialEntryState: ({ id }: PipesEntry) => ({ label: `${name} ${id}` }),
    invokeAction: ({ id }: PipesEntry) => invoked(name, id),
  });
  return { module: { context } };
};
const actions = { keep: actionNamed('keep'), share: actionNamed('share') };

const component = { id: 'row', component_type: 'row', styles: { cell_plugin_configuration_id: 'a' } };
const CellRenderer = MasterCell({
  component,
  styles: {},
  isRTL: false,
  cellStyles: {
    a: {
      plugin_identifier: 'cell_1_tv',
      configuration: {
        styles: {
          tv_buttons_container_buttons_enabled: true,
          tv_buttons_button_1_button_enabled: true,
          tv_buttons_button_1_assign_action: 'keep',
          tv_buttons_button_2_button_enabled: true,
          tv_buttons_button_2_assign_action: 'share',
        },
      },
    },
  },
});

const store = createVettoStore();

const App = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ActionsContext value={{ actions } as unknown as ActionsContextValue}>
      <FocusLayer>{children}</FocusLayer>
    </ActionsContext>
  </Provider>
);

test('arrow keys lead to the next button or cell, and a press runs the action of that button', async () => {
  await act(async () =>
    render(
      <FocusableList
        horizontal
        data={films}
        keyOf={({ id }) => id}
        renderItem={({ item, isFocused }) => (
          <TelevisionCell
            item={item}
            isFocused={isFocused}
            component={component}
            CellRenderer={CellRenderer}
          />
        )}
      />,
      { wrapper: App },
    ),
  );
  const pressAfter = async (direction?: Direction) => {
    await act(async () => {
      if (direction) focusManager.move(direction);
      focusManager.press();
    });
    return invoked.mock.lastCall?.join(' ');
  };

  expect(await pressAfter()).toBe('keep star');
  expect(await pressAfter('right')).toBe('share star');
  expect(await pressAfter('right')).toBe('keep whale');
  expect(await pressAfter('right')).toBe('share whale');
  expect(await pressAfter('left')).toBe('keep whale');
  expect(await pressAfter('left')).toBe('keep star');
});
