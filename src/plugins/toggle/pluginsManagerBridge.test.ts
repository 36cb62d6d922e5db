/*
 * Checks how the bridge answers on a host without a plugins manager, and on one whose manager
 * fails or lacks a method. The tests swap the manager on the shared `host` object, which works
 * because the bridge looks it up at the time of the call.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { localStorage, sessionStorage } from '../../core/bridge/storage';
import type { PluginsManagerBridge } from '../../host/contract';
import { host } from '../../host/host';
import { pluginsManagerBridge } from './pluginsManagerBridge';

/**
 * Kept so that `afterEach` can put it back; otherwise the manager of one test would leak into the
 * next.
 */
const { PluginsManagerBridge: ofHost } = host;
afterEach(() => {
  host.PluginsManagerBridge = ofHost;
});

test('on a host without a plugins manager, the stored state is used and switching fails', async () => {
  host.PluginsManagerBridge = undefined;
  const state = () => pluginsManagerBridge.isPluginEnabled('counter');

  expect(await state()).toBeNull();
  await sessionStorage.setItem('enabled', true, 'counter');
  expect(await state()).toBe(true);
  // The stored status wins over the session's flag even when it is false, because the bridge falls
  // back with `??`.
  await localStorage.setItem('counter', false, 'plugin_status');
  expect(await state()).toBe(false);
  await expect(pluginsManagerBridge.enablePlugin('counter')).rejects.toThrow();
});

test('a failed state request or a missing method gives false, and a refused switch rejects', async () => {
  host.PluginsManagerBridge = {
    isPluginEnabled: vi.fn().mockRejectedValue(new Error('busy')),
    disablePlugin: vi.fn().mockRejectedValue(new Error('busy')),
  } as Partial<PluginsManagerBridge> as PluginsManagerBridge;
  expect(await pluginsManagerBridge.isPluginEnabled('counter')).toBe(false);
  // The fake has no `enablePlugin`, so the call throws at once, which the bridge turns into false.
  expect(await pluginsManagerBridge.enablePlugin('counter')).toBe(false);
  await expect(pluginsManagerBridge.disablePlugin('counter')).rejects.toThrow('busy');
});
