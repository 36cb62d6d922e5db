/*
 * Feeds row states into the hook and compares `readyRows`, which holds one flag per row from top
 * to bottom. The order of reports matters, because the hook treats a row's first load differently
 * from a later one and remembers which rows were visible after the last render.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useRowOrder } from './useRowOrder';

const rowsOf = (...ids: readonly string[]) => ids.map((id) => ({ id, component_type: 'list' }));

/** Returns a function that reports the states of three rows, and tells which of the rows may appear. */
function open() {
  const { result } = renderHook(useRowOrder, { initialProps: rowsOf('first', 'second', 'third') });
  return (...reports: readonly Parameters<typeof result.current.reportRow>[]) => {
    act(() => {
      // All reports of one call share a single `act`, so the flags are read after the last of them
      // has been applied.
      for (const [id, state] of reports) result.current.reportRow(id, state);
    });
    return result.current.readyRows;
  };
}

test('rows that load again appear in order, and visible rows stay while a row above them loads again', () => {
  const report = open();
  report(['first', 'failed'], ['second', 'failed'], ['third', 'failed']);
  report(['first', 'retried'], ['second', 'retried'], ['third', 'retried']);
  // The third row has loaded, but as it failed before, it still waits for the two retried rows
  // above it. The first row has nothing above it to wait for.
  expect(report(['third', 'finished'])).toEqual([true, false, false]);
  expect(report(['first', 'finished'])).toEqual([true, true, false]);
  expect(report(['second', 'finished'])).toEqual([true, true, true]);
  expect(report(['first', 'loading'])).toEqual([true, true, true]);
});

test('rows that load for the first time appear in order, and do not wait for a failed row that loads again', () => {
  const report = open();
  report(['first', 'failed'], ['first', 'retried']);
  // The third row is on its first load, so the retried first row does not hold it back. The second
  // row, which has reported nothing yet, does.
  expect(report(['third', 'finished'])).toEqual([true, true, false]);
  expect(report(['second', 'finished'])).toEqual([true, true, true]);
});

test('rows that load for the first time wait for a row above them that a login loads anew', () => {
  const report = open();
  // `loading` is ignored as a row's very first report, so the row has to finish once before it can
  // load anew.
  report(['first', 'finished'], ['first', 'loading']);
  expect(report(['second', 'finished'], ['third', 'finished'])).toEqual([true, false, false]);
  expect(report(['first', 'finished'])).toEqual([true, true, true]);
});

test('a visible row stays when a late layout adds a row above it', () => {
  const rows = rowsOf('second');
  const { result, rerender } = renderHook(useRowOrder, { initialProps: rows });
  act(() => result.current.reportRow('second', 'finished'));
  // The new first row has reported nothing and would normally hold back `second`, which stays
  // because it was already visible.
  rerender([...rowsOf('first'), ...rows]);
  expect(result.current.readyRows).toEqual([true, true]);
});
