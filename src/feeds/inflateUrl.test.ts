/*
 * Checks with tables of cases how URLs are filled and queries encoded, without hooks or a store.
 */
import { describe, expect, test } from 'vitest';
import { getInflatedDataSourceUrl, getSearchContext } from './inflateUrl';

const mapping = { id: { source: 'entry', property: 'parent.id' } } as const;

// A URL is filled completely or not at all: in the fifth case `id` has a value but `screen.id` has
// none, so both placeholders stay. The id 0 counts as a value, and `$1` must not act as a
// replacement pattern.
test.each([
  ['/feed?id={{id}}', mapping, { entry: { parent: { id: 42 } } }, '/feed?id=42'],
  ['/feed?id={{id}}', mapping, { entry: { parent: { id: 0 } } }, '/feed?id=0'],
  ['/{{id}}/feed?id={{id}}', mapping, { entry: { parent: { id: 42 } } }, '/42/feed?id=42'],
  ['/feed?id={{id}}', mapping, { entry: {} }, '/feed?id={{id}}'],
  ['/{{id}}/{{screen.id}}', mapping, { entry: { parent: { id: 42 } } }, '/{{id}}/{{screen.id}}'],
  ['/feed/{{entry.id}}', {}, { entry: { id: 'a$1' } }, '/feed/a$1'],
])('the URL %s with the mapping %o and the contexts %o becomes %s', (source, from, contexts, url) => {
  expect(getInflatedDataSourceUrl({ source, mapping: from, contexts })).toBe(url);
});

describe('a search query', () => {
  // 'a%20b' is already encoded and stays, while the lone % of '100%' is no valid encoding and
  // becomes %25.
  test.each([
    ['a b&c', 'a%20b%26c'],
    ['a%20b', 'a%20b'],
    ['100%', '100%25'],
    ['', ''],
  ])('%s is encoded once', (query, encoded) => {
    expect(getSearchContext(query)).toEqual({ q: encoded });
  });

  test('is returned under the property name that the mapping uses', () => {
    const search = { term: { source: 'search', property: 'words' } } as const;
    expect(getSearchContext('a', search)).toEqual({ words: 'a' });
  });
});
