import { expect, test, vi } from 'vitest';
import type { PipesEntry } from '../../core/types/feed';
import { isTV } from '../../core/utils/platform';
import { mergeData, mergeLocalAndRemoteEntries } from './resumeData';

vi.mock('../../core/utils/platform', async (original) => ({
  ...(await original<typeof import('../../core/utils/platform')>()),
  isTV: vi.fn(() => false),
}));

/** An entry watched at an hour of one day; none for one that was never watched. */
const entry = (id: string, hour?: number, extensions: object = {}): PipesEntry => ({
  id,
  extensions: {
    ...(hour !== undefined && { resumeLastUpdate: new Date(Date.UTC(2026, 0, 1, hour)).toISOString() }),
    ...extensions,
  },
});

test('a feed gets the resume data of the first entry of each id, newest first, and stays as it was', () => {
  const feed = { entry: [entry('a'), entry('b'), entry('c'), entry('b'), entry('d')] };
  const before = structuredClone(feed);
  const items = [entry('b', 11, { resumeTime: 40 }), entry('d', 12, { resumeTime: 70 })];

  const { entry: decorated } = mergeData(feed, items);
  expect(decorated?.map(({ id, extensions }) => [id, extensions?.resumeTime])).toEqual([
    ['d', 70],
    ['b', 40],
    ['a', undefined],
    ['c', undefined],
    ['b', undefined],
  ]);
  expect(feed).toEqual(before);
  expect(mergeData({ title: 'Without entries' }, items).entry).toEqual([]);
});

test.each([
  ['the stored copy is newer', entry('a', 10, { resumeTime: 1 }), entry('a', 11, { resumeTime: 2 }), 2],
  ['the feed knows it better', entry('a', 11, { resumeTime: 1 }), entry('a', 10, { resumeTime: 2 }), 1],
  ['only the feed has a time', entry('a', 11), entry('a', undefined, { resumeTime: 2 }), undefined],
  ['live content', entry('a', undefined, { live: true }), entry('a', 11, { resumeTime: 2 }), undefined],
  [
    'watched to the end since',
    entry('a', 10),
    entry('a', 11, { resumeTime: 2, resumeCompleted: true }),
    undefined,
  ],
])('a feed entry resumes at the right place: %s', (_, inFeed, stored, resumeTime) => {
  expect(mergeData({ entry: [inFeed] }, [stored]).entry?.[0]?.extensions?.resumeTime).toBe(resumeTime);
});

test('a television takes the place from the stored copy, and nothing that may have changed since', () => {
  vi.mocked(isTV).mockReturnValueOnce(true);
  const inFeed = entry('a', undefined, { requires_authentication: false });
  const stored = entry('a', 11, { resumeTime: 2, requires_authentication: true });
  expect(mergeData({ entry: [inFeed] }, [stored]).entry?.[0]?.extensions).toMatchObject({
    resumeTime: 2,
    requires_authentication: false,
  });
});

test.each([
  ['the newer copy is taken whole', [entry('a', 10, { mine: 1 })], [entry('a', 11)], [entry('a', 11)]],
  [
    'of two of one time, the own',
    [entry('a', 10, { mine: 1 })],
    [entry('a', 10)],
    [entry('a', 10, { mine: 1 })],
  ],
  ['the one with a time', [entry('a')], [entry('a', 11)], [entry('a', 11)]],
  ['finished on another device', [entry('a', 10)], [entry('a', 11, { resumeCompleted: true })], []],
  ['begun on another device', [entry('a', 10)], [entry('b', 11)], [entry('a', 10), entry('b', 11)]],
  ['finished there, unknown here', [], [entry('b', 11, { resumeCompleted: true })], []],
])('the lists of device and server become one: %s', (_, local, remote, merged) => {
  expect(mergeLocalAndRemoteEntries(local, remote)).toEqual(merged);
});
