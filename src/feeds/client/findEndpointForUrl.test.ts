/*
 * Checks which endpoint key is chosen for a URL, and when none is. The first table covers paths,
 * hosts and methods, the second covers query parameters, where several keys can match and their
 * ranking decides. Undefined means that no key matched.
 */
import { describe, expect, test } from 'vitest';
import { findEndpointForUrl } from './findEndpointForUrl';

const HOST = 'https://feeds.example.com';
/**
 * An endpoint without a `method` accepts all methods. `GET` in capitals is there because methods
 * are compared without regard to case.
 */
const ENDPOINTS = {
  [`${HOST}/jw/all`]: { method: 'get' },
  [`${HOST}/jw/playlists/`]: { method: 'get' },
  [`${HOST}/static/`]: {},
  [`${HOST}/static/{{id}}.json`]: { method: 'GET' },
  'https://home.example.com': {},
  'pipesv2://favourites': {},
};

// `/static/7.json` matches both the prefix and the placeholder key, and a key that is not a prefix
// ranks first. In `/static/7/8.json` the placeholder cannot span the "/", so only the prefix is
// left. Parsing resolves `/jw/playlists/../secret` to `/jw/secret` before the comparison, and text
// before an "@" is user information, not the host.
test.each([
  [`${HOST}/jw/all`, 'get', `${HOST}/jw/all`],
  [`${HOST}/jw/all?page=2`, 'get', `${HOST}/jw/all`],
  [`${HOST}/jw/all-of-it`, 'get', undefined],
  [`${HOST}/jw/playlists/a/b`, 'get', `${HOST}/jw/playlists/`],
  [`${HOST}/jw/playlists/../secret`, 'get', undefined],
  [`${HOST}/jw/playlists/a`, 'post', undefined],
  [`${HOST}/static/7.json`, 'get', `${HOST}/static/{{id}}.json`],
  [`${HOST}/static/7/8.json`, 'get', `${HOST}/static/`],
  [`${HOST}.evil.com/jw/all`, 'get', undefined],
  ['https://feeds.example.com@evil.com/jw/all', 'get', undefined],
  ['https://home.example.com/', 'get', 'https://home.example.com'],
  ['https://home.example.com/account', 'get', undefined],
  ['pipesv2://favourites', 'get', 'pipesv2://favourites'],
  ['pipesv2://favourites-too', 'get', undefined],
  ['no url', 'get', undefined],
])('the URL %s with the method %s belongs to the endpoint %s', (url, method, key) => {
  expect(findEndpointForUrl(url, ENDPOINTS, method)).toBe(key);
});

describe('with query parameters in the endpoints', () => {
  const search = `${HOST}/search`;
  const keys = [
    search,
    `${search}?kind=film`,
    `${search}?kind=film&q={{q}}`,
    `${search}?kind=song`,
    `${search}?kind={{kind}}`,
    `${HOST}/mine?list=a/`,
    `${HOST}/{{any}}?list=b`,
  ];

  // With equal paths, more parameters win, so `kind=film&q={{q}}` beats `kind=film`. With equally
  // many, a key without placeholders wins, so `kind=song` beats `kind={{kind}}`. A key with a "?"
  // is no prefix even if it ends in "/", so `list=a/` does not match `a/b`.
  test.each([
    [`${search}?kind=song`, `${search}?kind=song`],
    [`${search}?page=2&kind=song`, `${search}?kind=song`],
    [`${search}?kind=film&q=a%26b`, `${search}?kind=film&q={{q}}`],
    [`${search}?kind=game`, `${search}?kind={{kind}}`],
    [`${search}?page=2`, search],
    [`${HOST}/mine`, undefined],
    [`${HOST}/mine?list=a/b`, undefined],
    [`${HOST}/mine?list=b`, `${HOST}/{{any}}?list=b`],
  ])('the URL %s belongs to the endpoint %s', (url, key) => {
    const endpoints = Object.fromEntries(keys.map((name) => [name, {}]));
    expect(findEndpointForUrl(url, endpoints, 'get')).toBe(key);
  });
});

// Patterns are made only from paths and parameter values. Origins are compared as plain text.
test('a placeholder does not match a host', () => {
  expect(findEndpointForUrl('https://evil.com/a', { 'https://{{host}}/a': {} }, 'get')).toBeUndefined();
});
