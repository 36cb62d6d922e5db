/*
 * Replaces `http.get` with queued answers, so the text that comes back tells which request served
 * a call.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { http } from '../../core/utils/http';
import { askAhead, fetchDocument } from './fetchDocument';

afterEach(() => vi.restoreAllMocks());

const answer = (data: string) => ({ status: 200, data });

test('a document requested in advance is used once, and the next call fetches the document again', async () => {
  vi.spyOn(http, 'get').mockResolvedValueOnce(answer('early')).mockResolvedValueOnce(answer('fresh'));
  askAhead('/layout.json');
  expect((await fetchDocument('/layout.json')).data).toBe('early');
  expect((await fetchDocument('/layout.json')).data).toBe('fresh');
});

test('a document whose advance request failed is fetched again', async () => {
  vi.spyOn(http, 'get')
    .mockRejectedValueOnce(new Error('Network Error'))
    .mockResolvedValueOnce(answer('back'));
  askAhead('/layout.json');
  // Gives the rejection time to reach the `catch` in `askAhead`, which removes the entry. Without
  // this pause, `fetchDocument` would return the failed promise.
  await new Promise((resolve) => setTimeout(resolve));
  expect((await fetchDocument('/layout.json')).data).toBe('back');
});
