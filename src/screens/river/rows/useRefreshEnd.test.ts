/*
 * Mounts the hook idle over one fixed list of six rows, then turns `refreshing` on and reports
 * reloads by row id to see when `onRefresh(false)` is called. The store has to exist first,
 * because the hook looks up each row's plugin in it.
 */
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import { PLAIN_ROW } from '../../../core/plugins/componentTraits';
import { exportPlugin } from '../../../core/plugins/registry';
import { useRefreshEnd } from './useRefreshEnd';

createVettoStore({
  initialState: { plugins: [exportPlugin('row', () => null, 'ui_component', 'row', PLAIN_ROW)] },
});

const onRefresh = vi.fn();
const row = (id: string, data: object = { source: 'https://feeds.example' }) => ({
  id,
  component_type: 'row',
  data,
});
/**
 * Of these, `a`, `b` and `far` can report a reload. `favourites` has the excluded type, `plain`
 * has neither a source nor a feed, and the type of `unknown` has no plugin in the store.
 */
const rows = [
  row('a'),
  row('b'),
  row('favourites', { type: 'FAVOURITES' }),
  row('plain', {}),
  { ...row('unknown'), component_type: 'nobody-knows' },
  row('far'),
];

beforeEach(() => vi.clearAllMocks());

function pull(visible: readonly string[]) {
  const options = (refreshing: boolean) => ({
    rows,
    feed: undefined,
    inViewport: new Set(visible),
    pullToRefreshProps: { refreshing, onRefresh },
  });
  const { result, rerender } = renderHook(useRefreshEnd, { initialProps: options(false) });
  return {
    report: (id: string) => act(() => result.current(id)),
    refresh: (refreshing: boolean) => rerender(options(refreshing)),
  };
}

test('a pull to refresh ends when all visible rows with a feed have reloaded', () => {
  const { report, refresh } = pull(['a', 'b', 'favourites', 'plain', 'unknown']);
  refresh(true);
  report('a');
  // This row is outside the viewport, so its report cannot stand in for the one still due from
  // `b`.
  report('far');
  expect(onRefresh).not.toHaveBeenCalled();
  report('b');
  expect(onRefresh.mock.calls).toEqual([[false]]);
});

test('a reload that ends after the pull does not count for the next pull', () => {
  const { report, refresh } = pull(['a']);
  refresh(true);
  report('a');
  refresh(false);
  // The pull is over, so this report is dropped. If it were kept, the next pull would find `a`
  // already reloaded and call `onRefresh` a second time.
  report('a');
  refresh(true);
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('a pull to refresh ends at once if no visible row has a feed to reload', () => {
  pull(['favourites']).refresh(true);
  expect(onRefresh.mock.calls).toEqual([[false]]);
});
