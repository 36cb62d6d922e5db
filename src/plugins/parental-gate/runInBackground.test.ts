import { createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import type { HookPlugin, HookPluginModule } from '../../core/screenHooks/types';
import { appStore } from '../../core/store/appStore';
import { runInBackground } from './runInBackground';

type Check = NonNullable<HookPluginModule['runInBackground']>;

const login = vi.fn<Check>();
beforeEach(() => {
  const river = { id: 'login-screen', type: 'login' };
  const plugins = [{ identifier: 'login', module: { runInBackground: login } }];
  appStore.set(createStore(() => ({ rivers: { river }, plugins })) as never);
});

const gate = (general: object) => ({ general }) as unknown as HookPlugin;
const guarding = gate({ user_authentication_switch: true, login_screen: 'login-screen' });
const forMembers = { id: 'film', extensions: { requires_authentication: 'true', skip_hook: true } };

async function check(item: object | undefined, hookPlugin: HookPlugin | undefined) {
  const answers: string[] = [];
  const callback = vi.fn(
    ({ success }: { success: boolean }) => void answers.push(success ? 'open' : 'cancelled'),
  );
  await runInBackground(item, callback, hookPlugin, () => void answers.push('ask'));
  if (callback.mock.calls.length > 0) expect(callback).toHaveBeenCalledWith({ success: true, payload: item });
  return answers;
}

test.each([
  ['authentication is off', forMembers, gate({ user_authentication_switch: '' }), 'ask'],
  ['it is a plain screen', undefined, undefined, 'ask'],
  ['anybody may see the item', { free: true, extensions: {} }, guarding, 'open'],
  ['nothing is being opened', undefined, guarding, 'open'],
  ['the switch is a text', {}, gate({ user_authentication_switch: 'false' }), 'open'],
  ['the item costs money', { free: 'false' }, guarding, 'ask'],
  ['so it does by its other name', { isFree: false }, guarding, 'ask'],
  [
    'the login screen is missing',
    forMembers,
    gate({ user_authentication_switch: true, login_screen: 'lost' }),
    'ask',
  ],
])('%s', async (_, item, hookPlugin, answer) => {
  login.mockResolvedValue(undefined);
  expect(await check(item, hookPlugin)).toEqual([answer]);
});

test.each<[string, Check, string]>([
  ['knows the user', (payload, callback) => callback({ success: true, payload }), 'open'],
  ['refuses', (_, callback) => callback({ success: false }), 'ask'],
  ['would show its page', (_item, _callback, _plugin, presentUI) => presentUI(), 'ask'],
  ['says nothing', () => undefined, 'ask'],
  ['does not say whether it worked', (_, callback) => callback({} as never), 'ask'],
  ['fails', () => Promise.reject(new Error('no network')), 'ask'],
  [
    'only heeds the skip mark',
    (item, callback, _plugin, presentUI) =>
      item.extensions.skip_hook ? callback({ success: true }) : presentUI(),
    'ask',
  ],
])('a login that %s', async (_, answerOfLogin, answer) => {
  login.mockImplementation(answerOfLogin);
  expect(await check(forMembers, guarding)).toEqual([answer]);
});
