/*
 * Takes the hook through one sequence for three different reloads: entries arrive, one is chosen,
 * the feed turns undefined, new objects arrive, and a choice with an outdated index follows.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { PipesEntry } from '../../core/types/feed';
import { useShownEntry } from './useShownEntry';

/** Every load of a feed creates new objects. */
const load = (...ids: number[]): PipesEntry[] => ids.map((id) => ({ id }));

test.each([
  { title: 'in another order', next: load(4, 3, 2, 1), shown: 2, index: 2 },
  { title: 'with fewer entries', next: load(2), shown: 2, index: 0 },
  { title: 'without the shown entry', next: load(3, 4), shown: 3, index: 0 },
])(
  'the shown entry stays while the feed loads again, and afterwards if the feed returns $title',
  ({ next, shown, index }) => {
    const first = load(1, 2, 3, 4);
    const { result, rerender } = renderHook((entries) => useShownEntry(entries), {
      initialProps: undefined as PipesEntry[] | undefined,
    });
    rerender(first);
    expect(result.current).toMatchObject({ entry: { id: 1 }, index: 0 });

    // This `show` comes from an early render and is called again after the reload. Its state
    // updater then searches the current entries.
    const { show } = result.current;
    act(() => show({ id: 2 }, 1));
    rerender(undefined);
    expect(result.current).toMatchObject({ entries: first, entry: { id: 2 }, index: 1 });
    rerender(next);
    // In the last case id 2 is not in [3, 4], so the search gives -1 and the first entry, 3, is
    // shown at index 0.
    expect(result.current).toMatchObject({ entry: { id: shown }, index });

    // a choice that has waited for a login
    act(() => show({ id: 3 }, 2));
    expect(result.current.entry).toEqual(next.find(({ id }) => id === 3) ?? next[0]);
  },
);
