/*
 * Checks which address a component loads, which feeds are prefetched in which groups, how a limit
 * cuts the entries, and that groups load one after another. The address and prefetch tests share
 * contexts in which only the entry holds data. The last test settles the promises of a mock
 * dispatch by hand to control the order of events.
 */
import { expect, test, vi } from 'vitest';
import type { DataSourceRecord } from '../../../core/types/configuration';
import { chooseDataSource, type DataSourceContexts } from './dataSource';
import { limitEntries } from './limitEntries';
import { loadDatasources, prefetchPlan } from './prefetch';

const feed = 'https://feeds.example/one';
const contexts = {
  navigator: {},
  entryContext: { id: 42 },
  searchContext: undefined,
  screenContext: undefined,
} as DataSourceContexts;
const component = (data: DataSourceRecord, rules = {}) => ({
  id: 'a',
  component_type: 'list-lm',
  data,
  rules,
});
const byEntry = { id: { source: 'entry', property: 'id' } } as const;

// A plain id such as 12 is put into a provider query, but a source that contains '://' is loaded
// as it is, even with a provider type. In the mapped case, {{id}} becomes 42 from the entry
// context.
test.each<[DataSourceRecord, string | undefined]>([
  [{ source: feed, type: 'ANY' }, feed],
  [
    { source: '12', type: 'TESSALINE_COLLECTION' },
    'tessaline://fetchData?type=TESSALINE_COLLECTION&collectionId=12',
  ],
  [
    { source: '12', type: 'TESSALINE_CATEGORY' },
    'tessaline://fetchData?type=TESSALINE_CATEGORY&categoryId=12&platform=ios',
  ],
  [{ source: feed, type: 'TESSALINE_COLLECTION' }, feed],
  [{ source: '', type: 'FAVOURITES' }, 'FAVOURITES'],
  [{ source: feed, type: 'FAVOURITES' }, 'FAVOURITES'],
  [{ source: `${feed}?id={{id}}`, mapping: byEntry }, `${feed}?id=42`],
  [{ source: '' }, undefined],
])('the data source %j loads %s', (data, url) => {
  expect(chooseDataSource(component(data), null, contexts).url).toBe(url);
});

test("a feed that the river sets replaces the feed and the type in the component's record", () => {
  const favourites = component({ type: 'FAVOURITES' });
  // The result has no type either, so the row is no longer loaded as favourites.
  expect(chooseDataSource(favourites, feed, contexts)).toEqual({ url: feed });
});

test('feeds are prefetched in groups of ten, without feeds that are never read from the cache', () => {
  const sources = Array.from({ length: 21 }, (_, index) => component({ source: `${feed}/${index}` }));
  // These three are filtered out before the feeds are cut into groups, so they take no places.
  const left = [
    component({ source: 'posted', method: 'POST' }),
    component({ source: 'fresh' }, { clear_cache_on_reload: true }),
    component({ source: 'hearts', type: 'FAVOURITES' }),
  ];
  // This component and the next one are dropped only after the cut, so each still takes a place in
  // the first group.
  const withoutSource = component({ source: null });
  const untyped = component({
    source: `${feed}?q={{q}}`,
    mapping: { q: { source: 'search', property: 'q' } },
  });
  const plan = prefetchPlan([...left, withoutSource, untyped, ...sources], contexts);

  // 23 components are cut into groups of 10, 10 and 3, and the first group then loses the two
  // without a usable address.
  expect(plan.map(({ length }) => length)).toEqual([8, 10, 3]);
  expect(plan.flat()).toEqual(sources.map(({ data }) => data.source));
});

// The number 0 is falsy and means no limit, but the text '0' is truthy and leaves nothing. 'few'
// becomes NaN, which is replaced by 0.
test.each([
  [3, 3],
  ['2', 2],
  [20, 10],
  [undefined, 10],
  [0, 10],
  ['0', 0],
  ['few', 0],
])('a limit of %s leaves %i of ten entries', (limit, count) => {
  const entry = Array.from({ length: 10 }, (_, id) => ({ id }));
  expect(limitEntries({ data: { entry } }, limit).data?.entry).toHaveLength(count);
});

test('a group of feeds loads after all feeds of the previous group have loaded or failed', async () => {
  const answers: ((ok: boolean) => void)[] = [];
  // Each call stores a function that settles its promise, so answers[0] belongs to 'a', answers[1]
  // to 'b' and answers[2] to 'c'.
  const dispatch = vi.fn(
    () => new Promise<void>((resolve, reject) => answers.push((ok) => (ok ? resolve() : reject()))),
  );
  const loaded = loadDatasources([['a', 'b'], [], ['c']], dispatch as never);
  // An async function runs up to its first await at once, so 'a' and 'b' have already been
  // requested.
  expect(dispatch).toHaveBeenCalledTimes(2);

  answers[0]?.(false);
  await Promise.resolve();
  expect(dispatch).toHaveBeenCalledTimes(2);
  answers[1]?.(true);
  // Several microtasks pass before 'c' is requested, as the empty group is awaited too, so the
  // test polls instead of counting them.
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalledTimes(3));
  answers[2]?.(true);
  await loaded;
});
