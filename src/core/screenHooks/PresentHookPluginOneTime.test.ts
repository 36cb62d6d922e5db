/*
 * Checks that a finished hook presents its screen again unless `show_hook_once` is set.
 */
import { expect, test } from 'vitest';
import { PresentHookPluginOneTime } from './PresentHookPluginOneTime';

test.each([
  [{ show_hook_once: true }, false],
  [{ show_hook_once: false }, true],
  [undefined, true],
])('a finished hook with %j is shown again: %s', async (general, shownAgain) => {
  // The settings are part of the screen id, so each case has its own storage key.
  const hook = PresentHookPluginOneTime('plugin', `screen ${JSON.stringify(general)}`, general);
  expect(await hook.shouldPresentScreen()).toBe(true);
  await hook.onFinishHookSuccessfully();
  expect(await hook.shouldPresentScreen()).toBe(shownAgain);
});
