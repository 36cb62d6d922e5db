/*
 * Checks how a builder turns an endpoint's context records into parameters, headers and body, and
 * how it treats missing values, unlisted URLs and placeholders. The store and the local storage
 * are filled before each test, because the default context takes its values from there.
 */
import { beforeEach, expect, test } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { localStorage } from '../../core/bridge/storage';
import { merge } from '../../core/store/appData';
import { appStore } from '../../core/store/appStore';
import type { ContextKeyRecord, PipesEndpointRecord } from '../../core/types/configuration';
import { PipesRequestBuilder } from './PipesRequestBuilder';

const URL = 'https://feeds.example.com/latest';
const TOKEN = { key: 'lumeno-login-flow.token', mapper: 'token' };

beforeEach(async () => {
  createVettoStore();
  appStore.dispatch(merge({ version_name: '1.2', platform: 'ios' }));
  await localStorage.setItem('token', 'secret', 'lumeno-login-flow');
  await localStorage.setItem('user', 'ada', 'lumeno-login-flow');
});

/**
 * Strict mode makes a URL that matches no endpoint reject, so a failed lookup cannot pass as an
 * empty request.
 */
const build = (record: PipesEndpointRecord, method?: string, body?: object) =>
  new PipesRequestBuilder({ endpoints: { [URL]: record } }).build(URL, true, method, body);

test('context values are sent as parameters, headers or body, as the endpoint configures', async () => {
  const context_obj: ContextKeyRecord[] = [
    { key: 'appVersion', type: 'ctx' },
    { key: 'platform', mapper: 'system', type: 'query' },
    { key: 'platform', type: 'header' },
    { ...TOKEN, type: 'bearerHeader' },
    { key: 'appVersion', type: 'bearerHeader' },
    { ...TOKEN, type: 'bodyParam' },
    { ...TOKEN, mapper: 'session', type: 'bodyParam' },
    { key: 'lumeno-login-flow.user', mapper: 'user', type: 'bodyParam' },
  ];

  const request = await build({ mime_type: 'application/json', context_obj }, 'post', { id: 7 });
  // A mapper renames a value: platform is sent as system in the query but under its own key in the
  // header. Of the two bearerHeader records the first supplies the token. One stored token fills
  // two body fields, token and session.
  expect(request).toEqual({
    params: { ctx: btoa('{"appVersion":"1.2"}'), system: 'ios' },
    headers: { platform: 'ios', Authorization: 'Bearer secret', 'content-type': 'application/json' },
    data: { id: 7, token: 'secret', session: 'secret', user: 'ada' },
  });
});

test('missing context values are left out, also from the authorisation header', async () => {
  const missing = { key: 'nobody.knows' };
  const request = await build({
    context_obj: [
      { ...missing, type: 'bearerHeader' },
      { ...missing, type: 'query' },
    ],
  });
  expect(request).toEqual({ params: {}, headers: {} });
});

test('a URL without an endpoint is refused only in strict mode', async () => {
  const builder = new PipesRequestBuilder({ endpoints: {} });
  expect(await builder.build(URL)).toEqual({});
  await expect(builder.build(URL, true)).rejects.toMatchObject({ code: 403 });
});

test('a URL with placeholders can be set only after the context that fills them', async () => {
  const mapping = { id: { source: 'entry', property: 'id' } } as const;
  const builder = new PipesRequestBuilder();
  // Without an entry context setUrl leaves the URL unset, so call resolves with null and sends
  // nothing.
  expect(await builder.setUrl(`${URL}?id={{id}}`, mapping).call()).toBeNull();
  // In a replacement text for String.replace, $& would insert the matched text. The value has to
  // reach the URL literally.
  expect(builder.setEntryContext({ id: '$&1' }).setUrl(`${URL}?id={{id}}`, mapping).url).toBe(
    `${URL}?id=$&1`,
  );
});
