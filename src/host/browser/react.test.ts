/*
 * Checks how hidden effects, failing changes and deferred values behave, by rendering into one
 * detached `div`. Fake timers hold back passive effects and waiting changes until a test runs
 * them. After each test the tree is unmounted before the real timers return.
 */
import { createElement, type FunctionComponent, render } from 'preact/compat';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Activity, startTransition, useDeferredValue, useEffect, useLayoutEffect } from './react';

const page = document.createElement('div');

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  render(null, page);
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('lets effects rest for as long as they are hidden, inner ones with the outer', async () => {
  const log: string[] = [];
  const Logger = ({ name }: { name: string }) => {
    useEffect(() => {
      log.push(`${name} starts`);
      return () => void log.push(`${name} ends`);
    }, [name]);
    useLayoutEffect(() => {
      log.push(`${name} is laid out`);
      return () => void log.push(`${name} is taken out`);
    }, [name]);
    return name;
  };
  const show = async (mode: 'visible' | 'hidden', name: string) => {
    log.length = 0;
    // The inner `Activity` has no mode and so counts as visible: only the outer one can make its
    // effects rest.
    const inner = createElement(Activity as FunctionComponent, null, createElement(Logger, { name }));
    render(createElement(Activity as FunctionComponent<{ mode: string }>, { mode }, inner), page);
    await vi.runAllTimersAsync();
    return log.toSorted((one, other) => one.localeCompare(other));
  };

  expect(await show('visible', 'film')).toEqual(['film is laid out', 'film starts']);
  expect(await show('hidden', 'film')).toEqual(['film ends', 'film is taken out']);
  // The new name replaces the effects while they rest: the old ones have already ended and the new
  // ones are only registered, so nothing is logged although the text changes.
  expect(await show('hidden', 'song')).toEqual([]);
  expect(page.textContent).toBe('song');
  expect(await show('visible', 'song')).toEqual(['song is laid out', 'song starts']);
});

it('goes on with what can wait when one change fails', async () => {
  const later = vi.fn();
  const fail = () => {
    throw new Error('cannot be drawn');
  };
  // The failing change comes first, so `later` runs only if the error is caught for each change
  // separately.
  for (const change of [fail, later]) startTransition(change);
  const report = vi.fn();
  vi.stubGlobal('reportError', report);
  vi.runAllTimers();
  expect(report).toHaveBeenCalledOnce();
  expect(later).toHaveBeenCalledOnce();
});

it('follows a deferred value with the last one given', async () => {
  const drawn: string[] = [];
  const Result = ({ query }: { query: string }) => {
    const deferred = useDeferredValue(query);
    drawn.push(deferred);
    return deferred;
  };
  for (const query of ['m', 'mo', 'moo']) render(createElement(Result, { query }), page);
  // Each render passes a new query, but the deferred state keeps its first value until the timers
  // run.
  expect(drawn.at(-1)).toBe('m');
  await vi.runAllTimersAsync();
  expect(page.textContent).toBe('moo');
});
