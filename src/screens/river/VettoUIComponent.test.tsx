import { cleanup, render } from '@testing-library/react';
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
    />
  );
  const { container, rerender } = render(element(feed));
  return { container, update: (next: FeedState) => rerender(element(next)) };
}

const empty = { allowsEmptyDataSource: true };

test.each<[what: string, feed: FeedState, text: string, reports: number, options?: object, source?: null]>([
  ['a feed that loads', { url, loading: true }, 'loading', 0],
  ['a feed from the cache', { url, loading: false, data }, 'drawn', 1],
  ['a failed refresh of a good feed', { url, loading: false, data, error }, 'drawn', 1],
  ['a feed that says nothing of loading', { data }, 'drawn', 0],
  ['no address', { loading: true, data: null }, 'loading', 1],
  ['no address, where none is needed', { loading: true }, 'drawn', 1, empty, null],
  ['its own reports', { url, loading: false, data }, 'drawn', 0, { skipOnLoadFinished: true }],
])('%s', (_, feed, text, reports, options, source) => {
  expect(draw(feed, options, source).container.textContent).toBe(text);
  expect(onLoadFinished).toHaveBeenCalledTimes(reports);
  expect(onLoadFailed).not.toHaveBeenCalled();
});

test('a failure is reported once, under the place of the component', () => {
  const { container, update } = draw({ url, loading: false, error });
  update({ url, loading: false, error });

  expect(container.textContent).toBe('failed');
  expect(onLoadFailed.mock.calls).toEqual([[{ error, index: 3 }]]);
});

test('each load that shows reports when it ends', () => {
  const { update } = draw({ url, loading: false, data });
  update({ url, loading: true, data });
  update({ url, loading: false, data });
  expect(onLoadFinished).toHaveBeenCalledTimes(2);
});
