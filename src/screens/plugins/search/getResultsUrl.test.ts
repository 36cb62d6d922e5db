/*
 * Checks that the query is escaped before it joins the source, so that an `&` in it cannot begin
 * another parameter, and that version 2 gets no address.
 */
import { expect, test } from 'vitest';
import { getResultsUrl } from './getResultsUrl';

const river = { id: 'search', data: { source: 'provider://fetchData?type=search' } };

test.each([
  ['v1', 'rock & roll', 'provider://fetchData?type=search&q=rock%20%26%20roll'],
  ['v1', '50 %', 'provider://fetchData?type=search&q=50%20%25'],
  ['v2', 'moon', undefined],
])('in a layout of version %s, the results for "%s" come from %s', (layoutVersion, query, url) => {
  expect(getResultsUrl(river, query, layoutVersion)).toBe(url);
});
