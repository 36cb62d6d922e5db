/*
 * Checks that the browser's encoder agrees with js-base64 on plain, multi-byte and empty text.
 */
import { encode as encodeNatively } from 'js-base64';
import { expect, test } from 'vitest';
import { encode } from './base64.web';

test.each(['{"a":1}', 'שלום, ação 🦔', ''])('browsers and devices write %j alike', (text) => {
  expect(encode(text)).toBe(encodeNatively(text));
});
