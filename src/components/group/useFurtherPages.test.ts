/*
 * Runs the hook with a platform check that answers television, and counts the calls of one mock
 * loader while `hasFurtherPages` goes from false to true and back.
 */
import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useFurtherPages } from './useFurtherPages';

vi.mock(import('../../core/utils/platform'), async (original) => ({
  ...(await original()),
  isTV: () => true,
}));

test('on a television, a full row loads one page for the rows below it, and again if a reload brings only the first page', () => {
  const loadNextData = vi.fn();
  const { result, rerender } = renderHook(
    (hasFurtherPages) =>
      useFurtherPages({ hasFurtherPages, isPagingChildFull: true, loadNextData, onStartSeen: undefined }),
    { initialProps: false },
  );
  expect(loadNextData).not.toHaveBeenCalled();
  result.current.loadNext();
  expect(loadNextData).toHaveBeenCalledTimes(1);
  rerender(true);
  result.current.loadNext();
  expect(loadNextData).toHaveBeenCalledTimes(1);
  // Nothing calls `loadNext` after this: the hook's effect asks for the page itself.
  rerender(false);
  expect(loadNextData).toHaveBeenCalledTimes(2);
});
