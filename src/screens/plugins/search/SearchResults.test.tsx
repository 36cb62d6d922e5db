/*
 * Checks what the results show when their own feed cannot be loaded. A stubbed client rejects the
 * results feed and answers only '/own', so the outcome depends on whether the row component has a
 * source of its own. The store supplies the row plugin, and the contexts around `SearchResults`
 * supply navigation and theme.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, test, vi } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import { NavigationContext } from '../../../core/navigation/NavigationContext';
import type { Navigator } from '../../../core/navigation/types';
import { PLAIN_ROW } from '../../../core/plugins/componentTraits';
import { exportPlugin } from '../../../core/plugins/registry';
import { ThemeManager } from '../../../core/theme/ThemeManager';
import { observable } from '../../../core/utils/observable';
import { VettoPipesClient } from '../../../feeds/client/VettoPipesClient';
import type { UIComponentProps } from '../../river/types';
import { VettoUIComponent } from '../../river/VettoUIComponent';
import { SearchResults } from './SearchResults';

const Row = ({ vettoPipesData }: UIComponentProps) => <Text>{vettoPipesData.data?.title}</Text>;
/**
 * The component record in the test finds this plugin through the type 'row'.
 */
const plugins = [exportPlugin('row', VettoUIComponent(Row), 'ui_component', 'row', PLAIN_ROW)];
const navigation = observable({ currentRoute: '/river/search' } as Navigator);

// Restoring the mocks puts the real `get` back on the prototype, which would otherwise stay
// replaced for later tests.
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

test.each([
  ["the components' own feeds", { source: '/own' }, 'Songs for you'],
  ['an error message if the components have no feeds', {}, 'There has been an error loading this screen.'],
])('if the feed of results fails, the screen shows %s', async (_, data, shown) => {
  // The spy sits on the prototype, so it also covers clients that are created during rendering.
  vi.spyOn(VettoPipesClient.prototype, 'get').mockImplementation(async (url) => {
    // '/results' ends here and fails, while '/own' gets a title for the row to show.
    if (url !== '/own') throw new Error('no results');
    return { response: { title: 'Songs for you' }, code: 200 };
  });
  const store = createVettoStore({ initialState: { plugins, appData: { layoutVersion: 'v2' } } });
  render(
    <Provider store={store}>
      <NavigationContext value={navigation}>
        <ThemeManager plugins={[]}>
          <SearchResults
            shouldShowResults
            screenId="search"
            feedUrl="/results"
            riverComponents={[{ id: 'row', component_type: 'row', data }]}
          />
        </ThemeManager>
      </NavigationContext>
    </Provider>,
  );
  // The feeds settle after the first render, so the test has to wait. `findByText` rejects if the
  // text does not appear in time, which makes this line the assertion.
  await screen.findByText(shown);
});
