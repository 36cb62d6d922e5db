/*
 * Renders whole rivers through the store, the plugins and the theme, to check what rows receive
 * from the screen around them. `open` shows one river from the initial state. The first test nests
 * a river inside a row and reads the container context at both levels. The second sends cells
 * through a cell builder plugin, for rows directly on the screen and for rows in a group.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { useContext, useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, expect, test } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import type { CellBuilder } from '../../cells/engine/types';
import group from '../../components/group';
import { ContainerContext } from '../../core/contexts/ContainerContext';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import type { StoreState } from '../../core/store/types';
import { ThemeManager } from '../../core/theme/ThemeManager';
import type { UIComponentRecord } from '../../core/types/configuration';
import { observable } from '../../core/utils/observable';
import { River } from './River';
import type { UIComponentProps } from './types';

afterEach(cleanup);

function open(screenId: string, initialState: Partial<StoreState>) {
  render(
    <Provider store={createVettoStore({ initialState })}>
      <NavigationContext value={observable({ currentRoute: `/river/${screenId}` } as Navigator)}>
        <ThemeManager plugins={[]}>
          <River screenId={screenId} />
        </ThemeManager>
      </NavigationContext>
    </Provider>,
  );
}

/**
 * Lazy loading is switched off in the rules, and the tests scroll nothing into view.
 */
const riverOf = (id: string, ui_components: readonly UIComponentRecord[]) => ({
  id,
  type: 'general_content',
  rules: { lazy_loading_enabled: false },
  ui_components,
});

/**
 * Prints the context value next to the id. Only the row called `outer` opens another river, so the
 * nesting stops after one level.
 */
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
  const plugins = [exportPlugin('row', Row, 'ui_component', 'row', PLAIN_ROW)];
  const rowOf = (id: string) => riverOf(id, [{ id, component_type: 'row' }]);
  open('outer', { plugins, rivers: { outer: rowOf('outer'), inner: rowOf('inner') } });
  await screen.findByText('inner true');
  // Both texts are in the document at the same time, so the inner river's value has not changed
  // what the outer row sees.
  expect(screen.getByText('outer false')).toBeTruthy();
});

/** Asks for the next page at once, although the feed has none. */
function EagerRow({ CellRenderer, loadNextData }: UIComponentProps) {
  // The effect does not look for a next page first. It runs on mount, and again if the row
  // receives a different `loadNextData`.
  useEffect(() => loadNextData(), [loadNextData]);
  return <CellRenderer item={{ id: 'film' }} />;
}

/**
 * A cell builder returns a component that also carries `hasFocusableInside`, so `Object.assign`
 * adds that function to the component. The label is read from the record given to the builder.
 */
const labelCells: CellBuilder = ({ component }) =>
  Object.assign(() => <Text>{`label ${component.styles?.label}`}</Text>, { hasFocusableInside: () => false });

test("a plugin's cells show the values of their own row, and its rows may ask for a page after the last", async () => {
  // All four rows share configuration 7 and differ in their label. Cells that were built once for
  // the configuration and then reused would show the same label in each row.
  const rowOf = (label: string) => ({
    id: label,
    component_type: 'eager',
    styles: { cell_plugin_configuration_id: 7, label },
  });
  const pair = {
    id: 'pair',
    component_type: 'group-lm',
    rules: { hide_component_if_data_is_empty: false },
    ui_components: [rowOf('c'), rowOf('d')],
  };
  // Style id 7 leads to the entry in `cellStyles`, whose `plugin_identifier` names the `labels`
  // plugin, and that plugin's builder makes the cells.
  open('home', {
    plugins: [
      exportPlugin('eager', EagerRow, 'ui_component', 'eager', PLAIN_ROW),
      exportPlugin('labels', labelCells, 'cell_builder', 'labels'),
      group,
    ],
    cellStyles: { 7: { plugin_identifier: 'labels', configuration: {} } },
    rivers: { home: riverOf('home', [rowOf('a'), rowOf('b'), pair]) },
  });
  await screen.findByText('label d');
  const labels = screen.getAllByText(/^label/).map(({ textContent }) => textContent);
  // The query returns elements in document order, so this also checks that the group's rows c and
  // d come after a and b.
  expect(labels).toEqual(['label a', 'label b', 'label c', 'label d']);
});
