/*
 * Follows entries from screen to screen through the shared map of routes. Each hook call gets a
 * screen's route, reads from the route one screen above it and writes to its own, so one screen's
 * setter changes what the next one reads.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { VettoPipesEntryContext } from './VettoPipesEntryContext';

const { Provider, useVettoPipesContext } = VettoPipesEntryContext;
const HOME = '/river/home';
const DETAILS = '/river/home/river/details';

test("a screen reads the entry that opened it, whose parent is the previous screen's entry", () => {
  const { result } = renderHook(
    () => ({
      home: useVettoPipesContext(HOME),
      details: useVettoPipesContext(DETAILS),
      episode: useVettoPipesContext(`${DETAILS}/river/episode`),
      nested: useVettoPipesContext(`${DETAILS}/river/tab`, true),
    }),
    { wrapper: Provider },
  );

  // Stored under `HOME`, which is the parent route of `DETAILS`. `HOME` itself has only one
  // screen, so nothing is stored above it.
  act(() => result.current.home[1]({ id: 'series' }));
  expect(result.current.details[0]).toEqual({ id: 'series' });
  expect(result.current.home[0]).toBeUndefined();

  act(() => result.current.details[1]({ id: 'episode' }));
  expect(result.current.episode[0]).toEqual({ id: 'episode', parent: { id: 'series' } });
  // No entry was selected below the episode, so the lookup by parent id falls back to the episode
  // itself.
  expect(result.current.nested[0]?.id).toBe('episode');
});

test("an entry's parent is stored without its list of entries", () => {
  const { result } = renderHook(
    () =>
      [
        useVettoPipesContext(HOME),
        useVettoPipesContext(DETAILS),
        useVettoPipesContext(`${DETAILS}/a/b`),
      ] as const,
    { wrapper: Provider },
  );
  const entry = { id: 'first' };
  act(() => result.current[0][1]({ id: 'feed', entry: [entry] }));
  // Passes on the very object from the feed's list. The list is recognised by identity, so an
  // equal copy would leave it in the stored parent.
  act(() => result.current[1][1](result.current[1][0]?.entry?.[0] ?? {}));
  expect(result.current[2][0]).toEqual({ id: 'first', parent: { id: 'feed' } });
});
