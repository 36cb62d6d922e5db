/*
 * Checks how a posted text is sorted into title, login, refused or no message, given the page it
 * came from. The table crosses content with address, because the address is checked before the
 * content is looked at.
 */
import { expect, test } from 'vitest';
import { readPageMessage, trustedOrigins } from './pageMessage';

/**
 * The endpoint carries a path and a query, yet pages under other paths of that host must match.
 */
const ORIGINS = trustedOrigins('https://login.example/page?a=1', 'https://partner.example, nonsense');
const OWN = 'https://login.example/done';

test.each([
  { data: '{"access_token":"t"}', kind: 'login' },
  { data: '{"access_token":"t"}', url: 'https://partner.example', kind: 'login' },
  { data: '{"access_token":"t"}', url: 'https://login.example.evil.example/', kind: 'refused' },
  { data: '{"access_token":"t"}', url: 'about:blank', kind: 'refused' },
  { data: '{"access_token":"t"}', url: 'https://www.login.example/', kind: 'login' },
  { data: '{"access_token":"t"}', url: 'http://login.example/', kind: 'refused' },
  { data: '{"access_token":""}', kind: 'refused' },
  { data: `{"extensions":{"storage_keys":{"club":{"id":7}}}}`, kind: 'login' },
  {
    data: `{"extensions":{"storage_keys":{"club":{"id":7}}}}`,
    url: 'https://club.example/',
    kind: 'refused',
  },
  { data: `{"extensions":{"storage_keys":{"club":{"id":""},"none":{},"text":"id"}}}`, kind: 'refused' },
  { data: '{}', kind: 'refused' },
  { data: 'null', kind: 'refused' },
  { data: '[{"access_token":"t"}]', kind: 'refused' },
  { data: '{"screenTitle":""}', kind: 'title' },
  { data: '{"screenTitle":null,"id_token":"t"}', kind: 'login' },
  { data: 'hello', kind: undefined },
])('the message $data from $url is read as $kind', ({ data, url = OWN, kind }) => {
  // The optional chaining covers 'hello', which is no JSON and yields no message at all.
  expect(readPageMessage({ data, url }, ORIGINS)?.kind).toBe(kind);
});
