/*
 * Checks that `guardedLinking` passes ordinary addresses on to the system and keeps the refused
 * schemes from it. The cases share one `openURL` mock, so its calls add up from case to case.
 */
import { expect, test, vi } from 'vitest';
import { guardedLinking } from './guardedLinking';

const openURL = vi.fn(async () => true);
const linking = guardedLinking({ getInitialURL: async () => null, canOpenURL: async () => true, openURL });

test.each(['https://example.com/a', 'mailto:a@example.com', 'tel:123', 'pebblo://present?screen_id=a'])(
  'opens %s',
  async (url) => {
    expect(await linking.canOpenURL(url)).toBe(true);
    await linking.openURL(url);
    expect(openURL).toHaveBeenLastCalledWith(url);
  },
);

// Capitals, blanks and a line break within the scheme are covered because `URL` evens them out
// before the comparison. The last entry does not parse at all.
test.each([
  'javascript:alert(1)',
  '  JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
  'vbscript:x',
  'blob:https://example.com/1',
  'file:///etc/passwd',
  'not an address',
])('refuses %j', async (url) => {
  // The accepted addresses above have already called the mock: without this, the last expectation
  // would fail.
  openURL.mockClear();
  expect(await linking.canOpenURL(url)).toBe(false);
  await expect(linking.openURL(url)).rejects.toThrow('cannot be opened');
  expect(openURL).not.toHaveBeenCalled();
});
