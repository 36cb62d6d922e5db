/*
 * Checks what a component wrapped by `VettoUIComponent` shows for a given feed state and how often
 * it reports to the river. `draw` renders one state and returns `update` for the next, so the
 * later tests can follow a sequence of states. The two report mocks are shared by the tests and
 * cleared after each one.
 */
import { cleanup, render } from '@testing-library/react';
import { noop } from 'es-toolkit';
import { afterEach, expect, test, vi } from 'vitest';
import type { FeedState } from './types';
import { VettoUIComponent } from './VettoUIComponent';

const parts = { Component: () => 'drawn', LoadingComponent: () => 'loading', ErrorComponent: () => 'failed' };
const onLoadFinished = vi.fn();
const onLoadFailed = vi.fn();
const url = 'https://feeds.example/one';
const data = { title: 'One' };
const error = new Error('no feed');

afterEach(() => {
  cleanup();
  vi.clearAllMocks();
});

/**
 * The wrapper is created once per call, since a new component type in `update` would remount and
 * run its effects afresh. Passing undefined as `source` selects the default address, while null
 * stays null and means no data source.
 */
function draw(feed: FeedState, options = {}, source: string | null = url) {
  const Component = VettoUIComponent({ ...parts, options });
  const element = (vettoPipesData: FeedState) => (
    <Component
      component={{ id: 'one', component_type: 'one', data: { source } }}
      componentIndex={3}
      CellRenderer={Object.assign(() => null, { hasFocusableInside: () => false })}
      vettoPipesData={vettoPipesData}
      onLoadFinished={onLoadFinished}
      onLoadFailed={onLoadFailed}
      loadNextData={noop}
    />
  );
  const { container, rerender } = render(element(feed));
  return { container, update: (next: FeedState) => rerender(element(next)) };
}

const empty = { allowsEmptyDataSource: true };

// `reports` counts the calls of `onLoadFinished` after a single render. The state `{ data }` gives
// 0, because `loading` is undefined and so never counts as ended.
test.each<[title: string, feed: FeedState, text: string, reports: number, options?: object, source?: null]>([
  ['a loading feed shows the loading view', { url, loading: true }, 'loading', 0],
  ['a cached feed is shown and reported as loaded', { url, loading: false, data }, 'drawn', 1],
  ['the earlier feed stays visible after a failed refresh', { url, loading: false, data, error }, 'drawn', 1],
  ['a feed that never loads is shown without a report', { data }, 'drawn', 0],
  [
    'a component without a feed address lets the rows below it appear',
    { loading: true, data: null },
    'loading',
    1,
  ],
  ['a component that needs no feed is shown without an address', { loading: true }, 'drawn', 1, empty, null],
  [
    'a component that reports its own loading is not reported again',
    { url, loading: false, data },
    'drawn',
    0,
    { skipOnLoadFinished: true },
  ],
])('%s', (_, feed, text, reports, options, source) => {
  expect(draw(feed, options, source).container.textContent).toBe(text);
  expect(onLoadFinished).toHaveBeenCalledTimes(reports);
  expect(onLoadFailed).not.toHaveBeenCalled();
});

test("each failure is reported once, with the component's position", () => {
  const { container, update } = draw({ url, loading: false, error });
  update({ url, loading: false, error });

  expect(container.textContent).toBe('failed');
  expect(onLoadFailed.mock.calls).toEqual([[{ error, index: 3 }]]);

  // The retry flag changes the effect's dependencies but suppresses the report; clearing it runs
  // the effect again with the same error, which makes the second call.
  update({ url, loading: false, error, isRetried: true });
  expect(container.textContent).toBe('failed');
  update({ url, loading: false, error });
  expect(onLoadFailed).toHaveBeenCalledTimes(2);
});

test('a component is reported again after its feed has reloaded', () => {
  const { update } = draw({ url, loading: false, data });
  // Loading with an address makes the feed unsettled, so the next update settles it again: one
  // report on mount plus one now gives two.
  update({ url, loading: true, data });
  update({ url, loading: false, data });
  expect(onLoadFinished).toHaveBeenCalledTimes(2);
});
