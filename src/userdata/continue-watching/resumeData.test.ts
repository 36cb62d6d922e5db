import { expect, test, vi } from 'vitest';
import type { PipesEntry } from '../../core/types/feed';
import { isTV } from '../../core/utils/platform';
import { mergeData, mergeLocalAndRemoteEntries } from './resumeData';

vi.mock('../../core/utils/platform', async (original) => ({
  ...(await original<typeof import('../../core/utils/platform')>()),
  isTV: vi.fn(() => false),
}));

/** An entry that was watched at `hour` on a fixed day, or never watched if `hour` is undefined. */
const entry = (id: string, hour?: number, extensions: object = {}): PipesEntry => ({
  id,
  extensions: {
    ...(hour !== undefined && { resumeLastUpdate: new Date(Date.UTC(2026, 0, 1, hour)).toISOString() }),
    ...extensions,
  },
});

test('resume data is added to the first entry with the same id, newest first, and the original feed is not changed', () => {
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
  ['the feed entry is newer', entry('a', 11, { resumeTime: 1 }), entry('a', 10, { resumeTime: 2 }), 1],
  ['only the feed entry has a date', entry('a', 11), entry('a', undefined, { resumeTime: 2 }), undefined],
  ['the entry is live', entry('a', undefined, { live: true }), entry('a', 11, { resumeTime: 2 }), undefined],
  [
    'the entry was later watched to the end',
    entry('a', 10),
    entry('a', 11, { resumeTime: 2, resumeCompleted: true }),
    undefined,
  ],
])('a feed entry gets the right resume time when %s', (_, inFeed, stored, resumeTime) => {
  expect(mergeData({ entry: [inFeed] }, [stored]).entry?.[0]?.extensions?.resumeTime).toBe(resumeTime);
});

test('on televisions, only the resume data is taken from the stored copy', () => {
  vi.mocked(isTV).mockReturnValueOnce(true);
  const inFeed = entry('a', undefined, { requires_authentication: false });
  const stored = entry('a', 11, { resumeTime: 2, requires_authentication: true });
  expect(mergeData({ entry: [inFeed] }, [stored]).entry?.[0]?.extensions).toMatchObject({
    resumeTime: 2,
    requires_authentication: false,
  });
});

test.each([
  [
    'the newer copy replaces the older one',
    [entry('a', 10, { mine: 1 })],
    [entry('a', 11)],
    [entry('a', 11)],
  ],
  [
    'of two copies with the same date, the device keeps its own',
    [entry('a', 10, { mine: 1 })],
    [entry('a', 10)],
    [entry('a', 10, { mine: 1 })],
  ],
  ['a copy with a date replaces a copy without a date', [entry('a')], [entry('a', 11)], [entry('a', 11)]],
  [
    'an entry that was finished on another device is removed',
    [entry('a', 10)],
    [entry('a', 11, { resumeCompleted: true })],
    [],
  ],
  [
    'an entry that was started on another device is added',
    [entry('a', 10)],
    [entry('b', 11)],
    [entry('a', 10), entry('b', 11)],
  ],
  [
    'an entry that was only watched on another device, to the end, is not added',
    [],
    [entry('b', 11, { resumeCompleted: true })],
    [],
  ],
])('merging the lists of device and server: %s', (_, local, remote, merged) => {
  expect(mergeLocalAndRemoteEntries(local, remote)).toEqual(merged);
});
