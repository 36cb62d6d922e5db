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

/** Adds its letter to the payload. */
const letter = (name: string): HookPluginModule => ({
  run: (payload, callback) => callback({ success: true, payload: payload + name }),
});

beforeEach(() => {
  log.splice(0);
  connection.set({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} });
});

/** Runs the modules in the order of their names, weights running the other way round where they are given. */
function start(modules: Record<string, HookPluginModule | undefined>, weights: Record<string, string> = {}) {
  const plugins = Object.entries(modules).map(([name, module]) =>
    exportPlugin(name, module, 'general', name),
  );
  const preload_plugins = Object.keys(modules).map((identifier) => ({
    identifier,
    weight: weights[identifier] ?? 1,
  }));
  const manager = HooksManager({ rivers: {}, plugins, targetScreen: { hooks: { preload_plugins } } });
  let shown: HookEvents['presentScreenHook'] | undefined;
  for (const event of EVENTS) manager.on(event, ({ payload }) => log.push(`${event} ${describe(payload)}`));
  manager.on('presentScreenHook', (data) => {
    shown = data;
  });
  manager.handleHooks('>');
  return { manager, answer: (result: Parameters<HookCallback>[0]) => shown?.payload.callback(result) };
}

const describe = (payload: unknown) => (typeof payload === 'string' ? payload : 'screen');

it('completes before it returns when there is nothing to run', () => {
  start({});
  expect(log).toEqual(['complete >']);
});

it('runs hooks by numeric weight, each with what the one before gave', () => {
  start({ a: letter('a'), b: letter('b'), c: letter('c') }, { a: '10', b: '9', c: '9' });
  expect(log).toEqual(['success >b', 'success >bc', 'success >bca', 'complete >bca']);
});

it('passes over hooks that are missing or ask for it', () => {
  start({ a: undefined, b: { ...letter('b'), skipHook: () => true }, c: letter('c') });
  expect(log).toEqual(['success >c', 'complete >c']);
});

it('calls back once a result has been acted on, after the last hook once the chain is complete', () => {
  const noting = (name: string): HookPluginModule => ({
    run: (_, callback) => callback({ success: true, payload: undefined, callback: () => log.push(name) }),
  });
  const { manager } = start({ a: noting('a'), b: noting('b') });
  log.splice(0);
  for (const event of ['success', 'complete'] as const) manager.on(event, ({ callback }) => callback?.());
  manager.handleHooks('>');
  expect(log).toEqual(['success >', 'a', 'success >', 'complete >', 'b']);
});

it('ends with the first cancel, and takes only one answer of a hook', () => {
  const { answer } = start({ a: { Component: () => null }, b: letter('b') });
  answer({ success: false });
  answer({ success: true });
  expect(log).toEqual(['presentScreenHook screen', 'cancel >']);
});

it('shows the screen of a hook that decided in the background to ask', () => {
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
    'reports one',
    (_: unknown, callback: HookCallback) => callback({ success: true, error: new Error('no') }),
  ],
])('ends with an error when a hook %s', async (_, run) => {
  start({ a: { run }, b: letter('b') });
  await vi.waitFor(() => expect(log).toEqual(['error >']));
});

it('reports to nobody once disposed', () => {
  const { manager, answer } = start({ a: { Component: () => null } });
  manager.dispose();
  answer({ success: true });
  expect(log).toEqual(['presentScreenHook screen']);
});

it('keeps the wish to pass over the next hooks out of what opens', () => {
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
  expect(seen.slice(-2)).toEqual([{ id: 1, extensions: { live: true, skip_hook: true } }, episode]);
  expect(episode.extensions).toEqual({ live: true });
});
