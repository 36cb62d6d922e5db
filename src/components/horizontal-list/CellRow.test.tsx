/*
 * Renders the `FlatList` row and looks at the first film in the tree. The import spells out the
 * extension, so that the browser variant is not picked instead.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { noop } from 'es-toolkit';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, expect, test } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { CellRow } from './CellRow.tsx';

afterEach(cleanup);

const entries = Array.from({ length: 30 }, (_, index) => ({ id: `film-${index}` }));

// A cell and its gutter take 108, so an offset of 1296 gives the initial index 12.
test.each([
  [0, 'film-0'],
  [108 * 12, 'film-12'],
])('a row on a device that was scrolled to %i starts again with %s', (firstOffset, first) => {
  render(
    <Provider store={createVettoStore({})}>
      <CellRow
        entries={entries}
        renderCell={({ id }) => <Text>{id}</Text>}
        cellWidth={100}
        gutterWidth={8}
        firstOffset={firstOffset}
        cellsInView={4}
        loadNextData={noop}
      />
    </Provider>,
  );
  expect(screen.getAllByText(/^film/)[0]?.textContent).toBe(first);
});
