/*
 * Tests which of two ways the check ends: the item opens through the callback, or `presentUI` asks
 * for the gate. A fake store holds one login screen and its plugin, whose `runInBackground` is a
 * mock that each test programs first. The first table varies the item and the gate's settings, the
 * second the login plugin's answer.
 */
import { createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import type { HookPlugin, HookPluginModule } from '../../core/screenHooks/types';
import { appStore } from '../../core/store/appStore';
import { runInBackground } from './runInBackground';

type Check = NonNullable<HookPluginModule['runInBackground']>;

/**
 * Shared by all tests and built into the store's plugin, so changing its behaviour needs no new
 * store.
 */
const login = vi.fn<Check>();
beforeEach(() => {
  // The river's type equals the plugin's identifier, which is how the login plugin is found from
  // the screen's id.
  const river = { id: 'login-screen', type: 'login' };
  const plugins = [{ identifier: 'login', module: { user: 'Pip', runInBackground: login } }];
  appStore.set(createStore(() => ({ rivers: { river }, plugins })) as never);
});

const gate = (general: object) => ({ general }) as unknown as HookPlugin;
const guarding = gate({ user_authentication_switch: true, login_screen: 'login-screen' });
/**
 * Needs a login, so with `guarding` the answer depends on the login plugin. The skip mark is there
 * to show that it has no effect.
 */
const forMembers = { id: 'film', extensions: { requires_authentication: 'true', skip_hook: true } };

/**
 * Collects each answer in order. Comparing with a list of one therefore also fails if the check
 * answers twice or not at all.
 */
async function check(item: object | undefined, hookPlugin: HookPlugin | undefined) {
  const answers: string[] = [];
  const callback = vi.fn(
    ({ success }: { success: boolean }) => void answers.push(success ? 'open' : 'cancelled'),
  );
  await runInBackground(item, callback, hookPlugin, () => void answers.push('ask'));
  // The callback must get the item as it came in, still with `skip_hook`, although the login
  // plugin was given a copy without it.
  if (callback.mock.calls.length > 0) expect(callback).toHaveBeenCalledWith({ success: true, payload: item });
  return answers;
}

// An empty text is falsy and switches authentication off, while the text "false" is truthy and
// switches it on. The item `{}` then opens because it needs no login.
test.each([
  ['the gate shows while authentication is off', forMembers, gate({ user_authentication_switch: '' }), 'ask'],
  ['the gate shows when it is opened as an ordinary screen', undefined, undefined, 'ask'],
  ['a free item opens without the gate', { free: true, extensions: {} }, guarding, 'open'],
  ['a screen without an item opens without the gate', undefined, guarding, 'open'],
  ['the text "false" switches authentication on', {}, gate({ user_authentication_switch: 'false' }), 'open'],
  ['the gate shows for an item with `free` set to false', { free: 'false' }, guarding, 'ask'],
  ['the gate shows for an item with `isFree` set to false', { isFree: false }, guarding, 'ask'],
  [
    'the gate shows when the login screen is missing',
    forMembers,
    gate({ user_authentication_switch: true, login_screen: 'lost' }),
    'ask',
  ],
])('%s', async (_, item, hookPlugin, answer) => {
  // The login plugin answers nothing here, so "open" can only come from an item that needs no
  // authentication.
  login.mockResolvedValue(undefined);
  expect(await check(item, hookPlugin)).toEqual([answer]);
});

test.each<[string, Check, string]>([
  [
    'opens when the login plugin knows the user',
    function (this: { user?: string } | undefined, payload, callback) {
      // Reads the user from `this`, so the gate opens only if the function is called as a method
      // of its module.
      callback({ success: this?.user === 'Pip', payload });
    },
    'open',
  ],
  ['shows when the login plugin reports a failure', (_, callback) => callback({ success: false }), 'ask'],
  [
    'shows when the login plugin asks for its login page',
    (_item, _callback, _plugin, presentUI) => presentUI(),
    'ask',
  ],
  ['shows when the login plugin calls no callback', () => undefined, 'ask'],
  ['shows when the login plugin reports no result', (_, callback) => callback({} as never), 'ask'],
  ['shows when the login plugin throws', () => Promise.reject(new Error('no network')), 'ask'],
  [
    'shows when only `skip_hook` would let the item pass the login plugin',
    (item, callback, _plugin, presentUI) =>
      item.extensions.skip_hook ? callback({ success: true }) : presentUI(),
    'ask',
  ],
])('the gate %s', async (_, answerOfLogin, answer) => {
  login.mockImplementation(answerOfLogin);
  expect(await check(forMembers, guarding)).toEqual([answer]);
});
