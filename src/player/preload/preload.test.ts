/*
 * Checks the preload steps with the network call replaced: merging the full entry, signing,
 * failures, the text shown for an error and the skip setting. `answer` replaces the builder's
 * `call` on its prototype, so the real `preload` and `setUrl` still run and the address they
 * produce picks the response. The entry is shared by several tests, which therefore also rely on
 * `preload` not changing it.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { appStore } from '../../core/store/appStore';
import { PipesRequestBuilder } from '../../feeds/client/PipesRequestBuilder';
import { getFailure } from './getFailure';
import { preload } from './preload';
import { skipHook } from './skipHook';

appStore.set({ getState: () => ({ appData: {}, pipesEndpoints: {} }) } as never);

const entry = {
  id: 'otter',
  title: 'Otter',
  content: { src: 'plain.mp4' },
  link: { href: 'https://tv.example/full' },
  extensions: { signer_api: 'https://tv.example/sign?key=secret', tags: ['a', 'b'] },
};

/** Sets the responses, by the last part of the address. An `Error` stands for a failed request. */
function answer(answers: Readonly<Record<string, object>>) {
  // The spy sits on the prototype because `preload` creates its own builder, which a test cannot
  // reach.
  vi.spyOn(PipesRequestBuilder.prototype, 'call').mockImplementation(async function (
    this: PipesRequestBuilder,
  ) {
    const response = answers[new URL(this.url ?? '').pathname.slice(1)];
    return response instanceof Error
      ? { response: null, code: 'ERR', error: response }
      : { response, code: 200 };
  });
}

// Restores `call` and `console.warn`, so that responses and recorded warnings do not leak into the
// next test.
afterEach(() => vi.restoreAllMocks());

it('the full entry is merged into the known entry, and the signed address replaces the video address', async () => {
  answer({
    full: { entry: [{ title: 'The Otter', content: { type: 'video/mp4' }, extensions: { tags: ['c'] } }] },
    sign: { data: { attributes: { stream_src: 'signed.mp4' } } },
  });
  const prepared = await preload({ entry, config: { enable_fetch_entry: true, enable_signer_api: true } });
  expect(prepared).toMatchObject({
    id: 'otter',
    title: 'The Otter',
    content: { src: 'signed.mp4', type: 'video/mp4' },
    extensions: { tags: ['c'] },
  });
  // The merge must work on a copy; the known entry keeps its own two tags.
  expect(entry.extensions.tags).toEqual(['a', 'b']);
});

it.each([
  ['fails', new Error('down')],
  ['returns no address', { data: { attributes: {} } }],
])('when signing %s, the entry stays unchanged and the key is not logged', async (_, sign) => {
  const logged = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  answer({ sign });
  // The text "false" is truthy, so signing is attempted here. `toBe` demands the same object, not
  // just an equal one.
  expect(await preload({ entry, config: { enable_signer_api: 'false' } })).toBe(entry);
  expect(JSON.stringify(logged.mock.calls)).not.toContain('secret');
});

it('rejects when the full entry cannot be loaded, and returns an entry without a link unchanged', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  answer({ full: new Error('down') });
  const config = { enable_fetch_entry: true };
  await expect(preload({ entry, config })).rejects.toThrow('down');
  const { link, ...unlinked } = entry;
  // With no `href` there is nothing to request, so the entry comes back without a rejection.
  expect(await preload({ entry: unlinked, config })).toBe(unlinked);
});

it("the service's code and message are preferred to those of the HTTP client", () => {
  const response = { status: 404, data: { statusCode: 404, message: 'This film has gone' } };
  const failure = Object.assign(new Error('Request failed'), { code: 'ERR_BAD_REQUEST', response });
  expect(getFailure(failure)).toEqual({ code: 404, message: 'This film has gone' });
  // A plain `Error` has neither a code nor a response, so the code falls through to the empty
  // text.
  expect(getFailure(new Error('No network'))).toEqual({ code: '', message: 'No network' });
});

it.each([
  ['free, trailer', true],
  ['paid', false],
  ['', false],
])('with the setting "%s", an entry that has the extension "trailer" skips the hook: %s', (list, skips) => {
  // The extension's value is false on purpose: its presence decides, not its value.
  expect(skipHook(list, { extensions: { trailer: false } })).toBe(skips);
});
