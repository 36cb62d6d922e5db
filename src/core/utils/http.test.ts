/*
 * Checks http from the address it builds to the errors it throws, with the global fetch replaced,
 * so nothing reaches a network. Some tests read the result or the error; others take the Request
 * that the replaced fetch was given and inspect its headers and body.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { addParams, http, UnsendableRequest } from './http';

// Without this, a replaced fetch and its recorded calls would leak into the next test.
afterEach(() => vi.unstubAllGlobals());

const answering = (body: string, status = 200) =>
  vi.stubGlobal(
    'fetch',
    vi.fn(async () => new Response(body, { status })),
  );

// Added parameters drop the fragment and join an existing query with "&"; with none to add, the
// address comes back unchanged, "#top" included.
test.each([
  ['https://a.example/feed', { q: 'a b&c', ctx: 'e30=', none: undefined }, '/feed?q=a%20b%26c&ctx=e30%3D'],
  ['https://a.example/feed?x=1#top', { y: 2 }, '/feed?x=1&y=2'],
  ['https://a.example/feed#top', {}, '/feed#top'],
])('parameters are added to the address %s', (url, params, expected) => {
  expect(addParams(url, params)).toBe(`https://a.example${expected}`);
});

test.each([
  { body: '{"a":1}', responseType: undefined, data: { a: 1 } },
  { body: '<html>', responseType: undefined, data: '<html>' },
  { body: '{"a":1}', responseType: 'text', data: '{"a":1}' },
] as const)('the response $body is read as $data', async ({ body, responseType, data }) => {
  answering(body);
  expect((await http.get('/x', { responseType })).data).toEqual(data);
});

test('a request for JSON fails if the response is not JSON', async () => {
  answering('<html>');
  await expect(http.get('/x', { responseType: 'json' })).rejects.toThrow();
});

test("a failed request reports the status and the service's message", async () => {
  answering('{"message":"Who are you?"}', 401);
  await expect(http.get('/x', { params: { a: 1 } })).rejects.toMatchObject({
    message: 'Request failed with status code 401',
    config: { url: '/x', params: { a: 1 } },
    response: { status: 401, data: { message: 'Who are you?' } },
  });
});

test('a lost network and a timeout are reported as different errors', async () => {
  // A TypeError is how fetch reports a lost connection; its own text must not reach the caller.
  vi.stubGlobal('fetch', vi.fn().mockRejectedValueOnce(new TypeError('Load failed')));
  await expect(http.get('/x')).rejects.toThrow('Network Error');

  // This fetch never answers and settles only on abort, so the 10 ms timer alone ends the request.
  vi.stubGlobal(
    'fetch',
    ({ signal }: Request) =>
      new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(signal.reason))),
  );
  await expect(http.get('/x', { timeout: 10 })).rejects.toThrow('timeout of 10ms exceeded');
});

test('a request that no network could send is not reported as a network error', async () => {
  // fetch would succeed here, so the rejection must come from building the Request, before fetch
  // is called.
  answering('{}');
  await expect(http.get('https://')).rejects.toThrow(UnsendableRequest);
});

test('a body is sent as JSON, and headers replace the default headers, whatever the case of their names', async () => {
  answering('');
  // The lower-case "accept" must replace the default "Accept"; merged as plain object keys, both
  // would remain and their values would be combined.
  await http.post('/x', { a: 1 }, { headers: { accept: 'text/plain' } });
  const request = vi.mocked(fetch).mock.calls[0]?.[0] as Request;
  expect(await request.text()).toBe('{"a":1}');
  const { headers } = request;
  expect([headers.get('accept'), headers.get('content-type')]).toEqual(['text/plain', 'application/json']);
});

test.each([
  ['application/x-www-form-urlencoded', /^application\/x-www-form-urlencoded$/],
  ['multipart/form-data', /^multipart\/form-data; *boundary=/],
])('a body with the content type %s is sent as a form', async (type, header) => {
  answering('');
  // "&" and "=" would split the field if they were not encoded. The list travels as the JSON text
  // "[3,4]", and the null field is left out, so getAll finds nothing for it.
  const fields = { title: 'Dot & Bo=2', ages: [3, 4], none: null };
  await http.post('/x', fields, { headers: { 'content-type': type } });
  const request = vi.mocked(fetch).mock.calls[0]?.[0] as Request;
  expect(request.headers.get('content-type')).toMatch(header);
  const form = await request.formData();
  expect(['title', 'ages', 'none'].map((name) => form.getAll(name))).toEqual([['Dot & Bo=2'], ['[3,4]'], []]);
});
