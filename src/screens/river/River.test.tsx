import { render, screen } from '@testing-library/react';
import { useContext } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { ContainerContext } from '../../core/contexts/ContainerContext';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { ThemeManager } from '../../core/theme/ThemeManager';
import { observable } from '../../core/utils/observable';
import { River } from './River';
import type { UIComponentProps } from './types';

function Row({ component: { id } }: UIComponentProps) {
  const { isScreenWrappedInContainer } = useContext(ContainerContext);
  return (
    <>
      <Text>{`${id} ${isScreenWrappedInContainer}`}</Text>
      {id === 'outer' ? <River screenId="inner" isInsideContainer /> : null}
    </>
  );
}

test('components can tell whether their screen is shown inside another screen', async () => {
  const riverOf = (id: string) => ({
    id,
    type: 'general_content',
    rules: { lazy_loading_enabled: false },
    ui_components: [{ id, component_type: 'row' }],
  });
  const plugins = [exportPlugin('row', Row, 'ui_component', 'row', PLAIN_ROW)];
  const store = createVettoStore({
    initialState: { plugins, rivers: { outer: riverOf('outer'), inner: riverOf('inner') } },
  });
  render(
    <Provider store={store}>
      <NavigationContext value={observable({ currentRoute: '/river/outer' } as Navigator)}>
        <ThemeManager plugins={[]}>
          <River screenId="outer" />
        </ThemeManager>
      </NavigationContext>
    </Provider>,
  );
  await screen.findByText('inner true');
  expect(screen.getByText('outer false')).toBeTruthy();
});
