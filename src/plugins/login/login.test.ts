/*
 * Tests the stored login through the data model, the background check and the protocol, with only
 * the network request and the dropping of feeds mocked for the whole file. Models created
 * separately read the same storage and share the renewal under way, so a new model can play
 * another caller. That shared state is also why the storage is emptied before each test.
 */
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
/**
 * Negative, not zero: store skips a falsy expires_in, so with 0 no refresh date would be saved and
 * the login would count as missing instead of expired.
 */
const EXPIRED = { ...LOGIN, expires_in: -1 };

/**
 * Saving also clears the shared renewal, so a request left pending earlier can't be joined by the
 * next check.
 */
const signedIn = async (response: object, configuration = {}) => {
  const model = new LoginFlowDataModel(configuration);
  await model.saveResponse(response);
  return model;
};
const answerWith = (data: unknown) => vi.mocked(http.post).mockResolvedValue({ data } as never);
/**
 * Keeps the request open until the returned function is called. Calling it with a rejected promise
 * makes the request fail, because resolving a promise with another one adopts its outcome.
 */
const answerLater = () => {
  let answer: (data: unknown) => void = () => undefined;
  const data = new Promise((resolve) => {
    answer = resolve;
  });
  vi.mocked(http.post).mockReturnValue(data.then((answered) => ({ data: answered })) as never);
  return answer;
};
const failWith = (error: object) => vi.mocked(http.post).mockRejectedValue(error);
/**
 * Carries the refresh token in its config, so that a test can check that the token does not reach
 * the log.
 */
const unauthorised = Object.assign(new Error('Request failed'), {
  response: { status: 401 },
  config: { data: 'first refresh' },
});

beforeEach(async () => {
  // Empties only the plugin's own namespace.
  for (const key of Object.keys(await getConfigurations())) await localStorage.removeItem(key, PLUGIN_ID);
  vi.resetAllMocks();
});

test('a login response keeps the stored items that it lacks, and a logout removes only items of the login', async () => {
  const model = await signedIn({ ...LOGIN, name: 'Ann' });
  await model.saveResponse({
    access_token: 'second',
    extensions: { storage_keys: { 'lumeno-login-flow': { username: 'ann@example' }, other: { id: 7 } } },
  });

  // The name survives because the second response lacks it. The username arrives only through
  // storage_keys.
  expect(await getConfigurations()).toMatchObject({ token: 'second', name: 'Ann', username: 'ann@example' });
  expect(await model.refreshToken()).toBe(false); // the newest response has no refresh token
  await model.logout();
  expect(await getConfigurations()).toEqual({});
  // A logout goes through a fixed list of login items, so what a response stored in another
  // namespace stays.
  expect(await localStorage.getItem('id', 'other')).toBe(7);
  expect(dropFeedsWithStoredKeys).toHaveBeenCalled();
});

test('simultaneous checks of an expired login share one request, and the refresh token is kept', async () => {
  await signedIn(EXPIRED);
  answerWith({ access_token: 'second access', expires_in: 60 });
  // A new model for each check shows that the request is shared across instances.
  const ask = () => new LoginFlowDataModel({}).refreshToken();

  // The first check starts the renewal, and the other two find it under way and wait for the same
  // answer.
  expect(await Promise.all([ask(), ask(), ask()])).toEqual([true, true, true]);
  // The renewed login is valid for 60 seconds, so this check needs no request.
  expect(await ask()).toBe(true);
  expect(http.post).toHaveBeenCalledTimes(1);
  // The answer held no refresh token, so the old one was put back before storing. Otherwise the
  // next renewal would be impossible.
  expect(await getConfigurations()).toMatchObject({
    token: 'second access',
    data: { refresh_token: 'first refresh' },
  });
});

test('a service may send new tokens as items to store', async () => {
  const model = await signedIn(EXPIRED);
  // A namespace may be null and is then skipped. Without an access_token in the answer, the token
  // can come only from the item.
  answerWith({ extensions: { storage_keys: { club: null, [PLUGIN_ID]: { token: 'second access' } } } });
  expect(await model.refreshToken()).toBe(true);
  expect(await getConfigurations()).toMatchObject({
    token: 'second access',
    data: { refresh_token: 'first refresh' },
  });
});

test('a check fails after ten seconds without a response, and tokens that arrive later are still stored', async () => {
  await signedIn(EXPIRED);
  const answer = answerLater();
  vi.useFakeTimers();
  const ask = () => new LoginFlowDataModel({}).refreshToken();
  // The expectation is attached before the clock moves, so that the rejection already has a
  // handler when it occurs.
  const asked = expect(ask()).rejects.toThrow('Network Error');
  await vi.advanceTimersByTimeAsync(10_000);
  await asked;
  // Joins the same renewal, whose wait is already over, so it rejects without the clock moving
  // again.
  await expect(ask()).rejects.toThrow('Network Error');
  vi.useRealTimers();

  answer({ access_token: 'second access', expires_in: 60 });
  // Checks keep failing until the late tokens are stored and the renewal is cleared, hence the
  // repeated asking.
  await vi.waitFor(async () => expect(await ask()).toBe(true));
  expect(http.post).toHaveBeenCalledTimes(1);
  expect(await getConfigurations()).toMatchObject({ token: 'second access' });
});

test.each([
  { name: 'a response with tokens', end: () => ({ access_token: 'late', expires_in: 60 }) },
  { name: 'a refusal', end: () => Promise.reject(unauthorised) },
])('$name that arrives after the logout changes nothing', async ({ end }) => {
  const model = await signedIn(EXPIRED);
  // The first round ends with nobody logged in, the second with another user's login, which the
  // late answer must not overwrite or remove.
  for (const next of [undefined, { ...LOGIN, access_token: 'next user' }]) {
    if (next) await signedIn(EXPIRED);
    const answer = answerLater();
    const asked = model.refreshToken().catch(() => 'refused');
    // Without this wait the logout could come first, and the check would find no login to renew.
    await vi.waitFor(() => expect(http.post).toHaveBeenCalled());
    // Not awaited, yet the next login is safe from this removal, because storage operations run in
    // the order they were requested.
    (await getLoginProtocol())?.logout();
    if (next) await signedIn(next);
    answer(end());
    await asked;
    expect((await getConfigurations()).token).toBe(next?.access_token);
    // Resets the count so that the next round waits for its own request.
    vi.mocked(http.post).mockClear();
  }
});

// Only the boolean true forces a renewal. The text 'true' does not.
test.each([
  { force_to_refresh: true, requests: 1 },
  { force_to_refresh: 'true', requests: 0 },
])(
  'with force_to_refresh $force_to_refresh, checking a valid login sends $requests requests',
  async ({ requests, ...configuration }) => {
    const model = await signedIn(LOGIN, configuration);
    answerWith(LOGIN);
    await model.refreshToken();
    expect(http.post).toHaveBeenCalledTimes(requests);
  },
);

// A renewal that fails always rejects, but only a refusal such as status 401 also removes the
// login.
test.each([
  { name: 'a network error', fail: () => failWith(new Error('Network Error')), keeps: true },
  { name: 'an empty response', fail: () => answerWith(''), keeps: true },
  { name: 'a refusal', fail: () => failWith(unauthorised), keeps: false },
])('after $name to a request for new tokens, the old tokens stay stored: $keeps', async ({ fail, keeps }) => {
  const log = vi.spyOn(host as Required<typeof host>, 'log');
  const model = await signedIn(EXPIRED);
  fail();

  await expect(model.refreshToken()).rejects.toThrow();
  expect('token' in (await getConfigurations())).toBe(keeps);
  expect(JSON.stringify(log.mock.calls)).not.toContain('first refresh');
});

test('a logout removes the other items when one item cannot be removed', async () => {
  const model = await signedIn(LOGIN);
  // Fails only the first removal, which is that of "data". The remaining items are still tried,
  // and the failure is thrown at the end.
  vi.spyOn(host.LocalStorage, 'removeKeychainItem').mockRejectedValueOnce(new Error('locked'));
  await expect(model.logout()).rejects.toThrow('could not remove "data"');
  expect(Object.keys(await getConfigurations())).toEqual(['data']);
});

const MARKED = { extensions: { skip_hook: true } };
/**
 * The need for a login outweighs skip_hook.
 */
const FOR_MEMBERS = { extensions: { skip_hook: true, requires_authentication: true } };

test.each([
  { name: 'a logged-in user', stored: LOGIN, payload: {}, passes: true },
  { name: 'a logged-out user', payload: {}, passes: false },
  { name: 'a logged-out user with a skip_hook item', payload: MARKED, passes: true },
  { name: 'a logged-out user with a skip_hook item for members', payload: FOR_MEMBERS, passes: false },
  { name: 'a user whose tokens cannot be renewed', stored: EXPIRED, payload: {}, passes: false },
])('$name passes without the login page: $passes', async ({ stored, payload, passes }) => {
  if (stored) await signedIn(stored);
  // Matters only for the expired login, since the other cases send no request.
  failWith(new Error('Network Error'));
  const callback = vi.fn();
  const presentUI = vi.fn();
  await runInBackground(payload, callback, {}, presentUI);
  // A user who doesn't pass gets the login page, and the callback is not called at all.
  expect(callback.mock.calls).toEqual(passes ? [[{ success: true, payload }]] : []);
  expect(presentUI).toHaveBeenCalledTimes(passes ? 0 : 1);
});

test('with show_hook_once, a skip_hook item passes the first time and needs a login the second time', async () => {
  const hook = { screen_id: 'log in', general: { show_hook_once: true } };
  const presentUI = vi.fn();
  await runInBackground(MARKED, vi.fn(), hook, presentUI);
  expect(presentUI).not.toHaveBeenCalled();
  // The same arguments as before: only the remembered first showing changes the result.
  await runInBackground(MARKED, vi.fn(), hook, presentUI);
  expect(presentUI).toHaveBeenCalledTimes(1);
});

test('other plugins can ask whether the user is logged in, and log the user out', async () => {
  await signedIn(LOGIN);
  const protocol = await getLoginProtocol();
  expect(await protocol?.isLoggedIn()).toBe(true);
  protocol?.logout();
  // The protocol's logout returns nothing to wait for, so the outcome is polled.
  await vi.waitFor(async () => expect(await protocol?.isLoggedIn()).toBe(false));
});
