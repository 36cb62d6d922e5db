import { expect, test, vi } from 'vitest';
import { LUMENO_EVENTS } from '../../core/bridge/lumenoManager';
import { localStorage, sessionStorage } from '../../core/bridge/storage';
import { host } from '../../host/host';
import { startApp } from './startApp';
import { updateSessionNumber } from './updateSessionNumber';

test('after failures, every initial state still runs, the launch is reported once and the app opens', async () => {
  const postEvent = vi.fn();
  host.AnalyticsBridge = { postEvent };
  const order: string[] = [];
  // Rejecting an action without a type makes the loading of the app data fail. startApp logs that
  // and goes on without a payload for the launch event.
  const dispatch = (action: { type?: string }) => {
    if (!action.type) return Promise.reject(new Error('no app data'));
    return order.push(action.type);
  };
  const initialStates = [
    () => Promise.reject(new Error('one fails')),
    async () => void order.push('the other runs'),
  ];
  const manager = { LUMENO_EVENTS, sendLumenoEvent: (name: string) => void order.push(name) };

  await startApp(
    { dispatch, appSettings: {}, plugins: [] },
    () => Promise.reject(new Error('the loader fails')),
    initialStates,
    manager,
  );

  expect(order).toEqual(['the other runs', 'SET_APP_READY', 'SET_APP_LAUNCHED', 'lumenoReady']);
  expect(postEvent.mock.calls.map(([name]) => name)).toEqual(['launch_app']);
});

test('an initial state that never settles delays the start by ten seconds only', async () => {
  vi.useFakeTimers();
  const dispatched: unknown[] = [];
  const dispatch = async (action: { type?: string }) => void dispatched.push(action.type);
  const never = () => new Promise(() => {});
  const manager = { LUMENO_EVENTS, sendLumenoEvent: () => undefined };
  // The start is not awaited, because it can only finish once the fake clock moves. After 9
  // seconds the wait still holds; after 9 + 2 = 11 it has passed the limit of 10.
  void startApp({ dispatch, appSettings: {}, plugins: [] }, async () => undefined, [never], manager);

  await vi.advanceTimersByTimeAsync(9000);
  expect(dispatched).not.toContain('SET_APP_READY');
  await vi.advanceTimersByTimeAsync(2000);
  expect(dispatched).toContain('SET_APP_READY');
  vi.useRealTimers();
});

test('sessions are counted in total and for the current version', async () => {
  const counters = () =>
    Promise.all(
      ['total_session_number', 'total_sessions_for_current_version'].map((key) => localStorage.getItem(key)),
    );
  // The tests above have already counted sessions through startApp, so the total is cleared here.
  // The version counter needs no reset, since a new version restarts it at 1.
  await localStorage.removeItem('total_session_number');
  await sessionStorage.setItem('version_name', '1.10');
  await updateSessionNumber();
  await updateSessionNumber();
  expect(await counters()).toEqual([2, 2]);
  await sessionStorage.setItem('version_name', '1.11');
  await updateSessionNumber();
  expect(await counters()).toEqual([3, 1]);
});
