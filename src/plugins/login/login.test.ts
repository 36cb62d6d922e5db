import { beforeEach, expect, test, vi } from 'vitest';
import { localStorage } from '../../core/bridge/storage';
import { http } from '../../core/utils/http';
import { dropFeedsWithStoredKeys } from '../../feeds/dropFeedsWithStoredKeys';
import { host } from '../../host/host';
import { getLoginProtocol } from './getLoginProtocol';
import { LoginFlowDataModel } from './LoginFlowDataModel';
import { PLUGIN_ID } from './loginLogger';
import { getConfigurations } from './loginStorage';
import { runInBackground } from './runInBackground';

vi.mock('../../core/utils/http', () => ({ http: { post: vi.fn() } }));
vi.mock('../../feeds/dropFeedsWithStoredKeys', () => ({ dropFeedsWithStoredKeys: vi.fn() }));

const LOGIN = {
  access_token: 'first access',
  refresh_token: 'first refresh',
  refresh_url: 'https://login.example/refresh',
  expires_in: 60,
};
const EXPIRED = { ...LOGIN, expires_in: -1 };

const signedIn = async (response: object, configuration = {}) => {
  const model = new LoginFlowDataModel(configuration);
  await model.saveResponse(response);
  return model;
};
const answerWith = (data: unknown) => vi.mocked(http.post).mockResolvedValue({ data } as never);
const answerLater = () => {
  let answer: (data: unknown) => void = () => undefined;
  const data = new Promise((resolve) => {
    answer = resolve;
  });
  vi.mocked(http.post).mockReturnValue(data.then((answered) => ({ data: answered })) as never);
  return answer;
};
const failWith = (error: object) => vi.mocked(http.post).mockRejectedValue(error);
const unauthorised = Object.assign(new Error('Request failed'), {
  response: { status: 401 },
  config: { data: 'first refresh' },
});

beforeEach(async () => {
  for (const key of Object.keys(await getConfigurations())) await localStorage.removeItem(key, PLUGIN_ID);
  vi.resetAllMocks();
});

test('a response leaves alone what it does not tell', async () => {
  const model = await signedIn({ ...LOGIN, name: 'Ann' });
  await model.saveResponse({
    access_token: 'second',
    extensions: { storage_keys: { 'lumeno-login-flow': { username: 'ann@example' }, other: { id: 7 } } },
  });

  expect(await getConfigurations()).toMatchObject({ token: 'second', name: 'Ann', username: 'ann@example' });
  expect(await model.refreshToken()).toBe(false); // the newest response has no refresh token
  await model.logout();
  expect(await getConfigurations()).toEqual({});
  expect(await localStorage.getItem('id', 'other')).toBe(7);
  expect(dropFeedsWithStoredKeys).toHaveBeenCalled();
});

test('an expired login is renewed once for all who ask, and keeps its refresh token', async () => {
  await signedIn(EXPIRED);
  answerWith({ access_token: 'second access', expires_in: 60 });
  const ask = () => new LoginFlowDataModel({}).refreshToken();

  expect(await Promise.all([ask(), ask(), ask()])).toEqual([true, true, true]);
  expect(await ask()).toBe(true);
  expect(http.post).toHaveBeenCalledTimes(1);
  expect(await getConfigurations()).toMatchObject({
    token: 'second access',
    data: { refresh_token: 'first refresh' },
  });
});

test('nobody waits long for a service that is silent; what it answers late still counts', async () => {
  await signedIn(EXPIRED);
  const answer = answerLater();
  vi.useFakeTimers();
  const ask = () => new LoginFlowDataModel({}).refreshToken();
  const asked = expect(ask()).rejects.toThrow('Network Error');
  await vi.advanceTimersByTimeAsync(10_000);
  await asked;
  await expect(ask()).rejects.toThrow('Network Error');
  vi.useRealTimers();

  answer({ access_token: 'second access', expires_in: 60 });
  await vi.waitFor(async () => expect(await ask()).toBe(true));
  expect(http.post).toHaveBeenCalledTimes(1);
  expect(await getConfigurations()).toMatchObject({ token: 'second access' });
});

test.each([
  { name: 'an answer', end: () => ({ access_token: 'late', expires_in: 60 }) },
  { name: 'a refusal', end: () => Promise.reject(unauthorised) },
])('$name for a login that has ended changes nothing', async ({ end }) => {
  const model = await signedIn(EXPIRED);
  for (const next of [undefined, { ...LOGIN, access_token: 'next user' }]) {
    if (next) await signedIn(EXPIRED);
    const answer = answerLater();
    const asked = model.refreshToken().catch(() => 'refused');
    await vi.waitFor(() => expect(http.post).toHaveBeenCalled());
    (await getLoginProtocol())?.logout();
    if (next) await signedIn(next);
    answer(end());
    await asked;
    expect((await getConfigurations()).token).toBe(next?.access_token);
    vi.mocked(http.post).mockClear();
  }
});

test.each([
  { force_to_refresh: true, requests: 1 },
  { force_to_refresh: 'true', requests: 0 },
])('force_to_refresh $force_to_refresh sends $requests requests', async ({ requests, ...configuration }) => {
  const model = await signedIn(LOGIN, configuration);
  answerWith(LOGIN);
  await model.refreshToken();
  expect(http.post).toHaveBeenCalledTimes(requests);
});

test.each([
  { name: 'no network', fail: () => failWith(new Error('Network Error')), keeps: true },
  { name: 'an empty answer', fail: () => answerWith(''), keeps: true },
  { name: 'a refusal', fail: () => failWith(unauthorised), keeps: false },
])('$name keeps the tokens: $keeps', async ({ fail, keeps }) => {
  const log = vi.spyOn(host as Required<typeof host>, 'log');
  const model = await signedIn(EXPIRED);
  fail();

  await expect(model.refreshToken()).rejects.toThrow();
  expect('token' in (await getConfigurations())).toBe(keeps);
  expect(JSON.stringify(log.mock.calls)).not.toContain('first refresh');
});

test('one item that stays does not keep the others', async () => {
  const model = await signedIn(LOGIN);
  vi.spyOn(host.LocalStorage, 'removeKeychainItem').mockRejectedValueOnce(new Error('locked'));
  await expect(model.logout()).rejects.toThrow('could not remove "data"');
  expect(Object.keys(await getConfigurations())).toEqual(['data']);
});

const MARKED = { extensions: { skip_hook: true } };
const FOR_MEMBERS = { extensions: { skip_hook: true, requires_authentication: true } };

test.each([
  { name: 'a user', stored: LOGIN, payload: {}, passes: true },
  { name: 'nobody', payload: {}, passes: false },
  { name: 'nobody, with an item that skips hooks', payload: MARKED, passes: true },
  { name: 'nobody, with such an item for members', payload: FOR_MEMBERS, passes: false },
  { name: 'a user whose renewal fails', stored: EXPIRED, payload: {}, passes: false },
])('$name passes: $passes', async ({ stored, payload, passes }) => {
  if (stored) await signedIn(stored);
  failWith(new Error('Network Error'));
  const callback = vi.fn();
  const presentUI = vi.fn();
  await runInBackground(payload, callback, {}, presentUI);
  expect(callback.mock.calls).toEqual(passes ? [[{ success: true, payload }]] : []);
  expect(presentUI).toHaveBeenCalledTimes(passes ? 0 : 1);
});

test('a page that is shown only once leaves the login to decide the next time', async () => {
  const hook = { screen_id: 'log in', general: { show_hook_once: true } };
  const presentUI = vi.fn();
  await runInBackground(MARKED, vi.fn(), hook, presentUI);
  expect(presentUI).not.toHaveBeenCalled();
  await runInBackground(MARKED, vi.fn(), hook, presentUI);
  expect(presentUI).toHaveBeenCalledTimes(1);
});

test('other plugins learn of the login, and end it', async () => {
  await signedIn(LOGIN);
  const protocol = await getLoginProtocol();
  expect(await protocol?.isLoggedIn()).toBe(true);
  protocol?.logout();
  await vi.waitFor(async () => expect(await protocol?.isLoggedIn()).toBe(false));
});
