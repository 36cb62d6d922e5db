/*
 * Checks whether the feed or the configured address wins, and that only web addresses get through.
 */
import { expect, test } from 'vitest';
import { getPageAddress } from './pageAddress';

const PAGE = 'https://a.example/page';
const RULE = 'https://a.example/rule';
const first = (value: string, href?: string) => ({ entry: [{ type: { value }, link: { href } }] });

// In the third case a link without an address gives nothing: the type alone decides, so the
// configured address isn't tried.
test.each([
  [null, RULE, RULE],
  [first('link', PAGE), RULE, PAGE],
  [first('link'), RULE, undefined],
  [first('video', PAGE), RULE, RULE],
  [first('link', 'javascript:alert(1)'), null, undefined],
  [null, 'file:///etc/passwd', undefined],
])('the feed %o and the configured address %s show the page %s', (feed, rule, address) => {
  expect(getPageAddress(feed, rule)).toBe(address);
});
