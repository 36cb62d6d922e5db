import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { Focusable, FocusLayer } from '../../core/focus/Focusable';
import { focusManager } from '../../core/focus/focusManager';
import { resolve } from '../../core/focus/focusNode';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { ThemeManager } from '../../core/theme/ThemeManager';
import type { UIComponentProps } from '../../screens/river/types';
import { GroupTV } from './GroupTV';

function Row({ component, focused, parentFocus, inGroup }: UIComponentProps) {
  return (
    <Focusable onPress={() => focusManager.setFocus(resolve(parentFocus?.nextFocusDown))}>
      {() => <Text>{`${component.id} ${focused} ${inGroup}`}</Text>}
    </Focusable>
  );
}

test('a child of a group is told whether it has the focus, and which child is below it', async () => {
  const plugins = [exportPlugin('row', Row, 'ui_component', 'row', PLAIN_ROW)];
  const store = createVettoStore({ initialState: { plugins } });
  const rows = ['first', 'second'].map((id) => ({ id, component_type: 'row' }));
  const props = { componentIndex: 0, vettoPipesData: { data: { entry: [{ id: 1 }] } }, onLoadFinished() {} };
  render(
    <Provider store={store}>
      <ThemeManager plugins={[]}>
        <FocusLayer>
          <GroupTV
            {...props}
            CellRenderer={Object.assign(() => null, { hasFocusableInside: () => false })}
            component={{ id: 'group', component_type: 'group-lm', ui_components: rows }}
          />
        </FocusLayer>
      </ThemeManager>
    </Provider>,
  );
  await screen.findByText('first true true');
  screen.getByText('second false true');

  act(() => focusManager.getFocused()?.props.onPress?.());
  screen.getByText('first false true');
  expect(screen.getByText('second true true')).toBeTruthy();
});
