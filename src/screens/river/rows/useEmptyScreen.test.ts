/*
 * Checks that a late layout report cannot hide the error of a screen whose rows take no room.
 */
import { act, renderHook } from '@testing-library/react';
import type { View } from 'react-native';
import { expect, test } from 'vitest';
import { useEmptyScreen } from './useEmptyScreen';

test('the error stays visible when the browser reports a layout after the last row has failed', () => {
  const { result, rerender } = renderHook(useEmptyScreen, {
    initialProps: { firstUnfinished: 0, failedRows: 0, reloadingRows: 0 },
  });
  // The fake view has a height of 0, which makes the rows count as empty.
  result.current.rowsView.ref.current = { getBoundingClientRect: () => ({ height: 0 }) } as View;
  // Taken before the rerender, so this is the callback of the render in which a row was still
  // unfinished.
  const { onLayout } = result.current.rowsView;

  rerender({ firstUnfinished: -1, failedRows: 1, reloadingRows: 0 });
  expect(result.current.hasFailed).toBe(true);
  act(onLayout);
  expect(result.current.hasFailed).toBe(true);
});
