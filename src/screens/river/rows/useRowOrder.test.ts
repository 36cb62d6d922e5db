import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useRowOrder } from './useRowOrder';

/** Returns a function that reports the states of three rows, and tells which of the rows may appear. */
function open() {
  const rows = ['first', 'second', 'third'].map((id) => ({ id, component_type: 'list' }));
  const { result } = renderHook(() => useRowOrder(rows));
  return (...reports: readonly Parameters<typeof result.current.reportRow>[]) => {
    act(() => {
      for (const [id, state] of reports) result.current.reportRow(id, state);
    });
    return result.current.readyRows;
  };
}

test('rows that load again appear in order, and visible rows stay while a row above them loads again', () => {
  const report = open();
  report(['first', 'failed'], ['second', 'failed'], ['third', 'failed']);
  report(['first', 'retried'], ['second', 'retried'], ['third', 'retried']);
  expect(report(['third', 'finished'])).toEqual([true, false, false]);
  expect(report(['first', 'finished'])).toEqual([true, true, false]);
  expect(report(['second', 'finished'])).toEqual([true, true, true]);
  expect(report(['first', 'loading'])).toEqual([true, true, true]);
});

test('a failed row that loads again does not hold back a row that loads for the first time', () => {
  const report = open();
  report(['first', 'failed'], ['second', 'finished']);
  expect(report(['first', 'retried'])).toEqual([true, true, true]);
  expect(report(['third', 'finished'])).toEqual([true, true, true]);
});
