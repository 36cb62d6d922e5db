/*
 * Renders the favourites screen with a real store and theme, and changes the favourites through
 * the same bridge functions that the app uses. `open` puts one river with a single `list`
 * component on the screen. That component draws the titles in its feed and passes the record it
 * received to `drawnData`, so the tests can check both the visible text and the rewritten data
 * source.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { removeFromFavorites, setAsFavorite } from '../../core/bridge/localFavourites';
import { localStorage } from '../../core/bridge/storage';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { ThemeManager } from '../../core/theme/ThemeManager';
import type { DataSourceRecord } from '../../core/types/configuration';
import { observable } from '../../core/utils/observable';
import { getNumberOfLines } from './emptyTextStyles';
import { Favorites } from './FavouritesScreen';
import type { UIComponentProps } from './types';

const drawnData = vi.fn();

function List({ component, vettoPipesData }: UIComponentProps) {
  drawnData(component.data);
  return vettoPipesData.data?.entry?.map(({ id, title }) => <Text key={id}>{title}</Text>);
}

const plugins = [exportPlugin('list', List, 'ui_component', 'list', PLAIN_ROW)];
const navigation = observable({ currentRoute: '/river/hearts' } as Navigator);
const entry = (id: string) => ({ id, title: `Film ${id}` });

// Restoring the mocks gives `localStorage.getItem` its real behaviour back after the test that
// makes it fail.
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

/**
 * The same river goes into the store and into `screenData`, and its id matches the current route.
 * Without `data`, the component has no published feed at all.
 */
function open(data?: DataSourceRecord) {
  const ui_components = [{ id: 'one', component_type: 'list', data }];
  const river = { id: 'hearts', type: 'favorites', ui_components };
  const store = createVettoStore({ initialState: { plugins, rivers: { hearts: river } } });
  render(
    <Provider store={store}>
      <NavigationContext value={navigation}>
        <ThemeManager plugins={[]}>
          <Favorites screenData={river} />
        </ThemeManager>
      </NavigationContext>
    </Provider>,
  );
}

test('added favourites appear on the screen, and removed favourites disappear', async () => {
  open();
  await screen.findByText("You don't have any favorites");

  await setAsFavorite(entry('a'));
  await screen.findByText('Film a');
  // Removing the last favourite before adding another takes the screen through its empty state and
  // back to a list.
  await removeFromFavorites(entry('a'));
  await setAsFavorite(entry('b'));
  await screen.findByText('Film b');
  // The wait for "Film b" comes first, so this looks at the updated list and not at the old one.
  expect(screen.queryByText('Film a')).toBeNull();
});

test('the component shows favourites instead of its published feed, but keeps its target', async () => {
  await setAsFavorite(entry('a'));
  open({ source: '/feed', mapping: {}, target: 'player', connected: true });
  await screen.findByText('Film a');
  // `source` and `mapping` are gone, while `target` and `connected` are carried over. Only the
  // last call counts, so earlier draws do not disturb the check.
  expect(drawnData).toHaveBeenLastCalledWith({ type: 'FAVOURITES', target: 'player', connected: true });
});

test('favourites that cannot be read are shown as an empty list', async () => {
  vi.spyOn(localStorage, 'getItem').mockRejectedValue(new Error('no storage'));
  open();
  await screen.findByText("You don't have any favorites");
});

// Only undefined leads to the default of one line. An empty string and null both give 0, as they
// do in a plain conversion with `Number`.
test.each([
  ['3', 3],
  [undefined, 1],
  ['', 0],
  [null, 0],
])('the published number of lines %j is read as %i', (lines, expected) => {
  expect(getNumberOfLines({ empty_text_number_of_lines: lines })).toBe(expected);
});
