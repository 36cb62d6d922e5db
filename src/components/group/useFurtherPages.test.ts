import { renderHook } from '@testing-library/react';
import { range } from 'es-toolkit';
import { expect, test, vi } from 'vitest';
import { useFirstPage } from './useFirstPage';
import { useFurtherPages } from './useFurtherPages';

vi.mock(import('../../core/utils/platform'), async (original) => ({
  ...(await original()),
  isTV: () => true,
}));

test('on a television, a full row loads one page for the rows below it, and again after a reload', () => {
  const loadNextData = vi.fn();
  const entries = range(20).map((id) => ({ id }));
  const feedOf = (count: number, next: string) => ({ entry: entries.slice(0, count), next });
  const { result, rerender } = renderHook(
    (feed) => {
      const firstPage = useFirstPage(feed);
      return useFurtherPages({
        firstPage,
        entriesCount: feed.entry.length,
        isPagingChildFull: true,
        loadNextData,
        onStartSeen: undefined,
      });
    },
    { initialProps: feedOf(10, 'page 2') },
  );
  expect(loadNextData).not.toHaveBeenCalled();
  result.current.loadNext();
  expect(loadNextData).toHaveBeenCalledTimes(1);
  rerender(feedOf(20, 'page 3'));
  result.current.loadNext();
  expect(loadNextData).toHaveBeenCalledTimes(1);
  rerender(feedOf(10, 'page 2'));
  expect(loadNextData).toHaveBeenCalledTimes(2);
});
