/*
 * Checks the lookups against one small layout and three login plugins, of which only `partner`
 * should count as another plugin's login. The layout links its two screens through a hook setting,
 * so one fixture serves both the filters and the lookups by screen.
 */
import { expect, test } from 'vitest';
import { exportPlugin } from '../../core/plugins/registry';
import type { Rivers } from '../../core/store/types';
import { getDataModel, getHookRiver, getLoginPlugins, getLoginRivers } from './lookups';

const getLoginProtocol = async () => 'protocol';
const partner = exportPlugin('Partner', { getLoginProtocol }, 'login', 'partner');
/**
 * The first entry is left out for its identifier, the second because its module has no
 * getLoginProtocol.
 */
const plugins = [
  exportPlugin('Login', { getLoginProtocol }, 'login', 'lumeno-login-flow'),
  exportPlugin('Silent', {}, 'login', 'silent'),
  partner,
];
const door = { id: 'door', type: 'partner', plugin_type: 'login' };
/**
 * `home` has no type, so no plugin matches it and getDataModel gives null.
 */
const rivers = { home: { id: 'home', general: { screen_hook_1: 'door' } }, door } as Rivers;

test('other plugins find the logins of the layout', async () => {
  expect(getLoginPlugins(plugins)).toEqual([partner]);
  expect(getLoginRivers(rivers)).toEqual({ door });
  // A list goes in as a list and must come back as one, without keys.
  expect(getLoginRivers(Object.values(rivers))).toEqual([door]);
  expect(getHookRiver(rivers, 'home')).toBe(door);
  // `door` has no general settings, so there is no hook to follow.
  expect(getHookRiver(rivers, 'door')).toBeNull();
  expect(await getDataModel('door', rivers, plugins)).toEqual({
    plugin: partner,
    river: door,
    loginProtocol: 'protocol',
  });
  expect(await getDataModel('home', rivers, plugins)).toBeNull();
});
