/*
 * Drives HooksManager with small fake plugins and compares the events it sends with an expected
 * list. `start` registers the plugins, subscribes to the six events, runs one chain with the
 * payload `>` and returns a function that answers the screen shown last. Events and hook callbacks
 * write to the shared `log`, so its order shows which came first. Hooks that answer inside `run`
 * finish the whole chain before `start` returns, which is why most tests can check `log` straight
 * away.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { connection } from '../network/connection';
import { exportPlugin } from '../plugins/registry';
import { type HookEvents, HooksManager } from './HooksManager';
import { markToSkip } from './skipMark';
import type { HookCallback, HookPluginModule } from './types';

const log: string[] = [];
const EVENTS = [
  'presentScreenHook',
  'startBackgroundHook',
  'success',
  'error',
  'cancel',
  'complete',
] as const;

/** A hook that adds a letter to the payload. */
const letter = (name: string): HookPluginModule => ({
  run: (payload, callback) => callback({ success: true, payload: payload + name }),
});

// The log is emptied in place because it is a shared constant. The connection is set to online
// because offline chains leave out hooks without `worksOffline`.
beforeEach(() => {
  log.splice(0);
  connection.set({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} });
});

/** Starts a chain with one hook for each module. Hooks without an entry in `weights` have the weight 1. */
function start(modules: Record<string, HookPluginModule | undefined>, weights: Record<string, string> = {}) {
  // An undefined module still gets an entry in `preload_plugins` below, so the chain meets an
  // identifier that it cannot run.
  const plugins = Object.entries(modules).map(([name, module]) =>
    exportPlugin(name, module, 'general', name),
  );
  const preload_plugins = Object.keys(modules).map((identifier) => ({
    identifier,
    weight: weights[identifier] ?? 1,
  }));
  const manager = HooksManager({ rivers: {}, plugins, targetScreen: { hooks: { preload_plugins } } });
  // Holds the screen presented last. `answer` reads it when called, so it also reaches a screen
  // that appears after `start` has returned.
  let shown: HookEvents['presentScreenHook'] | undefined;
  // Listeners must be added before `handleHooks`, because a chain can complete during that call.
  for (const event of EVENTS) manager.on(event, ({ payload }) => log.push(`${event} ${describe(payload)}`));
  manager.on('presentScreenHook', (data) => {
    shown = data;
  });
  manager.handleHooks('>');
  return { manager, answer: (result: Parameters<HookCallback>[0]) => shown?.payload.callback(result) };
}

/**
 * Results carry the string payload itself, while the two events that open a screen carry a screen
 * data object, logged as `screen`.
 */
const describe = (payload: unknown) => (typeof payload === 'string' ? payload : 'screen');

it('a chain without hooks completes at once', () => {
  start({});
  expect(log).toEqual(['complete >']);
});

it('hooks run in the numeric order of their weights, and get the payload of the previous hook', () => {
  // As text, "10" would sort before "9" and put a first. As numbers the order is 9, 9, 10, and b
  // stays ahead of c because equal weights keep their configured order.
  start({ a: letter('a'), b: letter('b'), c: letter('c') }, { a: '10', b: '9', c: '9' });
  expect(log).toEqual(['success >b', 'success >bc', 'success >bca', 'complete >bca']);
});

it('missing hooks, and hooks that ask to be skipped, do not run', () => {
  start({ a: undefined, b: { ...letter('b'), skipHook: () => true }, c: letter('c') });
  expect(log).toEqual(['success >c', 'complete >c']);
});

it('the callback of a hook comes with "success", the callback of the last hook with "complete", and an empty payload changes nothing', () => {
  const noting = (name: string, payload?: object): HookPluginModule => ({
    run: (_, callback) => callback({ success: true, payload, callback: () => log.push(name) }),
  });
  const { manager } = start({ a: noting('a'), b: noting('b', {}) });
  // The first run came before the listeners that call the callbacks, so its entries are dropped
  // and the chain runs a second time.
  log.splice(0);
  for (const event of ['success', 'complete'] as const) manager.on(event, ({ callback }) => callback?.());
  manager.handleHooks('>');
  expect(log).toEqual(['success >', 'a', 'success >', 'complete >', 'b']);
});

it('a cancelled hook ends the chain, and its second answer is ignored', () => {
  const { answer } = start({ a: { Component: () => null }, b: letter('b') });
  answer({ success: false });
  answer({ success: true });
  expect(log).toEqual(['presentScreenHook screen', 'cancel >']);
});

it('a hook that runs in the background can ask for its screen to be shown', () => {
  const { answer } = start({
    a: { runInBackground: (_payload, _callback, _hook, presentUI) => presentUI() },
  });
  answer({ success: true });
  expect(log).toEqual(['startBackgroundHook screen', 'presentScreenHook screen', 'success >', 'complete >']);
});

it.each([
  [
    'throws',
    () => {
      throw new Error('no');
    },
  ],
  ['rejects', () => Promise.reject(new Error('no'))],
  [
    'reports an error',
    (_: unknown, callback: HookCallback) => callback({ success: true, error: new Error('no') }),
  ],
])('the chain ends with "error" when a hook %s', async (_, run) => {
  start({ a: { run }, b: letter('b') });
  await vi.waitFor(() => expect(log).toEqual(['error >']));
});

it('a disposed chain sends no more events', () => {
  const { manager, answer } = start({ a: { Component: () => null } });
  manager.dispose();
  answer({ success: true });
  expect(log).toEqual(['presentScreenHook screen']);
});

it('the mark that skips the next hooks is removed before the item opens', () => {
  const episode = { id: 1, extensions: { live: true } };
  const seen: unknown[] = [];
  const module = (run: HookPluginModule['run']) => ({ run });
  const { manager } = start({
    a: module((payload, callback) => callback({ success: true, payload: markToSkip(payload) })),
    b: module((payload, callback) => {
      seen.push(payload);
      callback({ success: true });
    }),
  });
  manager.on('complete', ({ payload }) => seen.push(payload)).handleHooks(episode);
  // The run inside `start` has already added an entry to `seen`, so only the last two belong to
  // the episode: what b received, and what "complete" delivered.
  expect(seen.slice(-2)).toEqual([{ id: 1, extensions: { live: true, skip_hook: true } }, episode]);
  // The mark must go on a copy, so the caller's own episode stays as it was.
  expect(episode.extensions).toEqual({ live: true });
});
