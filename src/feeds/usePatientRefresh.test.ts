/*
 * Follows one row through a refresh at once, a postponed one and the catching up, by counting
 * calls of `reloadData`.
 */
import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { usePatientRefresh } from './usePatientRefresh';

test('a row with further pages is refreshed only when its start is visible again', () => {
  const reloadData = vi.fn();
  const { current: row } = renderHook(() => usePatientRefresh({ reloadData, loadNext: vi.fn() })).result;
  // The start is hidden, but no further page was loaded, so the refresh is not postponed.
  row.onStartSeen(false);
  row.refresh();
  expect(reloadData).toHaveBeenCalledTimes(1);

  row.loadNextData();
  row.refresh();
  row.refresh();
  expect(reloadData).toHaveBeenCalledTimes(1);
  row.onStartSeen(true);
  // Two postponed refreshes make one reload, and the second report of a visible start adds none.
  row.onStartSeen(true);
  expect(reloadData).toHaveBeenCalledTimes(2);
  row.refresh();
  expect(reloadData).toHaveBeenCalledTimes(3);
});
