/*
 * Opens a film inside `EntryProvider`, then changes the selected entries and the route around it,
 * and expects the film's record to stay as it was. `Row` passes what it reads and its select
 * function out to the test through variables.
 */
import { act, render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { useNavigation } from '../../core/navigation/useNavigation';
import { observable } from '../../core/utils/observable';
import { EntryProvider } from './EntryProvider';
import { useSelectEntry, VettoPipesEntryContext } from './VettoPipesEntryContext';

test('a docked film keeps its own entry and parent on every route', () => {
  const source = observable({ currentRoute: '/river/home/river/series' } as Navigator);
  const film = { id: 'film' };
  let select: ReturnType<typeof useSelectEntry> = () => undefined;
  let read: unknown;

  function Row() {
    const { currentRoute } = useNavigation();
    // The added `/river/player` is the part that the hook strips again, so the row reads the
    // record stored for the current route itself.
    [read] = VettoPipesEntryContext.useVettoPipesContext(`${currentRoute}/river/player`, true);
    select = useSelectEntry();
    return null;
  }
  const draw = (isOpen: boolean) => (
    <NavigationContext value={source}>
      <VettoPipesEntryContext.Provider>
        {isOpen ? (
          <EntryProvider entry={film}>
            <Row />
          </EntryProvider>
        ) : (
          <Row />
        )}
      </VettoPipesEntryContext.Provider>
    </NavigationContext>
  );
  const { rerender } = render(draw(false));
  // This must happen before the film opens, because `EntryProvider` looks up the parent only when
  // it gets a new entry.
  act(() => select({ id: 'series' }, '/river/home'));
  rerender(draw(true));
  expect(read).toEqual({ id: 'film', parent: { id: 'series' } });

  // Replaces the opener's entry, selects another entry on the film's own route and then leaves
  // that route. Each of these would show up in `read` if the record were built again or read from
  // the outer entries.
  act(() => {
    select({ id: 'other' }, '/river/home');
    select({ id: 'tapped' }, '/river/home/river/series');
    source.set({ ...source.get(), currentRoute: '/river/home' });
  });
  expect(read).toEqual({ id: 'film', parent: { id: 'series' } });
});
